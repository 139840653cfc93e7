import {StyleSheet, View} from 'react-native';
import Animated, {FadeInUp, FadeOutUp} from 'react-native-reanimated';
import {Icon, type IconName} from '#/app/components/ui/icon';
import {useAnnouncement} from '#/app/components/ui/screenReader';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString, Words} from '#/app/i18n';
import {MARGIN, useEdges} from '#/app/theme/layout';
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
    accessibilityHint={isClosing ? getString(Words.close) : undefined}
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
}

/** A line below the header, whose buttons stay free, until it is touched. */
export function HeaderBanner({color, ...row}: HeaderBannerProps) {
  useAnnouncement(row.text);
  const {header} = useEdges();
  return (
    <Animated.View
      entering={FadeInUp.duration(230)}
      exiting={FadeOutUp.duration(150)}
      style={[styles.banner, {top: header, backgroundColor: color}]}
    >
      <BannerRow {...row} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: {position: 'absolute', left: 0, right: 0},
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
