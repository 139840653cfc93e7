import {useEffect} from 'react';
import {usePush} from '#/app/services/navigation';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {operations} from '#/sdk';
import {getSubject, type Subject} from '#/sdk/timelines/subjects';
import {useVisit} from '../../comments/useVisit';

const requests: Record<Subject['kind'], (id: number, userId: number) => unknown> = {
  episode: episodeId => handle('shows').doFetchEpisode({episodeId}),
  show: showId => handle('shows').doFetchShow({showId}),
  movie: movieId => handle('movies').doFetchMovie({movieId}),
  // Without its name the request says nothing of a private profile, since nobody has opened one.
  member: memberId => AppStore.dispatch(operations.members.doFetchMember({memberId}) as never),
  badge: (badgeId, userId) => handle('badges').doFetchBadge({badgeId, userId}),
};

/** Whether the store has the record of what an event is about. Asks for it once if not. */
export function useIsCached(subject: Subject | undefined, userId: number): boolean {
  const {kind, id} = subject ?? {};
  const isCached = useSelector(state => subject !== undefined && getSubject(state, subject) !== undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it isn't asked for again
  useEffect(() => {
    if (kind && id && !isCached) void requests[kind](id, userId);
  }, [kind, id]);
  return isCached;
}

/** Opens the page of what an event is about. Badges have none. */
export function useOpen() {
  const push = usePush();
  const visit = useVisit();
  return (subject: Subject) => {
    const {kind, id} = subject;
    const record = getSubject(AppStore.getState(), subject);
    const title = record && 'title' in record ? record.title : '';
    if (kind === 'episode') push('EpisodePagePage', {id, title});
    if (kind === 'show') push('ShowPagePage', {showId: id, title});
    if (kind === 'movie') push('MoviePagePage', {movieId: id, title});
    if (kind === 'member') visit?.(record && 'login' in record ? record.login : '', id);
  };
}
