import {BottomActionSheet, type SheetAction} from '#/app/components/ui/actionSheet';
import {getString, type TranslationKey} from '#/app/i18n';
import {events} from '#/app/services/events';
import {usePush} from '#/app/services/navigation';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {holds, trackMark} from '#/app/store/marks';
import {Colors} from '#/app/theme/colors';
import type {Episode} from '#/sdk/shows/types';
import {sorted} from './subtitles';

interface EpisodeOptionsSheetProps {
  episode: Episode;
  isOpen: boolean;
  /** The owner's own, after the others. */
  moreItems?: SheetAction[];
  onClose: () => void;
}

/** The actions for an episode, besides marking it as watched. */
export function EpisodeOptionsSheet({episode, isOpen, moreItems = [], onClose}: EpisodeOptionsSheetProps) {
  const push = usePush();
  const {id: episodeId, subtitles = [], user} = episode;
  const items: SheetAction[] = [];
  if (subtitles.length > 0) {
    items.push({
      name: getString('EpisodesList.subtitles.title'),
      textColor: Colors.darkNavBar,
      onPress: () => push('EpisodeSubtitlesListPage', {subtitles: sorted(subtitles)}),
    });
  }
  const isCollected = user?.downloaded ?? false;
  items.push({
    name: getString(isCollected ? 'EpisodesList.action.downloadedEp' : 'EpisodesList.action.canDownloadEp'),
    textColor: Colors.darkNavBar,
    onPress: () => void collect(episodeId, !isCollected),
  });
  if (!user?.hidden) {
    items.push({
      name: getString('EpisodesList.action.dontWatch'),
      destructive: true,
      onPress: () => void hide(episodeId),
    });
  }
  return <BottomActionSheet isOpen={isOpen} items={[...items, ...moreItems]} onClose={onClose} />;
}

const say = (text: TranslationKey) => events.emit('add_toast', {text: getString(text)});

/** Changes the collection at once, and back if the service refuses. */
async function collect(episodeId: number, isCollected: boolean) {
  const show = (downloaded: boolean) =>
    AppStore.dispatch(
      downloaded
        ? {type: 'MARK_EPISODE_AS_DOWNLOADED', payload: {episodeId, downloaded}}
        : {type: 'UNMARK_EPISODE_AS_DOWNLOADED', payload: {episodeId, downloaded}},
    );
  void show(isCollected);
  const name = isCollected ? 'doMarkEpisodeAsDownloaded' : 'doUnmarkEpisodeAsDownloaded';
  const changed = await handle('shows')[name]({episodeId});
  if (changed) say(isCollected ? 'Caption.episode.download.add' : 'Caption.episode.download.remove');
  else if (!holds(changed)) void show(!isCollected);
}

async function hide(episodeId: number) {
  const hidden = await trackMark(handle('shows').doMarkEpisodeAsHidden({episodeId}));
  if (hidden) return say('Caption.episode.hidden.add');
  if (!holds(hidden)) return;
  void AppStore.dispatch({type: 'MARKED_EPISODE_AS_HIDDEN', payload: {episodeIds: [episodeId]}});
}
