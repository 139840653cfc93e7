import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {css} from 'react-native-reanimated';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {MASCOT_RUN, Mascot, useIsStill} from '#/app/components/ui/drawings/Mascot';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {useReturns} from '#/app/services/appState';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {useHasLargeText} from '#/app/theme/typography';

/** Gives the function that opens a few questions, which lead to a show that somebody may like. */
export function useRecommendation() {
  const navigation = useNavigation();
  return async () => {
    HapticsHelper.runHapticImpact();
    // Members say where they watch only once.
    if (AppStore.getState().user.token) await handle('platforms').doFetchPlatformsServices({type: 'svod'});
    await AppStore.dispatch({type: 'CLEAR_ONBOARDING_SHOWS'});
    navigation.navigate('RecommendationModalePage');
  };
}

/** The button nods with every third hop of the mascot. After so many both rest, until the app comes back. */
const NODS = 100;

/** The button to a recommendation. It stands beside the mascot, which can be pressed too. */
export function RecommendationButton({title = getString('Recommendation.search.button')}) {
  const openRecommendation = useRecommendation();
  const [isOpening, setIsOpening] = useState(false);
  async function open() {
    setIsOpening(true);
    await openRecommendation();
    setIsOpening(false);
  }
  const isStill = useIsStill();
  return (
    <View key={useReturns()} style={[styles.row, useHasLargeText() && styles.lines]}>
      <Animated.View style={[styles.button, !isStill && nodding]}>
        <ButtonStandard
          title={title}
          font="semibold"
          height={44}
          backgroundColor={Colors.darkNavBar}
          submitting={isOpening}
          onPress={open}
        />
      </Animated.View>
      <OpacityTouchable label={title} aria-hidden disabled={isOpening} onPress={open}>
        <Mascot size={84} runs={3 * NODS} />
      </OpacityTouchable>
    </View>
  );
}

const nodding = {
  animationName: css.keyframes({
    from: {transform: [{scale: 1}]},
    '2%': {transform: [{scale: 1.04}]},
    '5%': {transform: [{scale: 1}]},
  }),
  animationDelay: MASCOT_RUN,
  animationDuration: 3 * MASCOT_RUN,
  animationIterationCount: NODS,
} as const;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4},
  lines: {flexWrap: 'wrap'},
  button: {flexShrink: 1},
});
