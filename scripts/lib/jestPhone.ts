import {Dimensions} from 'react-native';

// React Native's own window under Jest is 750 points wide: a tablet's, with letters twice as large.
const window = {width: 390, height: 844, scale: 3, fontScale: 1};
Dimensions.set({window, screen: window});

jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/lib/module/mock'));
