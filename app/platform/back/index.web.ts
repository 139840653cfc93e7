import type {OnBack} from './types';

const listeners: (() => void)[] = [];

globalThis.window?.addEventListener?.('keydown', ({key}) => {
  if (key === 'Escape') listeners.at(-1)?.();
});

/** Handles the browser's back button, which is Escape. */
export const onBack: OnBack = listener => {
  const own = () => listener();
  listeners.push(own);
  return () => void listeners.splice(listeners.indexOf(own), 1);
};
