import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useMyId, useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {getEpisode} from '#/sdk/shows/selectors';
import {getEvent} from '#/sdk/timelines/selectors';
import {type Subject, subjectOf} from '#/sdk/timelines/subjects';
import type {TimelineEvent} from '#/sdk/timelines/types';
import {BadgeItem} from '../badges/BadgeItem';
import {TimelineComments} from '../comments/TimelineComments';
import {AwaitedCard} from './item/AwaitedCard';
import {BadgeCard} from './item/BadgeCard';
import {EpisodeCard} from './item/EpisodeCard';
import {EventHeader} from './item/EventHeader';
import {MemberCard} from './item/MemberCard';
import {MovieCard} from './item/MovieCard';
import {ShowCard} from './item/ShowCard';
import {useIsCached, useOpenSubject} from './item/subject';

interface TimelineItemProps {
  eventId: number;
  /** The page shows nothing but this event. */
  isSingle?: boolean;
  /** One of several side by side on a member's page: on its ground, and without comments. */
  isInRow?: boolean;
}

/** What the service didn't show takes no room again when its row comes back. */
const refused = new Set<string>();

/** What a member did, what that is about, and the comments on it. */
export function TimelineItem({eventId, ...props}: TimelineItemProps) {
  const event = useSelector(state => getEvent(state, {eventId}));
  // A list may use the row again for another event.
  return event && <Item key={eventId} event={event} {...props} />;
}

function Item({
  event,
  isSingle = false,
  isInRow = false,
}: Omit<TimelineItemProps, 'eventId'> & {event: TimelineEvent}) {
  const {id, type, user_id, comments, comments_by_user} = event;
  const subject = subjectOf(event);
  const isCached = useIsCached(subject);
  const {isWide} = useWindow();
  const name = `${subject?.kind} ${subject?.id}`;
  // Some events name nothing.
  const [isRefused, setIsRefused] = useState(() => !subject?.id || refused.has(name));
  const isSpoiler = useIsSpoiler(event, subject);
  const open = useOpenSubject();
  const [isBadgeOpen, setIsBadgeOpen] = useState(false);

  const isComment = type === 'comment' && Boolean(event.data.type || event.data.id);
  const hasSubject = subject && (isCached || !isRefused);
  // Among others side by side, nothing at all would leave a hole.
  const hasHeader = hasSubject || isComment || isSingle || (subject && (isInRow || isWide));
  if (!hasHeader) return null;
  function refuse() {
    refused.add(name);
    setIsRefused(true);
  }
  const openSubject = () => (subject?.kind === 'badge' ? setIsBadgeOpen(true) : subject && open(subject));
  const card = subject && (
    <SubjectCard {...subject} eventId={id} isSpoiler={isSpoiler} isSingle={isSingle} onPress={openSubject} />
  );
  return (
    <View testID={`Event_${id}`} style={[styles.item, isInRow && [styles.clear, isWide && styles.apart]]}>
      <EventHeader event={event} subject={subject} isSingle={isSingle} onOpen={openSubject} />
      {hasSubject &&
        (isCached ? (
          card
        ) : (
          <AwaitedCard subject={subject} userId={user_id} isSingle={isSingle} onRefused={refuse}>
            {card}
          </AwaitedCard>
        ))}
      {!isInRow && (
        <View style={styles.comments}>
          <TimelineComments
            of={{kind: 'event', id}}
            count={comments}
            ownCount={comments_by_user}
            isSpoiler={hasSubject && isSpoiler && !isComment}
            isSingle={isSingle}
          />
        </View>
      )}
      {isBadgeOpen && (
        <BadgeItem refId={event.ref_id} userId={user_id} onCancel={() => setIsBadgeOpen(false)} />
      )}
    </View>
  );
}

interface SubjectCardProps extends Subject {
  eventId: number;
  isSpoiler: boolean;
  isSingle: boolean;
  onPress: () => void;
}

function SubjectCard({kind, id, season, eventId, isSpoiler, isSingle, onPress}: SubjectCardProps) {
  const common = {id, onPress};
  switch (kind) {
    case 'episode':
      return <EpisodeCard {...common} eventId={eventId} isSpoiler={isSpoiler} isSingle={isSingle} />;
    case 'show':
      return <ShowCard {...common} season={season} isSingle={isSingle} />;
    case 'movie':
      return <MovieCard {...common} />;
    case 'member':
      return <MemberCard {...common} isSingle={isSingle} />;
    case 'badge':
      return <BadgeCard {...common} />;
  }
}

/** Whether somebody else has seen what the member is still to watch. Until the service has said, it may be so. */
function useIsSpoiler({user_id}: TimelineEvent, subject?: Subject): boolean {
  const isOwn = useMyId() === user_id;
  return useSelector(state => {
    if (isOwn) return false;
    if (subject?.kind === 'episode') {
      const episode = getEpisode(state, {episodeId: subject.id});
      return !episode || Boolean(episode.show.in_account && !episode.user?.seen);
    }
    if (subject?.kind !== 'movie') return false;
    const user = state.movies[subject.id]?.user;
    return !user || (user.in_account && user.status === 0);
  });
}

const styles = StyleSheet.create({
  item: {flex: 1, gap: 12, marginBottom: MARGIN, padding: MARGIN, backgroundColor: Colors.darkGrey},
  // The cards are as wide as in a list.
  clear: {marginBottom: 0, padding: 0, backgroundColor: 'transparent'},
  apart: {paddingRight: MARGIN},
  // Beside a higher event they stand at the end.
  comments: {marginTop: 'auto'},
});
