import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';
import {Icon} from '#/app/components/ui/icon';
import {noteTap} from '#/app/services/secondTap';
import {Colors} from '#/app/theme/colors';
import {useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextSmall} from '#/app/theme/typography';
import type {TabName} from '../screens';
import type {News} from './news';

interface TabProps {
  name: TabName;
  /** What a screen reader calls it. */
  label: string;
  testID: string;
  isOpen: boolean;
  /** Of the icon while another tab is open. */
  color: string;
  /** Visitors can't open it. */
  isDimmed: boolean;
  news?: News;
  onPress: () => void;
}

const PRESSED = {mass: 0.4, stiffness: 500, damping: 20};

export function Tab({name, label, testID, isOpen, color, isDimmed, news, onPress}: TabProps) {
  const scale = useSharedValue(1);
  const scaled = useAnimatedStyle(() => ({transform: [{scale: scale.get()}]}));
  const count = news?.count ?? 0;
  const size = useWindow().isWide ? 30 : 26;
  return (
    <Pressable
      role="tab"
      aria-label={count > 0 ? `${label}, ${count}` : label}
      aria-selected={isOpen}
      testID={testID}
      style={styles.tab}
      onPressIn={() => scale.set(withSpring(0.88, PRESSED))}
      onPressOut={() => scale.set(withSpring(1, PRESSED))}
      // Twice leads to the tab's first page. Visitors get another page, where the second tap is not meant.
      onPress={event => {
        noteTap(event);
        onPress();
      }}
    >
      <Animated.View style={[scaled, isDimmed && styles.dimmed]}>
        <Icon name={name} size={size} color={isOpen ? Colors.text : color} isFilled={isOpen} />
        {count > 0 && <Badge count={count} isWhite={name === 'toWatch'} />}
      </Animated.View>
      <View style={[styles.dot, news?.hasDot && styles.shown]} />
    </Pressable>
  );
}

const Badge = ({count, isWhite}: {count: number; isWhite: boolean}) => (
  <View style={[styles.badge, isWhite && styles.white]}>
    <TextSmall font="semibold" noResize textAlign="center" color={isWhite ? Colors.darkNavBar : Colors.text}>
      {count}
    </TextSmall>
  </View>
);

const styles = StyleSheet.create({
  // On tablets, both systems gather the tabs in the middle.
  tab: {flex: 1, maxWidth: 120, alignItems: 'center', justifyContent: 'center'},
  dimmed: {opacity: 0.25},
  badge: {
    position: 'absolute',
    top: -6,
    left: '100%',
    marginLeft: -10,
    minWidth: 18,
    minHeight: 18,
    paddingHorizontal: 4,
    justifyContent: 'center',
    borderRadius: Corners.round,
    borderWidth: 2,
    borderColor: Colors.tabBar,
    backgroundColor: Colors.darkNavBar,
  },
  white: {backgroundColor: Colors.white},
  dot: {position: 'absolute', bottom: 5, width: 4, height: 4, borderRadius: Corners.round},
  shown: {backgroundColor: Colors.navBar},
});
