import {useEffect, useEffectEvent} from 'react';

export interface Toast {
  text?: string;
  /** A spinner is shown until it is closed, a tick for a second, a text for half a second. */
  type?: 'spinner' | 'check' | 'default';
  /** Milliseconds; 0 keeps it until it is closed. */
  duration?: number;
  position?: 'top' | 'center' | 'bottom' | 'custom';
  delay?: number;
}

export interface WatchedTitle {
  type: 'episode' | 'movie';
  id: number;
  title: string;
  /** Of an episode. */
  code?: string;
}

type Signal = undefined;

/** Events between screens that have no common parent, with their payloads. */
export interface AppEvents {
  /** `showToast` of the UI kit emits both. */
  add_toast: Toast;
  close_toast: Toast;
  displayBadge: {id: number; userId: number};
  /** The version that the member has just got. */
  updateBoxEvent: string;
  /** The member left the page for confirming the address without a change. */
  emailNotSubmitted: Signal;
  showConnectionBanner: Signal;
  hideConnectionBanner: Signal;
  /** A link, a message or the app itself opens a page. What lies over all pages makes room for it. */
  pageOpened: Signal;
  /** Links that have waited for it can open. */
  typedPageLeft: Signal;

  refreshHomeEvent: Signal;
  refreshEpisodesListEvent: Signal;
  refreshFeedEvent: Signal;

  /** What the member has just marked as watched. */
  titleWatchedEvent: WatchedTitle | null;
  /** The filters of the search were changed, and their page was left. */
  onCloseFilterModale: Signal;
  /** A country to search in, by its code. */
  countryPicked: {key: string; text: string};

  firstDayEvent: Signal;
  /** The app begins anew at once. What the system does for it must end. */
  appRestarts: Signal;

  /** A podcast was heard to its end. */
  player_reset_progress: Signal;
  /** A video or the player begins to be heard, and all others end. */
  playbackStarted: Signal;
  /** Whether what plays can't go on for want of a connection. The player pauses then. */
  lost_connection: boolean;

  /** A comment was written, by kind of title and id: `comment_show_12`. */
  [comment: `comment_${string}_${number}`]: Signal;
  /** A page scrolled past its top, or back. */
  [page: `NavBarListener_${string}_${number}`]: {navBarDisplayed: boolean};
}

type Name = keyof AppEvents & string;
type Listener<N extends Name> = (payload: AppEvents[N]) => void;

const listeners = new Map<string, Set<Listener<never>>>();

export const events = {
  emit<N extends Name>(name: N, ...[payload]: AppEvents[N] extends Signal ? [] : [AppEvents[N]]) {
    // A copy, since listeners may unsubscribe while they are called.
    for (const listener of [...(listeners.get(name) ?? [])])
      (listener as (payload: unknown) => void)(payload);
  },

  /** Returns the unsubscribe function. */
  on<N extends Name>(name: N, listener: Listener<N>): () => void {
    const ofName = listeners.get(name) ?? new Set();
    listeners.set(name, ofName.add(listener));
    return () => {
      ofName.delete(listener);
      if (ofName.size === 0 && listeners.get(name) === ofName) listeners.delete(name);
    };
  },
};

/** Listens to an event while the component is mounted. */
export function useEvent<N extends Name>(name: N, listener: Listener<N>): void {
  const latest = useEffectEvent(listener);
  useEffect(() => events.on(name, payload => latest(payload)), [name]);
}
