import {SafeAreaProvider} from 'react-native-safe-area-context';
import {StoreProvider} from '#/app/store';
import {ErrorBoundary} from './components/ui/errorBoundary';
import {AppContainer} from './routers/AppContainer';
import {prepareTabs} from './routers/LazyScreen';
import {RestartPage} from './routers/RestartPage';
import {getCurrentTab} from './routers/screenRouters';
import {refresh, start} from './start';
import {startMetrics} from './theme/layout';

let failure: unknown;
try {
  start();
  void prepareTabs(getCurrentTab());
} catch (error) {
  failure = error;
}

/** An error at the start is shown like one in a render, with a way out. */
function Content() {
  if (failure) throw failure;
  return <AppContainer onDrawn={refresh} />;
}

export const App = () => (
  <SafeAreaProvider initialMetrics={startMetrics}>
    <StoreProvider>
      <ErrorBoundary fallback={() => <RestartPage />} isFatal>
        <Content />
      </ErrorBoundary>
    </StoreProvider>
  </SafeAreaProvider>
);
