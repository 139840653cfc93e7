import {DeviceConfig} from '#/app/services/deviceConfig';
import {findScreen, isOfSite, kindOf, LinkOpener, partsOf} from '#/app/services/links';
import {NavigationService} from '#/app/services/navigation';
import {AppStore} from '#/app/store';

/**
 * Opens what an article links to: a page of the app if there is one for it, and otherwise the link. Pages of the web
 * site open with the member signed in, if connected.
 */
export async function openLink(link: string, article: string, connected = true): Promise<void> {
  const page = URL.canParse(link, DeviceConfig.getSiteHost()) && new URL(link, DeviceConfig.getSiteHost());
  const path = page && isOfSite(page) ? partsOf(page.pathname) : [];
  const kind = kindOf(path);
  const screen = kind && (await findScreen(kind, path, article));
  // Members are shown to members.
  const isClosed = screen?.[0] === 'MemberPage' && !AppStore.getState().user.token;
  if (isClosed) NavigationService.navigate('WelcomePage', {modal: true});
  else if (screen) NavigationService.open(screen);
  else if (screen !== null) await LinkOpener.openURL(link, connected);
}
