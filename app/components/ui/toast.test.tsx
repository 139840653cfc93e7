/*
 * Checks how long toasts stay, and which calls may close them, by rendering the overlay and moving
 * fake timers on. Each test shows toasts through the public functions, passes time inside act so
 * that React applies the state changes, then looks at what is rendered.
 */
import {act, render, screen} from '@testing-library/react-native';
import {ActivityIndicator} from 'react-native';
import {showToast, ToastOverlay, withSpinner} from './toast';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
function show(text: string, duration?: number) {
  let close = () => {};
  act(() => {
    close = showToast({text, duration});
  });
  return close;
}

test('a toast stays for its time, even if the one before it would have ended', () => {
  render(<ToastOverlay />);
  show('Archived');
  // Words stay for 500 to fade in, 2000 to be read and 250 of pause, then fade for 500: gone at
  // 3250 ms.
  pass(3200);
  expect(screen.getByText('Archived')).toBeTruthy();

  // The first one would be gone 50 ms from now.
  show('Removed');
  pass(3200);
  expect(screen.getByText('Removed')).toBeTruthy();
  pass(50);
  expect(screen.queryByText('Removed')).toBeNull();
});

test('a toast without an end stays until it is closed, also if that happens twice or before it renders', () => {
  render(<ToastOverlay />);
  const close = show('Sending', 0);
  pass(60_000);
  expect(screen.getByText('Sending')).toBeTruthy();
  act(close);
  act(close);
  // The pause of 250 ms and the fade of 500.
  pass(750);
  expect(screen.queryByText('Sending')).toBeNull();

  // Shown and closed within one act, so the close comes before React has rendered the toast.
  act(() => showToast({text: 'Sending', duration: 0})());
  expect(screen.getByText('Sending')).toBeTruthy();
  pass(750);
  expect(screen.queryByText('Sending')).toBeNull();
});

test('closing a toast leaves the one that has followed it', () => {
  render(<ToastOverlay />);
  const close = show('Loading', 0);
  show('Sending', 0);
  act(close);
  pass(750);
  expect(screen.getByText('Sending')).toBeTruthy();
});

test('a spinner stays until its promise has settled', async () => {
  render(<ToastOverlay />);
  const isTurning = () => screen.UNSAFE_queryByType(ActivityIndicator) !== null;
  let fail = (_: Error) => {};
  const work = new Promise((_, reject) => (fail = reject));
  // withSpinner passes the rejection on, so it has to be caught here.
  act(() => void withSpinner(work).catch(() => {}));
  pass(60_000);
  expect(isTurning()).toBe(true);
  // Awaited, so that the promise's callbacks have run before time moves on.
  await act(async () => fail(new Error('No answer')));
  pass(750);
  expect(isTurning()).toBe(false);
});
