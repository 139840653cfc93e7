import type {Post} from '../blog/types';
import type {ById} from '../core/records';
import type {Count, Show, Video} from '../shows/types';

/** A section of the editorial home. */
export interface HomeBlock {
  type?: 'post' | 'category' | 'tag' | 'meta' | 'custom';
  id?: Count;
  slug?: string;
  title?: string;
  post_title?: string;
  /** Of a "meta" section: what the service fills it with. */
  endpoint?: 'popular_articles' | 'banner' | 'top' | 'reco' | 'trailers' | 'popular' | 'popular_platform';
  config?: {banner_id?: number; platform_id?: number};
  partner?: boolean;
  logo?: string;
}

export interface HomeBanner {
  title: string;
  text: string;
  image_url: string;
  dest_url: string;
}

type Rest = Record<string, unknown>;

export interface HomePayloads {
  FETCH_HOME_BLOCKS: Rest & {blocks?: HomeBlock[]};
  FETCH_HOME_TOP: Rest & {shows?: Show[]};
  FETCH_HOME_RECO: Rest & {shows?: Show[]; show: Show | null};
  FETCH_HOME_POPULAR: Rest & {shows?: Show[]};
  FETCH_HOME_POPULAR_PLATFORM: Rest & {platformId: number; shows?: Show[]};
  FETCH_HOME_TRAILERS: Rest & {videos?: Video[]};
  FETCH_HOME_POPULAR_ARTICLES: Rest & {limit: number; articles?: Post[]};
  FETCH_HOME_BANNER: Rest & {banner_id: number; banner: HomeBanner};
}

export interface HomeState {
  homeBlocks: HomeBlock[];
  homeTop: Show[];
  homeReco: {shows?: Show[]; show?: Show | null};
  homePopular: Show[];
  homePopularPlatform: ById<Show[]>;
  homeTrailers: Video[];
  homeArticles: Post[];
}
