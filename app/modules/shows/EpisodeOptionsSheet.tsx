import {BottomActionSheet, type SheetAction} from '#/app/components/ui/actionSheet';
import {getString, type TranslationKey} from '#/app/i18n';
import {events} from '#/app/services/events';
import {usePush} from '#/app/services/navigation';
import {handle} from '#/app/store/handle';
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

/** What can be done with an episode, besides watching it. */
export function EpisodeOptionsSheet({episode, isOpen, moreItems = [], onClose}: EpisodeOptionsSheetProps) {
  const push = usePush();
  const {id: episodeId, subtitles = [], user} = episode;
  const items: SheetAction[] = [];
  if (subtitles.length > 0) {
    items.push({
      name: getString('EpisodesList.subtitles.title'),
      textColor: Colors.navBar,
      onPress: () => push('EpisodeSubtitlesListPage', {subtitles: sorted(subtitles)}),
    });
  }
  items.push(
    user?.downloaded
      ? {
          name: getString('EpisodesList.action.downloadedEp'),
          textColor: Colors.navBar,
          onPress: () =>
            say(
              'Caption.episode.download.remove',
              handle('shows', 'doUnmarkEpisodeAsDownloaded')({episodeId}),
            ),
        }
      : {
          name: getString('EpisodesList.action.canDownloadEp'),
          textColor: Colors.navBar,
          onPress: () =>
            say('Caption.episode.download.add', handle('shows', 'doMarkEpisodeAsDownloaded')({episodeId})),
        },
  );
  if (!user?.hidden) {
    items.push({
      name: getString('EpisodesList.action.dontWatch'),
      destructive: true,
      onPress: () => say('Caption.episode.hidden.add', handle('shows', 'doMarkEpisodeAsHidden')({episodeId})),
    });
  }
  return <BottomActionSheet isOpen={isOpen} items={[...items, ...moreItems]} onClose={onClose} />;
}

/** Only what worked is told. */
async function say(text: TranslationKey, change: Promise<unknown>) {
  if (await change) events.emit('add_toast', {text: getString(text)});
}
