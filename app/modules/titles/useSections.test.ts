/*
 * Checks with fake timers that sections open from the top as counts arrive, and that a silent one
 * holds back the rest for no longer than `LONGEST_WAIT` after the last progress.
 */
import {act, renderHook} from '@testing-library/react-native';
import {LONGEST_WAIT, useSections} from './useSections';

const names = ['seasons', 'news', 'comments', 'actors'] as const;

function open(hasRecord = true) {
  const {result, rerender} = renderHook((there: boolean) => useSections(names, there), {
    initialProps: hasRecord,
  });
  return {
    shown: () => names.slice(0, result.current.shown),
    areAllKnown: () => result.current.areAllKnown,
    tell: (counts: Partial<Record<(typeof names)[number], number>>) =>
      act(() => result.current.setCounts(previous => ({...previous, ...counts}))),
    findRecord: () => rerender(true),
  };
}

beforeEach(() => jest.useFakeTimers());

test('sections open in their order, whichever answers first', () => {
  const page = open(false);
  page.tell({seasons: 3, comments: 5});
  expect(page.shown()).toEqual([]);
  page.findRecord();
  expect(page.shown()).toEqual(['seasons', 'news']);
  // A count of 0 is an answer too. Comments are known already, so the first unknown moves from
  // index 1 to 3 and all four show.
  page.tell({news: 0});
  expect([page.shown(), page.areAllKnown()]).toEqual([names, false]);
  page.tell({actors: 0});
  expect(page.areAllKnown()).toBe(true);
});

test('one that never answers holds the others up for a while only', () => {
  const page = open();
  act(() => jest.advanceTimersByTime(LONGEST_WAIT - 1));
  page.tell({seasons: 3});
  // The answer for seasons moved the first unknown from 0 to 1 and restarted the wait, so 7998 ms
  // in all still open only two.
  act(() => jest.advanceTimersByTime(LONGEST_WAIT - 1));
  expect(page.shown()).toEqual(['seasons', 'news']);
  act(() => jest.advanceTimersByTime(1));
  expect(page.shown()).toEqual(names);
});
