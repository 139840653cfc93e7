import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useOnChange} from '#/app/components/ui/onChange';
import {formatString, getString} from '#/app/i18n';
import {useMyId, useSelector} from '#/app/store';
import {getEvent} from '#/sdk/timelines/selectors';
import {CommentField} from './CommentField';
import {CommentRow, SentComment} from './CommentRow';
import {MoreButton} from './MoreButton';
import {SubscriptionButton} from './Subscription';
import {useComments, useCommentsOrder} from './useComments';

interface TimelineCommentsProps {
  of: {kind: 'event' | 'poll' | 'article'; id: number};
  /** As the target's record has it. */
  count?: number;
  /** How many are the member's own. */
  ownCount?: number;
  /** They may tell what the member has not seen yet, and wait behind a button. */
  isSpoiler?: boolean;
  /** The page shows nothing but this target, so it loads many at once. */
  isSingle?: boolean;
  /** Each new value loads the comments again. */
  refresh?: string | number | boolean;
  canSubscribe?: boolean;
}

/** The first comments under an event, a poll or an article, more on demand, and the field to write one. */
export const TimelineComments = (props: TimelineCommentsProps) => (
  // A row of a list may be used again for another event.
  <Comments key={`${props.of.kind} ${props.of.id}`} {...props} />
);

function Comments({
  of,
  count = 0,
  ownCount = 0,
  isSpoiler,
  isSingle = false,
  canSubscribe,
  ...props
}: TimelineCommentsProps) {
  const chosenOrder = useCommentsOrder();
  const order = of.kind === 'event' ? 'asc' : chosenOrder;
  const kept = useSelector(state =>
    of.kind === 'event' ? getEvent(state, {eventId: of.id})?.first_comments : undefined,
  );
  const {comments, hasMore, isClosed, isSubscribed, load, more, refresh} = useComments(of, {
    order,
    perPage: isSingle ? 50 : 10,
    preview: isSingle ? undefined : 3,
    kept,
    count,
  });
  const myId = useMyId();
  const mine = comments.filter(({user_id}) => user_id === myId);
  const [isOpened, setIsOpened] = useState(false);
  const isOpen = !isSpoiler || isOpened;
  const shown = isOpen ? comments : mine;
  const covered = Math.max(count, comments.length) - shown.length;

  // An event brings its first comments along, but on a page of its own there may be others by now.
  const hasToAsk = of.kind !== 'event' || isSingle || (isOpen && !kept?.length && count > 0);
  useOnChange(`${props.refresh} ${order}`, () => {
    if (hasToAsk) void refresh();
  });
  function open() {
    setIsOpened(true);
    more();
  }

  const isWaiting = load.state === 'loading';
  const sent = <SentComment field={of} />;
  return (
    <View style={styles.block}>
      <View>
        {order === 'desc' && sent}
        {shown.map(comment => (
          <CommentRow key={comment.id} comment={comment} field={of} isShort isClosed={isClosed} />
        ))}
        {order === 'asc' && sent}
        {!isOpen && covered > 0 ? (
          <MoreButton
            title={
              covered === 1 ? getString('Feed.single.comment') : formatString('Feed.count.comments', covered)
            }
            onPress={open}
          />
        ) : (
          (hasMore || load.state === 'failed') && (
            <MoreButton title={getString('Feed.more.comments')} onPress={more} submitting={isWaiting} />
          )
        )}
      </View>
      <CommentField field={of} canLike={ownCount === 0 && mine.length === 0} isClosed={isClosed} />
      {canSubscribe && myId !== null && <SubscriptionButton of={of} isSubscribed={isSubscribed} />}
    </View>
  );
}

const styles = StyleSheet.create({block: {gap: 4}});
