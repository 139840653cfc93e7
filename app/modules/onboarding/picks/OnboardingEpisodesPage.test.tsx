/*
 * Checks that a refused show doesn't keep OnboardingEpisodesPage from drawing its rows.
 */
import {screen} from '@testing-library/react-native';
import {AppStore} from '#/app/store';
import {openScreen} from '#/app/testing';
import type {Show} from '#/sdk/shows/types';
import {openSdk} from '#/sdk/testing';
import {OnboardingEpisodesPage} from './OnboardingEpisodesPage';

test('a show that the service has no more hides none of the others', async () => {
  const gone = {status: 400, body: {errors: [{code: 4001, text: 'No such show.'}]}, times: 1};
  const show = {
    id: 2,
    title: 'The boat',
    seasons: '1',
    episodes: '8',
    seasons_details: [{number: 1, episodes: 8}],
  };
  await openSdk({path: 'shows/display', ...gone}, {path: 'shows/display', body: {show}});
  // Neither pick has seasons_details, so the page has to fetch both. One request meets the
  // refusal, which answers a single time, and the other gets the show.
  for (const id of [1, 2]) {
    void AppStore.dispatch({type: 'WELCOME_ADD_SHOW', payload: {id, title: `Show ${id}`} as Show});
  }
  openScreen(OnboardingEpisodesPage);
  expect(await screen.findByText(/^S\d\dE00$/)).toBeTruthy();
});
