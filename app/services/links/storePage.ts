import {platformKind} from '#/app/platform/kind';
import {DeviceConfig} from '../deviceConfig';
import {LinkOpener} from './opener';

/** The app's page in the system's store, where members can review it. */
export function openStorePage() {
  const id = DeviceConfig.getAppId();
  if (platformKind === 'android') {
    const page = `details?id=${id}`;
    return LinkOpener.openDeeplink(`market://${page}`, `https://play.google.com/store/apps/${page}`, false);
  }
  const page = `apps.apple.com/app/itunes/id${id}?action=write-review&ls=1`;
  return LinkOpener.openDeeplink(`itms-apps://${page}`, `https://${page}`, false);
}
