/** What can be commented on, by the service's names; "sondage" is a poll. */
export type CommentTarget = 'show' | 'episode' | 'movie' | 'member' | 'sondage' | 'event' | 'article';

export interface Comment {
  id: number;
  /** Number within its target; a reply names its parent by it. */
  inner_id: number;
  ref_id: number;
  type: CommentTarget;
  in_reply_to?: number;
  user_id: number;
  login: string;
  text: string;
  date: string;
  replies: number;
  /** The author's rating of the target, 1 to 5. */
  user_note?: number;
  is_subscribed?: boolean;
}

/** The answer to a read of a target's comments, whole. */
export interface Thread {
  comments: Comment[];
  is_subscribed?: boolean;
  total?: number;
  /** "closed" when the target takes no more comments. */
  status?: string;
}
/** With the `edit_id` of a comment that was changed. */
type Posted = {text: string; edit_id?: number; comment: Comment};

export interface CommentsPayloads {
  FETCH_SHOW_COMMENTS: Thread & {showId: number};
  FETCH_EPISODE_COMMENTS: Thread & {episodeId: number};
  FETCH_MOVIE_COMMENTS: Thread & {movieId: number};
  FETCH_MEMBER_COMMENTS: Thread & {memberId: number};
  FETCH_POLL_COMMENTS: Thread & {pollId: number};
  FETCH_EVENT_COMMENTS: Thread & {eventId: number};
  FETCH_ARTICLE_COMMENTS: Thread & {articleId: number};
  FETCH_REPLIES: {commentId: number; comments: Comment[]};
  FETCH_COMMENT: {commentId: number; comment: Comment};

  /** An edit names no target. */
  COMMENT_SHOW: Posted & {showId?: number};
  COMMENT_EPISODE: Posted & {episodeId?: number};
  COMMENT_MOVIE: Posted & {movieId?: number};
  COMMENT_MEMBER: Posted & {memberId?: number};
  COMMENT_POLL: Posted & {pollId?: number};
  COMMENT_EVENT: Posted & {eventId?: number};
  COMMENT_ARTICLE: Posted & {articleId?: number};
  /** With the comment, if it was held. */
  REMOVE_COMMENT: {commentId: number; comment?: Comment};
  EDIT_COMMENT_LOCALE: {commentId: number; locale: string; comment: Comment};
  ADD_COMMENT_VOTE: {commentId: number; type: string; comment: Comment};
  REMOVE_COMMENT_VOTE: {commentId: number; comment: Comment};

  ADD_COMMENT_SUBSCRIPTION: {id: number; type: CommentTarget};
  REMOVE_COMMENT_SUBSCRIPTION: {id: number; type: CommentTarget};
  OPEN_COMMENTS: {id: number; type: CommentTarget};
  CLOSE_COMMENTS: {id: number; type: CommentTarget};

  CLEAR_SHOW_COMMENTS: {showId: number};
  CLEAR_EPISODE_COMMENTS: {episodeId: number};
  CLEAR_MOVIE_COMMENTS: {movieId: number};
  CLEAR_MEMBER_COMMENTS: {memberId: number};
  CLEAR_POLL_COMMENTS: {pollId: number};
  CLEAR_ARTICLE_COMMENTS: {articleId: number};
}
