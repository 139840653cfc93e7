export interface ImageProps {
  source: string;
  /** Phones cache a picture for as long as they have room. Another edition is fetched anew. */
  edition?: number;
  /** A small form of it, shown until the picture is there. */
  preview?: string;
  contentFit: 'cover' | 'contain';
  /** In points. */
  blurRadius: number;
  /** For screen readers; empty for an ornament. */
  label: string;
  onLoad: (size: {width: number; height: number}) => void;
  onError: () => void;
  testID?: string;
}
