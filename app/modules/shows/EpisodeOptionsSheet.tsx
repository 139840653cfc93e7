/*
 * Puts together the actions that an episode allows at the moment and shows them in a bottom sheet.
 * The list is built anew on each render from the episode's subtitles and the member's data,
 * followed by the owner's items. Collecting and hiding go to the service, and a toast confirms
 * them only if it took the change.
 */
import {BottomActionSheet, type SheetAction} from '#/app/components/ui/actionSheet';
import {SLIDE_OUT} from '#/app/components/ui/sheet';
import {showToast} from '#/app/components/ui/toast';
import {getString, type TranslationKey} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import {handle} from '#/app/store/handle';
import type {Episode} from '#/sdk/shows/types';
import {sorted} from './subtitles';

interface EpisodeOptionsSheetProps {
  episode: Episode;
  /** Of a show that the member doesn't follow, there are only the subtitles. */
  isFollowed?: boolean;
  isOpen: boolean;
  /** The owner's own, after the others. */
  moreItems?: SheetAction[];
  onClose: () => void;
}

/** The actions for an episode, besides marking it as watched. */
export function EpisodeOptionsSheet({
  episode,
  isFollowed = true,
  isOpen,
  moreItems = [],
  onClose,
}: EpisodeOptionsSheetProps) {
  const push = usePush();
  const {id: episodeId, subtitles = [], user} = episode;
  const items: SheetAction[] = [];
  // Without subtitles there would be nothing to open, so the item is left out.
  if (subtitles.length > 0) {
    items.push({
      name: getString('EpisodesList.subtitles.title'),
      icon: 'subtitles',
      onPress: () => push('EpisodeSubtitlesListPage', {subtitles: sorted(subtitles)}),
    });
  }
  // An episode without the member's data counts as not collected. The item offers the opposite of
  // this state: if it is false, a press calls `collect` with true.
  const isCollected = user?.downloaded ?? false;
  if (isFollowed) {
    items.push({
      name: getString(isCollected ? 'EpisodesList.action.downloadedEp' : 'EpisodesList.action.canDownloadEp'),
      icon: 'download',
      onPress: () => void collect(episodeId, !isCollected),
    });
  }
  // Hiding goes one way here: once the episode is hidden, the item is gone.
  if (isFollowed && !user?.hidden) {
    items.push({
      name: getString('EpisodesList.action.dontWatch'),
      icon: 'eyeOff',
      destructive: true,
      onPress: () => void hide(episode),
    });
  }
  return <BottomActionSheet isOpen={isOpen} items={[...items, ...moreItems]} onClose={onClose} />;
}

/**
 * The toast is held back by the sheet's `SLIDE_OUT`, as the sheet is closing at that time.
 */
const say = (text: TranslationKey) => showToast({text: getString(text), delay: SLIDE_OUT});

/**
 * `isCollected` is the state to reach, not the present one. It picks both the call and the words
 * of the toast.
 */
async function collect(episodeId: number, isCollected: boolean) {
  const name = isCollected ? 'doMarkEpisodeAsDownloaded' : 'doUnmarkEpisodeAsDownloaded';
  const changed = await handle('shows')[name]({episodeId});
  if (changed) say(isCollected ? 'Caption.episode.download.add' : 'Caption.episode.download.remove');
}

async function hide({id: episodeId}: Episode) {
  if (await handle('shows').doMarkEpisodeAsHidden({episodeId})) say('Caption.episode.hidden.add');
}
