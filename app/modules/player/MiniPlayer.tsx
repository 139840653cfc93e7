import {useEvent} from '#/app/services/events';
import {useSelector} from '#/app/store';
import {launchRadio} from './displayPlayer';
import {PlayerStrip} from './strip/PlayerStrip';
import {RadioButton} from './strip/RadioButton';

/** The radio or podcast, just above the tab bar, on the pages that have `hasPlayer` in the table of screens. */
export function MiniPlayer({isShown}: {isShown: boolean}) {
  const {playerDisplayed, data} = useSelector(({player}) => player);
  useEvent('player_reset_progress', launchRadio);
  if (playerDisplayed) return <PlayerStrip track={data} isShown={isShown} />;
  return isShown && <RadioButton />;
}
