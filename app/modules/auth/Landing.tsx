/*
 * Lays a scrolling column of words and buttons over a backdrop, with a gradient that turns from
 * clear to solid behind them. The chosen palette colours both the gradient and the page, so no
 * edge shows where the gradient ends. Words come in after 200 milliseconds and buttons after 300.
 */
import {LinearGradient} from 'expo-linear-gradient';
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {FadeInDown, FadeInUp} from 'react-native-reanimated';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {Colors, fade} from '#/app/theme/colors';
import {MARGIN, useEdges} from '#/app/theme/layout';

interface LandingProps {
  /** Pictures at the top of the window, which fade out towards the text. */
  backdrop: ReactNode;
  isDark?: boolean;
  words: ReactNode;
  /** The ways on. */
  children: ReactNode;
  testID?: string;
}

/** A page with large pictures, a short text, and buttons at the bottom. */
export function Landing({backdrop, isDark = false, words, children, testID}: LandingProps) {
  // Three colours, one for each of the gradient's `locations`; the last is also the page's
  // background.
  const ground = isDark ? dark : blue;
  // Added to the margin below the buttons, to keep them clear of the window's bottom edge.
  const {bottom} = useEdges();
  return (
    <View style={[styles.page, {backgroundColor: ground[2]}]} testID={testID}>
      {backdrop}
      <ScrollView style={!isDark && styles.tint} contentContainerStyle={styles.end} bounces={false}>
        <LinearGradient
          colors={ground}
          locations={[0, 0.35, 0.65]}
          style={[styles.content, {paddingBottom: bottom + MARGIN}]}
        >
          <AnimatedEntryView entering={FadeInUp.duration(350).delay(200)} style={styles.words}>
            {words}
          </AnimatedEntryView>
          <AnimatedEntryView entering={FadeInDown.duration(300).delay(300)} style={styles.ways}>
            {children}
          </AnimatedEntryView>
        </LinearGradient>
      </ScrollView>
    </View>
  );
}

/**
 * Starts from the same colour at zero opacity, so the fade keeps its hue.
 */
const blue = [fade(Colors.darkNavBar, 0), fade(Colors.darkNavBar, 0.92), Colors.darkNavBar] as const;
const dark = [
  fade(Colors.darkBackground, 0),
  fade(Colors.darkBackground, 0.92),
  Colors.darkBackground,
] as const;

/**
 * `flexGrow` with `flex-end` holds short content at the bottom, while content taller than the
 * window scrolls.
 */
const styles = StyleSheet.create({
  page: {flex: 1},
  tint: {backgroundColor: fade(Colors.navBar, 0.25)},
  end: {flexGrow: 1, justifyContent: 'flex-end'},
  content: {paddingHorizontal: 1.5 * MARGIN, paddingTop: 160},
  words: {width: '100%', maxWidth: 480, alignSelf: 'center', alignItems: 'center', gap: MARGIN / 2},
  ways: {width: '100%', maxWidth: 400, alignSelf: 'center', marginTop: 2 * MARGIN, gap: MARGIN / 2},
});
