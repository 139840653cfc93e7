import {fakePhone} from '../fakePhone';
import type {ScreenReader} from './types';

/** A browser's screen reader follows the keyboard. */
export const screenReader: ScreenReader = {
  say: text => void fakePhone.recorded.announcements.push(text),
  moveTo(view) {
    const before = globalThis.document?.activeElement as HTMLElement | null | undefined;
    const element = view as unknown as HTMLElement;
    // A text field that opened with the keyboard, beside it, keeps that.
    if (!element.parentElement?.contains(before ?? null)) element.focus({preventScroll: true});
    return () => before?.focus({preventScroll: true});
  },
  pressed() {},
};
