/*
 * Renders the episodes of three seasons against the test SDK and checks which rows stand there: in
 * a very long season, in one that is partly in the store, and after a failed request. What the
 * store should know beforehand is fetched before the screen opens, and the rest is left to the
 * component.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {handle} from '#/app/store/handle';
import {fetchEpisodesToSee} from '#/app/store/reloads';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import {SeasonEpisodes, SeasonEpisodesSection} from './SeasonEpisodes';

const DailySoap = () => <SeasonEpisodes showId={11} season={1} />;
/**
 * Takes the digits right before " - " in each label, so "983 - Title" gives 983. A label without
 * them gives 0, as Number(null) does.
 */
const shown = () =>
  screen.getAllByRole('checkbox').map(({props}) => Number(/\d+(?= - )/.exec(props.accessibilityLabel)));

// The next episode is at index 985, more than 30 in, so the rows begin 3 earlier at index 982,
// episode 983, and end before index 1000. A press on the upper button takes 15 off the start:
// index 967, episode 968.
test('a season of a thousand episodes begins shortly before the next one, and goes on both ways', async () => {
  await openSdk();
  await handle('shows').doFetchShow({showId: 11});
  openScreen(DailySoap);
  await screen.findAllByRole('checkbox');
  expect([shown().at(0), shown().at(-1)]).toEqual([983, 1000]);
  const [before] = screen.getAllByRole('button', {name: 'See more'});
  fireEvent.press(before as never);
  expect([shown().at(0), shown().at(-1)]).toEqual([968, 1000]);
});

const InProgress = () => <SeasonEpisodesSection showId={1} season={2} />;

// The text with a parenthesis would be the count, which has to stay away until it is known for the
// whole season.
test('a season of which the list to watch brought some episodes is read whole, and not counted by those', async () => {
  await openSdk();
  await fetchEpisodesToSee();
  await handle('shows').doFetchShow({showId: 1});
  openScreen(InProgress);
  expect(screen.queryByText(/\(/)).toBeNull();
  expect(await screen.findAllByRole('checkbox')).toHaveLength(8);
  await handle('shows').doFetchShowSeasons({showId: 1});
  expect(await screen.findByText(/\(8\)/)).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Filter episodes'));
  fireEvent.press(await screen.findByText('From newest to oldest'));
  expect(shown().at(0)).toBe(14);
});

const Watched = () => <SeasonEpisodes showId={9} season={1} />;

// The single episode fetched first is the row that must survive both the failure and the wait
// after the retry.
test('what is missing of a season after a failure can be asked for again', async () => {
  const {answer} = await openSdk();
  await handle('shows').doFetchShow({showId: 9});
  await handle('shows').doFetchEpisode({episodeId: 90_001});
  await answer([{path: 'shows/episodes', status: 500}]);
  openScreen(Watched);
  const again = await screen.findByRole('button', {name: 'Retry'});
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
  await answer([]);
  fireEvent.press(again);
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
  await waitFor(() => expect(screen.queryAllByRole('checkbox').length).toBe(12));
});
