import {NavigationContainer} from '@react-navigation/native';
import {Provider} from 'react-redux';
import {Overlays} from '#/app/components/ui/overlays';
import {AppStore} from '#/app/store';
import {RootStack} from './routers/stacks';
import {NavigationService} from './services/navigation';
import {start} from './start';

start();

export const App = () => (
  <Provider store={AppStore as never}>
    <Overlays>
      <NavigationContainer ref={NavigationService.setTopLevelNavigator}>
        <RootStack />
      </NavigationContainer>
    </Overlays>
  </Provider>
);
