import {platformKind} from '#/app/platform/kind';
import {links} from '#/app/platform/links';
import {ApiSdk} from '#/sdk';
import {md5} from '#/sdk/core/md5';
import {DeviceConfig} from '../deviceConfig';

/** Whether an address is of the web site or its subdomains, except the radio's, which has no sign-in. */
export function isOfSite({hostname}: URL): boolean {
  const domain = DeviceConfig.getSiteDomain();
  const isOurs = hostname === domain || hostname.endsWith(`.${domain}`);
  return isOurs && hostname !== DeviceConfig.getRadioHost();
}

/** Addresses of the service may be paths of its web site. Nothing for what isn't a page of the web at all. */
function readPage(address: string): string | undefined {
  const path = address.trim().replace(/^[/\\]+/, '/');
  const site = DeviceConfig.getSiteHost();
  const page = URL.canParse(path, site) && new URL(path, site);
  return page && /^https?:$/.test(page.protocol) ? page.href : undefined;
}

/** The system has already told the member why. */
const ignoreRefusal = () => undefined;

/** In a browser these would run as code, or read the device. */
const unsafe = ['javascript:', 'data:', 'file:', 'blob:', 'vbscript:'];

/** Opens a link as it is, wherever the system leads it. */
export async function openOutside(link: string) {
  if (URL.canParse(link) && !unsafe.includes(new URL(link).protocol)) {
    await links.open(link).catch(ignoreRefusal);
  }
}

/** Opens web pages and other apps. */
export const LinkOpener = {
  /** The address of a page of the web site that also signs the member in there. Any other address stays as it is. */
  getConnectedUrl(address: string): string {
    const {userId} = ApiSdk.user;
    if (!userId || !URL.canParse(address)) return address;
    const url = new URL(address);
    if (!isOfSite(url)) return address;
    // After two slashes, the site would read the name of another one.
    const path = encodeURIComponent(`${url.pathname.replace(/^\/+/, '')}${url.search}${url.hash}`);
    const hash = md5(`${DeviceConfig.getSecretApiKey()}${userId}`);
    const query = `id=${userId}&key=${DeviceConfig.getApiKey()}&path=/${path}&hash=${hash}`;
    return `${DeviceConfig.getSiteHost()}/apps/xauth.php?${query}`;
  },

  /** Opens a web page: over the app on iOS, in the browser on Android. */
  async openURL(address: string | null | undefined, connected = true) {
    const page = address && readPage(address);
    if (!page) return;
    const target = connected ? LinkOpener.getConnectedUrl(page) : page;
    await (platformKind === 'ios' ? links.openInside(target).catch(ignoreRefusal) : openOutside(target));
  },

  /** Opens another app or, if it isn't installed, the given web page. */
  async openDeeplink(appLink: string | null | undefined, address: string, connected = true) {
    if (!appLink) return;
    if (await LinkOpener.canOpenApp(appLink)) await openOutside(appLink);
    else if (connected) await LinkOpener.openURL(address);
    else await openOutside(address);
  },

  canOpenApp: (appLink: string): Promise<boolean> => links.canOpen(appLink).catch(() => false),
};
