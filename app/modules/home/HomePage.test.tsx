import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {setLanguage} from '#/app/i18n';
import {buildConfig} from '#/app/platform/buildConfig';
import {fakePhone} from '#/app/platform/fakePhone';
import {events} from '#/app/services/events';
import {AppStore} from '#/app/store';
import {openScreen} from '#/app/testing';
import {pluckIds} from '#/sdk/core/records';
import type {HomeBlock} from '#/sdk/home/types';
import type {Show} from '#/sdk/shows/types';
import {ada, openSdk} from '#/sdk/testing';
import {getShownPosts} from './blocks';
import {HomePage} from './HomePage';
import {keyOf, rowsOf} from './rows';
import {ShowCard} from './ShowCard';

const blocks: HomeBlock[] = [
  {type: 'category', id: 7, title: 'News'},
  {type: 'custom', slug: 'rules', title: 'Rules'},
  {type: 'meta', endpoint: 'top', title: 'Top'},
  {type: 'tag', slug: 'news', title: 'Tag'},
  {type: 'post', id: 12, title: 'Read this first'},
  {type: 'tag', title: 'Nothing to ask for'},
];
const signIn = (token: string | null) => AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: token});

const path = 'article/wp-json/wp/v2/posts';
const posts = (...ids: number[]) => ids.map(id => ({id, title: {rendered: `Post ${id}`}}));
const cards = () => screen.queryAllByLabelText(/^Post/).map(card => card.props.accessibilityLabel);

test('no post stands on the home twice unless editors want it, and a block that fails keeps what it has', async () => {
  const {answer, asked} = await openSdk(
    {path: 'home/blocks', body: {blocks}},
    // The latest ones, at the end of the home, and those of each block.
    {path, body: posts(12, 21, 22), times: 1},
    {path, body: posts(11, 12, 13, 14)},
    {path: `${path}/12`, body: posts(12)[0]},
  );
  const {where} = openScreen(HomePage);
  const requests = async () => (await asked()).filter(request => request.path === path);
  const shown = () => ['7', 'news', 'post 12', keyOf('news')].map(key => pluckIds(getShownPosts(key)));
  const expected = [[11, 12, 13], [14], [12], [21, 22]];
  await waitFor(() => expect(shown()).toEqual(expected));
  await waitFor(() => expect(cards()).toEqual(['Post 11', 'Post 12']));
  expect((await requests()).map(({query}) => query.exclude)).toEqual([undefined, undefined, '11,12,13']);

  await answer([
    {path: 'home/blocks', body: {blocks}},
    {path, status: 500},
  ]);
  await act(async () => events.emit('refreshHomeEvent'));
  await waitFor(async () => expect(await requests()).toHaveLength(6));
  expect(shown()).toEqual(expected);

  await act(async () => fireEvent.press(screen.getByLabelText('More: Rules')));
  expect(fakePhone.recorded.opened.at(-1)).toMatch(/article.*rules/);
  await act(async () => fireEvent.press(screen.getByLabelText('More: News')));
  expect(where()).toMatchObject({name: 'HomeWPCategoryPostsPage', params: {categoryId: 7, lang: 'en'}});
  await waitFor(async () => {
    const views = (await asked()).filter(request => request.path === 'article/view');
    expect(String(views.at(-1)?.body)).toContain('"current_page_type":"category","current_page_id":7');
  });
});

test('slow articles hold up no shows, and no other articles for long', async () => {
  setLanguage('de');
  const {asked} = await openSdk(
    {path: 'home/blocks', body: {blocks}},
    // The featured ones, and the first block's
    {path, delay: 30_000, body: [], times: 2},
    {path, body: posts(31)},
  );
  openScreen(HomePage);
  await waitFor(async () => expect((await asked()).map(request => request.path)).toContain('home/top'));
  await waitFor(() => expect(pluckIds(getShownPosts('news'))).toEqual([31]), {timeout: 8000});
  setLanguage('en');
});

test('a row that has failed loads once the member comes back', async () => {
  const {answer, asked} = await openSdk(
    {path: 'home/blocks', body: {blocks}},
    {path: 'home/top', status: 500},
  );
  openScreen(HomePage);
  const count = async (wanted: string) => (await asked()).filter(request => request.path === wanted).length;
  await waitFor(async () => expect(await count('home/top')).toBe(1));
  await act(async () => AppStore.dispatch({type: 'UPDATE_CURRENT_TAB', payload: {tab: 'AgendaPage'}}));
  await answer([]);
  await act(async () => AppStore.dispatch({type: 'UPDATE_CURRENT_TAB', payload: {tab: 'HomePage'}}));
  await waitFor(async () => expect(await count('home/top')).toBe(2));
  expect(await count('home/blocks')).toBe(1);
});

test('the radio lies ready at the first visit, too, when the app has opened on another tab', async () => {
  setLanguage('fr');
  await openSdk();
  const launchTab = (payload: 'FILTER_TAB_AGENDA' | 'FILTER_TAB_HOME') =>
    AppStore.dispatch({type: 'FILTER_TAB_ORDER', payload});
  await launchTab('FILTER_TAB_AGENDA');
  openScreen(HomePage);
  await waitFor(() => expect(AppStore.getState().player.playerDisplayed).toBe(true));
  await launchTab('FILTER_TAB_HOME');
  setLanguage('en');
});

const show = {id: 901, title: 'Any', in_account: false} as Show;
const Card = () => <ShowCard show={show} width={100} />;

test('a touched show is followed once, and not if the service refuses', async () => {
  const {answer, asked} = await openSdk();
  await signIn(ada.token);
  openScreen(Card as never);
  const follow = async () => {
    await act(async () => fireEvent.press(screen.getByLabelText('Add: Any')));
    await act(async () => fireEvent.press(screen.getByLabelText('Add: Any')));
  };
  const sent = async () =>
    (await asked()).filter(({method, path}) => method === 'POST' && path === 'shows/show');

  await answer([{path: 'shows/show', status: 400, delay: 300, body: {errors: [{code: 2003, text: 'No'}]}}]);
  await follow();
  await screen.findByLabelText('Added: Any');
  await screen.findByLabelText('Add: Any');

  await answer([{path: 'shows/show', body: {show: {...show, in_account: true}}}]);
  await follow();
  await screen.findByLabelText('Added: Any');
  expect(await sent()).toHaveLength(2);
});

test.each`
  language | token        | rows
  ${'de'}  | ${ada.token} | ${'search featured News poll Rules trending Top'}
  ${'de'}  | ${null}      | ${'search welcome signIn featured News poll Rules trending Top'}
  ${'pl'}  | ${ada.token} | ${'search welcome firstAd News Rules trending Top news lastAd'}
  ${'pl'}  | ${null}      | ${'search welcome signIn firstAd News Rules trending Top news lastAd'}
`('the home in $language, with the token $token, is $rows', async ({language, token, rows}) => {
  setLanguage(language);
  await signIn(token);
  const state = {...AppStore.getState(), homeBlocks: blocks.slice(0, 3)};
  const names = rowsOf(state).map(row => (typeof row === 'string' ? row : row.block.title));
  expect(names.join(' ')).toBe(rows);
});

test('editors try an article at the end of theirs', async () => {
  Object.assign(buildConfig, {HOME_TESTER_IDS: [`${ada.userId}`]});
  setLanguage('fr');
  await signIn(ada.token);
  const me = ada.userId;
  const state = {...AppStore.getState(), homeBlocks: blocks, me, members: {[me]: {id: me}}} as never;
  expect(rowsOf(state).at(-1)).toMatchObject({block: {type: 'post', id: 14958, title: 'Admin'}});
});
