/** What the locked screen and the notifications show of a sound. */
export interface NowPlaying {
  title?: string;
  picture?: string;
  /** Can't be skipped through. */
  isLive: boolean;
}

/** What the sound is at. Times are in seconds. */
export interface AudioState {
  /** Also while it waits for the network. */
  playing: boolean;
  /** Whether enough has come to play. */
  loaded: boolean;
  currentTime: number;
  /** 0 for a stream, and until known. */
  duration: number;
}

export interface AudioListener {
  /** At each change and once a second while it plays. Calls and the locked screen pause and play it too. */
  onChange(state: AudioState): void;
  onEnd(): void;
  onError(): void;
}

/** Plays one sound at a time, which goes on while the phone is locked. */
export interface Audio {
  /** In place of the one before. Doesn't begin by itself. */
  load(address: string, shown: NowPlaying): void;
  play(): void;
  pause(): void;
  /** Resolves when it is there, or when a newer call has taken its place. */
  seekTo(seconds: number): Promise<void>;
  /** 1 is as it was spoken. */
  setSpeed(speed: number): void;
  /** From 0 to 1. */
  setVolume(volume: number): void;
  /** Takes the controls from the locked screen until it plays again. */
  hideControls(): void;
  /** Lets go of the sound, so that neither the locked screen nor a headset can start it any more. */
  unload(): void;
}

export type OpenAudio = (listener: AudioListener) => Audio;
