import {useEffect, useEffectEvent} from 'react';
import {links} from '#/app/platform/links';
import {DeepLinkHandler, getRelatedUser} from '#/app/services/links';
import {AppStorage} from '#/app/services/storage';
import {keepLink, takeLink} from '#/app/session/restart';
import {changeAccount} from '#/app/session/session';
import {AppStore, useSelector} from '#/app/store';
import {getUser} from '#/sdk/members/selectors';

/** The link that started the app, unless it was followed before the app restarted itself. */
async function getFirstLink(): Promise<string | null> {
  const afterRestart = AppStorage.getDeeplinkRestart();
  AppStorage.removeDeeplinkRestart();
  if (afterRestart === null) return links.launch();
  return afterRestart === 'reload' ? null : afterRestart;
}

/** Restarts the app with another account if the link is for that one. */
function follow(link: string, memberId: number) {
  const relatedUser = getRelatedUser(link);
  if (!relatedUser || relatedUser === memberId) return DeepLinkHandler.initialize(link);
  const {accounts, user} = AppStore.getState();
  const [token] = Object.entries(accounts).findLast(([, {id}]) => id === relatedUser) ?? [];
  if (token && token !== user.token) changeAccount(token, link);
}

/** Follows links into the app, as soon as a member is signed in and the tabs are mounted. */
export function useIncomingLinks(hasTabs: boolean) {
  const memberId = useSelector(state => (hasTabs ? getUser(state)?.id : undefined));
  const followWaiting = useEffectEvent(() => {
    const link = memberId && takeLink();
    if (link) void follow(link, memberId);
  });

  useEffect(() => {
    const receive = (link: string | null) => {
      if (link) keepLink(link);
      followWaiting();
    };
    void getFirstLink().then(receive);
    return links.subscribe(receive);
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: now they can be followed
  useEffect(() => followWaiting(), [memberId]);
}
