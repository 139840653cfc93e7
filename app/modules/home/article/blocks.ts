/** How words look. Neighbours that look alike share the record. */
export interface Look {
  isBold?: boolean;
  isItalic?: boolean;
  isUnderlined?: boolean;
  isStruck?: boolean;
  /** Where a touch leads. */
  link?: string;
}

export interface ArticlePicture {
  src: string;
  alt: string;
  /** The most that it may take, in points. */
  width?: number;
  /** Height by width. Otherwise the loaded picture tells. */
  ratio?: number;
}

/** Words, or a small picture among them. */
export type Part = {text: string; look: Look} | {badge: ArticlePicture; look: Look};
export type Line = Part[];

export const textOf = (line: Line) => line.map(part => ('text' in part ? part.text : '')).join('');

/** A row of the page. */
export type Block =
  | {kind: 'heading'; order: number; lines: Line[]}
  | TextBlock
  | {kind: 'quote'; blocks: Block[]}
  /** The first rows of a table, or more of the one above. */
  | {kind: 'table'; columns: number; rows: Cell[][]; isMore: boolean}
  | {kind: 'picture'; picture: ArticlePicture; link?: string}
  | {kind: 'gallery'; pictures: GalleryPicture[]}
  | {kind: 'show' | 'movie'; id?: number; slug?: string}
  /** Of the radio. The article that has the sound, and the time to start at: "12:30". */
  | {kind: 'podcast'; postId: number; start?: string}
  | {kind: 'sound'; source: string}
  | {kind: 'video'; host: 'youtube' | 'dailymotion'; slug: string}
  /** Another page within the page, such as a map: as high as this, or as its width asks for. */
  | {kind: 'frame'; source: string; height?: number; ratio?: number}
  /** A post from elsewhere, in the markup of its host. */
  | {kind: 'post'; html: string}
  | {kind: 'rule'};

export interface GalleryPicture {
  picture: ArticlePicture;
  caption?: Line;
  link?: string;
}

export interface Cell {
  blocks: Block[];
  /** How many columns it takes. */
  span: number;
  /** It goes on in the row below, where an empty one stands in its place. */
  goesOn: boolean;
}

export interface TextBlock {
  kind: 'text';
  text: Line;
  /** Verses keep their lines. */
  form?: 'caption' | 'verse';
  isCentred?: boolean;
  /** How many lists are around it. */
  depth: number;
  /** Of a list's item: "•", "3)". */
  marker?: string;
}
