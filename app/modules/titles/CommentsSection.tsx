import {useState} from 'react';
import {PagedStrip} from '#/app/components/ui/pagedStrip';
import {TitledSection} from '#/app/components/ui/titledSection';
import {getString} from '#/app/i18n';
import {useEvent} from '#/app/services/events';
import {NavigationService} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {Comment} from '#/sdk/comments/types';
import {NO_RECORDS} from '#/sdk/core/records';
import type {Count} from '#/sdk/shows/types';
import {CommentCard} from '../comments/CommentCard';
import {useOpen, useSection} from './TitlePage';
import type {TitleRef} from './titleRef';

const newest = {nbpp: 5, replies: 0, order: 'desc'} as const;

const requests = {
  show: {
    fetch: (showId: number) => handle('comments').doFetchShowComments({showId, ...newest}),
    clear: (showId: number) => handle('comments').doClearShowComments({showId}),
  },
  episode: {
    fetch: (episodeId: number) => handle('comments').doFetchEpisodeComments({episodeId, ...newest}),
    clear: (episodeId: number) => handle('comments').doClearEpisodeComments({episodeId}),
  },
  movie: {
    fetch: (movieId: number) => handle('comments').doFetchMovieComments({movieId, ...newest}),
    clear: (movieId: number) => handle('comments').doClearMovieComments({movieId}),
  },
};

interface CommentsSectionProps {
  of: TitleRef;
  /** As the title's record has it. */
  count?: Count;
  isLast?: boolean;
}

/** The newest comments. It keeps its own, since the whole list begins anew when it opens. */
export function CommentsSection({of: {kind, id}, count = 0, isLast}: CommentsSectionProps) {
  const {fetch, clear} = requests[kind];
  const [comments, setComments] = useState<readonly Comment[]>(NO_RECORDS);
  const [last, setLast] = useState({recorded: count, total: Number(count)});
  const total = last.recorded === count ? last.total : Number(count);
  const isSignedIn = useSelector(({user}) => Boolean(user.token));
  const open = useOpen();
  const load = useSection(comments.length, [kind, id], async () => {
    const answer = (await fetch(id))?.payload;
    if (!answer) return;
    setComments(answer.comments);
    setLast({recorded: count, total: answer.total ?? total});
    return answer;
  });
  useEvent(`comment_${kind}_${id}`, () => {
    setLast({recorded: count, total: total + 1});
    void load.again();
  });

  const title = getString('Router.comments.title');
  const place = {id, wrapperType: kind};
  async function openAll() {
    await clear(id);
    open?.('ShowWrapperPage', {...place, title, mediaType: 'comments'});
  }
  function openOne(commentId: number, hideSpoiler: boolean) {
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
    <TitledSection title={title} count={total} onMore={open && openAll} isLast={isLast}>
      {comments.length > 0 && (
        <PagedStrip
          data={comments.slice(0, newest.nbpp)}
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
