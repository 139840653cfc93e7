/**
 * The browser has no phone under it. What the stand-ins of this folder would hear from one is said here instead, and
 * what they are told is kept: `tellvantis` on the browser's window serves developers and tests alike, for example
 *
 *     tellvantis.openLink('tellvantis://agenda')
 *     tellvantis.openPush({body: 'New episode', data: {type: 'episode', ref_id: 12}})
 *     tellvantis.recorded.events
 *
 * The address takes what must be known from the first moment: `?platform=android` (which phone to play), `service=4350`
 * (the local service's port), `link=tellvantis://agenda` and `push={"body":…}` (what started the app), `apps=nflx,aiv`
 * (link schemes of the apps that count as installed). No phone build imports this file.
 */
import type {PushMessage} from './push/types';

/** Where the address is silent, what the terminal said holds: `npm start -- --platform android`. */
const said: Record<string, string | undefined> = {
  platform: process.env.EXPO_PUBLIC_PLATFORM,
  service: process.env.EXPO_PUBLIC_SERVICE_PORT,
};

export const startedWith = (name: 'platform' | 'service' | 'link' | 'push' | 'apps'): string | null =>
  new URLSearchParams(globalThis.location?.search).get(name) ?? said[name] ?? null;

function line<T>() {
  const listeners = new Set<(said: T) => void>();
  return {
    say(said: T) {
      for (const listener of [...listeners]) listener(said);
    },
    hear(listener: (said: T) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export const lines = {
  link: line<string>(),
  openedPush: line<PushMessage>(),
  receivedPush: line<PushMessage>(),
  isOnline: line<boolean>(),
};

function setVisibility(state: DocumentVisibilityState) {
  Object.defineProperty(document, 'visibilityState', {configurable: true, value: state});
  document.dispatchEvent(new Event('visibilitychange'));
}

const recorded = {
  /** Analytics: screen views and events of both trackers, and what they know of the member. */
  views: [] as {name: string; params: object}[],
  events: [] as {tracker: 'first' | 'second'; name: string; params: object}[],
  member: {} as Record<string, unknown>,
  crashReports: [] as {message: string; level: string; extra?: object}[],
  breadcrumbs: [] as object[],
  /** Of the push platform. */
  tags: {} as Record<string, string>,
  pushUser: null as string | null,
  badge: 0,
  haptics: [] as string[],
  sounds: [] as string[],
  /** Addresses that left the app. */
  opened: [] as string[],
  shared: [] as string[],
};

export const stage = {
  openLink: lines.link.say,
  /** As if the member had touched the message. */
  openPush: lines.openedPush.say,
  /** A message that arrives while the app is in front. */
  receivePush: lines.receivedPush.say,
  leave: () => setVisibility('hidden'),
  comeBack: () => setVisibility('visible'),
  goOffline: () => lines.isOnline.say(false),
  goOnline: () => lines.isOnline.say(true),
  installedApps: startedWith('apps')?.split(',') ?? [],
  recorded,
};

declare global {
  var tellvantis: typeof stage;
}
globalThis.tellvantis = stage;
