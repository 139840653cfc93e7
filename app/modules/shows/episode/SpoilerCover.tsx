/*
 * Draws a dark panel with a short notice and one button, to be shown instead of an episode's
 * details. It holds no state: the button calls onUncover, and the parent decides what replaces the
 * panel.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, View} from 'react-native';
import {FadeIn, ZoomIn} from 'react-native-reanimated';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {useHeaderSize} from '#/app/components/ui/parallax';
import {getString} from '#/app/i18n';
import {sentenceCase} from '#/app/services/format';
import {Colors, fade} from '#/app/theme/colors';
import {MARGIN, useEdges, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextLabel} from '#/app/theme/typography';

/** Stands in place of everything that could tell what happens in an episode. */
export function SpoilerCover({onUncover}: {onUncover: () => void}) {
  const {tabBar} = useEdges();
  // Fills what the header leaves of the window: with a window of 800 and a header of 300, the
  // cover is 500 high. The spacer as high as the tab bar, below the box, keeps the centred box in
  // the middle of the part above that bar.
  const height = useWindow().height - useHeaderSize().height;
  return (
    <AnimatedEntryView entering={arrival} style={[styles.cover, {height}]}>
      <LinearGradient {...night} style={StyleSheet.absoluteFill} />
      <AnimatedEntryView entering={boxArrival} style={styles.box}>
        <TextLabel textAlign="center">{getString('Feed.spoiler.title')}</TextLabel>
        <ButtonStandard
          title={sentenceCase(getString('Feed.spoiler.content.button'))}
          height={44}
          backgroundColor={Colors.raised}
          onPress={onUncover}
        />
      </AnimatedEntryView>
      <View style={{height: tabBar}} />
    </AnimatedEntryView>
  );
}

const arrival = FadeIn.duration(200);
/**
 * Starts 200 ms after the cover has finished fading in, so the box pops up on a background that is
 * already dark.
 */
const boxArrival = ZoomIn.duration(200).delay(400);

/**
 * Clear at the very top, so there is no hard edge below the header. It darkens quickly over the
 * first 15% of the height, then slowly down to the bottom.
 */
const night = {
  colors: [fade(Colors.black, 0), fade(Colors.black, 0.45), fade(Colors.black, 0.85)],
  locations: [0, 0.15, 1],
} as const;

const styles = StyleSheet.create({
  cover: {justifyContent: 'center', paddingHorizontal: '5%'},
  box: {
    gap: MARGIN,
    padding: 1.25 * MARGIN,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.outline,
    borderRadius: Corners.large,
    backgroundColor: fade(Colors.black, 0.9),
  },
});
