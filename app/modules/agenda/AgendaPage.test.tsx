import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {AppStorage, clearStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {openScreen} from '#/app/testing';
import {openSdk} from '#/sdk/testing';
import type {Rule} from '#/service/control';
import {AgendaPage} from './AgendaPage';
import {addDays, dayName, firstDayOf, fullDayName, monthOf, today} from './days';

const timeline = 'planning/timeline';
const planned = (date: string) => ({
  date,
  events: [
    {
      type: 'episode_release',
      payload: {
        id: 1,
        code: 'S01E01',
        title: 'Pilot',
        show_id: 1,
        show_title: 'Low Tide',
        special: 0,
        seen: false,
      },
    },
  ],
});
const tomorrow = addDays(today(), 1);
const release = () => screen.findByLabelText(`${dayName(tomorrow)}, Low Tide, S01E01 - Pilot`);

/** One release tomorrow, and a busy month. */
const usual: Rule[] = [
  {path: timeline, body: {days: [planned(tomorrow)]}, times: 1},
  {path: timeline, body: {days: []}, times: 1},
  {
    path: 'planning/calendar',
    body: {
      days: [0, 1, 2].map(count => ({date: addDays(firstDayOf(monthOf(today())), count), density: 'light'})),
    },
  },
];
const dayInCalendar = (number: number) =>
  screen.findByRole('button', {name: fullDayName(addDays(firstDayOf(monthOf(today())), number - 1))});

beforeEach(async () => {
  await AppStore.dispatch({type: 'USER_LOGOUT'});
  clearStorage();
});

test('without a connection, the agenda shows what it knew', async () => {
  await openSdk(...usual);
  openScreen(AgendaPage);
  await release();
  await waitFor(() => expect(AppStorage.agenda.get()).toHaveProperty('days'));
  screen.unmount();
  await AppStore.dispatch({type: 'USER_LOGOUT'});

  const {asked} = await openSdk({path: 'planning/*', status: 0});
  openScreen(AgendaPage);
  await release();
  await waitFor(async () => expect((await asked()).map(({path}) => path)).toContain(timeline));
  await screen.findByText('Retry');
  await release();
});

test('two touches on days lead the list once, and it stays where it is if the day can’t be loaded', async () => {
  const {asked} = await openSdk(...usual, {path: timeline, status: 500});
  openScreen(AgendaPage);
  await release();
  await screen.findByText('To be continued…');
  const first = await dayInCalendar(1);
  const second = await dayInCalendar(2);
  fireEvent.press(first);
  fireEvent.press(second);
  const dates = async () =>
    (await asked()).filter(({path}) => path === timeline).map(({query}) => query.date);
  await waitFor(async () => expect(await dates()).toHaveLength(3));
  await release();
  expect((await dates()).slice(2)).toEqual([firstDayOf(monthOf(today()))]);
});

test('marks made on other pages have the agenda read again, once it is open', async () => {
  const {asked} = await openSdk(...usual, {path: timeline, body: {days: [planned(tomorrow)]}});
  const reads = async () =>
    (await asked()).filter(({path}) => path.startsWith('planning/')).map(({path}) => path);
  const {goBack} = openScreen(AgendaPage);
  await screen.findByText('To be continued…');
  const before = await reads();
  jest.useFakeTimers();
  fireEvent.press(await release());
  for (const showId of [1, 2]) {
    const now = {type: 'SHOW_CHANGED', payload: {showId, user: null, counters: {}}} as const;
    const change = {method: 'DELETE', address: `shows/show?id=${showId}`, now};
    act(() => void AppStore.dispatch({type: 'CHANGE_ENDED', payload: {change, isTaken: true}}));
  }
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(await reads()).toEqual(before);
  goBack();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  jest.useRealTimers();
  expect((await reads()).slice(before.length).sort()).toEqual(['planning/calendar', timeline]);
});
