export type Section = 'news' | 'guides' | 'features' | 'radio';

/** What the editors write in one language. `../../text.ts` reads the notation of articles. */
export interface Edition {
  language: string;
  /** The blog's sections, by name. */
  categories: Partial<Record<Section, string>>;
  /** Titles of the home's sections. */
  home: Record<
    | 'top'
    | 'popular_articles'
    | 'reco'
    | 'post'
    | 'trailers'
    | 'crime'
    | 'banner'
    | 'popular_platform'
    | 'popular'
    | 'custom',
    string
  >;
  banner: {title: string; text: string};
  /** Articles, an empty line between them: a title, an excerpt, then the text. */
  features: string;
  /** "Title | excerpt | paragraph / paragraph", told of one show after another. */
  news: string;
  /** "genre | title | excerpt | opening | end", with a remark on each of some shows in between. */
  guides: string;
  remarks: string;
  /** "Title | question | answer / answer | closed or video", the oldest first. */
  polls: string;
  /** What readers write under articles and polls. */
  comments: string;
  /** "programme | title | excerpt" */
  radio?: string;
}
