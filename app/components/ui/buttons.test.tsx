import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {ActionButton, ButtonStandard} from './buttons';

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

function Archive() {
  const [isOn, setIsOn] = useState(false);
  return <ActionButton icon="archive" title="Archive" isFilled={isOn} onPress={() => setIsOn(!isOn)} />;
}

test('a double tap switches something once', () => {
  render(<Archive />);
  const button = () => screen.getByLabelText('Archive');
  const tap = (timestamp: number) =>
    fireEvent.press(button(), {nativeEvent: {timestamp, pageX: 20, pageY: 300}});
  tap(5000);
  tap(5200);
  expect(button()).toBeSelected();
  tap(6000);
  expect(button()).not.toBeSelected();
});
