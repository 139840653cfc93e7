/*
 * Shows a poll with its video, answers and comments, and sends the member's vote. The poll is
 * either named by its id or the latest one of the service; both ways read it from the store, and
 * end in the same card. The card itself holds just the choice and whether it is folded. The vote
 * is read from the poll in the store, so nothing is set here after a vote was sent.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getCurrentLang, getString} from '#/app/i18n';
import {counted} from '#/app/services/format';
import {AppStorage} from '#/app/services/storage';
import {useSelector} from '#/app/store';
import {attempt, handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextDetail, TextPart} from '#/app/theme/typography';
import {getPoll} from '#/sdk/polls/selectors';
import type {Poll} from '#/sdk/polls/types';
import {TimelineComments} from '../comments/TimelineComments';
import {VideoPicture} from '../player/VideoPicture';
import {alertUnsent} from '../reports';
import {Answers} from './Answers';

interface PollItemProps {
  /** Without one it shows the service's latest poll, and offers the next after a vote. */
  pollId?: number;
  /** The page shows nothing but this poll. */
  isSingle?: boolean;
  /** Each new value loads the latest poll again, or the comments of the given one. */
  refresh?: string | number | boolean;
}

/** A question to all members, with the answers to choose from or their results. */
export function PollItem({pollId, ...props}: PollItemProps) {
  if (!useHasPolls()) return null;
  return pollId === undefined ? <LatestPoll {...props} /> : <PollById pollId={pollId} {...props} />;
}

/**
 * Compared with the language and with the country in lower case, and one match is enough: an app
 * in English with the country `FR` has polls, because `fr` is in the list.
 */
const LANGUAGES = ['fr', 'de', 'es'];

/** The service has questions only in these languages, and for members in these countries. */
export const useHasPolls = () =>
  useSelector(({filters}) =>
    [getCurrentLang(), filters.profile.FILTER_PROFILE_COUNTRY.toLowerCase()].some(code =>
      LANGUAGES.includes(code),
    ),
  );

/**
 * It doesn't fetch the poll: the pages that use it load it first, and until the store has it
 * nothing is drawn.
 */
function PollById({pollId, ...props}: PollItemProps & {pollId: number}) {
  const poll = useSelector(state => getPoll(state, {pollId}));
  return poll && <PollCard poll={poll} {...props} />;
}

/** A list that has let go of the card finds it as high as it was. */
let latestId: number | undefined;

/**
 * Without an answer it gives undefined but leaves `latestId` as it was, so a card mounted later
 * still starts from the last known poll.
 */
async function fetchLatest() {
  const answer = await handle('polls').doFetchLastPoll({locale: getCurrentLang()});
  latestId = answer?.payload.poll.id ?? latestId;
  return answer?.payload.poll.id;
}

function LatestPoll({refresh = 0}: PollItemProps) {
  // The id outlives the component, so a card mounted again can draw the poll from the store before
  // the load has answered.
  const [pollId, setPollId] = useState(latestId);
  const poll = useSelector(state => getPoll(state, {pollId}));
  async function load() {
    const id = await fetchLatest();
    // If the load fails, the poll on show stays.
    if (id) setPollId(id);
    return id;
  }
  useLoad(load, [refresh]);
  /** The service may give the same poll once more, before it has counted the vote. */
  async function goOn() {
    // `pollId` is the one of this render, and so still the old one after `load` has set another.
    // With poll 7 on show, an answer of 7 leads to one more request, while an answer of 8 is
    // already on its way to the screen.
    if ((await load()) === pollId) await load();
  }
  // The key mounts a new card for another poll; otherwise the choice and the fold of the last one
  // would pass to it.
  return poll && <PollCard key={poll.id} poll={poll} refresh={refresh} onNext={goOn} />;
}

interface PollCardProps extends Omit<PollItemProps, 'pollId'> {
  poll: Poll;
  /** Only on the home, where the card can be folded. */
  onNext?: () => Promise<void>;
}

