import type {Dispatch} from './request';

const starts = new Map<string, number>();

/** Drops pending answers when a list is cleared or loaded again. */
export function startOver(list: string): void {
  starts.set(list, (starts.get(list) ?? 0) + 1);
}

/** Dispatches the answer, unless it was dropped. The caller gets it in any case. */
export function dispatchFor(list: string, dispatch: Dispatch): Dispatch {
  const start = starts.get(list);
  return action => (starts.get(list) === start ? dispatch(action) : Promise.resolve(action));
}
