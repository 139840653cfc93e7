import type {Comment, CommentTarget} from './types';

/** What members comment on. */
export interface Target {
  kind: Exclude<CommentTarget, 'sondage'> | 'poll';
  id: number;
}

/** The service's name for a kind of target. */
export const typeOf = (kind: Target['kind']): CommentTarget => (kind === 'poll' ? 'sondage' : kind);

export const targetOf = ({type, ref_id}: Comment): Target => ({
  kind: type === 'sondage' ? 'poll' : type,
  id: ref_id,
});
