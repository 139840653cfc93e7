import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {css} from 'react-native-reanimated';
import {TLContainer} from '#/app/components/ui/container';
import {useHeader} from '#/app/components/ui/headers';
import {Icon, Logo} from '#/app/components/ui/icon';
import {ProgressBar} from '#/app/components/ui/progressBar';
import {getString} from '#/app/i18n';
import type {TranslationKey} from '#/app/i18n/tables/en';
import {ConnectivityMonitor} from '#/app/services/connectivity';
import {useEvent} from '#/app/services/events';
import {finishOnboarding} from '#/app/session/session';
import {Colors, fade} from '#/app/theme/colors';
import {MARGIN, readableColumn} from '#/app/theme/layout';
import {Corners, sideways} from '#/app/theme/surfaces';
import {TextHeading, TextName} from '#/app/theme/typography';
import {sendPicks} from './commit';

/** The last page of the onboarding: the service hears what was picked. */
export function WelcomeLoadingPage() {
  useHeader(header);
  const [{parts, percent, isServiceDown}, setProgress] = useState(beginning);
  const [sentences] = useState(() => [1, 2, 3].map(chooseSentence));
  useEffect(() => void sendPicks(setProgress).then(finishOnboarding), []);
  const [isOffline, setIsOffline] = useState(() => !ConnectivityMonitor.hasNetwork());
  useEvent('showConnectionBanner', () => setIsOffline(true));
  useEvent('hideConnectionBanner', () => setIsOffline(false));
  const trouble = isOffline ? 'Modal.connection.text' : isServiceDown && 'Modal.error.oups.message';
  const title = getString(trouble || 'Onboarding.loading.title');
  return (
    <TLContainer hideTabBar style={styles.page} testID="OnboardingView_loading">
      <View style={styles.content}>
        <TextHeading textAlign="center" role="heading">
          {title}
        </TextHeading>
        <Bar percent={Math.max(8, percent)} label={title} isStill={Boolean(trouble)} />
        {sentences.map((sentence, index) => (
          <Step key={sentence} sentence={sentence} isDone={index < parts} />
        ))}
      </View>
    </TLContainer>
  );
}

const beginning = {parts: 0, percent: 0, isServiceDown: false};

/** Light runs along it, so that it seems alive also while one request takes long. */
const Bar = ({percent, label, isStill}: {percent: number; label: string; isStill: boolean}) => (
  <View style={styles.bar}>
    <ProgressBar progress={percent} label={label} style={styles.track} />
    <View style={[styles.filled, {width: `${percent}%`}]}>
      {!isStill && <Animated.View style={[styles.light, running]} />}
    </View>
  </View>
);
const running = {
  animationName: css.keyframes({from: {left: '-25%'}, '40%': {left: '100%'}, to: {left: '100%'}}),
  animationDuration: 2000,
  animationIterationCount: 'infinite',
} as const;

/** Each of the three parts has four sentences. */
const chooseSentence = (part: number) =>
  getString(`Onboarding.sentence${part + 3 * Math.floor(4 * Math.random())}` as TranslationKey);

const Step = ({sentence, isDone}: {sentence: string; isDone: boolean}) => (
  <Animated.View
    style={[styles.step, {backgroundColor: isDone ? Colors.darkNavBar : Colors.darkGrey}, isDone && popping]}
  >
    <TextName font="regular" moreStyle={styles.sentence}>
      {sentence}
    </TextName>
    {isDone && <Icon name="check" size={20} />}
  </Animated.View>
);
const popping = {
  animationName: css.keyframes({'30%': {transform: [{scale: 0.95}]}, '70%': {transform: [{scale: 1.02}]}}),
  animationDuration: 350,
} as const;

/** There is no way back. */
const header = {
  headerTitle: () => <Logo size={28} accent={Colors.text} />,
  headerTitleAlign: 'center' as const,
  headerLeft: () => null,
};

const styles = StyleSheet.create({
  page: {backgroundColor: Colors.darkBackground},
  content: {...readableColumn, flex: 1, justifyContent: 'center', gap: MARGIN, padding: MARGIN},
  bar: {marginVertical: MARGIN},
  track: {height: 8},
  filled: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    borderRadius: Corners.round,
    overflow: 'hidden',
  },
  light: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: '25%',
    ...sideways(fade(Colors.white, 0), fade(Colors.white, 0.45)),
  },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: MARGIN,
    minHeight: 56,
    paddingHorizontal: MARGIN,
    borderRadius: Corners.medium,
  },
  sentence: {flex: 1},
});
