import {getString} from '#/app/i18n';
import {platformKind} from '#/app/platform/kind';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {LinkOpener} from '#/app/services/links';

const isAndroid = platformKind === 'android';

// Where the app's makers can be found. Each opens in the network's app, or on its web site.

export function openTwitter() {
  const name = getString('Twitter.account');
  return LinkOpener.openDeeplink(`twitter://user?screen_name=${name}`, `https://twitter.com/${name}`, false);
}

export function openFacebook() {
  const page = `fb://${isAndroid ? 'page' : 'profile'}/${DeviceConfig.getFacebookPageId()}`;
  return LinkOpener.openDeeplink(page, `https://www.facebook.com/${DeviceConfig.getFacebookPage()}`, false);
}

export function openInstagram() {
  const name = DeviceConfig.getInstagramAccount();
  const app = `instagram://user?username=${name}`;
  return LinkOpener.openDeeplink(app, `https://www.instagram.com/${name}`, false);
}
