import type {Post} from '../blog/types';
import {type ById, uniqueById} from '../core/records';
import {EMPTY, slice} from '../core/slice';
import type {Show, Video} from '../shows/types';
import type {HomeBanner, HomeBlock} from './types';

export const homeBlocks = slice<HomeBlock[]>([], {
  FETCH_HOME_BLOCKS: (_, payload) => payload.blocks ?? [],
});

export const homeTop = slice<Show[]>([], {
  FETCH_HOME_TOP: (_, payload) => payload.shows ?? [],
});

/** The recommended shows, and the show that they started from. */
export const homeReco = slice<{shows?: Show[]; show?: Show | null}>(EMPTY, {
  FETCH_HOME_RECO: (_, {shows, show}) => ({shows, show}),
});

export const homePopularPlatform = slice<ById<Show[]>>(EMPTY, {
  FETCH_HOME_POPULAR_PLATFORM: (state, {platformId, shows = []}) => ({...state, [platformId]: shows}),
});

/** The banners of the home, by their ids. */
export const homeBanners = slice<ById<HomeBanner>>(EMPTY, {
  FETCH_HOME_BANNER: (state, {banner_id, banner}) => ({...state, [banner_id]: banner}),
});

// Records that the new answer doesn't contain are kept after the new ones.

export const homePopular = slice<Show[]>([], {
  FETCH_HOME_POPULAR: (state, {shows = []}) => uniqueById([...shows, ...state]),
});

export const homeTrailers = slice<Video[]>([], {
  FETCH_HOME_TRAILERS: (state, {videos = []}) => uniqueById([...videos, ...state]),
});

export const homeArticles = slice<Post[]>([], {
  FETCH_HOME_POPULAR_ARTICLES: (state, {articles = []}) => uniqueById([...articles, ...state]),
});
