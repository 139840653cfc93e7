import {BottomActionSheet, type SheetAction} from '#/app/components/ui/actionSheet';
import {withSpinner} from '#/app/components/ui/toast';
import {formatString, getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import type {Show} from '#/sdk/shows/types';
import {askForUpdate, report} from '../../reports';
import {tagActions} from '../../titles/tags';

interface ShowOptionsProps {
  show: Partial<Show> & {id: number};
  isOpen: boolean;
  onClose: () => void;
}

/** What else a member can do with a show that they follow. */
export function ShowOptions({show, isOpen, onClose}: ShowOptionsProps) {
  const push = usePush();
  const {id: showId, title = '', thetvdb_id, user} = show;
  const reload = () => handle('shows').doFetchShow({showId});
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
      onPress: () => void withSpinner(remove(show)).then(reload),
    },
  ];
  return (
    <BottomActionSheet
      isOpen={isOpen}
      items={items.map(item => ({textColor: Colors.darkNavBar, ...item}))}
      onClose={onClose}
    />
  );
}

/** Also forgets which seasons the member didn't want to watch. */
async function remove({id: showId, seasons_details: seasons = []}: Partial<Show> & {id: number}) {
  await Promise.all(
    seasons.map(({number}) => handle('shows').doUnmarkSeasonAsHidden({showId, season: number})),
  );
  await handle('shows').doRemoveShow({showId});
}
