import {fakePhone, lines, startedWith} from '../fakePhone';
import type {Links} from './types';

export type * from './types';

const isWebPage = (link: string) => /^https?:/.test(link);

async function open(link: string) {
  fakePhone.recorded.opened.push(link);
  if (isWebPage(link)) globalThis.open?.(link, '_blank', 'noopener');
}

export const links: Links = {
  launch: async () => startedWith('link') ?? null,
  subscribe: lines.link.hear,
  open,
  canOpen: async link =>
    isWebPage(link) || fakePhone.installedApps.some(scheme => link.startsWith(`${scheme}:`)),
  openSettings: async () => void fakePhone.recorded.opened.push('settings'),
  openInside: open,
};
