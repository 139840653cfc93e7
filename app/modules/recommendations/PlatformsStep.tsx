import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {FadeInUp} from 'react-native-reanimated';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {FailedState} from '#/app/components/ui/emptyState';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {PlatformItem} from '#/app/components/ui/platforms';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {getString} from '#/app/i18n';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {MARGIN, readableColumn, useWindow} from '#/app/theme/layout';
import {uniqueBy} from '#/sdk/core/records';
import {getPlatformsSVOD} from '#/sdk/platforms/selectors';
import type {Platform} from '#/sdk/platforms/types';
import {NextButton} from './NextButton';
import {QuizStep} from './QuizStep';
import {track} from './track';

interface PlatformsStepProps {
  country: string;
  /** None: wherever the shows are. */
  onDone: (platforms: readonly Platform[]) => void;
}

/** Which streaming platforms somebody has. */
export function PlatformsStep({country, onDone}: PlatformsStepProps) {
  const platforms = uniqueBy(
    useSelector(state => getPlatformsSVOD(state, {country})),
    ({name}) => name,
  );
  const load = useLoad(
    async () => platforms.length > 0 || handle('platforms').doFetchPlatformsList({country}),
    [country],
  );
  const [chosen, choose] = useState<readonly Platform[]>([]);
  const {width} = useWindow();
  const size = Math.min(96, (width - 2 * 32 - 2 * MARGIN) / 3);

  function toggle(platform: Platform) {
    const others = chosen.filter(({id}) => id !== platform.id);
    choose(others.length < chosen.length ? others : [...chosen, platform]);
    track('S1_platform', platform.id);
  }
  function leave(answer: readonly Platform[]) {
    track('S1', 'step2');
    onDone(answer);
  }
  return (
    <QuizStep
      title={getString('Recommendation.step1.title')}
      footer={
        <>
          <ButtonStandard
            title={getString('Recommendation.step1.button1')}
            height={44}
            onPress={() => leave([])}
          />
          <NextButton disabled={chosen.length === 0} onPress={() => leave(chosen)} />
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.platforms}>
        {platforms.length === 0 && load.state === 'loading' && <ActivitySpinner big />}
        {platforms.length === 0 && load.state === 'failed' && <FailedState again={load.again} />}
        {platforms.map((platform, index) => (
          <AnimatedEntryView
            key={platform.id}
            entering={FadeInUp.duration(250).delay(200 + Math.min(800, (100 * (index + 1)) / 12))}
          >
            <PlatformItem
              platform={platform}
              size={size}
              selected={chosen.some(({id}) => id === platform.id)}
              onPress={() => toggle(platform)}
            />
          </AnimatedEntryView>
        ))}
      </ScrollView>
    </QuizStep>
  );
}

const styles = StyleSheet.create({
  platforms: {
    ...readableColumn,
    flexGrow: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignContent: 'flex-start',
    gap: MARGIN,
    paddingHorizontal: 32,
    paddingVertical: MARGIN,
  },
});
