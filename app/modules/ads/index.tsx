import {useEffect, useState} from 'react';
import {StatusBar, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {AdBannerView, type AdPlace, type BannerSize, requestFullScreenAd} from '#/app/platform/ads';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {AppStore, type RootState, useSelector} from '#/app/store';
import {useEdges} from '#/app/theme/layout';
import {getUser} from '#/sdk/members/selectors';

/** The pages with ads, as the ad network knows them. */
export type AdView =
  'home' | 'article' | 'annuaire' | 'fiche-serie' | 'fiche-saison' | 'fiche-episode' | 'fiche-film';

const placeOf = (view: AdView, slot: string): AdPlace => ({
  unit: `/${DeviceConfig.getAdNetworkCode()}/${DeviceConfig.getAdSiteHost()}/${view}`,
  slot,
});

/** Members with low ids see no ads, others those that the service enabled for them, visitors all. */
function allowsAds(state: RootState, view: AdView, kind?: 'sticky' | 'interstitial'): boolean {
  if (!DeviceConfig.isNormalBuild()) return false;
  const member = getUser(state);
  if (!state.user.token || !member) return true;
  const {id, ads} = member;
  return id > 1_000_000 && Boolean(ads?.[view] || (kind && ads?.[kind]));
}

/** Tries one size after the other until an ad comes. */
function Banner({place, sizes, onLoaded}: {place: AdPlace; sizes: BannerSize[]; onLoaded: () => void}) {
  const [tried, setTried] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    if (!hasFailed) return;
    const timer = setTimeout(() => {
      setTried(tried + 1);
      setHasFailed(false);
    }, 300);
    return () => clearTimeout(timer);
  }, [hasFailed, tried]);
  const size = sizes[tried];
  if (!size || hasFailed) return null;
  return (
    <AdBannerView key={size} {...place} size={size} onLoaded={onLoaded} onFailed={() => setHasFailed(true)} />
  );
}

interface AdBannerProps {
  view: AdView;
  /** Which of the page's ads it is: "Mobile_Pos1". */
  target: string;
  /** Applied once the ad has loaded. Without an ad, nothing takes up space. */
  style?: StyleProp<ViewStyle>;
}

/** An ad between a page's contents. */
export function AdBanner({view, target, style}: AdBannerProps) {
  const isAllowed = useSelector(state => allowsAds(state, view));
  const [isLoaded, setIsLoaded] = useState(false);
  if (!isAllowed) return null;
  return (
    <View style={[styles.centred, isLoaded && style]}>
      <Banner place={placeOf(view, target)} sizes={inContent} onLoaded={() => setIsLoaded(true)} />
    </View>
  );
}
const inContent: BannerSize[] = ['banner', 'largeBanner', 'mediumRectangle', 'smartBannerPortrait'];

interface AdBannerStickyBottomProps {
  view: AdView;
  style?: StyleProp<ViewStyle>;
  /** The page then needs room below its contents. */
  onAdLoaded?: () => void;
}

/** An ad that stays above the tab bar. */
export function AdBannerStickyBottom({view, style, onAdLoaded = () => {}}: AdBannerStickyBottomProps) {
  const isAllowed = useSelector(state => allowsAds(state, view, 'sticky'));
  const {tabBar} = useEdges();
  if (!isAllowed) return null;
  return (
    <View style={[styles.sticky, {bottom: tabBar}, style]}>
      <Banner place={placeOf(view, 'Mobile_Sticky_Bottom')} sizes={sticky} onLoaded={onAdLoaded} />
    </View>
  );
}
const sticky: BannerSize[] = ['banner', 'smartBannerPortrait'];

let pagesOpened = 0;
const isFifthPage = () => pagesOpened++ % 5 === 0;

/** A full-screen ad, at every fifth page with this component. */
export function AdInterstitial({view}: {view: AdView}) {
  useEffect(() => {
    if (!isFifthPage() || !allowsAds(AppStore.getState(), view, 'interstitial')) return;
    // Ignore an ad that loads after the page was left.
    let isThere = true;
    async function show() {
      const ad = await requestFullScreenAd(placeOf(view, 'Mobile_Interstitial'));
      if (!isThere) return;
      StatusBar.setHidden(true);
      await ad.show();
    }
    show()
      // No ad is no loss.
      .catch(() => {})
      .finally(() => StatusBar.setHidden(false));
    return () => {
      isThere = false;
      StatusBar.setHidden(false);
    };
  }, [view]);
  return null;
}

const styles = StyleSheet.create({
  centred: {alignItems: 'center'},
  sticky: {position: 'absolute', left: 0, right: 0, alignItems: 'center'},
});
