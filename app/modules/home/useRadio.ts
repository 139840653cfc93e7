import {useEffect, useEffectEvent, useRef} from 'react';
import {getCurrentLang} from '#/app/i18n';
import {platformKind} from '#/app/platform/kind';
import {AppStore} from '#/app/store';
import {useOnAction} from '#/app/store/onAction';
import {displayPlayer} from '../player/displayPlayer';
import {TLRadioInfo} from '../player/tracks';

/** The app's own start comes first. */
const PAUSE = platformKind === 'ios' ? 1000 : 3500;

/**
 * Offers the live radio, which speaks French. It lies in the player, ready to be started, after the app has opened here
 * and each time the member comes from another tab. The settings turn off the former.
 */
export function useRadio() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const offer = useEffectEvent((wait: number) => {
    if (getCurrentLang() !== 'fr') return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const {player, router} = AppStore.getState();
      if (router.currentTab === 'HomePage' && !player.playerDisplayed)
        void displayPlayer(true, TLRadioInfo());
    }, wait);
  });
  useEffect(() => {
    const {FILTER_PROFILE_OPTION_RADIO: isOff, FILTER_TAB_ORDER: launchTab} =
      AppStore.getState().filters.profile;
    // Where the app opens on another tab, this one comes to be when the member does.
    if (launchTab !== 'FILTER_TAB_HOME') offer(100);
    else if (!isOff) offer(PAUSE);
    return () => clearTimeout(timer.current);
  }, []);
  useOnAction('UPDATE_CURRENT_TAB', ({tab}, {router}) => {
    if (tab === 'HomePage' && router.currentTab !== tab) offer(100);
  });
}
