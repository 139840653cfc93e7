/*
 * Checks that changes waiting for the service are laid over whatever it last answered. `open`
 * holds a small store of two slices: `seen` takes answers and changes, while `other` returns its
 * state untouched, so a new object there can only come from the layering.
 */
import {type Changes, layered} from './layers';
import type {KeptChange} from './outbox';
import type {Reducer} from './slice';

interface State {
  seen: readonly number[];
  other: {name: string};
}
const seen: Reducer<readonly number[]> = (state = [], {type, payload}) => {
  if (type === 'SAID') return payload as number[];
  // Adding a number that is there returns the same array, which lets the second test compare by
  // identity.
  if (type === 'ADDED') return state.includes(payload as number) ? state : [...state, payload as number];
  return type === 'REMOVED' ? state.filter(id => id !== payload) : state;
};
const other: Reducer<{name: string}> = (state = {name: ''}) => state;

const make = (type: 'ADDED' | 'REMOVED', payload: number) =>
  ({method: 'POST', address: `${type} ${payload}`, now: {type, payload}}) as unknown as KeptChange;

function open() {
  const reduce = layered<State>({seen, other});
  let state = reduce(undefined, {type: ''});
  const dispatch = (type: string, payload: unknown) => {
    state = reduce(state, {type, payload});
    return state;
  };
  return {
    said: (ids: number[]) => dispatch('SAID', ids),
    make: (change: KeptChange) => dispatch('CHANGE_MADE', change),
    end: (change: KeptChange, isTaken: boolean) => dispatch('CHANGE_ENDED', {change, isTaken}),
    restore: (changes: KeptChange[]) => dispatch('CHANGES_RESTORED', {changes}),
    state: (): State & {changes: Changes} => state,
  };
}

test('changes lie over every answer until the service has them, and one that it refuses is left out', () => {
  const store = open();
  const [one, two, three] = [make('ADDED', 1), make('REMOVED', 1), make('ADDED', 3)];
  store.said([7]);
  for (const change of [one, two, three]) store.make(change);
  // Laid over 7 in order: 1 is added, 1 is removed again, 3 is added.
  expect(store.state().seen).toEqual([7, 3]);
  expect(store.said([8]).seen).toEqual([8, 3]);
  // Without the refused removal, the 1 added before it shows again.
  expect(store.end(two, false).seen).toEqual([8, 1, 3]);
  expect(store.end(one, true).seen).toEqual([8, 1, 3]);
  // A change that was taken stays visible only until the next answer, which replaces it; the one
  // for 3 still waits and is laid on top.
  expect(store.said([8]).seen).toEqual([8, 3]); // read before the service had the first one
  expect(store.end(three, false)).toMatchObject({seen: [8], changes: {waiting: [], said: {}}});
});

test('the first change that is taken leaves what is shown as it is, and no other slice is made anew', () => {
  const store = open();
  const changes = [make('ADDED', 1), make('ADDED', 2)];
  const {seen: shown, other: held} = store.restore(changes);
  expect(shown).toEqual([1, 2]);
  // `toBe` asks for the very same array, not an equal one, so whatever compares by identity sees
  // no change.
  for (const change of changes) expect(store.end(change, true).seen).toBe(shown);
  expect(store.state().other).toBe(held);
  // This one was never made in this store, so its end must alter nothing.
  expect(store.end(make('ADDED', 9), true).seen).toBe(shown); // somebody else’s
});
