import {StyleSheet, View} from 'react-native';
import Animated, {FadeInUp, FadeOutUp} from 'react-native-reanimated';
import {Icon, type IconName} from '#/app/components/ui/icon';
import {useAnnouncement} from '#/app/components/ui/screenReader';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {platformKind} from '#/app/platform/kind';
import {APP_HEADER, MARGIN} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';

interface HeaderBannerProps {
  icon: IconName;
  text: string;
  color: string;
  onPress: () => void;
  /** A touch only takes it away, and a cross says so. */
  isClosing?: boolean;
  /** Milliseconds until it comes in. */
  delay?: number;
  /** Leaves the header free. */
  isBelow?: boolean;
  isHidden?: boolean;
}

/** A line that takes the place of the header until it is touched. */
export function HeaderBanner({icon, text, color, onPress, delay = 0, ...props}: HeaderBannerProps) {
  const {isClosing, isBelow, isHidden} = props;
  useAnnouncement(text, delay);
  return (
    <Animated.View
      entering={FadeInUp.duration(230).delay(delay)}
      exiting={FadeOutUp.duration(150)}
      style={[
        styles.banner,
        {backgroundColor: color},
        isBelow ? styles.below : styles.over,
        isHidden && styles.hidden,
      ]}
    >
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
    </Animated.View>
  );
}

const ROW = platformKind === 'ios' ? 44 : 56;

const styles = StyleSheet.create({
  banner: {position: 'absolute', left: 0, right: 0},
  over: {top: 0, paddingTop: APP_HEADER - ROW},
  below: {top: APP_HEADER},
  hidden: {display: 'none'},
  row: {
    minHeight: ROW,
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
