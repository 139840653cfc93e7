import {fireEvent, screen, waitFor} from '@testing-library/react-native';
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
  AppStorage.currentAAC.set({user: 'ada', email: 'ada@example.com'});
  await AppStore.dispatch({type: 'APPLE_REGISTER', payload: {apple_id, apple_token: 'token'}});
  openScreen(RegisterPage, {way: 'apple'});
  expect(screen.queryByLabelText(/mail/i) !== null).toBe(isAsked);
});

test('who registers with Apple can give another address if theirs has an account already', async () => {
  const {asked} = await openSdk();
  await AppStore.dispatch({
    type: 'APPLE_REGISTER',
    payload: {apple_mail: 'ada@mail.example', apple_token: 'a'},
  });
  openScreen(RegisterPage, {way: 'apple'});
  await fillIn();
  join();
  const address = await screen.findByLabelText(/mail/i);
  expect(address.props.value).toBe('ada@mail.example');
  fireEvent.changeText(address, 'camille@mail.example');
  await fillIn();
  join();
  await waitFor(async () =>
    expect((await asked()).map(({path, query}) => [path, query.email])).toContainEqual([
      'members/signup',
      'camille@mail.example',
    ]),
  );
});

async function fillIn() {
  fireEvent.changeText(screen.getByLabelText('Username'), 'camille');
  fireEvent.press(screen.getByRole('button', {name: /^join/i}));
  for (const rule of [/terms/, /cookies/, /personal data/]) {
    fireEvent.press(await screen.findByRole('checkbox', {name: rule}));
  }
}
const join = () => fireEvent.press(screen.getByTestId('RegisterView_joinButton'));

test('after an unexpected refusal everything stays, and joining works again', async () => {
  const refusal = {status: 400, body: {errors: [{code: 2500, text: 'No.'}]}};
  const {asked} = await openSdk({path: 'members/signup', ...refusal, times: 1});
  await AppStore.dispatch({type: 'APPLE_REGISTER', payload: {apple_mail: 'a@example.com', apple_token: 'a'}});
  openScreen(RegisterPage, {way: 'apple'});
  await fillIn();
  join();
  await waitFor(() => expect(screen.getByTestId('RegisterView_joinButton')).toBeEnabled());
  join();
  await waitFor(async () =>
    expect((await asked()).map(({status}) => status).slice(0, 2)).toEqual([400, 200]),
  );
});
