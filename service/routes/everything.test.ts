import {ApiError, ApiSdk, operations, sdkReducers} from '#/sdk';
import {createService} from '..';
import {tokenOf} from '../world/members';

const host = 'http://service';
const now = '2026-03-09T20:00:00';

/** Each request takes from these what it knows. A new one that can't do without another asks for it by failing. */
const params = {
  ids: [1, 2],
  showIds: [1, 2],
  episodeIds: [10_001, 10_002],
  movieIds: [1, 2],
  badgeIds: [1, 2],
  tagIds: [1],
  relatedPosts: [{id: 1}],
  ...Object.fromEntries(
    'id showId movieId memberId personId pollId articleId postId eventId commentId badgeId platformId bannerId season answer element_id'
      .split(' ')
      .map(name => [name, 1]),
  ),
  episodeId: 10_001,
  type: 'show',
  kind: 'show',
  text: 'Hello',
  query: 'night',
  title: 'night',
  note: 4,
  state: 1,
  page: 0,
  limit: 5,
  url: 'saint-corvin',
  code: 'S01E01',
  apple: {user: 'apple-lea', identityToken: 'token', nonce: 'nonce'},
  picture: new Blob(['a face'], {type: 'image/png'}),
};

type Create = (...given: unknown[]) => unknown;
type Step = (dispatch: unknown, getState: unknown) => unknown;

/** Sends every request that the app has. Tells what was asked, and what the app made of each answer. */
async function sendAll(loose: boolean) {
  const service = createService({seed: 'small', now, loose});
  const asked = new Set<string>();
  const unanswered: string[] = [];
  globalThis.fetch = async (input, init) => {
    const answer = await service.fetch(input as string, init);
    const {pathname} = new URL(String(input));
    asked.add(`${init?.method} ${pathname}`);
    if (answer.status === 404 || answer.status >= 500) unanswered.push(`${init?.method} ${pathname}`);
    return answer;
  };
  ApiSdk.init({apiHost: host, siteUrl: host, apiKey: 'a key'});
  ApiSdk.setUser({token: tokenOf('root'), userId: 1});

  const state = Object.fromEntries(
    Object.entries(sdkReducers).map(([name, reducer]) => [name, reducer(undefined, {type: ''} as never)]),
  );
  const {doDeleteAccount: leave, ...account} = operations.account;
  const requests = Object.entries({...operations, account, last: {leave}}).flatMap(([resource, ofOne]) =>
    Object.entries(ofOne).map(([name, create]) => [`${resource}.${name}`, create as Create] as const),
  );
  const read: Record<string, unknown> = {};
  for (const [name, create] of requests) {
    try {
      read[name] = await (create(params) as Step)(
        async (action: unknown) => action,
        () => state,
      );
    } catch (error) {
      if (!(error instanceof ApiError)) throw error; // the service may well refuse what it is told here
      read[name] = error.errorCode;
    }
  }
  return {asked, unanswered, read};
}

test('every request that the app can send is answered', async () => {
  const {asked, unanswered} = await sendAll(false);
  expect(unanswered).toEqual([]);
  expect(asked.size).toBeGreaterThan(150);
});

/** Without what says nothing, what the app keeps as it came, and what only some answers have. */
const toldBy = (read: unknown) =>
  JSON.parse(
    JSON.stringify(read, (name, value) => {
      const isAsItCame = ['response', 'sociodemo', 'content', 'excerpt', 'acf'].includes(name);
      return isAsItCame || value === '' || value === null || value === false ? undefined : value;
    }),
  );

test('the app reads the same in each answer, whatever form the service gives it', async () => {
  jest.useFakeTimers({now: Date.parse(now), doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']});
  const [neat, loose] = [await sendAll(false), await sendAll(true)];
  expect(toldBy(loose.read)).toEqual(toldBy(neat.read));
});
