import {useOnChange} from '#/app/components/ui/onChange';
import {getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import {useMyId} from '#/app/store';
import type {Target} from '#/sdk/comments/targets';
import {CommentRow} from './CommentRow';
import {Conversation} from './Conversation';
import {answersTo} from './drafts';
import {MoreButton} from './MoreButton';
import {useComments, useCommentsOrder} from './useComments';

interface CommentsListProps {
  of: Target;
  /** Shows a comment with its answers. */
  onOpen: (commentId: number) => void;
}

/** All comments on a title or a member. Fills the space between the bar and the tabs. */
export function CommentsList({of, onOpen}: CommentsListProps) {
  const order = useCommentsOrder();
  const push = usePush();
  const isSignedIn = useMyId() !== null;
  const {comments, hasMore, isClosed, load, refresh, more} = useComments(of, {
    order,
    perPage: 15,
    hasThreads: true,
  });
  useOnChange(order, () => void refresh());
  return (
    <Conversation
      comments={comments}
      renderItem={comment => (
        <CommentRow
          comment={comment}
          field={answersTo(comment)}
          isClosed={isClosed}
          onOpen={() => (isSignedIn ? onOpen(comment.id) : push('WelcomePage', {modal: true}))}
        />
      )}
      load={load}
      field={of}
      isClosed={isClosed}
      isNewestFirst={order === 'desc'}
      footer={
        comments.length > 0 &&
        (hasMore || load.state === 'failed') && (
          <MoreButton
            title={getString('Feed.more.comments')}
            onPress={more}
            submitting={load.state === 'loading'}
          />
        )
      }
    />
  );
}
