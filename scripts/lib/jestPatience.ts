import {configure} from '@testing-library/react-native';

// Its own limit of one second is too short where many tests run side by side.
configure({asyncUtilTimeout: 10_000});
