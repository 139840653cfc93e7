import {useState} from 'react';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {getString} from '#/app/i18n';
import {handle} from '#/app/store/handle';
import {usePagedList} from '#/app/store/usePages';
import type {Show} from '#/sdk/shows/types';
import {NextButton} from './NextButton';
import {QuizStep} from './QuizStep';
import {ShowChoices} from './ShowChoices';
import {MOST_SHOWS, PER_PAGE} from './sizes';
import {track} from './track';

const FEWEST = 2;

interface LikedStepProps {
  country: string;
  /** Ids, joined with ",". */
  platforms?: string;
  /** If it was given before. */
  answer: readonly Show[];
  onBack: () => void;
  onDone: (shows: readonly Show[]) => void;
}

/** Which shows a visitor has watched and loved. Of members the service knows it. */
export function LikedStep({country, platforms, answer, onBack, onDone}: LikedStepProps) {
  const shows = usePagedList(PER_PAGE, async (offset, limit) => {
    if (offset >= MOST_SHOWS) return [];
    const page = Math.ceil(offset / limit);
    const answer = await handle('shows').doFetchShowsList({page, limit, country, platforms, summary: true});
    return answer?.payload.shows;
  });
  const [liked, setLiked] = useState(answer);

  function toggle(show: Show) {
    HapticsHelper.runHapticImpact();
    const others = liked.filter(({id}) => id !== show.id);
    setLiked(others.length < liked.length ? others : [...liked, show]);
    track('S2_liked', show.id);
  }
  function leave() {
    track('S2', 'step3');
    onDone(liked);
  }
  return (
    <QuizStep
      title={getString('Recommendation.step2.title')}
      footer={<NextButton disabled={liked.length < FEWEST} onPress={leave} />}
    >
      <ShowChoices {...shows} chosen={liked} onChoose={toggle} onBack={onBack} />
    </QuizStep>
  );
}
