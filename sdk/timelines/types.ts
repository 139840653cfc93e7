import type {Comment} from '../comments/types';

export type EventType =
  | 'markas'
  | 'add_serie'
  | 'film_add'
  | 'badge'
  | 'friend_add'
  | 'archive'
  | 'unarchive'
  | 'del_serie'
  | 'season_watched'
  | 'comment';

/** One thing that a member did. */
export interface TimelineEvent {
  id: number;
  type: EventType;
  ref_id: number;
  /** Of a watched season: the show's id, a point and the season's number. */
  ref?: string;
  user: string;
  user_id: number;
  date: string;
  comments: number;
  comments_by_user: number;
  data: {note?: number; type?: string; id?: number};
  html: string;
  first_comments: Comment[];
}

/** Something that the signed-in member did, where the app doesn't know the event's id. */
export interface Deed {
  type: EventType;
  /** What was marked. Of a watched season: as in `ref`. */
  element_id: number | string;
}

export interface TimelinesPayloads {
  FETCH_FEED_TIMELINE: {page?: number; events: TimelineEvent[]};
  FETCH_FRIENDS_TIMELINE: {events: TimelineEvent[]};
  FETCH_MEMBER_TIMELINE: {memberId?: number; since_id?: number; events: TimelineEvent[]};
  FETCH_SHOW_TIMELINE: {showId: number; events: TimelineEvent[]};
  FETCH_TIMELINE_EVENT: {eventId: number; event: TimelineEvent};
  FIND_OWN_EVENT: {event?: TimelineEvent};
}
