import {useState} from 'react';
import type {Season, Show} from '#/sdk/shows/types';

/**
 * The first one that isn't watched whole, or the last. Of a show that the member doesn't follow, the first. No page
 * opens at the specials, as long as there is anything else.
 */
function nextToWatch(all: readonly Season[], user: Show['user']): number | undefined {
  const story = all.filter(({number}) => number > 0);
  const seasons = story.length > 0 ? story : all;
  const next = user === null ? seasons[0] : (seasons.find(({seen}) => !seen) ?? seasons.at(-1));
  return next?.number;
}

interface Current {
  list: string;
  next?: number;
  /** Where the page is by itself. */
  place?: number;
  season?: number;
}

/**
 * The number of the season whose episodes the page shows. It goes on with the member, but nothing takes away another
 * one that they have chosen to look at.
 */
export function useCurrentSeason(seasons: readonly Season[], user: Show['user']) {
  const list = JSON.stringify(seasons);
  const next = user?.next?.id;
  const [current, setCurrent] = useState<Current>({list: '[]'});
  if (current.list !== list || current.next !== next) {
    const {season, place} = current;
    const goesOn = season === undefined || current.list === list;
    const now = goesOn ? nextToWatch(seasons, user) : place;
    setCurrent({list, next, place: now, season: season === place ? now : season});
  }
  /** With a `from`, only if that one is still selected. */
  function select(season: number, from?: number) {
    setCurrent(now => (from === undefined || from === now.season ? {...now, season} : now));
  }
  return [current.season, select] as const;
}
