import type {SdkState} from '../registry';
import {episodeOf} from '../shows/episodes';
import type {TimelineEvent} from './types';

/** What an event is about. */
export interface Subject {
  kind: 'episode' | 'show' | 'movie' | 'member' | 'badge';
  id: number;
  /** Of a show: the season that was watched. */
  season?: number;
}

const kinds = {
  markas: 'episode',
  add_serie: 'show',
  archive: 'show',
  unarchive: 'show',
  del_serie: 'show',
  film_add: 'movie',
  friend_add: 'member',
  badge: 'badge',
} as const;

/** What can be commented on, and is known to the feed. */
const commented: Partial<Record<string, Subject['kind']>> = {
  episode: 'episode',
  show: 'show',
  movie: 'movie',
  member: 'member',
};

/** What an event is about. Nothing for kinds that this version doesn't know. */
export function subjectOf({type, ref_id, ref = '', data}: TimelineEvent): Subject | undefined {
  if (type === 'season_watched') {
    const [showId, season] = ref.split('.').map(Number);
    return {kind: 'show', id: showId || ref_id, season: season || undefined};
  }
  const kind = type === 'comment' ? commented[data.type ?? ''] : kinds[type];
  return kind && {kind, id: type === 'comment' ? Number(data.id) : ref_id};
}

/** The record of what an event is about, if the store has it. */
export function getSubject(state: SdkState, {kind, id}: Subject) {
  switch (kind) {
    case 'episode':
      return episodeOf(state.showsEpisodes, id);
    case 'show':
      return state.shows[id];
    case 'movie':
      return state.movies[id];
    case 'member':
      return state.members[id]?.is_hidden ? undefined : state.members[id];
    case 'badge':
      return state.badges[id];
  }
}

/** Whether the store has all that a card tells of it. Lists bring less of a title, and of a member. */
export function isWhole(state: SdkState, subject: Subject): boolean {
  const {kind, id} = subject;
  if (kind === 'show') return state.shows[id]?.description !== undefined;
  if (kind === 'movie')
    return state.movies[id]?.synopsis !== undefined && state.movies[id].user !== undefined;
  const record = getSubject(state, subject);
  return record !== undefined && (kind !== 'member' || 'stats' in record);
}

/** The ids of all episodes, or of all shows, that events are about. */
export function idsAbout(kind: Subject['kind'], events: readonly TimelineEvent[]): number[] {
  const subjects = events.map(subjectOf).filter(subject => subject?.kind === kind);
  return [...new Set(subjects.flatMap(subject => subject?.id || []))];
}
