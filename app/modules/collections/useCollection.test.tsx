/*
 * Tests useCollection through a component that draws nothing and hands the hook's result to
 * variables. The service is played by shelves, which holds the ids of each section, while asked
 * records the requests and answers decides whether each succeeds. What was read outlives the
 * screen, so each test takes a member id of its own.
 */
import {type NavigationProp, useNavigation} from '@react-navigation/native';
import {act, screen, waitFor} from '@testing-library/react-native';
import {events} from '#/app/services/events';
import type {Routes} from '#/app/services/routes';
import {AppStore} from '#/app/store';
import {openScreen} from '#/app/testing';
import {ApiSdk} from '#/sdk';
import {useCollection} from './useCollection';

/** What the service holds of each section. */
const shelves: Record<string, number[]> = {};
/**
 * Gives consecutive ids, so fill(100, 2) is 100 and 101.
 */
const fill = (first: number, count: number) => Array.from({length: count}, (_, place) => first + place);

let asked: string[] = [];
/** Whether the last request is answered. */
let answers: () => boolean | Promise<boolean>;

let of: {userId: number; settings?: object};
let list: ReturnType<typeof useCollection>;
let page: NavigationProp<Routes>;

function AllTitles() {
  page = useNavigation();
  list = useCollection({
    kind: 'shows',
    ...of,
    sections: Object.keys(shelves),
    async ask(section, offset) {
      // Recorded before answers is called, so asked.length there already counts this request. A
      // check for 2 therefore concerns the second one.
      asked.push(`${section} ${offset}`);
      // The page is cut before the wait, so a late answer still brings what the shelf held when it
      // was asked for. Past the end it is empty.
      const titles = (shelves[section]?.slice(offset, offset + 30) ?? []).map(id => ({id}));
      return (await answers()) ? {titles, total: shelves[section]?.length} : undefined;
    },
  });
  return null;
}
function openList(userId: number, settings?: object) {
  of = {userId, settings};
  openScreen(AllTitles);
}
const ids = () => list.sections[0]?.ids;
const sizes = () => list.sections.map(section => section.ids.length);

/** The member removes a show, and the service has heard of it. */
const make = {
  now: {type: 'SHOW_CHANGED', payload: {showId: 2, user: null}},
  method: 'DELETE',
  address: 'shows/show?id=2',
} as const;
const remove = () => act(() => void AppStore.dispatch({type: 'CHANGE_MADE', payload: make}));
/**
 * Carries the same change as CHANGE_MADE, now as taken by the service. Tests alter the shelves
 * first, so that the new reading finds the result.
 */
const end = () =>
  act(() => void AppStore.dispatch({type: 'CHANGE_ENDED', payload: {change: make, isTaken: true}}));

afterEach(() => void jest.useRealTimers());
beforeEach(() => {
  asked = [];
  answers = () => true;
  // Puts back the two sections that tests overwrite: ids 1 to 60, and 100 to 101.
  Object.assign(shelves, {current: fill(1, 60), active: fill(100, 2)});
});

test('reads every section to its end, and shows it at once the next time, while it is read again', async () => {
  openList(1);
  await waitFor(() => expect(list.isComplete).toBe(true));
  expect(sizes()).toEqual([60, 2]);
  // A full page does not end a section. The 60 shows need a third, empty page, while the 2 active
  // ones end with their first.
  expect(asked).toEqual(['current 0', 'current 30', 'current 60', 'active 0']);
  screen.unmount();
  openList(1);
  // There is no waiting here, so these titles can only be the kept ones.
  expect(sizes()).toEqual([60, 2]);
  shelves.current = fill(0, 61);
  await waitFor(() => expect(sizes()).toEqual([61, 2]));
  expect(list.isComplete).toBe(true);
});

test('pages after the first come several at a time, and one that fails loses none', async () => {
  Object.assign(shelves, {current: fill(1, 200), active: []});
  answers = () => asked.length !== 4;
  openList(6);
  await waitFor(() => expect(list.isComplete).toBe(true));
  expect(ids()).toEqual(shelves.current);
  // The fourth request, at 90, fails. 90 and 120 are both asked for again, then 150 and 180, where
  // the last 20 of the 200 titles end the section.
  const offsets = [0, 30, 60, 90, 120, 90, 120, 150, 180];
  expect(asked).toEqual([...offsets.map(offset => `current ${offset}`), 'active 0']);
});

