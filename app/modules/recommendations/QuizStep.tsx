import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {FadeIn, FadeInLeft} from 'react-native-reanimated';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn, useEdges} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextHeading} from '#/app/theme/typography';
import {Mascot} from './drawings/Mascot';

interface QuizStepProps {
  /** What the mascot says. */
  title: string;
  /** Below it, in the same bubble. */
  remark?: ReactNode;
  /** What leads on, at the lower end. */
  footer: ReactNode;
  /** Scrolls as a whole where the window is too low for it. Otherwise there may be a list in it, which does. */
  isWhole?: boolean;
  children: ReactNode;
}

/** A step of the quiz: the mascot asks, the member chooses. */
export function QuizStep({title, remark, footer, isWhole = false, children}: QuizStepProps) {
  const {bottom} = useEdges();
  const parts = (
    <>
      <View style={[readableColumn, styles.asking]}>
        <AnimatedEntryView entering={FadeInLeft.duration(250).delay(100)} style={styles.bubble}>
          <TextHeading role="heading">{title}</TextHeading>
          {remark}
          <View style={styles.tail} />
        </AnimatedEntryView>
        <Mascot size={112} />
      </View>
      <View style={isWhole ? styles.grown : styles.fill}>{children}</View>
      <View style={[styles.footer, {paddingBottom: MARGIN + bottom}]}>
        <View style={styles.ways}>{footer}</View>
      </View>
    </>
  );
  return (
    <AnimatedEntryView entering={FadeIn.duration(300)} style={styles.fill}>
      {isWhole ? (
        <ScrollView style={styles.window} contentContainerStyle={styles.whole}>
          {parts}
        </ScrollView>
      ) : (
        parts
      )}
    </AnimatedEntryView>
  );
}

const HOP = 8;

const styles = StyleSheet.create({
  fill: {flex: 1},
  grown: {flexGrow: 1},
  // Room for the hopping mascot.
  window: {marginTop: -HOP},
  whole: {flexGrow: 1, paddingTop: HOP},
  asking: {flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: MARGIN, paddingRight: 4},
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
  footer: {
    paddingHorizontal: MARGIN,
    paddingTop: 12,
  },
  ways: {width: '100%', maxWidth: 400, alignSelf: 'center', gap: 10},
});
