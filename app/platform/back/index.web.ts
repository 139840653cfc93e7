import {backListeners as listeners} from '../fakePhone';
import type {OnBack} from './types';

// A text field keeps its keys from all that hears them later.
globalThis.window?.addEventListener?.(
  'keydown',
  ({key, isComposing}) => {
    if (key === 'Escape' && !isComposing) listeners.at(-1)?.();
  },
  {capture: true},
);

/** Handles the browser's back button, which is `tellvantis.goBack()`. Escape does the same, but leaves no page. */
export const onBack: OnBack = listener => {
  const own = () => listener();
  listeners.push(own);
  return () => void listeners.splice(listeners.indexOf(own), 1);
};
