import {registerRootComponent} from 'expo';
import {AppRegistry} from 'react-native';
import {App} from './app/App';
import {Gallery} from './app/components/ui/gallery';

AppRegistry.registerComponent('TellvantisNative', () => App);
// The generated native projects and the browser start what is registered here.
registerRootComponent(Gallery ?? App);
