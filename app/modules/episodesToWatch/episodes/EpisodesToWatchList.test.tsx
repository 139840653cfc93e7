import {NavigationContainer} from '@react-navigation/native';
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {Provider} from 'react-redux';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {ApiSdk} from '#/sdk';
import {createService} from '#/service';
import type {Asked, Rule} from '#/service/control';
import {digestOf} from '#/service/world/members';
import {EpisodesToWatchList} from './EpisodesToWatchList';

const host = 'http://service';

/** Ada's list, from a service of its own. */
async function open(...rules: Rule[]) {
  const service = createService({seed: 'small', now: '2026-03-09T20:00:00', host});
  const tell = (body: Rule[]) =>
    service.fetch(`${host}/__control/rules`, {method: 'POST', body: JSON.stringify(body)});
  await tell(rules);
  globalThis.fetch = service.fetch as typeof fetch;
  ApiSdk.init({apiHost: host, apiKey: 'the key', siteUrl: host});
  ApiSdk.setUserConnection({netinfo: 'wifi'});
  const token = digestOf('token of ada');
  ApiSdk.setUser({token});
  const {member} = await ApiSdk.api.get<{member: {id: number; login: string}}>('members/infos');
  ApiSdk.setUser({token, userId: member.id});
  await AppStore.dispatch({type: 'FETCH_USER', payload: {memberId: member.id, member}});

  render(
    <Provider store={AppStore as never}>
      <NavigationContainer>
        <EpisodesToWatchList />
      </NavigationContainer>
    </Provider>,
  );
  await screen.findByText(/Tidewater Ledger/);
  return {
    tell,
    lists: async () => {
      const asked: Asked[] = await (await service.fetch(`${host}/__control/requests`)).json();
      return asked.filter(({path}) => path === 'episodes/list');
    },
  };
}

const tick = (code: string) => screen.getByLabelText(`I watched this episode: The Tidewater Ledger ${code}`);
const left = () => AppStore.getState().user.data?.stats?.episodes_to_watch;

beforeEach(async () => {
  await AppStore.dispatch({type: 'USER_LOGOUT', payload: undefined});
  AppStorage.clear();
});

test('a ticked episode gives way to the next at once; one that the service refuses comes back', async () => {
  const {tell} = await open();
  const before = Number(left());
  fireEvent.press(tick('S02E05'));
  tick('S02E06');
  await waitFor(() => expect(left()).toBe(before - 1));

  await tell([{path: 'episodes/watched', status: 400, body: {errors: [{code: 2003, text: 'No.'}]}}]);
  fireEvent.press(tick('S02E06'));
  tick('S02E07');
  await waitFor(() => tick('S02E06'));
  expect(left()).toBe(before - 1);
  expect(screen.queryByText(/marked as watched/)).toBeNull();
});

test('the list stands before the service has answered, and that answer takes no tick back', async () => {
  await open();
  await waitFor(() => expect(AppStorage.getEpisodesToSee()).toHaveProperty('orderedShowIds'));
  screen.unmount();
  await AppStore.dispatch({type: 'USER_LOGOUT', payload: undefined});

  const {lists} = await open({path: 'episodes/list', delay: 200, times: 1});
  expect(await lists()).toEqual([]);
  fireEvent.press(tick('S02E05'));
  // The first answer doesn't know of the tick, so there is a second question.
  await waitFor(async () => expect(await lists()).toHaveLength(2));
  tick('S02E06');
});
