export type BannerSize = 'banner' | 'largeBanner' | 'mediumRectangle' | 'smartBannerPortrait';

export interface AdPlace {
  /** The path of the ad unit. */
  unit: string;
  /** Which of the page's places it is for. */
  slot: string;
}

export interface AdBannerProps extends AdPlace {
  size: BannerSize;
  onLoaded: () => void;
  onFailed: () => void;
}

/** A full-screen ad that is loaded. `show` resolves when the member has closed it. */
export interface FullScreenAd {
  show(): Promise<void>;
}
