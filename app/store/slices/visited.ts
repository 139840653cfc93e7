import {slice} from '../slice';

/** Which one-time dialogs the member has seen. Kept between runs, and when the cache is emptied. */
type VisitedState = Record<'RatingEpisodes' | 'SocioDemo', boolean>;

export interface VisitedActions {
  VISITED_MODAL: {modal: keyof VisitedState; value?: boolean};
}

export const visited = slice<VisitedState>(
  {RatingEpisodes: false, SocioDemo: false},
  {VISITED_MODAL: (state, {modal, value = true}) => ({...state, [modal]: value})},
);
