/*
 * Builds the entries of a season's options sheet, used from the season's own page and from its
 * poster. Entries that don't apply are false and are filtered out at the end, so the order of the
 * list is the order on screen.
 */
import type {SheetAction} from '#/app/components/ui/actionSheet';
import {getString} from '#/app/i18n';
import {NavigationService} from '#/app/services/navigation';
import {handle} from '#/app/store/handle';
import type {Season} from '#/sdk/shows/types';
import {canToggleSeason, toggleSeason} from './marking';

/**
 * What a member can do with a season. `onDone` gets 1 if they are done with it, and -1 if it is to be watched again.
 */
export function seasonActions(
  showId: number,
  marked: Season,
  onDone: (step: 1 | -1) => void = () => {},
): SheetAction[] {
  // Taken once, when the entries are built: after a toggle, seen still tells how things were
  // before. A season that was seen therefore gives -1, and one that wasn't gives 1.
  const {number: season, seen, has_subtitles} = marked;
  async function toggle() {
    if (await toggleSeason(showId, marked)) onDone(seen ? -1 : 1);
  }
  // As with toggle, onDone is called only after the request succeeded, so a failure leaves the
  // caller where it was.
  async function hide() {
    if (await handle('shows').doMarkSeasonAsHidden({showId, season})) onDone(1);
  }
  function openSubtitles() {
    const title = getString('Season.subtitles.title');
    NavigationService.navigate('EpisodeSubtitlesListPage', {title, of: {showId, season}});
  }
  const actions: (SheetAction | false)[] = [
    canToggleSeason(showId, marked) && {
      name: getString(seen ? 'Season.not.watched' : 'Season.watched'),
      icon: seen ? 'undo' : 'check',
      onPress: () => void toggle(),
    },
    has_subtitles === true && {
      name: getString('Season.subtitles.title'),
      icon: 'subtitles',
      onPress: openSubtitles,
    },
    !seen && {
      name: getString('Seasons.action.dontWatch'),
      icon: 'eyeOff',
      destructive: true,
      onPress: () => void hide(),
    },
  ];
  return actions.filter(action => action !== false);
}
