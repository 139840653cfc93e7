import {AppState, type AppStateStatus} from 'react-native';
import {AppStateTracker} from './appState';

test('only a return from the background counts, and unmounted components are not called', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  AppStateTracker.initialize();
  const change = listen.mock.lastCall?.[1] as (state: AppStateStatus) => void;

  const heard: string[] = [];
  AppStateTracker.addEnterBackgroundEvent(() => heard.push('left'));
  const stay = () => heard.push('back');
  AppStateTracker.addEnterActiveEvent(stay);
  const leave = AppStateTracker.addEnterActiveEvent(stay);

  for (const state of ['inactive', 'active', 'inactive', 'background', 'active'] as const) change(state);
  expect(heard).toEqual(['left', 'back', 'back']);
  leave();
  for (const state of ['background', 'inactive', 'active', 'background', 'active'] as const) change(state);
  expect(heard.slice(3)).toEqual(['left', 'left', 'back']);
});

test.each([
  ['half a minute', 30_000, false],
  ['two minutes', 120_000, true],
  ['who knows how long, since the clock was set back', -3_600_000, true],
])('what shows may be old after %s', (_, passed, isOld) => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  AppStateTracker.initialize();
  const change = listen.mock.lastCall?.[1] as (state: AppStateStatus) => void;
  const now = jest.spyOn(Date, 'now').mockReturnValue(1e12);
  for (const state of ['active', 'background'] as const) change(state);
  now.mockReturnValue(1e12 + passed);
  change('active');
  expect(AppStateTracker.wasAwayLong()).toBe(isOld);
  now.mockRestore();
});
