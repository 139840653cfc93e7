/*
 * Renders two seasons that differ in whether anything of them is out, and expects a check box on
 * one of them.
 */
import {screen} from '@testing-library/react-native';
import {handle} from '#/app/store/handle';
import {openScreen} from '#/app/testing';
import type {Season} from '#/sdk/shows/types';
import {openSdk} from '#/sdk/testing';
import {SeasonPoster} from './SeasonPoster';

const [inProgress, awaited] = [1, 20];
/**
 * The empty user is enough to count as following, without which neither poster would have a check
 * box.
 */
const seasonOf = (id: number, number: number) => (
  <SeasonPoster
    show={{id, user: {}}}
    season={{number, episodes: 8, seen: false} as Season}
    isSelected
    onPress={jest.fn()}
  />
);
const Seasons = () => (
  <>
    {seasonOf(inProgress, 2)}
    {seasonOf(awaited, 1)}
  </>
);

test('a season can be marked as watched once something of it is out', async () => {
  await openSdk();
  for (const showId of [inProgress, awaited]) {
    await handle('shows').doFetchShowSeasons({showId});
    await handle('shows').doFetchShowEpisodes({showId});
  }
  openScreen(Seasons);
  // getByRole throws on two matches, so this also proves that the awaited season has none.
  expect(screen.getByRole('checkbox')).toHaveAccessibleName(/2$/);
});
