import {LinearGradient} from 'expo-linear-gradient';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FadeIn, FadeOut} from 'react-native-reanimated';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {ThumborImage} from '#/app/components/ui/picture';
import {IconButton, OpacityTouchable} from '#/app/components/ui/touchable';
import {getString, Words} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {openAppLink} from '#/app/services/links';
import {AppStorage} from '#/app/services/storage';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextName} from '#/app/theme/typography';
import {getHomeBanner} from '#/sdk/home/selectors';
import type {BlockProps} from './HomeBlock';

/** What the service advertises. Once closed, it stays away. */
export function BannerBlock({block}: BlockProps) {
  const bannerId = block.config?.banner_id ?? 0;
  const banner = useSelector(state => getHomeBanner(state, {bannerId}));
  const [isHidden, setIsHidden] = useState(() => AppStorage.homeAPIBannerHidden.get(bannerId));
  if (isHidden || !(banner?.title || banner?.text)) return null;
  const {title, text, image_url, dest_url} = banner;
  const name = `${bannerId} ${title}`;

  function open() {
    AnalyticsService.trackEvent('homeBannerClicked', 'yes', {
      event: `clicked on the home banner ${name}`,
      params: {},
    });
    if (dest_url) void openAppLink(dest_url, true);
  }
  function close() {
    AnalyticsService.trackEvent('homeBannerClosed', 'yes', {
      event: `closed the home banner ${name}`,
      params: {},
    });
    AppStorage.homeAPIBannerHidden.set(bannerId, true);
    setIsHidden(true);
  }
  return (
    <AnimatedEntryView entering={FadeIn.duration(350)} exiting={FadeOut.duration(150)} style={styles.banner}>
      <OpacityTouchable label={`${title}. ${text}`} onPress={open} activeOpacity={0.85}>
        <LinearGradient
          colors={[Colors.darkDarkBackground, Colors.deepBlue, Colors.darkNavBar]}
          locations={[0, 0.75, 1]}
          end={{x: 0.75, y: 1}}
          style={styles.card}
        >
          {image_url !== '' && (
            <ThumborImage source={image_url} width={64} height={64} style={styles.picture} />
          )}
          <View style={styles.words}>
            <TextName>{title}</TextName>
            <TextDetail color={Colors.searchBar}>{text}</TextDetail>
          </View>
        </LinearGradient>
      </OpacityTouchable>
      <IconButton
        countsOnce
        label={getString(Words.close)}
        icon="cross"
        size={16}
        color={Colors.searchBar}
        onPress={close}
        style={styles.close}
      />
    </AnimatedEntryView>
  );
}

const styles = StyleSheet.create({
  banner: {margin: MARGIN},
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    paddingRight: 36,
    borderRadius: Corners.medium,
  },
  picture: {borderRadius: Corners.small},
  words: {flex: 1, gap: 2},
  close: {position: 'absolute', top: 10, right: 10},
});