test('a page that fails ends the reading, which goes on there when the list opens again', async () => {
  answers = () => asked.length !== 2;
  openList(2);
  await waitFor(() => expect(list.load.state).toBe('failed'));
  expect(sizes()).toEqual([30, 0]);
  screen.unmount();
  openList(2);
  await waitFor(() => expect(list.isComplete).toBe(true));
  // The second 'current 30' belongs to the second opening, which keeps the first page and does not
  // ask for it again.
  expect(asked).toEqual(['current 0', 'current 30', 'current 30', 'current 60', 'active 0']);
});

test('a change in the middle of a request begins anew, without the late answer', async () => {
  let answerLate = (_: boolean) => {};
  // Only the second request hangs, until the test calls answerLate. The others are answered at
  // once.
  answers = () => asked.length !== 2 || new Promise(resolve => (answerLate = resolve));
  ApiSdk.setUser({token: 'a', userId: 3});
  openList(3);
  await waitFor(() => expect(asked).toEqual(['current 0', 'current 30']));
  shelves.current = fill(1, 5);
  remove();
  // The 30 titles of the first page without show 2, which goes before the service is asked again.
  expect(sizes()).toEqual([29, 0]);
  end();
  await waitFor(() => expect(list.isComplete).toBe(true));
  await act(async () => answerLate(true));
  // The late page held ids 31 to 60. A count of 5 shows that it was not added.
  expect(sizes()).toEqual([5, 2]);
});

test('after a change below another page, the whole list stays until each page has come again', async () => {
  jest.useFakeTimers();
  ApiSdk.setUser({token: 'a', userId: 5});
  openList(5);
  await waitFor(() => expect(list.isComplete).toBe(true));
  act(() => page.navigate('ShowPagePage', {showId: 2}));
  remove();
  expect(ids()).toEqual([1, ...fill(3, 58)]);
  // The one watched last has come to the front.
  shelves.current = [60, 1, ...fill(3, 57)];
  asked = [];
  end();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // The list lies below another page, so a second passes without a request. Reading begins after
  // going back.
  expect(asked).toEqual([]);

  let answerLate = (_: boolean) => {};
  answers = () => asked.length !== 2 || new Promise(resolve => (answerLate = resolve));
  act(() => page.goBack());
  await waitFor(() => expect(asked).toEqual(['current 0', 'current 30']));
  // Only the first page is new here: 60, 1 and 3 to 30. The old titles 31 to 59 still follow, and
  // 60 is not repeated at its former place.
  expect(ids()).toEqual(shelves.current);
  await act(async () => answerLate(true));
  await waitFor(() => expect(asked.at(-1)).toBe('active 0'));
  expect(ids()).toEqual(shelves.current);
});

test.each([
  ['once the connection is back', 7, () => events.emit('hideConnectionBanner')],
  ['a while after the service broke down', 8, () => jest.advanceTimersByTimeAsync(15_000)],
])('a list that could not be read again is %s', async (_, userId, happen) => {
  jest.useFakeTimers();
  openList(userId);
  await waitFor(() => expect(list.isComplete).toBe(true));
  screen.unmount();
  shelves.current = fill(0, 61);
  answers = () => false;
  openList(userId);
  // Four requests come from the first full reading, and the fifth is the one that fails after
  // reopening.
  await waitFor(() => expect(asked).toHaveLength(5));
  answers = () => true;
  await act(async () => void (await happen()));
  await waitFor(() => expect(ids()).toEqual(shelves.current));
});

test('with other settings it is another list', async () => {
  openList(4, {order: 'alphabetical'});
  await waitFor(() => expect(list.isComplete).toBe(true));
  screen.unmount();
  openList(4, {order: 'last_seen'});
  // Checked without waiting, as in the first test, but nothing is kept for this order, so both
  // sections start empty.
  expect(sizes()).toEqual([0, 0]);
});
