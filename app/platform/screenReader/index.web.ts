import {fakePhone} from '../fakePhone';
import type {ScreenReader} from './types';

/** A browser's screen reader follows the keyboard. */
export const screenReader: ScreenReader = {
  say: text => void fakePhone.recorded.announcements.push(text),
  moveTo(view) {
    const before = globalThis.document?.activeElement as HTMLElement | null | undefined;
    (view as unknown as HTMLElement).focus({preventScroll: true});
    return () => before?.focus({preventScroll: true});
  },
  pressed() {},
};
