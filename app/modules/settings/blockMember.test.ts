/*
 * Blocks a friend and a stranger, then looks through the recorded requests for those that end a
 * friendship.
 */
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {ada, openSdk} from '#/sdk/testing';
import {blockMember} from './blockMember';

test('blocking ends a friendship, if there is one', async () => {
  await AppStore.dispatch({type: 'USER_AUTOLOGIN', payload: ada.token});
  const {asked} = await openSdk();
  const [friend, stranger] = [102, 103];
  for (const memberId of [friend, stranger]) {
    // `blockMember` reads the friendship from the store, so the member must be loaded before.
    await handle('members').doFetchMember({memberId});
    await blockMember(memberId);
  }
  const changes = (await asked()).filter(
    ({path, method}) => path === 'friends/friend' && method === 'DELETE',
  );
  expect(changes.map(({query}) => query)).toEqual([{id: `${friend}`}]);
});
