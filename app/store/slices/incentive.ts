import {slice} from '../slice';

/** For visitors, before they sign in. */
interface IncentiveState {
  /** Addresses of pictures. The second half repeats the first, so that the wall can scroll on without a gap. */
  posters: string[];
}

export const incentive = slice<IncentiveState>(
  {posters: []},
  {
    FETCH_POSTERS: (state, {posters}) => ({...state, posters: [...posters, ...posters]}),
  },
);
