/*
 * Asks for the radio's current title by a timer that sets itself again after each answer while the
 * radio plays, and stops when the effect is cleaned up.
 */
import {useEffect, useState} from 'react';
import {handle} from '#/app/store/handle';
import {usePlayback} from '../player';
import type {PlayerTrack} from '../tracks';

const FIRST = 3000;
const PACE = 25_000;

/** What the radio plays now, asked for once at first, and again and again while it plays. */
export function useLiveTitle({live, title: name}: PlayerTrack, isShown: boolean): string | undefined {
  const [title, setTitle] = useState<string>();
  const isPlaying = usePlayback(({playing}) => playing) && isShown;
  // When it isn't playing, a known title is enough and nothing more is asked.
  const isAsking = live && (isPlaying || title === undefined);

  useEffect(() => {
    if (!isAsking) return;
    async function ask() {
      const answer = await handle('device').doFetchRadioLive();
      // The cleanup came while the answer was under way: it must neither set the title nor start
      // another timer, which nobody would clear.
      if (!timer) return;
      const now = answer?.payload.title;
      if (answer) setTitle(now === 'Unknown' ? name : now);
      if (isPlaying) timer = setTimeout(ask, PACE);
    }
    let timer: ReturnType<typeof setTimeout> | undefined = setTimeout(ask, isPlaying ? 0 : FIRST);
    return () => {
      clearTimeout(timer);
      timer = undefined;
    };
  }, [isAsking, isPlaying, name]);
  return live ? title : undefined;
}
