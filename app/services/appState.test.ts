import {AppState, type AppStateStatus} from 'react-native';
import {AppStateTracker} from './appState';

test('coming back means from the background, and whoever is gone no longer hears of it', () => {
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
