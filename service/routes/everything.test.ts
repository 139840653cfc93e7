import {ApiError, ApiSdk, operations, sdkReducers} from '#/sdk';
import {createService} from '..';
import {tokenOf} from '../world/members';

const host = 'http://service';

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

test('every request that the app can send is answered', async () => {
  const service = createService({seed: 'small'});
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
  const ofSdk = [...Object.values({...operations, account}), {leave}].flatMap(
    ofOne => Object.values(ofOne) as Create[],
  );
  const requests = ofSdk.map(
    create => () =>
      (create(params) as Step)(
        async (action: unknown) => action,
        () => state,
      ),
  );
  for (const send of requests) {
    try {
      await send();
    } catch (error) {
      if (!(error instanceof ApiError)) throw error; // the service may well refuse what it is told here
    }
  }
  expect(unanswered).toEqual([]);
  expect(asked.size).toBeGreaterThan(150);
});
