import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {FadeIn} from 'react-native-reanimated';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {MascotBubble} from '#/app/components/ui/mascotBubble';
import {MARGIN, readableColumn, useEdges} from '#/app/theme/layout';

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
      <View style={readableColumn}>
        <MascotBubble title={title}>{remark}</MascotBubble>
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
  footer: {
    paddingHorizontal: MARGIN,
    paddingTop: 12,
  },
  ways: {width: '100%', maxWidth: 400, alignSelf: 'center', gap: 10},
});
