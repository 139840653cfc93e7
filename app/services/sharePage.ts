import {platformKind} from '#/app/platform/kind';
import {shareLink} from '#/app/platform/share';
import {DeviceConfig} from './deviceConfig';

/** Shares a page's web address; without one, that of the site. */
export const sharePage = (address?: string) =>
  void shareLink(address ? `${address}?utm_source=${platformKind}` : DeviceConfig.getSiteHost());
