import {fakePhone} from '../fakePhone';
import type {OnBack} from './types';

const listeners: (() => void)[] = [];

fakePhone.goBack = () => (listeners.at(-1) ?? fakePhone.leavePage)();

globalThis.window?.addEventListener?.('keydown', ({key}) => {
  if (key === 'Escape') listeners.at(-1)?.();
});

/** Handles the browser's back button, which is `tellvantis.goBack()`. Escape does the same, but leaves no page. */
export const onBack: OnBack = listener => {
  const own = () => listener();
  listeners.push(own);
  return () => void listeners.splice(listeners.indexOf(own), 1);
};
