import {Dimensions} from 'react-native';
import '#/app/platform/fakePhone';

// Under Jest, React Native's window is 750 points wide, like a tablet's, and text is twice as large.
const window = {width: 390, height: 844, scale: 3, fontScale: 1};
Dimensions.set({window, screen: window});

jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/lib/module/mock'));

// Jest's React Native lacks it. Nothing that waits for an idle moment concerns a test.
Object.assign(globalThis, {requestIdleCallback: () => 0, cancelIdleCallback: () => undefined});

// React Native's remembers each of the many calls.
performance.now = () => Date.now();
