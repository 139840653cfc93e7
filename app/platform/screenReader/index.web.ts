import {fakePhone} from '../fakePhone';
import type {ScreenReader} from './types';

/** Tests may have no page. */
const focused = () => globalThis.document?.activeElement as HTMLElement | null | undefined;

let next: ReturnType<typeof setTimeout>;

/**
 * A browser lays out the whole page before it moves the focus, so that waits until the page is on the screen. What
 * takes the focus meanwhile keeps it.
 */
function focus(element?: HTMLElement | null) {
  const from = focused();
  clearTimeout(next);
  next = setTimeout(() => {
    const now = focused();
    if (now === from || now === document.body) element?.focus({preventScroll: true});
  }, 100);
}

/** Moves the browser's focus, which its screen reader follows. */
export const screenReader: ScreenReader = {
  isOn: () => fakePhone.hasScreenReader,
  goesByPlace: false,
  say: text => void fakePhone.recorded.announcements.push(text),
  moveTo(view) {
    const before = focused();
    const element = view as unknown as HTMLElement;
    // A text field that opened with the keyboard, beside it, keeps that.
    if (!element.parentElement?.contains(before ?? null)) focus(element);
    return () => focus(before);
  },
  pressed() {},
};
