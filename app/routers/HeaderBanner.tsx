import {StyleSheet, View} from 'react-native';
import Animated, {FadeInUp, FadeOutUp} from 'react-native-reanimated';
import {Icon, type IconName} from '#/app/components/ui/icon';
import {useAnnouncement} from '#/app/components/ui/screenReader';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {platformKind} from '#/app/platform/kind';
import {APP_HEADER, MARGIN} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';

/** The height of a banner, as long as its text fits on a line. */
export const BANNER_HEIGHT = 44;

interface BannerRowProps {
  icon: IconName;
  text: string;
  onPress: () => void;
  /** A touch only takes it away, and a cross says so. */
  isClosing?: boolean;
}

export const BannerRow = ({icon, text, onPress, isClosing}: BannerRowProps) => (
  <OpacityTouchable
    label={text}
    accessibilityHint={isClosing ? getString('Modal.episode.rating.option2') : undefined}
    onPress={onPress}
    style={styles.row}
  >
    <Icon name={icon} size={20} />
    <TextBody font="medium" moreStyle={styles.text}>
      {text}
    </TextBody>
    {isClosing && (
      <View style={styles.cross}>
        <Icon name="cross" size={18} />
      </View>
    )}
  </OpacityTouchable>
);

interface HeaderBannerProps extends BannerRowProps {
  color: string;
  /** Leaves the header free. */
  isBelow?: boolean;
}

/** A line that takes the place of the header until it is touched. */
export function HeaderBanner({color, isBelow, ...row}: HeaderBannerProps) {
  useAnnouncement(row.text);
  return (
    <Animated.View
      entering={FadeInUp.duration(230)}
      exiting={FadeOutUp.duration(150)}
      style={[styles.banner, {backgroundColor: color}, isBelow ? styles.below : styles.over]}
    >
      <BannerRow {...row} />
    </Animated.View>
  );
}

const statusBar = platformKind === 'ios' ? APP_HEADER - BANNER_HEIGHT : 0;

const styles = StyleSheet.create({
  banner: {position: 'absolute', left: 0, right: 0},
  over: {top: 0, minHeight: APP_HEADER, justifyContent: 'center', paddingTop: statusBar},
  below: {top: APP_HEADER},
  row: {
    minHeight: BANNER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: MARGIN,
    paddingVertical: 8,
  },
  text: {flexShrink: 1},
  cross: {position: 'absolute', right: MARGIN},
});
