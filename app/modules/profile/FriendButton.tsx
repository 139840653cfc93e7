/*
 * Shows one button whose title, icon and request depend on whether the member is blocked, a
 * friend, or neither. Unblocking starts at once, while adding and removing first ask in an alert.
 * All three go through one function, which reloads the lists of friends and of blocked members
 * after a success.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {formatString, getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {TextLabel, toUpperCase} from '#/app/theme/typography';
import type {CachedMember} from '#/sdk/members/types';

/** Makes somebody a friend, or no longer; gives who was blocked another chance. */
export function FriendButton({member, isBlocked}: {member: CachedMember; isBlocked: boolean}) {
  // An in_account that is missing counts as not being a friend.
  const {id: memberId, login, in_account: isFriend} = member;
  const [isBusy, setIsBusy] = useState(false);

  async function change() {
    setIsBusy(true);
    const friends = handle('friends');
    // Being blocked comes first: for a member who is both blocked and a friend, the request is to
    // unblock.
    const request = isBlocked
      ? friends.doUnblockMember
      : isFriend
        ? friends.doDeleteFriend
        : friends.doAddFriend;
    const changed = await request({memberId});
    // The button is free again before the lists are reloaded, so it doesn't wait for those two
    // requests.
    setIsBusy(false);
    // Without a success nothing has changed, so there is nothing to reload.
    if (!changed) return;
    await friends.doFetchFriends();
    await friends.doFetchBlockedMembers();
  }
  // Only reached for members who aren't blocked, so the texts cover just adding and removing.
  function ask() {
    showAlert({
      // The text has no blank before the name.
      title: isFriend
        ? formatString('Modal.remove.friend.title', login)
        : formatString('Modal.add.friend.title', ` ${login}`),
      message: formatString(isFriend ? 'Modal.remove.friend.message' : 'Modal.add.friend.message', login),
      buttons: [
        {text: toUpperCase(getString('Modal.no.action')), style: 'cancel'},
        {
          text: toUpperCase(getString('Modal.yes.action')),
          style: isFriend ? 'destructive' : 'default',
          onPress: () => void change(),
        },
      ],
    });
  }
  const title = isBlocked
    ? formatString('Modal.profile.unblock.title', login)
    : getString(isFriend ? 'Member.delete.friend.action' : 'Member.add.friend.action');
  return (
    <ButtonStandard
      title={title}
      icon={isBlocked ? 'block' : isFriend ? 'friends' : 'addFriend'}
      leftIcon
      Caption={TextLabel}
      font="medium"
      backgroundColor={isFriend ? Colors.raised : Colors.darkNavBar}
      submitting={isBusy}
      onPress={() => (isBlocked ? void change() : ask())}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({button: {flexShrink: 1}});
