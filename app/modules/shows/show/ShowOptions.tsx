/*
 * Lists the further actions for a followed show in a bottom sheet: report it, ask for an update,
 * edit its tags, open its subtitles or remove it. Most entries pass straight to a helper or a
 * store handler, while remove has steps of its own: it asks for confirmation if something was
 * watched, then clears the hidden seasons, then drops the show.
 */
import {BottomActionSheet, type SheetAction} from '#/app/components/ui/actionSheet';
import {formatString, getString} from '#/app/i18n';
import {confirm} from '#/app/services/confirm';
import {usePush} from '#/app/services/navigation';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getShowEpisodes} from '#/sdk/shows/selectors';
import type {Show} from '#/sdk/shows/types';
import {askForUpdate, report} from '../../reports';
import {tagActions} from '../../titles/tags';
import {isBegun} from '../watched';

interface ShowOptionsProps {
  show: Partial<Show> & {id: number};
  isOpen: boolean;
  onClose: () => void;
}

/** What else a member can do with a show that they follow. */
export function ShowOptions({show, isOpen, onClose}: ShowOptionsProps) {
  const push = usePush();
  const {id: showId, title = '', thetvdb_id, user} = show;
  // Handed to the tag actions so that they can fetch the show again, its tags included.
  const reload = () => handle('shows').doFetchShow({showId});
  // The wording depends on whether the show has a thetvdb_id; both messages are given the same two
  // values.
  const update = formatString(
    thetvdb_id ? 'Show.update.modal.message' : 'Show.update.modal.message3',
    title,
    getString('Show.modal.tvdb'),
  );
  const items: SheetAction[] = [
    {
      name: getString('Show.report'),
      icon: 'flag',
      onPress: () => report({targetId: showId, type: 'show'}, getString('Show.modal.type')),
    },
    {
      name: getString('Show.update'),
      icon: 'refresh',
      onPress: () => askForUpdate({id: showId, type: 'show'}, update),
    },
    tagActions({
      title,
      tags: user?.tags ?? '',
      add: tag => handle('shows').doAddShowTag({showId, tag}),
      remove: tag => handle('shows').doRemoveShowTag({showId, tag}),
      reload,
    }),
    {
      name: getString('Show.subtitles.title'),
      icon: 'subtitles',
      onPress: () =>
        push('EpisodeSubtitlesListPage', {title: getString('Show.subtitles.title'), of: {showId}}),
    },
    {
      name: getString('Show.remove'),
      icon: 'trash',
      destructive: true,
      onPress: () => void remove(show),
    },
  ];
  return <BottomActionSheet isOpen={isOpen} items={items} onClose={onClose} />;
}

/** Also forgets which seasons the member didn't want to watch. What they have watched is lost, perhaps years of it. */
async function remove({
  id: showId,
  title = '',
  user,
  seasons_details: seasons = [],
}: ShowOptionsProps['show']) {
  // Either sign is enough. The episodes in the store are looked through only if the user's own
  // data doesn't show a beginning, and with no episodes there some gives false.
  const hasBegun =
    isBegun({user}) || getShowEpisodes(AppStore.getState(), {showId}).some(one => one.user?.seen);
  // A show that was never begun goes without a question, as there is no progress to lose.
  if (hasBegun && !(await confirmRemoval(title))) return;
  // Runs for each season listed, hidden or not. Nothing here is awaited: with three seasons, three
  // requests and the removal start one after another without waiting for answers.
  for (const {number: season} of seasons) void handle('shows').doUnmarkSeasonAsHidden({showId, season});
  void handle('shows').doRemoveShow({showId});
}

/**
 * remove goes on only if this resolves to a truthy value.
 */
const confirmRemoval = (title: string) =>
  confirm({
    title: getString('Show.remove'),
    message: formatString('Show.remove.message', title),
    no: getString('Modal.no.action'),
    yes: getString('Modal.yes.action'),
    isDestructive: true,
  });
