/*
 * Checks that a reducer reuses known objects wherever an answer says the same, and still takes
 * over each real difference. Identity is compared with `toBe`, content with `toEqual` or
 * `toStrictEqual`.
 */
import {slicesOf} from './slice';

interface State {
  known?: unknown;
}
const reduce = slicesOf<{ANSWERED: unknown}>()<State>({}, {ANSWERED: (_, known) => ({known})});
/**
 * The clone shares no object with the state, so identical objects afterwards can only come from
 * the reducer.
 */
const answer = (state: State | undefined, payload: unknown) =>
  reduce(state, {type: 'ANSWERED', payload: payload === undefined ? undefined : structuredClone(payload)});

const shows = [
  {id: 1, user: {tags: ['a']}},
  {id: 2, user: null},
];

test('an answer that says the same changes nothing, and a new one only what is new in it', () => {
  const before = answer(undefined, shows);
  expect(answer(before, shows)).toBe(before);

  const [one, two] = shows;
  const after = answer(before, [one, {...two, user: {tags: []}}]);
  expect(after.known).toEqual([one, {id: 2, user: {tags: []}}]);
  expect((after.known as typeof shows)[0]).toBe((before.known as typeof shows)[0]);

  // What is new often comes before the others.
  const next = answer(before, [{id: 3, user: {tags: ['a']}}, ...shows]);
  // Record 1 has moved from place 0 to place 1, and is found again by its id.
  expect((next.known as typeof shows)[1]).toBe((before.known as typeof shows)[0]);
});

test.each([
  [{a: 1}, {b: undefined}],
  [{a: undefined}, {a: null}],
  [[1, 2], [1]],
  [[], {}],
  [{a: 1, b: 2}, {a: 1}],
  [
    [{id: 1}, {id: 2}],
    [{id: 2}, {id: 1}],
  ],
  [{a: []}, undefined],
])('%j becomes %j', (before, after) => {
  // Strict equality tells a missing key from an undefined one. From `{a: 1}` to `{b: undefined}`
  // the key counts match and `b` reads as undefined on both sides, so only the check for an own
  // key notices the change.
  expect(answer(answer(undefined, before), after).known).toStrictEqual(after);
});
