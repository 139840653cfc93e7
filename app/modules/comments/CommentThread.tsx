import {useNavigation} from '@react-navigation/native';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {WaitingState} from '#/app/components/ui/emptyState';
import {LoadSign} from '#/app/components/ui/list';
import {useSelector} from '#/app/store';
import {attempt, handle} from '#/app/store/handle';
import {useOnAction} from '#/app/store/onAction';
import {GONE, orGone, useLoad} from '#/app/store/useLoad';
import {getComment, getReplies} from '#/sdk/comments/selectors';
import {targetOf} from '#/sdk/comments/targets';
import {NO_RECORDS} from '#/sdk/core/records';
import {CommentRow} from './CommentRow';
import {Conversation} from './Conversation';
import {answersTo} from './drafts';

interface CommentThreadProps {
  commentId: number;
  hidesSpoiler?: boolean;
  header?: ReactNode;
}

/** A comment with its answers, and the field to add one. Fills the space between the bar and the tabs. */
export function CommentThread({commentId, hidesSpoiler, header}: CommentThreadProps) {
  const navigation = useNavigation();
  const comment = useSelector(state => getComment(state, {commentId}));
  const replies = useSelector(state => getReplies(state, {commentId})) ?? NO_RECORDS;
  const load = useLoad(async () => {
    const [fetched, answers] = await Promise.all([
      orGone(attempt('comments').doFetchComment({commentId})),
      handle('comments').doFetchReplies({commentId, order: 'desc'}),
    ]);
    return answers || fetched === GONE ? fetched : undefined;
  }, [commentId]);

  const {result: thread} = useLoad(
    async () => comment && handle('comments').doFetchComments({...targetOf(comment), nbpp: 1}),
    [comment?.type, comment?.ref_id],
  );

  useOnAction('REMOVE_COMMENT', removed => {
    if (removed.commentId === commentId && navigation.isFocused()) navigation.goBack();
  });

  // Lists and notifications also lead to comments that were removed since.
  if (!comment || load.isGone) return <WaitingState {...load} />;
  const field = answersTo(comment);
  return (
    <Conversation
      comments={[comment, ...replies]}
      renderItem={each => (
        <View style={each !== comment && styles.answer}>
          <CommentRow comment={each} field={field} hidesSpoiler={each === comment ? hidesSpoiler : true} />
        </View>
      )}
      load={load}
      field={field}
      isClosed={thread?.payload.status === 'closed'}
      header={header}
      footer={load.state === 'failed' && <LoadSign {...load} />}
    />
  );
}

const styles = StyleSheet.create({
  // Below the text that it answers.
  answer: {marginLeft: 40},
});
