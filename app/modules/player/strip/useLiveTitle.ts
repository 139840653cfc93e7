import {useEffect, useState} from 'react';
import {AppApiClient} from '#/app/services/api';
import {usePlayback} from '../player';
import type {PlayerTrack} from '../tracks';

const FIRST = 3000;
const PACE = 25_000;

/** What the radio plays now, asked for once at first, and again and again while it plays. */
export function useLiveTitle({live, title: name}: PlayerTrack, isShown: boolean): string | undefined {
  const [title, setTitle] = useState<string>();
  const isPlaying = usePlayback(({playing}) => playing) && isShown;
  const isAsking = live && (isPlaying || title === undefined);

  useEffect(() => {
    if (!isAsking) return;
    async function ask() {
      const answer = await AppApiClient.getRadioLive().catch(() => null);
      if (!timer) return;
      if (answer) setTitle(answer.title === 'Unknown' ? name : answer.title);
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
