/**
 * The browser has no phone under it. What the stand-ins of this folder would hear from one is said here instead, and
 * what they are told is kept: `tellvantis`, on the browser's window, serves developers and tests alike. Examples:
 *
 *     tellvantis.push('ShowPagePage', {showId: 1})
 *     tellvantis.openLink('tellvantis://agenda')
 *     tellvantis.openPush({body: 'A new episode', data: {type: 'episode', ref_id: 12}})
 *     tellvantis.leave(), tellvantis.comeBack(), tellvantis.goOffline(), tellvantis.goOnline()
 *     tellvantis.showKeyboard(), tellvantis.hideKeyboard()
 *     tellvantis.goBack()
 *     tellvantis.recorded.events
 *
 * What must be known from the first moment stands in the page's address: `?phone=android` (which phone to play),
 * `service=4350` (the local service's port), `link=tellvantis://agenda` or `push={"body":…}` (what started the app),
 * `apps=nflx,aiv` (link schemes of the apps on the device). No phone build holds this file.
 */
import type {AppleCredential} from './apple/types';
import type {PushMessage} from './push/types';

export const startedWith = (name: 'phone' | 'service' | 'link' | 'push' | 'apps'): string | undefined =>
  new URLSearchParams(globalThis.location?.search).get(name) ?? undefined;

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

/** What the browser's window says to the stand-ins, each on a line of its own. */
export const lines = {
  link: line<string>(),
  openedPush: line<PushMessage>(),
  receivedPush: line<PushMessage>(),
  isOnline: line<boolean>(),
  keyboardHeight: line<number>(),
};

/**
 * What handles the back button, the latest last. It is here since `platform/back` is loaded only by the first of them.
 */
export const backListeners: (() => void)[] = [];

function setVisibility(state: DocumentVisibilityState) {
  Object.defineProperty(document, 'visibilityState', {configurable: true, value: state});
  document.dispatchEvent(new Event('visibilitychange'));
}

type Properties = Record<string, string>;

export const fakePhone = {
  /** Opens any screen, also one that nothing leads to yet. `NavigationService` sets it. */
  push(_name: string, _params?: object) {},
  /** Android's back button. Where nothing else handles it, it leaves the page, as `NavigationService` says. */
  goBack: () => (backListeners.at(-1) ?? fakePhone.leavePage)(),
  leavePage() {},
  openLink: lines.link.say,
  /** As if the member had touched the message. */
  openPush: lines.openedPush.say,
  /** A message that arrives while the app is in front. */
  receivePush: lines.receivedPush.say,
  leave: () => setVisibility('hidden'),
  comeBack: () => setVisibility('visible'),
  goOffline: () => lines.isOnline.say(false),
  goOnline: () => lines.isOnline.say(true),
  /** Shows what stays above it, and where. */
  showKeyboard: (height = 336) => lines.keyboardHeight.say(height),
  hideKeyboard: () => lines.keyboardHeight.say(0),

  installedApps: startedWith('apps')?.split(',') ?? [],
  hasAds: true,
  hasScreenReader: false,
  /** What iOS asks before a sign-in with Facebook. */
  allowsTracking: true,
  /** The result of a sign-in with Facebook or Apple. Null if the member cancels. */
  facebookToken: 'facebook-token' as string | null,
  appleCredential: {
    user: 'apple-user',
    identityToken: 'apple-token',
    nonce: 'nonce',
    email: 'camille@example.com',
    fullName: {givenName: 'Camille', familyName: 'Martin'},
  } as AppleCredential | null,

  recorded: {
    views: [] as {name: string; screenClass: string}[],
    events: [] as {tracker: 'first' | 'second'; name: string; params: Record<string, unknown>}[],
    /** The member as each tracker knows them. */
    member: {} as {first?: Properties; second?: Properties},
    crashReports: [] as {problem: string; level: string}[],
    crashTags: {} as Properties,
    breadcrumbs: [] as object[],
    pushMember: null as string | null,
    tags: {} as Properties,
    badge: 0,
    haptics: [] as string[],
    /** How often the system was asked for a rating in its store. */
    reviews: [] as string[],
    /** What a screen reader was given to say. */
    announcements: [] as string[],
    sounds: [] as unknown[],
    fullScreenAds: [] as string[],
    /** Addresses that were opened outside the app, and pictures that were shared. */
    opened: [] as string[],
    shared: [] as string[],
  },
};

declare global {
  var tellvantis: typeof fakePhone;
}
globalThis.tellvantis = fakePhone;

// The phones' engine lacks it. Whoever calls it finds out here, and not on a phone.
Reflect.deleteProperty(Array.prototype, 'toSorted');
