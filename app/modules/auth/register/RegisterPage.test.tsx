import {screen} from '@testing-library/react-native';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {RegisterPage} from './RegisterPage';

test.each([
  ['whose address Apple told earlier is not asked for it again', 'ada', false],
  ['gets no address of somebody else on this phone', 'ben', true],
])('who registers with Apple %s', async (_, apple_id, isAsked) => {
  await openSdk();
  AppStorage.currentAAC.set({user: 'ada', email: 'ada@example.com', fullName: null});
  await AppStore.dispatch({type: 'APPLE_REGISTER', payload: {apple_id, apple_token: 'token'}});
  openScreen(RegisterPage, {way: 'apple'});
  expect(screen.queryByLabelText(/mail/i) !== null).toBe(isAsked);
});
