/*
 * Checks what the requests of `AppApiClient` send and what their callers get back. `openSdk`
 * prepares the answers. The table reads method and address from a spy on `fetch`, while the later
 * tests look at the recorded requests, the returned value or the error.
 */
import {openSdk} from '#/sdk/testing';
import {AppApiClient, RestError} from '.';

const client = AppApiClient;
/**
 * The nulls have to vanish: `applePart` turns the missing mail and name into undefined, which
 * leaves no parameter in the address.
 */
const credential = {user: 'u', identityToken: 't', nonce: 'n', email: null, fullName: null};
const from = {fromAddAccount: false, onboardingStarted: true};

// A row holds a title, a request and its expected method and address. The whole address is
// compared, so the order of the keys in the query objects counts, too. The text "ad" becomes "ad%"
// and arrives encoded as "ad%25".
test.each([
  [
    'a password is sent as its digest, before the name',
    () => client.postMembersAuth('ada', 'hello'),
    'POST members/auth?password=5d41402abc4b2a76b9719d911017c592&login=ada',
  ],
  [
    'a missing password as the digest of nothing',
    () => client.postMembersAuth(undefined),
    'POST members/auth?password=d41d8cd98f00b204e9800998ecf8427e',
  ],
  [
    'an Apple credential without what Apple left out',
    () => client.postMembersAuthWithApple(credential, from),
    'POST members/auth?apple_id=u&apple_token=t&apple_nonce=n',
  ],
  [
    'what a refused Apple sign-in handed on',
    () => client.signupWithApple({login: 'ada', apple: {apple_id: 'u', apple_name: 'Ada L'}}),
    'POST members/signup?login=ada&locale=en&apple_id=u&apple_name=Ada%20L',
  ],
  ['the beginning of a name', () => client.getFriendsSearch('ad'), 'GET members/search?limit=21&login=ad%25'],
  ['no name at all', () => client.getFriendsSearch(), 'GET members/search?limit=21&login='],
  ['only the own shows', () => client.getMembersInfos(), 'GET members/infos?only=shows'],
  [
    "another member's summary, by the minute",
    () => client.getMembersInfos(5, true),
    'GET members/infos?id=5&summary=true&date=202603041507',
  ],
  [
    'tags in one value, and no short records unless asked for',
    () => client.getMemberMovies({state: 0, start: 15, limit: 15, released: 1, tags: ['a', 'b'], summary: 0}),
    'GET movies/member?state=0&limit=15&start=15&released=1&tags=a%2Cb',
  ],
  [
    'the third page of new shows',
    () => client.getShowsList({page: 2, limit: 21, platforms: [1, 246]}),
    'GET shows/list?filter=new&order=popularity&start=42&recent=1&limit=21&platforms=1%2C246',
  ],
])('%s', async (_, ask, expected) => {
  // Month 2 is March, so the summary's date becomes 202603041507. Work queued with nextTick or
  // setImmediate still runs while the clock stands still.
  jest.useFakeTimers({now: new Date(2026, 2, 4, 15, 7), doNotFake: ['nextTick', 'setImmediate']});
  // Signing in or up throws when the answer has no token, so the common answer has one.
  await openSdk({path: '*', body: {token: 'a token'}});
  const spy = jest.spyOn(globalThis, 'fetch');
  await ask();
  // The fallback lets a request that never reached `fetch` fail in the comparison below instead of
  // here.
  const [address, init] = spy.mock.calls[0] ?? [];
  expect(`${init?.method} ${String(address).replace('http://service/', '')}`).toBe(expected);
  jest.useRealTimers();
});

// Netflix gets the password as typed, the registration its MD5 digest.
test('passwords for other services are sent in the body', async () => {
  const {asked} = await openSdk({path: '*', body: {token: 'a token'}});
  await client.postNetflixCredentials('ada@example.com', 'hello');
  await client.signup({login: 'ada', email: 'ada@example.com', password: 'hello', country: 'FR'});
  expect(await asked()).toMatchObject([
    {path: 'sync/netflix_profiles', query: {}, body: {email: 'ada@example.com', password: 'hello'}},
    {path: 'members/signup', query: {}, body: {login: 'ada', password: '5d41402abc4b2a76b9719d911017c592'}},
  ]);
});

test('a picture is uploaded as a file of its own', async () => {
  const {asked} = await openSdk({path: 'picture', body: 'a face', type: 'image/png'}, {path: '*', body: {}});
  await client.postMemberAvatar('http://service/picture');
  // The picture itself is fetched first, so the upload is the second request.
  expect((await asked())[1]).toMatchObject({method: 'POST', path: 'members/avatar', body: {avatar: {}}});
});

test('badges are returned with their member', async () => {
  await openSdk({path: 'members/badges', body: {badges: []}});
  expect(await client.getMembersBadges(5)).toEqual({userId: 5, badges: []});
});

test("a refusal has the service's code and the data of its caller, and a broken service is an error, too", async () => {
  const refusal = {errors: [{code: 4002, text: 'Unknown.'}]};
  await openSdk(
    {path: 'members/auth', status: 400, body: refusal},
    {path: '*', status: 502, body: '<h1>Bad gateway</h1>'},
  );
  // `from` isn't sent. It comes back in `extra`, because `rest.post` hands its fourth argument to
  // the error.
  const refused = client.postMembersAuthWithFacebook('f', from);
  await expect(refused).rejects.toMatchObject({
    name: 'RestError',
    statusCode: 400,
    errorCode: 4002,
    message: 'Unknown.',
    extra: {fb_token: 'f', ...from},
  });
  // This path falls to the "*" answer: HTML with status 502 has to end as a `RestError` as well.
  await expect(client.getRadioLive()).rejects.toBeInstanceOf(RestError);
});
