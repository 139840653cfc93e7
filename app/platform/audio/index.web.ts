import type {OpenAudio} from './types';

export type * from './types';

const BACK = -15;
const FORTH = 30;

export const openAudio: OpenAudio = listener => {
  const audio = new Audio();
  /** Of a position, while the browser goes there. */
  const arrived: (() => void)[] = [];
  let second = 0;

  const tell = () =>
    listener.onChange({
      playing: !audio.paused,
      loaded: audio.readyState >= HTMLMediaElement.HAVE_FUTURE_DATA,
      currentTime: audio.currentTime,
      duration: Number.isFinite(audio.duration) ? audio.duration : 0,
    });
  for (const change of ['canplay', 'play', 'pause']) audio.addEventListener(change, tell);
  audio.addEventListener('timeupdate', () => {
    if (second === Math.floor(audio.currentTime)) return;
    second = Math.floor(audio.currentTime);
    tell();
  });
  audio.addEventListener('seeked', () => {
    tell();
    for (const resolve of arrived.splice(0)) resolve();
  });
  audio.addEventListener('ended', listener.onEnd);
  audio.addEventListener('error', listener.onError);

  // A browser refuses to begin before the page was touched. The sound then stays paused.
  const play = () => void audio.play().catch(() => undefined);
  const skip = (seconds: number) => () => {
    audio.currentTime += seconds;
  };
  const {mediaSession} = navigator;
  mediaSession?.setActionHandler('play', play);
  mediaSession?.setActionHandler('pause', () => audio.pause());
  mediaSession?.setActionHandler('seekbackward', skip(BACK));
  mediaSession?.setActionHandler('seekforward', skip(FORTH));

  return {
    load(address, {title = '', picture}) {
      audio.src = address;
      audio.load();
      if (mediaSession) {
        mediaSession.metadata = new MediaMetadata({title, artwork: picture ? [{src: picture}] : []});
      }
    },
    play,
    pause: () => audio.pause(),
    seekTo: seconds =>
      new Promise(resolve => {
        arrived.push(resolve);
        audio.currentTime = seconds;
      }),
    setSpeed(speed) {
      audio.playbackRate = speed;
      // Otherwise the next sound would begin with the former one.
      audio.defaultPlaybackRate = speed;
    },
    setVolume(volume) {
      audio.volume = volume;
    },
    hideControls: () => undefined,
    unload() {
      audio.pause();
      audio.removeAttribute('src');
      audio.load();
      if (mediaSession) mediaSession.metadata = null;
    },
  };
};
