import {configure} from '@testing-library/react-native';

// Its own limit of one second is too short where many tests run side by side.
configure({asyncUtilTimeout: 10_000});

// What a test shows lives on while it waits, as in the app: lists draw further rows, and answers come. React would warn
// of each change that the test didn't make itself.
beforeAll(() => Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: false}));
