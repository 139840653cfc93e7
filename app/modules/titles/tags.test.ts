/*
 * Drives the tag actions through a mocked dialog: presses an entry, answers the dialog it opened
 * and compares what reached the service.
 */
import {showAlert} from '#/app/platform/alert';
import {tagActions} from './tags';

jest.mock('#/app/platform/alert', () => ({showAlert: jest.fn()}));

/** Types into the dialog that the entry opens, and confirms it. Returns what the service was told. */
async function type(isToAdd: boolean, tags: string, typed: string): Promise<string[]> {
  const told: string[] = [];
  // `push` returns the new length, at least 1, which `send` takes as success.
  const tell = async (tag: string) => told.push(tag);
  const entry = tagActions({title: 'Fjellheim', tags, add: tell, remove: tell, reload: async () => null});
  // Without tags the entry has no `items`, so both names fall back to the entry itself, which
  // adds.
  const [toAdd = entry, toRemove = entry] = entry.items ?? [];
  (isToAdd ? toAdd : toRemove).onPress?.();
  const [dialog] = jest.mocked(showAlert).mock.lastCall ?? [];
  // Confirm comes last, after cancel. Awaiting its handler lets `send` finish before `told` is
  // returned.
  await dialog?.buttons?.at(-1)?.onPress?.(typed);
  return told;
}

test.each([
  ['a first tag', '', 'drama', ['drama']],
  ['several without their blanks', '', 'a, b, c', ['a,b,c']],
  ['what comes behind the present ones', 'drama,comedy', 'drama,comedy,favourites', ['favourites']],
  ['nothing for the present ones', 'drama,comedy', 'drama,comedy', []],
  ['nothing for less than those', 'drama,comedy', 'drama', []],
])('adding tags sends %s', async (_, tags, typed, told) => {
  expect(await type(true, tags, typed)).toEqual(told);
});

test.each([
  ['c, d', ['c,d']],
  ['  ', []],
])('removing the tags %j sends %j', async (typed, told) => {
  expect(await type(false, 'c,d', typed)).toEqual(told);
});
