import {registerRootComponent} from 'expo';
import {AppRegistry} from 'react-native';
import {Root} from './app/Root';

AppRegistry.registerComponent('TellvantisNative', () => Root);
// The generated native projects and the browser start what is registered here.
registerRootComponent(Root);
