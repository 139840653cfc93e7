import {fakePhone} from '#/app/platform/fakePhone';
import {platformKind} from '#/app/platform/kind';
import {ApiSdk} from '#/sdk';
import {createService} from '#/service';
import {NavigationService} from '../navigation';
import {getRelatedUser, getShowAddress, LinkOpener, loadShowAddresses, openAppLink} from '.';

const site = 'http://localhost:4010';
const {fetch: answer} = createService({seed: 'small'});
const navigated: unknown[] = [];

beforeAll(() => {
  globalThis.fetch = answer as typeof fetch;
  ApiSdk.init({apiHost: site, apiKey: 'a key', siteUrl: site});
  ApiSdk.setUserConnection({netinfo: 'wifi'});
  ApiSdk.setUser({token: null, userId: 1});
  const navigator = {
    dispatch: ({payload}: {payload: object}) => navigated.push(payload),
    getCurrentRoute: () => undefined,
  };
  NavigationService.setTopLevelNavigator(navigator as never);
});
beforeEach(() => {
  navigated.length = 0;
  fakePhone.recorded.opened.length = 0;
});

const show = (showId: number, title: string) => ({name: 'ShowPagePage', params: {showId, title}});
const movie = (movieId: number, title: string) => ({name: 'MoviePagePage', params: {movieId, title}});
const article = (refId: number, title: string) => ({
  name: 'HomeWPPostPage',
  params: {refId, title, source: 'deeplink'},
});
const ledgerS02E03 = {name: 'EpisodePagePage', params: {id: expect.any(Number), title: expect.any(String)}};
const foundBy = (platforms: string[]) => [
  {name: 'SearchListPage', params: undefined},
  {name: 'FilterSearchPage', params: {platforms}},
];
const nothing: object[] = [];

test('some shows are known before the list has loaded, and a page of another kind does not replace it', async () => {
  const answers = (text: string, status = 200) => {
    globalThis.fetch = async () => new Response(text, {status});
    return loadShowAddresses();
  };
  expect(getShowAddress('glass-orchard')).toMatchObject({id: 6});

  // The link that starts the app comes before the list.
  void answers('id,url,title\n9,early,Early');
  await openAppLink(`${site}/serie/early`);
  expect(navigated).toEqual([show(9, 'Early')]);

  await answers('url,id,title\r\nmen,7,"Men, ""and"" mice"\r\nmen,8,Men\r\nodd,9,Odd "one"\r\n');
  const list = ['men', 'odd', 'glass-orchard', ''].map(getShowAddress);
  expect(list).toEqual([
    {id: 7, url: 'men', title: 'Men, "and" mice'},
    {id: 9, url: 'odd', title: 'Odd "one"'},
    undefined,
    undefined,
  ]);

  await answers('<html>Welcome to the hotel</html>');
  await answers('id,url,title\n');
  await answers('id,url,title\n1,men,Broken', 500);
  expect(getShowAddress('men')).toMatchObject({id: 7});
  globalThis.fetch = answer as typeof fetch;
});

test.each<[link: string, opens: object | object[], onAndroid?: object | object[]]>([
  ['tellvantis://agenda', {name: 'AgendaPage'}],
  ['tellvantis://settings', [{name: 'ProfilePage'}, {name: 'FilterProfilePage'}]],
  [`${site}/agenda?relatedUser=7`, {name: 'AgendaPage'}],
  [`${site}/serie/saint-corvin`, show(10, 'Saint Corvin')],
  [`${site}/serie/saint-corvin/?relatedUser=7&utm_source=mail&utm_medium=email`, show(10, 'Saint Corvin')],
  [`${site}/serie/100-cotton`, show(24, '100% Cotton')],
  [`${site}/serie/whatever?utm_source=mail&id=12&title=Foo%20%26%20Bar`, show(12, 'Foo & Bar')],
  [`${site}/serie/saint-corvin?a=x&b=y`, show(10, 'Saint Corvin')],
  [`${site}/serie/unknown`, nothing],
  [`${site}/serie/12/100%25%20foo`, nothing, show(12, '100% foo')],
  [`${site}/serie/12/100%`, nothing, show(12, '100%')],
  ['tellvantis://show?id=12&title=Foo', show(12, 'Foo')],
  ['tellvantis://show/id=12&title=Foo%20bar', show(12, 'Foo bar')],
  ['tellvantis://show/12/foo', nothing],
  [`${site}/episode/the-tidewater-ledger/S02E03`, ledgerS02E03],
  [`${site}/episode/100-cotton/s01e02?utm_source=mail`, ledgerS02E03],
  [`${site}/episode/the-tidewater-ledger/S99E99`, nothing],
  [`${site}/film/424-wolf-summer`, movie(424, 'Wolf summer')],
  [`${site}/film/wolf-summer`, nothing],
  [`${site}/article/567-best-of-the-year`, article(567, 'Best of the year')],
  [`${site}/article/567/best`, nothing, article(567, 'Best')],
  [`${site}/membre/ben`, nothing],
  ['tellvantis://member?id=2&title=ben', {name: 'MemberPage', params: {userId: 2, title: 'ben'}}],
  [`${site}/series/svod-disney-plus/drama/svod-netflix`, foundBy(['disney plus', 'netflix'])],
  [`${site}/annuaire`, foundBy([])],
  [`${site}/constructor`, nothing],
  ['https://elsewhere.example/serie/saint-corvin', nothing],
])('%s opens %j', async (link, opens, onAndroid = opens) => {
  await loadShowAddresses();
  await openAppLink(link);
  const expected = platformKind === 'android' ? onAndroid : opens;
  expect(navigated).toMatchObject(Array.isArray(expected) ? expected : [expected]);
  expect(fakePhone.recorded.opened).toEqual([]);
});

