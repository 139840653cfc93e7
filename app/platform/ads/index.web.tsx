import {useEffect, useEffectEvent} from 'react';
import {Text, View} from 'react-native';
import {fakePhone} from '../fakePhone';
import type {AdBannerProps, AdPlace, BannerSize, FullScreenAd} from './types';

export type * from './types';

const heights: Record<BannerSize, number> = {
  banner: 50,
  largeBanner: 100,
  mediumRectangle: 250,
  smartBannerPortrait: 50,
};

/** A box where the ad would be. */
export function AdBannerView({unit, slot, size, onLoaded, onFailed}: AdBannerProps) {
  const answer = useEffectEvent(() => (fakePhone.hasAds ? onLoaded() : onFailed()));
  useEffect(() => answer(), []);
  return (
    <View
      testID={`${unit} ${slot}`}
      style={{
        width: size === 'mediumRectangle' ? 300 : 320,
        height: heights[size],
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: '#29323a',
      }}
    >
      <Text style={{color: '#888', fontFamily: 'Roboto-Regular', fontSize: 12}}>Ad</Text>
    </View>
  );
}

export async function requestFullScreenAd({unit, slot}: AdPlace): Promise<FullScreenAd> {
  if (!fakePhone.hasAds) throw new Error('No ad to show.');
  return {show: async () => void fakePhone.recorded.fullScreenAds.push(`${unit} ${slot}`)};
}
