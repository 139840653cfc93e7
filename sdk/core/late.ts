import type {Dispatch} from './request';

const starts = new Map<string, number>();

/** The list was cleared or is read anew: answers that are still under way must not fill it. */
export function startOver(list: string): void {
  starts.set(list, (starts.get(list) ?? 0) + 1);
}

/** Dispatches until then. Afterwards the caller still gets the answer, but the store doesn't. */
export function dispatchFor(list: string, dispatch: Dispatch): Dispatch {
  const start = starts.get(list);
  return action => (starts.get(list) === start ? dispatch(action) : Promise.resolve(action));
}
