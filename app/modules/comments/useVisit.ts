import {NavigationService, useOpen} from '#/app/services/navigation';
import {useMyId} from '#/app/store';

/** Opens a member's page, where anything can be opened. Readers who aren't signed in are asked to. */
export function useVisit() {
  const open = useOpen();
  const myId = useMyId();
  if (!open) return undefined;
  return (login: string, userId: number) => {
    if (myId === null) return open('WelcomePage', {modal: true});
    // A tab, which would get a second card.
    if (userId === myId) return NavigationService.navigate('ProfilePage');
    // Whoever left has stars for a name.
    if (!login.startsWith('*')) open('MemberPage', {userId, title: login});
  };
}
