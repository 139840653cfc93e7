import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle, useSharedValue} from 'react-native-reanimated';
import {Blur} from '#/app/platform/blur';
import {platformKind} from '#/app/platform/kind';
import {Colors} from '#/app/theme/colors';
import {APP_HEADER_BUTTON, APP_HEADER_EDGE, useEdges} from '#/app/theme/layout';
import {HapticsHelper} from './haptics';
import {HeaderBackImage, HeaderTitle} from './headers';
import {Icon, type IconName} from './icon';
import {OpacityTouchable} from './touchable';

interface BarAction {
  icon: IconName;
  label: string;
  onPress: () => void;
}

export interface PageBarProps {
  title: string;
  /** In another language: a touch changes between the two. */
  otherTitle?: string;
  /** A cross instead of the arrow, on pages that came from below. */
  isModal?: boolean;
  /** Goes back one screen if not told otherwise. */
  onBack?: () => void;
  /** In place of the title: a name that can be touched. */
  heading?: ReactNode;
  /** In place of the way back, on the first page of a tab. */
  start?: BarAction;
  /** What the right button does. */
  action?: BarAction | false;
  /** Behind the title on Android, which can't blur what the bar covers. */
  backdrop?: ReactNode;
  /** From 0, where only the buttons show on dark discs, to 1. Always 1 if not given. */
  shown?: SharedValue<number>;
  /** Whether the title is there for screen readers. */
  hasTitle?: boolean;
}

const isIos = platformKind === 'ios';

/**
 * The translucent bar of pages that begin with a picture, and of the lists that they open. It stands before what it
 * covers, since screen readers go through a page in that order.
 */
export function PageBar({title, isModal, backdrop, hasTitle = true, ...props}: PageBarProps) {
  const {otherTitle, heading, onBack, start, action} = props;
  const {header} = useEdges();
  const always = useSharedValue(1);
  const shown = props.shown ?? always;
  const ground = useAnimatedStyle(() => ({opacity: shown.get()}));
  const disc = useAnimatedStyle(() => ({opacity: 1 - shown.get()}));
  return (
    <View style={[styles.bar, {height: header + ABOVE}]}>
      <Animated.View
        style={[styles.ground, hasTitle && (otherTitle || heading) ? styles.active : undefined, ground]}
      >
        {isIos ? <Blur /> : backdrop}
        <View style={styles.shade} />
        {hasTitle &&
          (heading ? (
            <View style={[styles.title, styles.heading]}>{heading}</View>
          ) : (
            <HeaderTitle title={title} ground={null} otherTitle={otherTitle} style={styles.title} />
          ))}
      </Animated.View>
      <View style={styles.button}>
        <Animated.View style={[styles.disc, disc]} />
        {start ? <BarButton {...start} /> : <HeaderBackImage modal={isModal} onPress={onBack} />}
      </View>
      {action && (
        <View style={styles.button}>
          <Animated.View style={[styles.disc, disc]} />
          <BarButton {...action} />
        </View>
      )}
    </View>
  );
}

function BarButton({icon, label, onPress}: BarAction) {
  function press() {
    HapticsHelper.runHapticImpact();
    onPress();
  }
  return (
    <OpacityTouchable label={label} onPress={press} style={styles.touch}>
      <Icon name={icon} size={22} />
    </OpacityTouchable>
  );
}

const DISC = 36;

/** Above the page, so that screen readers which go by places begin with it. */
const ABOVE = 1;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 1,
    top: -ABOVE,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingHorizontal: APP_HEADER_EDGE,
    paddingBottom: isIos ? 0 : 6,
    pointerEvents: 'box-none',
  },
  ground: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'flex-end',
    paddingBottom: isIos ? 0 : 6,
    // Only the backdrop is larger. Chromium blurs nothing in a clipped bar that was transparent before.
    overflow: isIos ? 'visible' : 'hidden',
    pointerEvents: 'none',
  },
  // For titles that can be touched.
  active: {pointerEvents: 'auto'},
  shade: {
    pointerEvents: 'none',
    position: 'absolute',
    inset: 0,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
    backgroundColor: Colors.pictureVeil,
  },
  title: {marginHorizontal: APP_HEADER_EDGE + APP_HEADER_BUTTON + 8},
  heading: {minHeight: 44, justifyContent: 'center', alignItems: isIos ? 'center' : 'flex-start'},
  button: {width: APP_HEADER_BUTTON, height: APP_HEADER_BUTTON},
  disc: {
    position: 'absolute',
    inset: (APP_HEADER_BUTTON - DISC) / 2,
    borderRadius: DISC / 2,
    backgroundColor: Colors.veil,
  },
  touch: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
