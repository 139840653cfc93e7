export interface ImageProps {
  source: string;
  /** Phones cache a picture for as long as they have room. A new value loads it again. */
  edition?: number;
  /** A small version, shown until the picture has loaded. */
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
