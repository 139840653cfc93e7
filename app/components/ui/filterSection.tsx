/*
 * Lays out a modal page that scrolls, and the folding sections that stand in it. Each section
 * keeps its own open state, so opening one leaves its neighbours as they are. A press on the bar
 * flips that state, and the colours, the chevron and the presence of the children all follow from
 * it. What is chosen inside belongs to the caller, which hands its number back as `badge`.
 */
import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import Animated, {FadeIn, useAnimatedStyle, withTiming} from 'react-native-reanimated';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn, useEdges} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextName, TextSmall} from '#/app/theme/typography';
import {ModalPage, type ModalPageProps} from './container';
import {HapticsHelper} from './haptics';
import {Icon, type IconName} from './icon';
import {OpacityTouchable} from './touchable';

/** A page of `FilterSearchSection`s. */
export function FilterPage({children, ...page}: ModalPageProps) {
  // The edge is added to the content's padding, so that the last section can be scrolled clear of
  // it. This `paddingBottom` wins over the `paddingVertical` of `styles.page`, which is left to
  // set the top.
  const {bottom} = useEdges();
  return (
    <ModalPage {...page}>
      <ScrollView
        style={page.picture && styles.shade}
        contentContainerStyle={[styles.page, {paddingBottom: bottom + MARGIN}]}
      >
        {children}
      </ScrollView>
    </ModalPage>
  );
}

interface FilterSearchSectionProps {
  title: string;
  icon: IconName;
  /**
   * Read once, when the section mounts: a later change neither opens nor folds it.
   */
  startsOpen?: boolean;
  /** How much of it is chosen. */
  badge?: number;
  testID?: string;
  children: ReactNode;
}

/** A part of a filter screen that folds. */
export function FilterSearchSection(props: FilterSearchSectionProps) {
  // Without a badge the count is 0, which draws no circle and gives a screen reader no value. A
  // badge of 12 is drawn and also said as "12".
  const {title, icon, startsOpen = false, badge = 0, testID, children} = props;
  const [isOpen, setIsOpen] = useState(startsOpen);
  // The turn takes 180 ms, as long as the content's fade. Folding has no such fade: the content
  // goes at once while the chevron still turns.
  const turning = useAnimatedStyle(() => ({
    transform: [{rotate: withTiming(isOpen ? '180deg' : '0deg', {duration: 180})}],
  }));
  function press() {
    HapticsHelper.runHapticImpact();
    setIsOpen(!isOpen);
  }
  // The children are mounted only while the section is open, so any state of their own is lost
  // when it folds.
  return (
    <View style={styles.section}>
      <OpacityTouchable
        label={title}
        aria-expanded={isOpen}
        accessibilityValue={{text: badge > 0 ? `${badge}` : undefined}}
        onPress={press}
        style={[styles.bar, isOpen && styles.openBar]}
        testID={testID}
      >
        <Icon name={icon} color={isOpen ? Colors.text : Colors.navBar} />
        <TextName font="medium" moreStyle={styles.title}>
          {title}
        </TextName>
        {badge > 0 && <CountBadge count={badge} isInverted={isOpen} />}
        <Animated.View style={turning}>
          <Icon name="chevronDown" size={16} />
        </Animated.View>
      </OpacityTouchable>
      {isOpen && (
        <Animated.View entering={FadeIn.duration(180)} style={styles.content}>
          {children}
        </Animated.View>
      )}
    </View>
  );
}

/** A number in a circle. */
export const CountBadge = ({count, isInverted}: {count: number; isInverted?: boolean}) => (
  <View style={[styles.badge, isInverted && styles.invertedBadge]}>
    <TextSmall font="medium" noResize color={isInverted ? Colors.darkNavBar : Colors.text}>
      {count}
    </TextSmall>
  </View>
);

/**
 * The badge has a fixed height but only a least width, so that a longer number can stretch it
 * sideways.
 */
const styles = StyleSheet.create({
  page: {...readableColumn, paddingVertical: MARGIN / 2},
  /** A picture is dimmed, for the words on it. */
  shade: {backgroundColor: Colors.pictureVeil},
  section: {paddingHorizontal: MARGIN},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: MARGIN,
    minHeight: 52,
    marginVertical: MARGIN / 2,
    paddingHorizontal: MARGIN,
    paddingVertical: 8,
    borderRadius: Corners.medium,
    backgroundColor: Colors.darkGrey,
  },
  openBar: {backgroundColor: Colors.darkNavBar},
  title: {flex: 1},
  content: {paddingBottom: MARGIN / 2},
  badge: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: Corners.round,
    borderWidth: 1,
    borderColor: Colors.white,
    backgroundColor: Colors.darkNavBar,
  },
  invertedBadge: {backgroundColor: Colors.white},
});
