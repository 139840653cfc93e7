/*
 * Shows the bar of actions for a season: the platforms for everyone, and a watched button and an
 * options sheet for those who follow the show. Both the button and the sheet's entry for it end in
 * toggleSeason, and both depend on canToggleSeason.
 */
import {useState} from 'react';
import {BottomActionSheet} from '#/app/components/ui/actionSheet';
import {ActionButton} from '#/app/components/ui/buttons';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {getString} from '#/app/i18n';
import {useSelector} from '#/app/store';
import type {Season, Show} from '#/sdk/shows/types';
import {ActionBar, platformsOf} from '../../titles/ActionBar';
import {canToggleSeason, toggleSeason} from '../marking';
import {seasonActions} from '../seasonActions';

interface SeasonActionsProps {
  show: Partial<Show>;
  season?: Season;
}

/** The actions of a season: where to watch it and, for those who follow its show, what to do with it. */
export function SeasonActions({show: {id: showId, user, platforms}, season}: SeasonActionsProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Falsy while the show's id or the season is missing. Reading the state inside the selector
  // keeps the button in step with the store.
  const canToggle = useSelector(state => showId && season && canToggleSeason(showId, season, state));
  // An undefined user means not known yet and gives an empty bar; null passes and gets the
  // platforms alone.
  if (!showId || user === undefined) return <ActionBar />;
  function toggle(marked: Season) {
    HapticsHelper.runHapticImpact();
    // The check is repeated because TypeScript doesn't carry the one above into a function
    // declaration.
    if (showId) void toggleSeason(showId, marked);
  }
  return (
    <ActionBar platforms={platformsOf(platforms)}>
      {user && season && (
        <>
          {canToggle && (
            <ActionButton
              icon="check"
              isFilled={season.seen}
              title={getString('Episode.watched').trim()}
              label={getString('Season.watched')}
              onPress={() => toggle(season)}
            />
          )}
          <ActionButton icon="options" title={getString('Show.options')} onPress={() => setIsOpen(true)} />
          <BottomActionSheet
            isOpen={isOpen}
            items={seasonActions(showId, season)}
            onClose={() => setIsOpen(false)}
          />
        </>
      )}
    </ActionBar>
  );
}
