/*
 * Follows links from an article through `openLink` with a navigator and a phone that only record,
 * then compares what was recorded with the table. The navigator keeps the payloads of pages,
 * `fakePhone` the addresses that leave the app, so a link that does neither is told apart from one
 * that goes outside.
 */
import {fakePhone} from '#/app/platform/fakePhone';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {NavigationService} from '#/app/services/navigation';
import {AppStore} from '#/app/store';
import {ada, openSdk} from '#/sdk/testing';
import {openLink} from './openLink';

const site = DeviceConfig.getSiteHost();
const from = `${site}/article/best-of-the-year/`;

// An object names the page and the params that must be there. For "nothing", as with s99e99,
// `findScreen` has to answer null: any other empty answer sends the link outside.
test.each<[link: string, opens: object | 'outside' | 'nothing', who?: 'a visitor']>([
  [
    '/serie/the-tidewater-ledger/',
    {name: 'ShowPagePage', params: {showId: 1, title: 'The Tidewater Ledger'}},
  ],
  ['/serie/the-tidewater-ledger?utm_source=ios#top', {name: 'ShowPagePage', params: {showId: 1}}],
  ['/serie/of-another-world', 'outside'],
  ['/episode/the-tidewater-ledger/s02e05', {name: 'EpisodePagePage', params: {title: expect.any(String)}}],
  ['/episode/the-tidewater-ledger/s99e99', 'nothing'],
  ['/film/424-wolf-summer', {name: 'MoviePagePage', params: {movieId: 424, title: 'Wolf summer'}}],
  ['/film/wolf-summer', 'outside'],
  ['/article/12-one-more', {name: 'HomeWPPostPage', params: {refId: 12, title: 'One more', source: from}}],
  ['/membre/ben?utm_source=ios', {name: 'MemberPage', params: {userId: 102, title: 'ben'}}],
  ['/membre/ben', {name: 'WelcomePage'}, 'a visitor'],
  ['/membre/nobody-at-all', 'nothing'],
  ['/personne/7-ada-van-der-berg', {name: 'ActorPage', params: {title: 'Ada Van Der Berg'}}],
  ['/forum', 'outside'],
  [`https://share.example/?url=${site}/serie/the-tidewater-ledger`, 'outside'],
])('a link in an article to %s opens %j', async (link, opens, ...[who]) => {
  // A null payload leaves the store without a token, which turns the member page into the welcome
  // page.
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: who ? null : ada.token});
  await openSdk();
  const opened: unknown[] = [];
  // The list outlives a row of the table, so it is emptied in place before the next count.
  fakePhone.recorded.opened.length = 0;
  const navigator = {
    dispatch: ({payload}: {payload: object}) => opened.push(payload),
    // The last page opened counts as the current one, so the second touch meets the page that the
    // first one opened.
    getCurrentRoute: () => opened.at(-1),
  };
  NavigationService.setTopLevelNavigator(navigator as never);
  const address = link.startsWith('/') ? site + link : link;
  await openLink(address, from);
  // The second touch of a double tap opens no second page.
  if (typeof opens === 'object' && !who) await openLink(address, from);
  // Params may hold more than the table names, but the number of pages has to match, so a page
  // opened twice fails here.
  expect(opened).toMatchObject(typeof opens === 'object' ? [opens] : []);
  expect(fakePhone.recorded.opened).toHaveLength(opens === 'outside' ? 1 : 0);
});
