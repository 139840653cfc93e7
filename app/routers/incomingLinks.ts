import {useEffect, useEffectEvent} from 'react';
import {links} from '#/app/platform/links';
import {useEvent} from '#/app/services/events';
import {getRelatedUser, isAppLink, openAppLink} from '#/app/services/links';
import {AppStorage} from '#/app/services/storage';
import {isFillingForm} from '#/app/services/typing';
import {keepLink, takeLink} from '#/app/session/restart';
import {changeAccount} from '#/app/session/session';
import {AppStore, useSelector} from '#/app/store';
import {getUser} from '#/sdk/members/selectors';

/** The link that started the app, unless it was followed before the app restarted itself. */
async function getFirstLink(): Promise<string | null> {
  const afterRestart = AppStorage.deeplinkRestart.get();
  AppStorage.deeplinkRestart.remove();
  if (afterRestart === null) return links.launch();
  return afterRestart === 'reload' ? null : afterRestart;
}

/** Restarts the app with another account if the link is for that one. */
async function follow(link: string, memberId: number) {
  const relatedUser = getRelatedUser(link);
  if (!relatedUser || relatedUser === memberId) {
    if (!(await openAppLink(link))) keepLink(link);
    return;
  }
  const {accounts, user} = AppStore.getState();
  const [token] = Object.entries(accounts).findLast(([, {id}]) => id === relatedUser) ?? [];
  if (token && token !== user.token) await changeAccount(token, link);
}

/** Opens links into the app, as soon as a member is signed in, the tabs are mounted, and no form is filled in. */
export function useIncomingLinks(hasTabs: boolean) {
  const memberId = useSelector(state => (hasTabs ? getUser(state)?.id : undefined));
  const followWaiting = useEffectEvent(() => {
    const link = memberId && !isFillingForm() && takeLink();
    if (link) void follow(link, memberId);
  });

  useEffect(() => {
    const receive = (link: string | null) => {
      if (link && isAppLink(link)) keepLink(link);
      followWaiting();
    };
    void getFirstLink().then(receive);
    return links.subscribe(receive);
  }, []);
  useEvent('typedPageLeft', followWaiting);
  // biome-ignore lint/correctness/useExhaustiveDependencies: now they can be followed
  useEffect(() => followWaiting(), [memberId]);
}
