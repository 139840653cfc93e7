import {useState} from 'react';
import type {Season, Show} from '#/sdk/shows/types';

/**
 * The first one that isn't watched whole, or the last. Of a show that the member doesn't follow, the first. No page opens at
 * the specials, as long as there is anything else.
 */
function nextToWatch(all: readonly Season[], user: Show['user']): number | undefined {
  const story = all.filter(({number}) => number > 0);
  const seasons = story.length > 0 ? story : all;
  const next = user === null ? seasons[0] : (seasons.find(({seen}) => !seen) ?? seasons.at(-1));
  return next?.number;
}

/**
 * The number of the season whose episodes the page shows. It goes on with the member, but no refresh takes away a season
 * that the member looks at.
 */
export function useCurrentSeason(seasons: readonly Season[], user: Show['user']) {
  const list = JSON.stringify(seasons);
  const next = user?.next?.id;
  const [current, setCurrent] = useState<{list: string; next?: number; season?: number}>({list: '[]'});
  if (current.list !== list || current.next !== next) {
    const hasMovedOn = current.list === list && current.next !== next;
    const season = current.season === undefined || hasMovedOn ? nextToWatch(seasons, user) : current.season;
    setCurrent({list, next, season});
  }
  return [current.season, (season: number) => setCurrent({...current, season})] as const;
}
