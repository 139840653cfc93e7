import {useEffect} from 'react';
import {screenReader} from '#/app/platform/screenReader';

/** Says once, to whom can't see it, what has come by itself; after `delay` milliseconds, where it waits so long. */
export function useAnnouncement(text: string | undefined, delay = 0) {
  useEffect(() => {
    if (!text) return;
    const timer = setTimeout(() => screenReader.say(text), delay);
    return () => clearTimeout(timer);
  }, [text, delay]);
}
