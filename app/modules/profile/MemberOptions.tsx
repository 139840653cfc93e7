/*
 * Offers a sheet of actions on another member: sharing the page, blocking or unblocking, and
 * reporting. Blocking asks in an alert first, while unblocking runs at once and then reloads the
 * blocked members.
 */
import {BottomActionSheet, type SheetAction} from '#/app/components/ui/actionSheet';
import {formatString, getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {labelOf} from '#/app/services/format';
import {sharePage} from '#/app/services/sharePage';
import {handle} from '#/app/store/handle';
import {cancel, report} from '../reports';
import {blockMember} from '../settings/blockMember';

/**
 * The login is encoded because it is part of the path: a "/" or "?" in it would otherwise lead to
 * another page.
 */
export const shareMember = (login: string) =>
  sharePage(`${DeviceConfig.getSiteHost()}/membre/${encodeURIComponent(login)}`);

interface MemberOptionsProps {
  member: {id: number; login: string};
  isBlocked: boolean;
  /** Private pages aren't shared. */
  isPrivate: boolean;
  isOpen: boolean;
  onClose: () => void;
}

/** What one can do about another member: share their page, block or report them. */
export function MemberOptions({member, isBlocked, isPrivate, isOpen, onClose}: MemberOptionsProps) {
  const {id: memberId, login} = member;
  const share: SheetAction = {
    name: getString('Modal.profile.share.title'),
    icon: 'share',
    onPress: () => shareMember(login),
  };
  // Sharing is left out for a private page, so the sheet then has two entries instead of three.
  const items: SheetAction[] = [
    ...(isPrivate ? [] : [share]),
    {
      name: formatString(isBlocked ? 'Modal.profile.unblock.title' : 'Modal.profile.block.title', login),
      icon: 'block',
      // Only blocking needs a yes; unblocking can be undone from the same entry.
      onPress: () => (isBlocked ? void unblock(memberId) : askToBlock(member)),
    },
    {
      name: formatString('Modal.profile.report.title', login),
      icon: 'flag',
      onPress: () => report({targetId: memberId, type: 'member'}, getString('Profile.modal.type')),
    },
  ];
  return <BottomActionSheet isOpen={isOpen} items={items} onClose={onClose} />;
}

async function unblock(memberId: number) {
  // The list is reloaded only after a success, and only once the request is done, so that it
  // already reflects the change.
  if (await handle('friends').doUnblockMember({memberId})) await handle('friends').doFetchBlockedMembers();
}

/**
 * Nothing is sent from here: blockMember runs only when the destructive button is pressed.
 */
function askToBlock({id: memberId, login}: MemberOptionsProps['member']) {
  showAlert({
    title: formatString('Modal.profile.block.title', login),
    message: formatString('Modal.profile.block.desc', login),
    buttons: [
      cancel(),
      {
        text: labelOf(getString('Modal.profile.block.title')),
        style: 'destructive',
        onPress: () => blockMember(memberId),
      },
    ],
  });
}
