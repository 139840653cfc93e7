/*
 * Shows up to five comments of one title in a strip, under a heading that leads to the full list.
 * `useComments` supplies the records, the total and the load state; its `refresh` is also handed
 * to the page's section hook, to an event named after the title, and to the removal action. While
 * there are no records, the load state decides between the load sign and the text for an empty
 * list. A tap on a card passes through `openOne`, which takes members who aren't signed in to the
 * welcome page instead of the replies.
 */
import {StyleSheet} from 'react-native';
import {LoadSign} from '#/app/components/ui/list';
import {PagedStrip} from '#/app/components/ui/pagedStrip';
import {TitledSection} from '#/app/components/ui/titledSection';
import {getString} from '#/app/i18n';
import {useEvent} from '#/app/services/events';
import {NavigationService, useOpen} from '#/app/services/navigation';
import {useMyId} from '#/app/store';
import {useOnAction} from '#/app/store/onAction';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';
import {CommentCard} from '../comments/CommentCard';
import {useComments} from '../comments/useComments';
import {useSection} from './TitlePage';
import type {TitleRef} from './titleRef';

interface CommentsSectionProps {
  of: TitleRef;
  /** As the title's record has it. */
  count?: number;
}

/** The newest comments on a title. */
export function CommentsSection({of, count = 0}: CommentsSectionProps) {
  const {kind, id} = of;
  const {comments, total, refresh, load} = useComments(of, {order: 'desc', perPage: 5, hasThreads: true});
  const isSignedIn = useMyId() !== null;
  const open = useOpen();
  useSection(comments.length, [kind, id], async () => {
    await refresh();
    return true;
  });
  // The service counts them.
  useEvent(`comment_${kind}_${id}`, refresh);
  // Kind and id must both match, as a show and a movie may have the same number: on show 12,
  // removing a comment of movie 12 refreshes nothing. An action without a comment is passed over.
  useOnAction('REMOVE_COMMENT', ({comment}) => {
    if (comment?.type === kind && comment.ref_id === id) void refresh();
  });

  const title = getString('Router.comments.title');
  const place = {id, wrapperType: kind};
  function openOne(commentId: number, hideSpoiler: boolean) {
    // Comes before `open` is used, so a card still responds where `open` is undefined. The
    // condition on `onOpen` below counts on this.
    if (!isSignedIn) return NavigationService.navigate('WelcomePage', {modal: true});
    const mediaData = {id: commentId, hideSpoiler};
    open?.('ShowWrapperPage', {
      ...place,
      title: getString('Comments.answer.title'),
      mediaType: 'replies',
      mediaData,
    });
  }
  return (
    <TitledSection
      title={title}
      count={total ?? count}
      onMore={open && (() => open('ShowWrapperPage', {...place, title, mediaType: 'comments'}))}
    >
      {comments.length === 0 ? (
        load.state !== 'ready' ? (
          <LoadSign {...load} />
        ) : (
          <TextBody color={Colors.greyText} moreStyle={styles.empty}>
            {getString('Profile.comments.emptyState')}
          </TextBody>
        )
      ) : (
        <PagedStrip
          data={comments.slice(0, 5)}
          renderItem={comment => (
            <CommentCard
              comment={comment}
              onOpen={open || !isSignedIn ? hideSpoiler => openOne(comment.id, hideSpoiler) : undefined}
            />
          )}
        />
      )}
    </TitledSection>
  );
}

const styles = StyleSheet.create({empty: {marginHorizontal: MARGIN}});
