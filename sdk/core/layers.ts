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
type State = Slices & Layered;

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
  const doing = ({now}: KeptChange, {me}: Action) => ({type: '', ...now, me});

  /** What is shown, with what the service said where that differs. */
  function settle(shown: Slices, said: Slices, waiting: readonly KeptChange[]): State {
    const differing = all.flatMap(([name]) => (said[name] === shown[name] ? [] : [[name, said[name]]]));
    const changes = waiting.length > 0 ? {waiting, said: Object.fromEntries(differing)} : NONE;
    return {...shown, changes};
  }

  /** Makes the waiting changes again over what the service says now, in the slices that have become others. */
  function lay(state: State, news: Slices, waiting: readonly KeptChange[], action: Action): State {
    const made = all.flatMap(([name, reducer]) =>
      name in news
        ? [[name, waiting.reduce((slice, one) => reducer(slice, doing(one, action)), news[name])]]
        : [],
    );
    return settle(
      {...state, ...Object.fromEntries(made)},
      {...state, ...state.changes.said, ...news},
      waiting,
    );
  }

  /** What changes themselves do. */
  function change(state: State, action: Action): State {
    const {waiting, said} = state.changes;
    const below = {...state, ...said};
    if (action.type === 'CHANGE_MADE') {
      const made = action.payload as ChangesPayloads['CHANGE_MADE'];
      return settle({...state, ...changedBy(doing(made, action), state)}, below, [...waiting, made]);
    }
    if (action.type === 'CHANGES_RESTORED') {
      return lay(state, below, (action.payload as ChangesPayloads['CHANGES_RESTORED']).changes, action);
    }
    if (action.type !== 'CHANGE_ENDED') return state;
    const {change: ended, isTaken} = action.payload as ChangesPayloads['CHANGE_ENDED'];
    const others = waiting.filter(other => other !== ended);
    if (others.length === waiting.length) return state; // another member's
    if (!isTaken) return lay(state, said, others, action);
    const news = changedBy(doing(ended, action), below);
    // The first lies at the bottom already. Hundreds may be taken one after the other.
    return ended === waiting[0]
      ? settle(state, {...below, ...news}, others)
      : lay(state, news, others, action);
  }

  return (held: (S & Layered) | undefined, action: Action): S & Layered => {
    const state = change((held as State | undefined) ?? {changes: NONE}, action);
    const news = changedBy(action, {...state, ...state.changes.said});
    const isNew = Object.keys(news).length > 0;
    return (isNew ? lay(state, news, state.changes.waiting, action) : state) as S & Layered;
  };
}
