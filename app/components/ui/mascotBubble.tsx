import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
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

/** The mascot says or asks something. */
export const MascotBubble = ({title, children}: MascotBubbleProps) => (
  <View style={styles.row}>
    <AnimatedEntryView entering={FadeInLeft.duration(250).delay(100)} style={styles.bubble}>
      <TextHeading role="heading">{title}</TextHeading>
      {children}
      <View style={styles.tail} />
    </AnimatedEntryView>
    <Mascot size={112} />
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: MARGIN, paddingRight: 4},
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
