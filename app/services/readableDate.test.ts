/*
 * Plays a return from the background by calling the app's own state listener, with the clock moved
 * on an hour.
 */
import {act, renderHook} from '@testing-library/react-native';
import {AppState, type AppStateStatus} from 'react-native';
import {setLanguage} from '#/app/i18n';
import {AppStateTracker} from './appState';
import {useReadableDate} from './readableDate';

test('on the return to the app, "Just now" is an hour ago', () => {
  // Must precede `initialize`, or the listener registered there can't be picked up.
  const listen = jest.spyOn(AppState, 'addEventListener');
  AppStateTracker.initialize();
  const become = listen.mock.lastCall?.[1] as (state: AppStateStatus) => void;
  jest.useFakeTimers({now: new Date('2026-07-15T18:00:00Z')});
  setLanguage('en');
  // This text names no zone; it is read as 18:00 UTC.
  const {result} = renderHook(() => useReadableDate('2026-07-15 20:00:00'));
  expect(result.current).toBe('Just now');

  jest.setSystemTime(new Date('2026-07-15T19:00:00Z'));
  act(() => {
    become('background');
    become('active');
  });
  expect(result.current).toBe('an hour ago');
});
