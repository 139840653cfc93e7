import {useState} from 'react';

/** What belongs to a time of a podcast, such as a link to what is spoken of. Times are in seconds. */
interface TimedEvent {
  id: number;
  time: number;
  /** Without it, the event lasts until the end. */
  end?: number;
}

/** Gives the event of this time, and whether to show it: one that has passed comes back only after another. */
export function useTimedEvent<E extends TimedEvent>(timed: readonly E[], currentTime: number) {
  const second = Math.floor(currentTime);
  const now = timed.find(({time, end}) => time <= second && (!end || second <= end));
  const [latest, setLatest] = useState<{event?: E; isShown: boolean}>({isShown: false});
  if (now && now.id !== latest.event?.id) setLatest({event: now, isShown: true});
  else if (!now && latest.isShown) setLatest({...latest, isShown: false});
  return latest;
}
