import {uniqueById} from '../core/records';
import {slice} from '../core/slice';
import type {HomeState} from './types';

export const blocks = slice<HomeState['homeBlocks']>([], {
  FETCH_HOME_BLOCKS: (_, payload) => payload.blocks ?? [],
});

export const top = slice<HomeState['homeTop']>([], {
  FETCH_HOME_TOP: (_, payload) => payload.shows ?? [],
});

export const reco = slice<HomeState['homeReco']>(
  {},
  {FETCH_HOME_RECO: (_, {shows, show}) => ({shows, show})},
);

// What an answer no longer names stays behind the new.

export const popular = slice<HomeState['homePopular']>([], {
  FETCH_HOME_POPULAR: (held, {shows = []}) => uniqueById([...shows, ...held]),
});

export const trailers = slice<HomeState['homeTrailers']>([], {
  FETCH_HOME_TRAILERS: (held, {videos = []}) => uniqueById([...videos, ...held]),
});

export const articles = slice<HomeState['homeArticles']>([], {
  FETCH_HOME_POPULAR_ARTICLES: (held, payload) => uniqueById([...(payload.articles ?? []), ...held]),
});

export const popularPlatform = slice<HomeState['homePopularPlatform']>(
  {},
  {FETCH_HOME_POPULAR_PLATFORM: (held, {platformId, shows = []}) => ({...held, [platformId]: shows})},
);
