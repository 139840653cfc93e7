import {useEffect, useRef} from 'react';
import type {View} from 'react-native';
import {screenReader} from '#/app/platform/screenReader';

/** Says once, to whom can't see it, what has come by itself; after `delay` milliseconds, where it waits so long. */
export function useAnnouncement(text: string | undefined, delay = 0) {
  useEffect(() => {
    if (!text) return;
    const timer = setTimeout(() => screenReader.say(text), delay);
    return () => clearTimeout(timer);
  }, [text, delay]);
}

/**
 * Gives the ref for the view at which reading begins when something opens. It goes back to where it was when that
 * closes.
 */
export function useReadingStart(isOpen = true) {
  const start = useRef<View>(null);
  useEffect(() => {
    if (isOpen && start.current) return screenReader.moveTo(start.current);
  }, [isOpen]);
  return start;
}
