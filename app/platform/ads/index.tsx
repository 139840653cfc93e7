import mobileAds, {
  AdEventType,
  BannerAdSize,
  GAMBannerAd,
  GAMInterstitialAd,
  type RequestOptions,
} from 'react-native-google-mobile-ads';
import type {AdBannerProps, AdPlace, BannerSize, FullScreenAd} from './types';

export type * from './types';

const sizes: Record<BannerSize, BannerAdSize> = {
  banner: BannerAdSize.BANNER,
  largeBanner: BannerAdSize.LARGE_BANNER,
  mediumRectangle: BannerAdSize.MEDIUM_RECTANGLE,
  smartBannerPortrait: BannerAdSize.LARGE_ANCHORED_ADAPTIVE_BANNER,
};

const optionsOf = ({slot}: AdPlace): RequestOptions => ({customTargeting: {adslot: slot}});

let isStarted: Promise<unknown> | undefined;
function start() {
  isStarted ??= mobileAds()
    .setRequestConfiguration({testDeviceIdentifiers: ['EMULATOR']})
    .then(() => mobileAds().initialize());
  // The next ad tries again.
  isStarted.catch(() => {
    isStarted = undefined;
  });
  return isStarted;
}

export function AdBannerView({size, onLoaded, onFailed, ...place}: AdBannerProps) {
  void start();
  return (
    <GAMBannerAd
      unitId={place.unit}
      sizes={[sizes[size]]}
      requestOptions={optionsOf(place)}
      onAdLoaded={onLoaded}
      onAdFailedToLoad={onFailed}
    />
  );
}

export async function requestFullScreenAd(place: AdPlace): Promise<FullScreenAd> {
  await start();
  const ad = GAMInterstitialAd.createForAdRequest(place.unit, optionsOf(place));
  const happens = (event: AdEventType) =>
    new Promise<void>((resolve, reject) => {
      const stopWaiting = [
        ad.addAdEventListener(event, () => settle(resolve)),
        ad.addAdEventListener(AdEventType.ERROR, error => settle(() => reject(error))),
      ];
      const settle = (end: () => void) => {
        for (const stop of stopWaiting) stop();
        end();
      };
    });
  const loaded = happens(AdEventType.LOADED);
  ad.load();
  await loaded;
  return {
    async show() {
      const closed = happens(AdEventType.CLOSED);
      await ad.show();
      await closed;
    },
  };
}
