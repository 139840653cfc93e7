import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {ButtonStandard} from './buttons';

test('a busy button ignores presses until its promise has settled', async () => {
  const ends: (() => void)[] = [];
  const send = () => new Promise<void>(resolve => ends.push(resolve));
  render(<ButtonStandard title="Send" onPress={send} />);
  const button = () => screen.getByLabelText('Send');
  fireEvent.press(button());
  fireEvent.press(button());
  expect(ends).toHaveLength(1);
  expect(button().props.accessibilityState).toMatchObject({busy: true, disabled: true});

  await act(async () => ends[0]?.());
  fireEvent.press(button());
  expect(ends).toHaveLength(2);
});
