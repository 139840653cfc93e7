import {act, render, screen} from '@testing-library/react-native';
import {ActivityIndicator} from 'react-native';
import {events} from '#/app/services/events';
import {ToastOverlay, withSpinner} from './toast';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const say = (text: string, duration?: number) => act(() => events.emit('add_toast', {text, duration}));

test('a toast stays for its time, even if the one before it would have ended', () => {
  render(<ToastOverlay />);
  say('Archived');
  pass(1700);
  expect(screen.getByText('Archived')).toBeTruthy();

  // The first one would be gone 50 ms from now.
  say('Removed');
  pass(1700);
  expect(screen.getByText('Removed')).toBeTruthy();
  pass(50);
  expect(screen.queryByText('Removed')).toBeNull();
});

test('a toast without an end stays until it is closed, also if that happens twice or before it renders', () => {
  render(<ToastOverlay />);
  say('Sending', 0);
  pass(60_000);
  expect(screen.getByText('Sending')).toBeTruthy();
  act(() => events.emit('close_toast'));
  act(() => events.emit('close_toast'));
  pass(750);
  expect(screen.queryByText('Sending')).toBeNull();

  act(() => {
    events.emit('add_toast', {text: 'Sending', duration: 0});
    events.emit('close_toast');
  });
  expect(screen.getByText('Sending')).toBeTruthy();
  pass(750);
  expect(screen.queryByText('Sending')).toBeNull();
});

test('a spinner stays until its promise has settled', async () => {
  render(<ToastOverlay />);
  const isTurning = () => screen.UNSAFE_queryByType(ActivityIndicator) !== null;
  let fail = (_: Error) => {};
  const work = new Promise((_, reject) => (fail = reject));
  act(() => void withSpinner(work).catch(() => {}));
  pass(60_000);
  expect(isTurning()).toBe(true);
  await act(async () => fail(new Error('No answer')));
  pass(750);
  expect(isTurning()).toBe(false);
});
