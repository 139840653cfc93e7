export interface Post {
  id: number;
  /** "YYYY-MM-DDTHH:mm:ss" */
  date: string;
  link: string;
  title: {rendered: string};
  excerpt: {rendered: string};
  /** The text. Cards that the phone has kept go without. */
  content?: {rendered: string};
  author: number;
  categories: number[];
  jetpack_featured_media_url?: string;
  'jetpack-related-posts'?: {id: number}[];
  acf: false | PostExtras;
}

export interface PostExtras {
  /** An article with sound is a podcast. */
  podcast_url?: string;
  podcast_is_live?: boolean;
  podcast_title?: string;
  podcast_picture?: string;
  /** "mm:ss", where playback starts. */
  timecode?: string;
  /** Opened in place of the article when the interface is not French. */
  external_link?: string;
  youtube_url?: string;
  comments?: false | number;
}

export interface Author {
  id: number;
  name: string;
}
export interface Category {
  id: number;
  name: string;
}
export interface HotTopic {
  ID: number;
}
export interface BlogTag {
  id: number;
}

export interface PageView {
  browser?: string;
  platform?: string;
  version?: string;
  referred?: string;
  ip?: string | null;
  current_page_type?: 'home' | 'post' | 'category' | 'tag' | 'meta';
  current_page_id?: number | null;
  ua?: string;
  timestamp: number;
  page_uri?: string;
  base?: string;
}

export interface BlogPayloads {
  FETCH_WP_POSTS: {page?: number; lang?: string; posts: Post[]};
  FETCH_WP_FEATURED_POSTS: {lang?: string; featuredPosts: Post[]};
  FETCH_WP_POST: {postId: number; posts: Post[]};
  FETCH_WP_POSTS_WITH_CATEGORY: {
    page?: number;
    lang?: string;
    limit: number;
    categoryId: number;
    excludedIds: number[];
    posts: Post[];
  };
  FETCH_WP_POSTS_WITH_TAG: {
    page?: number;
    lang?: string;
    tagSlug: string;
    excludedIds: number[];
    posts: Post[];
  };
  FETCH_WP_RELATED_POSTS: {parentId: number; relatedPosts: Post[]};
  FETCH_WP_AUTHORS: {authors: Author[]};
  FETCH_WP_CATEGORIES: {categories: Category[]};
  FETCH_WP_TAGS: {tagIds: number[]; tags: BlogTag[]};
  FETCH_WP_HOT_TOPICS: {lang?: string; items: HotTopic[]};
  SEND_WP_ANALYTICS: PageView & {statusCode?: number};
}