test('other links open outside the app on request, and a link can have an account', async () => {
  await openAppLink('https://elsewhere.example/?a=b', true);
  expect(fakePhone.recorded.opened).toEqual(['https://elsewhere.example/?a=b']);

  const related = ['tellvantis://agenda?relatedUser=7', `${site}/agenda?a=b&relatedUser=x`, 'no link'];
  expect(related.map(getRelatedUser)).toEqual([7, null, null]);
});

/** The hash is the MD5 of the build's secret and the member's id. */
const signedIn = (path: string) => {
  const [key, hash] =
    platformKind === 'android'
      ? ['a1d0c1e2f3a4', '90f1accfa14788b45c9b00817647c7ae']
      : ['10510c1e2f3a', 'cc2b41e07f16ea6a7959fb64ed3b67bd'];
  return `${site}/apps/xauth.php?id=1&key=${key}&path=/${path}&hash=${hash}`;
};

test.each<[address: string, ...opened: string[]]>([
  ['/membre/ben', signedIn('membre%2Fben')],
  ['film/1-a?b=c&d#e', signedIn('film%2F1-a%3Fb%3Dc%26d%23e')],
  [`${site}/`, signedIn('')],
  ['https://www.localhost/blog', signedIn('blog')],
  ['https://radio.localhost/live', 'https://radio.localhost/live'],
  [`https://share.example/?url=${site}/serie/x`, `https://share.example/?url=${site}/serie/x`],
  ['https://localhost.example/x', 'https://localhost.example/x'],
  ['https://not-localhost/x', 'https://not-localhost/x'],
  ['.example/x', signedIn('.example%2Fx')],
  ['//elsewhere.example/x', signedIn('elsewhere.example%2Fx')],
  [`${site}//elsewhere.example/x`, signedIn('elsewhere.example%2Fx')],
  [`${site}/\\elsewhere.example/x`, signedIn('elsewhere.example%2Fx')],
  [`${site}/.//elsewhere.example/x`, signedIn('elsewhere.example%2Fx')],
  [`${site}\t/\n/elsewhere.example/x`, signedIn('elsewhere.example%2Fx')],
  [`${site}@elsewhere.example/x`, `${site}@elsewhere.example/x`],
  [' HTTPS://elsewhere.example/x', 'https://elsewhere.example/x'],
  ['intent://x#http://'],
  ['javascript:alert("https://a")'],
  [' JavaScript:alert(1)'],
  ['java\nscript:alert(1)'],
  ['https://a b/'],
])('the address %j opens as %j', async (address, ...opened) => {
  await LinkOpener.openURL(address);
  expect(fakePhone.recorded.opened).toEqual(opened);
});

test('the web site accepts the signature, and the web page opens if an app is missing', async () => {
  const page = await answer(LinkOpener.getConnectedUrl(`${site}/membre/ben`));
  expect([page.status, await page.text()]).toEqual([200, expect.stringContaining('/membre/ben')]);

  fakePhone.installedApps = ['nflx'];
  await LinkOpener.openDeeplink('nflx://title/1', 'https://films.example/1');
  await LinkOpener.openDeeplink('aiv://title/2', 'https://films.example/2');
  expect(fakePhone.recorded.opened).toEqual(['nflx://title/1', 'https://films.example/2']);
});
