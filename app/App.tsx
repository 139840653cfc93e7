import {SafeAreaProvider} from 'react-native-safe-area-context';
import {StoreProvider} from '#/app/store';
import {ErrorBoundary} from './components/ui/errorBoundary';
import {AppContainer} from './routers/AppContainer';
import {prepareTabs} from './routers/LazyScreen';
import {RestartPage} from './routers/RestartPage';
import {getCurrentTab} from './routers/screenRouters';
import {refresh, start} from './start';
import {startMetrics} from './theme/layout';

start();
void prepareTabs(getCurrentTab());

export const App = () => (
  <SafeAreaProvider initialMetrics={startMetrics}>
    <StoreProvider>
      <ErrorBoundary fallback={() => <RestartPage />} isFatal>
        <AppContainer onDrawn={refresh} />
      </ErrorBoundary>
    </StoreProvider>
  </SafeAreaProvider>
);