function PollCard({poll, isSingle, refresh, onNext}: PollCardProps) {
  const {id, title, answers, active, comments, video_slug} = poll;
  // `onNext` is given by `LatestPoll` alone, so it also tells the foldable card from a poll on a
  // page.
  const isCard = onNext !== undefined;
  // Answers count from 1, so a 0 means no vote, just like a missing value.
  const vote = poll.user_answer || null;
  const [selected, setSelected] = useState<number | null>(null);
  // Storage is asked once for each mounted card. Outside the home a poll is never folded.
  const [isFolded, setIsFolded] = useState(() => isCard && AppStorage.minimizedActivePoll.get(id));
  // For the video's picture: a card loses its outer margin and its padding on both sides, so 4
  // margins; on a page only the padding counts, so 2, taken off at most the width of the readable
  // column.
  const {width} = useWindow();
  function fold() {
    // The stored value and the state are both taken from this render's `isFolded`, and so agree.
    AppStorage.minimizedActivePoll.set(id, !isFolded);
    setIsFolded(!isFolded);
  }
  async function answer() {
    if (selected === null) return;
    // There are three ways out. An accepted vote needs nothing more; a refused one fetches the
    // poll again, so that the card shows how it stands; and if neither came, the member is told.
    // `selected` isn't cleared, so the same answer can be sent again.
    const sent = await attempt('polls').doAnswerPoll({pollId: id, answer: selected});
    // It is over, or the member has answered elsewhere.
    if (sent.refusal) await handle('polls').doFetchPoll({pollId: id});
    else if (!sent.answer) alertUnsent();
  }
  const heading = <Heading poll={poll} />;
  return (
    <View style={[styles.poll, isCard && styles.card]}>
      {isCard ? (
        <OpacityTouchable label={title} aria-expanded={!isFolded} onPress={fold} style={styles.fold}>
          {heading}
          <Icon name={isFolded ? 'chevronDown' : 'chevronUp'} size={20} color={Colors.greyText} />
        </OpacityTouchable>
      ) : (
        heading
      )}
      {video_slug && (
        <VideoPicture
          label={title}
          slug={video_slug}
          host="cloudfare"
          width={isCard ? width - 4 * MARGIN : Math.min(width, readableColumn.maxWidth) - 2 * MARGIN}
        />
      )}
      {!isFolded && (
        <>
          <Answers
            answers={answers}
            isActive={active}
            vote={vote}
            selected={selected}
            onSelect={setSelected}
          />
          {vote === null && (active || isCard) && (
            <ButtonStandard
              title={getString('Poll.submit.title')}
              height={44}
              backgroundColor={Colors.darkNavBar}
              disabled={selected === null || !active}
              onPress={answer}
            />
          )}
          {vote !== null && onNext && (
            <ButtonStandard
              title={getString('Poll.next.title')}
              height={44}
              backgroundColor={Colors.raised}
              onPress={onNext}
            />
          )}
          <TimelineComments
            of={{kind: 'poll', id}}
            count={comments}
            ownCount={1}
            isSpoiler
            isSingle={isSingle}
            refresh={refresh}
            canSubscribe
          />
        </>
      )}
    </View>
  );
}

/**
 * The parts that apply are joined by a dash: the count of votes and, once closed, the note that
 * says so. While the poll is open the second part is `false` and is filtered out. Without votes
 * the whole line is left out.
 */
const Heading = ({poll: {title, question, total_answers, active}}: {poll: Poll}) => (
  <View style={styles.heading}>
    <TextBody>
      <TextPart font="semibold">{title.trim()}</TextPart>
      {question && `\u00a0—\u00a0${question}`}
    </TextBody>
    {total_answers > 0 && (
      <TextDetail>
        {[counted('Poll.vote.text', total_answers), !active && getString('Poll.closed.subtitle')]
          .filter(Boolean)
          .join(' - ')}
      </TextDetail>
    )}
  </View>
);

const styles = StyleSheet.create({
  poll: {gap: MARGIN, padding: MARGIN, backgroundColor: Colors.darkGrey},
  card: {marginHorizontal: MARGIN, borderRadius: Corners.medium},
  fold: {flexDirection: 'row', gap: MARGIN / 2},
  heading: {flex: 1, gap: 4},
});
