/*
 * Describes the home's sections and banners and the payloads that carry them from the actions to
 * the reducers. Optional lists are those that an answer may lack.
 */
import type {Post} from '../blog/types';
import type {Show, Video} from '../shows/types';

/** A section of the editorial home. */
export interface HomeBlock {
  /**
   * The parser accepts any text here, so a value outside this union can turn up at run time and
   * needs a default branch.
   */
  type?: 'post' | 'category' | 'tag' | 'meta' | 'custom';
  id?: number;
  slug?: string;
  title?: string;
  post_title?: string;
  /** Of a "meta" section: what the service fills it with. */
  endpoint?: 'popular_articles' | 'banner' | 'top' | 'reco' | 'trailers' | 'popular' | 'popular_platform';
  /**
   * Holds the ids that the "banner" and "popular_platform" endpoints are fetched with.
   */
  config?: {banner_id?: number; platform_id?: number};
  partner?: boolean;
  logo?: string;
}

export interface HomeBanner {
  /**
   * Always a text, though maybe an empty one, as are the other three.
   */
  title: string;
  text: string;
  image_url: string;
  dest_url: string;
}

export interface HomePayloads {
  FETCH_HOME_BLOCKS: {blocks?: HomeBlock[]};
  FETCH_HOME_TOP: {shows?: Show[]};
  FETCH_HOME_RECO: {shows?: Show[]; show: Show | null};
  FETCH_HOME_POPULAR: {shows?: Show[]};
  FETCH_HOME_POPULAR_PLATFORM: {platformId: number; shows?: Show[]};
  FETCH_HOME_TRAILERS: {videos?: Video[]};
  FETCH_HOME_POPULAR_ARTICLES: {limit: number; articles?: Post[]};
  FETCH_HOME_BANNER: {banner_id: number; banner: HomeBanner};
}
