export interface ImageProps {
  source: string;
  /** Phones keep a picture for as long as they have room; one of another edition is fetched anew. */
  edition?: number;
  /** A small form of it, shown until the picture is there. */
  preview?: string;
  contentFit: 'cover' | 'contain';
  /** In points. */
  blurRadius: number;
  /** What a screen reader says; nothing for an ornament. */
  label: string;
  onLoad: (size: {width: number; height: number}) => void;
  onError: () => void;
  testID?: string;
}
