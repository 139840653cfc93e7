import {useNavigation} from '@react-navigation/native';
import {type ReactNode, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {LARGEST_WORDS} from '#/app/components/ui/mascotBubble';
import type {PosterGridProps} from '#/app/components/ui/poster';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString, Words} from '#/app/i18n';
import {NavigationService} from '#/app/services/navigation';
import {handle} from '#/app/store/handle';
import {usePagedList} from '#/app/store/usePages';
import {TextBody, TextPart} from '#/app/theme/typography';
import {asPage, sentLength} from '#/sdk/core/schema';
import type {Show} from '#/sdk/shows/types';
import {FewShows} from './FewShows';
import {NextButton} from './NextButton';
import {QuizStep} from './QuizStep';
import {ShowChoices} from './ShowChoices';
import {MOST_SHOWS, PER_PAGE} from './sizes';
import {track} from './track';

interface SeedStepProps {
  onBack: () => void;
  /** The button is busy until this settles. */
  onDone: (show: Show) => Promise<unknown>;
}

interface OwnShowsStepProps extends SeedStepProps {
  hasPlatforms: boolean;
  /** There is nothing to choose from. */
  onNone: () => void;
}

async function fetchOwn(status: 'current' | 'active_and_completed', offset: number, limit: number) {
  const answer = await handle('shows').doFetchMemberShows({
    summary: 0,
    limit,
    offset,
    status,
    order: 'last_seen',
    excluded_genres: 'Reality',
    excluded_networks: 'YouTube',
  });
  return answer?.payload.shows;
}

/** The step in which members choose among all that they watch: first what they are in the middle of. */
export function OwnShowsStep({hasPlatforms, onNone, ...props}: OwnShowsStepProps) {
  /** How many shows are under way, once they have all come. */
  const begunCount = useRef<number>(undefined);
  const shows = usePagedList(PER_PAGE, async (offset, limit) => {
    if (offset >= MOST_SHOWS) return [];
    if (offset === 0) begunCount.current = undefined;
    const begun = begunCount.current === undefined ? await fetchOwn('current', offset, limit) : [];
    if (!begun) return;
    const sent = sentLength(begun);
    if (sent === limit) return begun;
    const count = begunCount.current ?? offset + sent;
    const rest = limit - sent;
    const others = await fetchOwn('active_and_completed', Math.max(0, offset - count), rest);
    // After a failure, the last of them are asked for once more.
    if (!others) return;
    begunCount.current = count;
    if (offset + begun.length + others.length === 0) onNone();
    return asPage([...begun, ...others], sent + sentLength(others));
  });
  return <SeedStep {...props} shows={shows} remark={hasPlatforms && <PlatformsRemark />} />;
}

/** The step in which visitors choose among the shows that they have just picked. */
export const LikedShowsStep = ({liked, ...props}: SeedStepProps & {liked: readonly Show[]}) => (
  <SeedStep {...props} shows={{data: liked}} />
);

/** So many can be looked at one by one. */
const FEW = 5;

interface ChoiceProps extends SeedStepProps {
  shows: Pick<PosterGridProps<Show>, 'data' | 'load' | 'onEndReached'>;
  remark?: ReactNode;
}

/** Which show somebody wants more of. */
function SeedStep({shows, remark, onBack, onDone}: ChoiceProps) {
  const [wanted, setWanted] = useState<Show>();
  const {data} = shows;
  function choose(show: Show) {
    HapticsHelper.runHapticImpact();
    setWanted(show);
  }
  function leave() {
    if (!wanted) return;
    track('S3_show', wanted.id);
    track('S3', 'results');
    return onDone(wanted);
  }
  return (
    <QuizStep
      title={getString('Recommendation.step3.title')}
      remark={remark}
      footer={<NextButton disabled={!wanted} onPress={leave} />}
    >
      {data?.length && data.length <= FEW ? (
        <FewShows shows={data} wanted={wanted} onChoose={choose} />
      ) : (
        <ShowChoices {...shows} chosen={wanted ? [wanted] : []} onChoose={choose} onBack={onBack} />
      )}
    </QuizStep>
  );
}

/** The recommendations are from the member's platforms. */
function PlatformsRemark() {
  const navigation = useNavigation();
  const here = getString(Words.here);
  function edit() {
    navigation.goBack();
    setTimeout(() => NavigationService.navigate('FilterServicesPage', {isMainUser: true}), 100);
  }
  return (
    <OpacityTouchable label={getString('Recommendation.step3.platform') + here} onPress={edit} hitSlop={10}>
      <TextBody font="italic" maxFontSizeMultiplier={LARGEST_WORDS}>
        {getString('Recommendation.step3.platform')}
        <TextPart style={styles.link}>{here}</TextPart>.
      </TextBody>
    </OpacityTouchable>
  );
}

const styles = StyleSheet.create({
  link: {textDecorationLine: 'underline'},
});
