import type {ReactNode} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {FadeInLeft} from 'react-native-reanimated';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextHeading} from '#/app/theme/typography';
import {Mascot} from './drawings/Mascot';
import {AnimatedEntryView} from './entryView';

interface MascotBubbleProps {
  title: string;
  /** More in the bubble, below the title. */
  children?: ReactNode;
}

/** In the phone's largest type, what the mascot says would leave no room for the answers. */
export const LARGEST_WORDS = 2;

/** The mascot says or asks something. Large words take its place. */
export function MascotBubble({title, children}: MascotBubbleProps) {
  const hasMascot = useWindowDimensions().fontScale < 1.5;
  return (
    <View style={[styles.row, !hasMascot && styles.alone]}>
      <AnimatedEntryView entering={FadeInLeft.duration(250).delay(100)} style={styles.bubble}>
        <TextHeading role="heading" maxFontSizeMultiplier={LARGEST_WORDS}>
          {title}
        </TextHeading>
        {children}
        {hasMascot && <View style={styles.tail} />}
      </AnimatedEntryView>
      {hasMascot && <Mascot size={112} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: MARGIN, paddingRight: 4},
  alone: {paddingRight: MARGIN},
  bubble: {
    flex: 1,
    gap: 4,
    padding: MARGIN,
    borderRadius: Corners.large,
    backgroundColor: Colors.darkNavBar,
  },
  tail: {
    position: 'absolute',
    right: -6,
    top: '50%',
    width: 14,
    height: 14,
    marginTop: -7,
    borderRadius: Corners.small,
    backgroundColor: Colors.darkNavBar,
    transform: [{rotate: '45deg'}],
  },
});
