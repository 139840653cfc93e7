import type {Target} from './targets';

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
}

/** The answer to a read of a target's comments, whole. */
export interface Thread {
  comments: Comment[];
  /** Whether the member hears of new ones. */
  is_subscribed?: boolean;
  total?: number;
  /** "closed" when the target takes no more comments. */
  status?: string;
}

export interface CommentsPayloads {
  FETCH_COMMENTS: Target & Thread;
  FETCH_REPLIES: {commentId: number; comments: Comment[]};
  FETCH_COMMENT: {commentId: number; comment: Comment};

  ADD_COMMENT: Target & {comment: Comment};
  EDIT_COMMENT: {commentId: number; comment: Comment};
  /** With the comment, if it was known. */
  REMOVE_COMMENT: {commentId: number; comment?: Comment};
  EDIT_COMMENT_LOCALE: {commentId: number; locale: string; comment: Comment};
  ADD_COMMENT_VOTE: {commentId: number; type: string; comment: Comment};
  REMOVE_COMMENT_VOTE: {commentId: number; comment: Comment};

  ADD_COMMENT_SUBSCRIPTION: Target;
  REMOVE_COMMENT_SUBSCRIPTION: Target;
  OPEN_COMMENTS: Target;
  CLOSE_COMMENTS: Target;
}
