/*
 * Drives a login form of two fields through its labels, as a member or a password manager would,
 * and checks what is sent, what stays in the fields and where the focus goes. The helpers find
 * their elements anew at each call, so they reach the handlers of the latest render.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {TextInput} from 'react-native';
import {platformKind} from '#/app/platform/kind';
import {Form} from './form';

type Values = Record<'login' | 'password', string>;
interface Answers {
  onSubmit?: (values: Values) => Promise<unknown>;
  onCheckPassword?: (password: string) => boolean;
  login?: {defaultValue?: string; error?: string};
}

/**
 * The default `onSubmit` is async because the form calls `finally` on what it returns. `login` is
 * spread last, so a test can add a default text or an error to that field alone.
 */
const LoginForm = ({onSubmit = async () => {}, onCheckPassword, login}: Answers) => (
  <Form
    fields={{
      login: {label: 'Username', kind: 'username', ...login},
      password: {label: 'Password', kind: 'password'},
    }}
    title="Log in"
    onSubmit={onSubmit}
    onCheckPassword={onCheckPassword}
  />
);

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * On the password, the last field, the return key submits; on the username it would only move the
 * focus.
 */
const pressReturn = (label: string) => fireEvent(screen.getByLabelText(label), 'submitEditing');

test('a complete form is sent once, by its button or the return key', async () => {
  // The promise stays pending until `answer()` is called, so the repeated presses meet a busy
  // form.
  let answer = () => {};
  const onSubmit = jest.fn(() => new Promise<void>(resolve => (answer = resolve)));
  render(<LoginForm onSubmit={onSubmit} />);
  type('Username', 'camille ');
  pressReturn('Password');
  fireEvent.press(screen.getByLabelText('Log in'));
  // The password is still empty, so neither way of sending gets through.
  expect(onSubmit).not.toHaveBeenCalled();

  type('Password', 'secret ');
  pressReturn('Password');
  pressReturn('Password');
  fireEvent.press(screen.getByLabelText('Log in'));
  // Three attempts make one call. The username loses the blank at its end, while the password
  // keeps its own, since it may be meant.
  expect(onSubmit.mock.calls).toEqual([[{login: 'camille', password: 'secret '}]]);

  // It failed, perhaps: the form stays filled, and can be sent again.
  await act(async () => answer());
  fireEvent.press(screen.getByLabelText('Log in'));
  expect(onSubmit).toHaveBeenCalledTimes(2);
  await act(async () => answer());
});

test('typed text survives a render, until the default changes', () => {
  const {rerender} = render(<LoginForm login={{defaultValue: 'old'}} />);
  type('Username', 'typed');
  rerender(<LoginForm login={{defaultValue: 'old'}} />);
  expect(screen.getByLabelText('Username').props.value).toBe('typed');
  // The form remembers 'old' as the last default, so 'new' counts as a change and replaces the
  // typed text.
  rerender(<LoginForm login={{defaultValue: 'new'}} />);
  expect(screen.getByLabelText('Username').props.value).toBe('new');
});

test("a password manager fills all fields at once, and removes the service's error", () => {
  render(<LoginForm login={{error: 'This name is unknown.'}} />);
  const isSaid = () => screen.queryByText('This name is unknown.') !== null;
  // On iOS the fields stand as a group, which has no line for errors.
  expect(isSaid()).toBe(platformKind === 'android');
  // Within one `act` both changes come from the same render. If the form copied its rendered
  // values instead of updating the latest state, the second change would undo the first.
  act(() => {
    type('Username', 'camille');
    type('Password', 'secret');
  });
  expect(screen.getByLabelText('Username').props.value).toBe('camille');
  expect(screen.getByLabelText('Password').props.value).toBe('secret');
  expect(isSaid()).toBe(false);
});

test('a field with an invalid password gets the focus back', () => {
  render(<LoginForm onCheckPassword={password => password.length > 5} />);
  // Rows follow the order of `fields`, so index 1 is the password.
  const goBack = jest.spyOn(screen.UNSAFE_getAllByType(TextInput)[1]?.instance, 'focus');
  // The form checks the password when another field gets the focus, not when its own is blurred.
  const leave = () => fireEvent(screen.getByLabelText('Username'), 'focus');
  type('Password', 'short');
  leave();
  expect(goBack).toHaveBeenCalledTimes(1);
  type('Password', 'long enough');
  leave();
  // 'short' has 5 letters and fails `> 5`; 'long enough' has 11 characters and passes, so the
  // count stays at 1.
  expect(goBack).toHaveBeenCalledTimes(1);
});
