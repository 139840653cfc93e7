import {usePush} from '#/app/services/navigation';
import {AppStore, useSelector} from '#/app/store';
import type {Steps} from '#/app/store/dispatch';
import {operations} from '#/sdk';
import {isRefusal} from '#/sdk/core/errors';
import {getSubject, isWhole, type Subject} from '#/sdk/timelines/subjects';
import {useVisit} from '../../comments/useVisit';

const {shows, movies, members, badges} = operations;
const requests: Record<Subject['kind'], (id: number, userId: number) => object> = {
  episode: episodeId => shows.doFetchEpisode({episodeId}),
  show: showId => shows.doFetchShow({showId}),
  movie: movieId => movies.doFetchMovie({movieId}),
  member: memberId => members.doFetchMember({memberId}),
  badge: (badgeId, userId) => badges.doFetchBadge({badgeId, userId}),
};

/**
 * Asks for the record of what an event is about. Resolves with whether it can be had, and with nothing after a failure.
 *
 * `attempt` would report a refusal, but nobody has opened a private profile here, or a title that was removed.
 */
export const fetchSubject = ({kind, id}: Subject, userId: number) =>
  AppStore.dispatch(async (...store) => {
    try {
      await (requests[kind](id, userId) as Steps<unknown>)(...store);
      return true;
    } catch (error) {
      if (isRefusal(error)) return false;
      throw error;
    }
  });

/** Whether the store has all that the card of what an event is about tells. */
export const useIsCached = (subject: Subject | undefined): boolean =>
  useSelector(state => subject !== undefined && isWhole(state, subject));

/** Opens the page of what an event is about. Badges have none. */
export function useOpenSubject() {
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
