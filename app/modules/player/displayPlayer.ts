import {getCurrentLang} from '#/app/i18n';
import {AppStore} from '#/app/store';
import {closeTrack, openTrack} from './player';
import {type PlayerTrack, TLRadioInfo} from './tracks';

const PAUSE = 500;

let timer: ReturnType<typeof setTimeout> | undefined;
/** The last call of a burst. */
let latest: (() => void) | undefined;
const waiting: (() => void)[] = [];

/**
 * Puts a track into the player, or closes it: `displayPlayer(false)`. Several screens may do so as they open, so of
 * calls in quick succession only the first and the last count. Resolves when the player has it.
 */
export const displayPlayer = (isShown: boolean, data: PlayerTrack = {}): Promise<void> =>
  new Promise(resolve => {
    function display() {
      void AppStore.dispatch({type: 'DISPLAY_PLAYER', payload: {displayPlayer: isShown, data}});
      if (isShown) openTrack(data);
      else closeTrack();
    }
    if (timer === undefined) {
      display();
      resolve();
    } else {
      latest = display;
      waiting.push(resolve);
    }
    clearTimeout(timer);
    timer = setTimeout(settle, PAUSE);
  });

function settle() {
  timer = undefined;
  latest?.();
  latest = undefined;
  for (const resolve of waiting.splice(0)) resolve();
}

/** Plays the radio, which is in French, unless the settings turn it off. */
export async function launchRadio(): Promise<void> {
  const isOff = AppStore.getState().filters.profile.FILTER_PROFILE_OPTION_RADIO;
  if (getCurrentLang() === 'fr' && !isOff) await displayPlayer(true, {...TLRadioInfo(), autoplay: true});
}
