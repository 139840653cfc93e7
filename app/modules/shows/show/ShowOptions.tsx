import {BottomActionSheet, type SheetAction} from '#/app/components/ui/actionSheet';
import {withSpinner} from '#/app/components/ui/toast';
import {formatString, getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import type {Show} from '#/sdk/shows/types';
import {askForUpdate, report} from '../../titles/reports';
import {addTags, removeTags} from '../../titles/tags';

interface ShowOptionsProps {
  show: Partial<Show> & {id: number};
  isOpen: boolean;
  onClose: () => void;
}

/** What else a member can do with a show that they follow. */
export function ShowOptions({show, isOpen, onClose}: ShowOptionsProps) {
  const push = usePush();
  const {id: showId, title = '', thetvdb_id, user} = show;
  const tags = user?.tags ?? '';
  const tagged = {
    title,
    tags,
    add: (tag: string) => handle('shows').doAddShowTag({showId, tag}),
    remove: (tag: string) => handle('shows').doRemoveShowTag({showId, tag}),
    reload: () => handle('shows').doFetchShow({showId}),
  };
  const toAdd = {name: getString('Filters.tags.add.title'), onPress: () => addTags(tagged)};
  const toRemove = {
    name: getString('Filters.tags.remove.title'),
    destructive: true,
    onPress: () => removeTags(tagged),
  };
  const update = formatString(
    thetvdb_id ? 'Show.update.modal.message' : 'Show.update.modal.message3',
    title,
    getString('Show.modal.tvdb'),
  );
  const items: SheetAction[] = [
    {
      name: getString('Show.report'),
      onPress: () => report({targetId: showId, type: 'show'}, getString('Show.modal.type')),
    },
    {name: getString('Show.update'), onPress: () => askForUpdate({id: showId, type: 'show'}, update)},
    tags ? {name: getString('Filters.tags.manage.title'), items: [toAdd, toRemove]} : toAdd,
    {
      name: getString('Show.subtitles.title'),
      onPress: () =>
        push('EpisodeSubtitlesListPage', {title: getString('Show.subtitles.title'), of: {showId}}),
    },
    {
      name: getString('Show.remove'),
      destructive: true,
      onPress: () => void withSpinner(remove(show)).then(tagged.reload),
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
