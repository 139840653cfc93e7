/*
 * Checks that a service is added only if its app is known and installed and the member doesn't
 * have it yet.
 */
import {fakePhone} from '#/app/platform/fakePhone';
import {openSdk} from '#/sdk/testing';
import {subscribeInstalledPlatforms} from './streamingApps';

test("installed streaming apps are added to the member's services", async () => {
  fakePhone.installedApps = ['nflx', 'disneyplus', 'sixplay'];
  const services = [
    {id: 1, subscribed: false},
    {id: 2, subscribed: false}, // its app is not there
    {id: 246, subscribed: true},
    {id: 999, subscribed: false}, // has no app that is known
  ];
  const {asked} = await openSdk({path: 'platforms/*', body: {services}});
  await subscribeInstalledPlatforms();
  // The checks for apps aren't awaited by the function, so their requests go out a moment after it
  // resolves.
  await new Promise(setImmediate);
  const posted = (await asked()).filter(({method}) => method === 'POST');
  expect(posted.map(({query}) => query.id)).toEqual(['1']);
});
