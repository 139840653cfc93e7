import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {events} from '#/app/services/events';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {openScreen} from '#/app/testing';
import {getPlatformsServices} from '#/sdk/platforms/selectors';
import {ada, openSdk} from '#/sdk/testing';
import {FilterSearchPage} from './FilterSearchPage';
import {getFilters, paramsOf} from './filters/params';

const choose = (filter: string, value: object[]) =>
  AppStore.dispatch({type: 'FILTER_SEARCH_ADD', payload: {filter, value}} as never);

test('a member’s platforms are chosen with the first touch, and until then nothing looks as if they were', async () => {
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: ada.token});
  await openSdk();
  await handle('platforms').doFetchPlatformsServices();
  openScreen(FilterSearchPage);
  const service = getPlatformsServices(AppStore.getState()).find(({subscribed}) => subscribed);
  const platform = () => screen.findByRole('button', {name: service?.name});
  expect(await platform()).not.toBeSelected();
  fireEvent.press(await screen.findByText('Genre'));
  fireEvent.press(await screen.findByText('Comedy'));
  expect(await platform()).toBeSelected();
  expect(paramsOf.SHOWS(getFilters(AppStore.getState()))).toMatchObject({
    svods: expect.stringContaining(`${service?.id}`),
    genres: 'comedy',
  });
  await choose('FILTER_SEARCH_SHOWS_PLATFORMS', []);
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: null});
});

test('a genre that was chosen in another language stays the same one', async () => {
  await openSdk();
  await choose('FILTER_SEARCH_SHOWS_GENRES', [{id: 0, key: 'drama', text: 'Anderswo'}]);
  openScreen(FilterSearchPage);
  fireEvent.press(await screen.findByText('Genre'));
  fireEvent.press(await screen.findByText('Comedy'));
  await waitFor(() => expect(paramsOf.SHOWS(getFilters(AppStore.getState())).genres).toBe('drama,comedy'));
});

test('a visitor, who has no services, chooses from the platforms of the country', async () => {
  const {asked} = await openSdk();
  openScreen(FilterSearchPage);
  fireEvent.press(await screen.findByLabelText('Lanterna'));
  await waitFor(() => expect(paramsOf.SHOWS(getFilters(AppStore.getState())).svods).toBe('1'));
  expect((await asked()).map(({path}) => path)).not.toContain('platforms/services');
});

test('platforms go by their ids, and people by their names', async () => {
  await choose('FILTER_SEARCH_MOVIES_PLATFORMS', [
    {id: 4, name: 'One'},
    {id: 7, name: 'Two'},
  ]);
  await choose('FILTER_SEARCH_MOVIES_CASTING', [
    {id: 0, text: 'Ada Mae Lund'},
    {id: 1, text: 'Cher'},
  ]);
  expect(paramsOf.MOVIES(getFilters(AppStore.getState()))).toMatchObject({
    svods: '4,7',
    casting: 'Ada_Mae Lund,Cher',
  });
});

test('countries from the list of all stay on offer once they are no longer chosen', async () => {
  await openSdk();
  openScreen(FilterSearchPage);
  const section = await screen.findByText('Creation country');
  fireEvent.press(section);
  for (const [key, text] of [
    ['es', 'Spain'],
    ['fi', 'Finland'],
  ] as const) {
    act(() => events.emit('countryPicked', {key, text}));
    const country = await screen.findByRole('button', {name: text});
    expect(country).toBeSelected();
    fireEvent.press(country);
    await waitFor(() => expect(country).not.toBeSelected());
  }
  // Folded, and opened again.
  fireEvent.press(section);
  fireEvent.press(section);
  for (const name of ['Spain', 'Finland'])
    expect(await screen.findByRole('button', {name})).not.toBeSelected();
});
