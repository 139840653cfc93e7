import type {KeptChange} from './outbox';
import type {Reducer} from './slice';

/**
 * What is shown is what the service said, plus the changes that it doesn't have yet, made again over every answer. So a
 * change that it refuses is just left out, and nothing is undone by hand.
 */
export interface Changes {
  /** In order. */
  waiting: readonly KeptChange[];
  /** The slices that differ from what is shown, as the service said. */
  said: Record<string, unknown>;
}

export interface ChangesPayloads {
  CHANGE_MADE: KeptChange;
  /** Once for each change, however late. One that wasn't taken was refused. */
  CHANGE_ENDED: {change: KeptChange; isTaken: boolean};
  /** From the device: what the signed-in member did in earlier runs of the app. */
  CHANGES_RESTORED: {changes: readonly KeptChange[]};
}

interface Layered {
  changes: Changes;
}
interface Action {
  type: string;
  payload?: unknown;
  me?: number | null;
}
type Slices = Record<string, unknown>;

const NONE: Changes = {waiting: [], said: {}};

/** The state as the service said, for what is kept on the device: there the changes are kept beside it. */
export const saidOf = <S extends Layered>(state: S): S => ({...state, ...state.changes.said, changes: NONE});

/** Combines the reducers of slices, and lays the changes over what they come to. */
export function layered<S extends object>(reducers: {[K in keyof S]: Reducer<S[K]>}) {
  const all = Object.entries(reducers) as [string, Reducer<unknown>][];

  /** The slices that an action changes. */
  function changedBy(action: Action, slices: Slices): Slices {
    const next = all.map(([name, reducer]) => [name, reducer(slices[name], action)] as const);
    return Object.fromEntries(next.filter(([name, slice]) => slice !== slices[name]));
  }

  const settle = (shown: Slices, said: Slices, waiting: readonly KeptChange[]): Slices => ({
    ...shown,
    changes:
      waiting.length === 0
        ? NONE
        : {
            waiting,
            said: Object.fromEntries(
              all.flatMap(([name]) => (said[name] === shown[name] ? [] : [[name, said[name]]])),
            ),
          },
  });

  function reduce(shown: Slices, changes: Changes, action: Action): Slices {
    const {type, payload, me} = action;
    const {waiting} = changes;
    const doing = ({now}: KeptChange) => ({type: '', ...now, me});
    const said = {...shown, ...changes.said};

    /** Makes the changes again over what the service says now, in the slices that have become others. */
    function lay(news: Slices, over: readonly KeptChange[]): Slices {
      const made = all.flatMap(([name, reducer]) =>
        name in news ? [[name, over.reduce((slice, one) => reducer(slice, doing(one)), news[name])]] : [],
      );
      return settle({...shown, ...Object.fromEntries(made)}, {...said, ...news}, over);
    }

    if (type === 'CHANGE_MADE') {
      const change = payload as ChangesPayloads['CHANGE_MADE'];
      return settle({...shown, ...changedBy(doing(change), shown)}, said, [...waiting, change]);
    }
    if (type === 'CHANGES_RESTORED') {
      return lay(said, (payload as ChangesPayloads['CHANGES_RESTORED']).changes);
    }
    if (type === 'CHANGE_ENDED') {
      const {change, isTaken} = payload as ChangesPayloads['CHANGE_ENDED'];
      const others = waiting.filter(other => other !== change);
      if (others.length === waiting.length) return shown; // another member's
      if (!isTaken) return lay(changes.said, others);
      const news = changedBy(doing(change), said);
      // The first lies at the bottom already. Hundreds may be taken one after the other.
      return change === waiting[0] ? settle(shown, {...said, ...news}, others) : lay(news, others);
    }
    const news = changedBy(action, said);
    return Object.keys(news).length > 0 ? lay(news, waiting) : shown;
  }

  return (state: (S & Layered) | undefined, action: Action): S & Layered =>
    reduce((state ?? {}) as Slices, state?.changes ?? NONE, action) as S & Layered;
}
