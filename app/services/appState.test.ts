/*
 * Drives `AppStateTracker` by hand: the tests catch the listener it gives to React Native and call
 * it with a series of states. The module keeps its state from one test to the next.
 */
import {AppState, type AppStateStatus} from 'react-native';
import {platformKind} from '#/app/platform/kind';
import {AppStateTracker} from './appState';

test('only a return from the background counts, and unmounted components are not called', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  AppStateTracker.initialize();
  const change = listen.mock.lastCall?.[1] as (state: AppStateStatus) => void;

  const heard: string[] = [];
  AppStateTracker.addEnterBackgroundEvent(() => heard.push('left'));
  // Registered twice on purpose: each registration is an entry of its own, so both run, and
  // `leave` removes just the second.
  const stay = () => heard.push('back');
  AppStateTracker.addEnterActiveEvent(stay);
  const leave = AppStateTracker.addEnterActiveEvent(stay);

  for (const state of ['inactive', 'active', 'inactive', 'background', 'active'] as const) change(state);
  expect(heard).toEqual(['left', 'back', 'back']);
  leave();
  // The first way back passes through "inactive" and doesn't count; the second comes straight from
  // the background and calls the one callback left.
  for (const state of ['background', 'inactive', 'active', 'background', 'active'] as const) change(state);
  expect(heard.slice(3)).toEqual(['left', 'left', 'back']);
});

describe('what shows may be old', () => {
  const start = 1e12;
  const now = jest.spyOn(Date, 'now');
  const listen = jest.spyOn(AppState, 'addEventListener');
  function open() {
    now.mockReturnValue(start);
    AppStateTracker.initialize();
    return listen.mock.lastCall?.[1] as (state: AppStateStatus) => void;
  }
  afterAll(() => now.mockRestore());

  test.each([
    ['half a minute', 30_000, false],
    ['two minutes', 120_000, true],
    ['who knows how long, since the clock was set back', -3_600_000, true],
  ])('after %s', (_, passed, isOld) => {
    const change = open();
    // "active" comes first so that "background" is a real departure, whatever state an earlier
    // test left behind.
    for (const state of ['active', 'background'] as const) change(state);
    now.mockReturnValue(start + passed);
    change('active');
    expect(AppStateTracker.wasAwayLong()).toBe(isOld);
  });

  // On iOS the absence begins at `initialize`, and the repeated "background" doesn't restart it,
  // so an hour has passed. Elsewhere that report itself sets the departure, and no time has
  // passed.
  test('where a message has started an iPhone’s app hours ago', () => {
    AppState.currentState = 'background';
    const change = open();
    now.mockReturnValue(start + 3_600_000);
    for (const state of ['background', 'active'] as const) change(state);
    expect(AppStateTracker.wasAwayLong()).toBe(platformKind === 'ios');
  });
});
