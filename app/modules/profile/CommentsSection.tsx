/*
 * Shows up to three of a member's latest comments in a strip, with a way to all of them. They are
 * kept in the component's own state, which the load fills. For the main user they are also written
 * to the device, and the next mounting starts from there; for others it starts empty.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {LoadSign} from '#/app/components/ui/list';
import {PagedStrip} from '#/app/components/ui/pagedStrip';
import {TitledSection} from '#/app/components/ui/titledSection';
import {getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import {AppStorage} from '#/app/services/storage';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';
import type {Comment} from '#/sdk/comments/types';
import {NO_RECORDS} from '#/sdk/core/records';
import {CommentCard} from '../comments/CommentCard';
import {useSection} from '../titles/TitlePage';
import {useReturn} from './useReturn';

interface CommentsSectionProps {
  userId: number;
  isMainUser: boolean;
}

const MOST = 3;

/** The latest comments on a member's page. */
export function CommentsSection({userId, isMainUser}: CommentsSectionProps) {
  // The function runs at mounting only, so storage isn't read again at each drawing.
  const [comments, setComments] = useState<readonly Comment[]>(() =>
    isMainUser ? AppStorage.favoriteComments.get() : NO_RECORDS,
  );
  const push = usePush();
  const load = useSection(comments.length, [userId], async () => {
    const answer = await handle('comments').doFetchComments({
      kind: 'member',
      id: userId,
      nbpp: MOST,
      replies: 0,
      order: 'desc',
    });
    // Without an answer the comments on show and in storage stay. The result is undefined then, so
    // an empty section doesn't claim that there are none.
    if (!answer) return;
    // However many come, no more than three are shown and stored.
    const latest = answer.payload.comments.slice(0, MOST);
    setComments(latest);
    // Storage has a single place for these, without a member's id; another member's comments would
    // turn up on the main user's page.
    if (isMainUser) AppStorage.favoriteComments.set(latest);
    // True for an empty list too, which is what lets the empty text replace the load sign.
    return true;
  });
  useReturn(load.again);
  return (
    <TitledSection
      title={getString('Router.comments.title')}
      onMore={() => push('MemberWrapperPage', {userId, mediaType: 'comments'})}
    >
      {comments.length > 0 ? (
        <PagedStrip
          data={comments}
          renderItem={comment => (
            <CommentCard
              comment={comment}
              onOpen={() => push('MemberWrapperPage', {userId, mediaType: 'replies', commentId: comment.id})}
            />
          )}
        />
      ) : load.result === undefined ? (
        <LoadSign {...load} />
      ) : (
        <TextBody color={Colors.greyText} moreStyle={styles.empty}>
          {getString('Profile.comments.emptyState')}
        </TextBody>
      )}
    </TitledSection>
  );
}

const styles = StyleSheet.create({empty: {marginHorizontal: MARGIN}});
