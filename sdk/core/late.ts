import type {Dispatch} from './request';

const starts = new Map<string, number>();

/** A list begins anew: what is still under way for it comes too late. */
export function startOver(list: string): void {
  starts.set(list, (starts.get(list) ?? 0) + 1);
}

/** Dispatches for a list until that starts over. Whoever asked gets a late answer all the same, but it isn't kept. */
export function dispatchFor(list: string, dispatch: Dispatch): Dispatch {
  const start = starts.get(list);
  return action => (starts.get(list) === start ? dispatch(action) : Promise.resolve(action));
}
