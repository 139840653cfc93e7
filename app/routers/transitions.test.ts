/*
 * Checks through the real store that turning transitions off reaches both ways a card comes in,
 * without a new mount.
 */
import {act, renderHook} from '@testing-library/react-native';
import {AppStore, StoreProvider} from '#/app/store';
import {useCardMotion} from './transitions';

test('a member who has turned transitions off sees none, wherever a page comes from', () => {
  const {result} = renderHook(() => [useCardMotion('fromSide'), useCardMotion('fromBelow')], {
    wrapper: StoreProvider,
  });
  const animations = () => result.current.map(way => way.animation);
  expect(animations()).toEqual(['default', 'default']);
  // Inside `act`, so that the hooks have rendered with the new setting before the last check.
  act(
    () => void AppStore.dispatch({type: 'FILTER_PROFILE_ADD', payload: 'FILTER_PROFILE_OPTION_TRANSITIONS'}),
  );
  expect(animations()).toEqual(['none', 'none']);
});
