import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {StoreProvider} from '#/app/store';
import {AppContainer} from './routers/AppContainer';
import {ErrorBoundary} from './routers/ErrorBoundary';
import {prepareTabs} from './routers/LazyScreen';
import {getCurrentTab} from './routers/screenRouters';
import {refresh, start} from './start';

start();
void prepareTabs(getCurrentTab());

export const App = () => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <StoreProvider>
      <ErrorBoundary>
        <AppContainer onDrawn={refresh} />
      </ErrorBoundary>
    </StoreProvider>
  </SafeAreaProvider>
);
