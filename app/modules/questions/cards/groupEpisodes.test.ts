import type {Episode} from '#/sdk/shows/types';
import {groupEpisodes} from './groupEpisodes';

/** "1.2.3": the third episode of the second season of the first show. */
function episodeOf(place: string) {
  const [show, season, episode] = place.split('.').map(Number);
  return {id: Number(place.replaceAll('.', '')), show: {id: show}, season, episode} as Episode;
}

test.each([
  ['two of a season', 'latest', ['1.1.1', '1.1.2'], ['1.1.1', '1.1.2']],
  ['two of a season', 'all', ['1.1.2', '1.1.1'], ['1.1.1+1.1.2']],
  ['three of a season', 'latest', ['1.1.5', '2.1.1', '1.1.1', '1.1.3'], ['1.1.1+1.1.3+1.1.5', '2.1.1']],
  ['one each of two seasons', 'all', ['1.1.5', '1.2.6'], ['1.1.5', '1.2.6']],
  ['two seasons', 'all', ['1.2.1', '1.2.2', '1.1.1', '1.1.2'], ['1.1.1+1.1.2', '1.2.1+1.2.2']],
] as const)('%s among the %s', (_, of, episodes, cards) => {
  const groups = groupEpisodes(episodes.map(episodeOf), of);
  const places = groups.map(group =>
    group.map(({show, season, episode}) => `${show.id}.${season}.${episode}`).join('+'),
  );
  expect(places).toEqual(cards);
});
