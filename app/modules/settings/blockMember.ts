import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getMember} from '#/sdk/members/selectors';

/** Blocks a member, and ends the friendship with them. The service refuses to end one that there isn't. */
export async function blockMember(memberId: number) {
  const {doBlockMember, doDeleteFriend, doFetchFriends} = handle('friends');
  const isFriend = getMember(AppStore.getState(), {memberId})?.in_account;
  if (!(await doBlockMember({memberId}))) return;
  if (isFriend) await doDeleteFriend({memberId});
  await doFetchFriends();
}
