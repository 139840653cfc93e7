import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {AppStore} from '#/app/store';
import {Apology} from './routers/Apology';
import {AppContainer} from './routers/AppContainer';
import {prepareTabs} from './routers/opened';
import {getCurrentTab} from './routers/stacks';
import {refresh, start} from './start';

start();
void prepareTabs(getCurrentTab());

export const App = () => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <Provider store={AppStore as never}>
      <Apology>
        <AppContainer onDrawn={refresh} />
      </Apology>
    </Provider>
  </SafeAreaProvider>
);
