/*
 * Shows the row of buttons for one episode and the two sheets that they open. What appears depends
 * on the store: nothing without a token, the watched button for a followed show, and options for a
 * followed show or an episode with subtitles. Subtitles are loaded late by useSubtitles, so the
 * options button can turn up after the others.
 */
import {useState} from 'react';
import {ActionButton} from '#/app/components/ui/buttons';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {getString} from '#/app/i18n';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {isFollowed} from '#/sdk/shows/selectors';
import type {Episode} from '#/sdk/shows/types';
import {getEpisodeSubtitles} from '#/sdk/subtitles/selectors';
import {ActionBar} from '../../titles/ActionBar';
import {PlatformLinksSheet} from '../../titles/PlatformLinks';
import {EpisodeOptionsSheet} from '../EpisodeOptionsSheet';
import {watchEpisode} from '../marking';

/** What a member can do with an episode. Those who don't follow its show can only watch it. */
export function EpisodeActions({episode}: {episode: Episode}) {
  const {id: episodeId, show, user, platform_links: links = []} = episode;
  const isSignedIn = useSelector(({user: {token}}) => Boolean(token));
  const isAdded = useSelector(state => isFollowed(state, show));
  const subtitles = useSubtitles(episode);
  // One value for both sheets, so they can't be open at the same time.
  const [sheet, setSheet] = useState<'options' | 'platforms'>();
  // Has to stay below the hooks, since React needs the same hooks to run on each render.
  if (!isSignedIn) return null;

  async function toggle() {
    HapticsHelper.runHapticImpact();
    // Marking goes through watchEpisode because it also handles the questions about ratings;
    // unmarking needs none and goes straight to the store.
    if (!user?.seen) return watchEpisode(episode);
    await handle('shows').doUnmarkEpisodeAsWatched({episodeId});
  }
  return (
    <ActionBar>
      {isAdded && (
        <ActionButton
          icon="check"
          isFilled={user?.seen}
          title={getString('Episode.watched').trim()}
          label={getString('Episode.watched.action')}
          onPress={() => void toggle()}
        />
      )}
      {links.length > 0 && (
        <ActionButton icon="show" title={getString('Episode.svod')} onPress={() => setSheet('platforms')} />
      )}
      {(isAdded || subtitles.length > 0) && (
        <ActionButton icon="options" title={getString('Show.options')} onPress={() => setSheet('options')} />
      )}
      <PlatformLinksSheet isOpen={sheet === 'platforms'} links={links} onClose={() => setSheet(undefined)} />
      <EpisodeOptionsSheet
        episode={{...episode, subtitles}}
        isFollowed={isAdded}
        isOpen={sheet === 'options'}
        onClose={() => setSheet(undefined)}
      />
    </ActionBar>
  );
}

/** Asked for after everything that the page shows. */
const PAUSE = 1000;

/**
 * Gives the subtitles in the store, or else those that came with the episode.
 */
function useSubtitles({id: episodeId, subtitles = []}: Episode) {
  const cached = useSelector(state => getEpisodeSubtitles(state, {episodeId}));
  useLoad(async () => {
    // An empty list in the store also counts as cached, so an episode known to have no subtitles
    // isn't asked about again.
    if (cached || subtitles.length > 0) return true;
    await new Promise(resolve => setTimeout(resolve, PAUSE));
    return handle('subtitles').doFetchEpisodeSubtitles({episodeId});
  }, [episodeId]);
  // Only null or undefined falls through to the episode's own list; a cached empty list wins.
  return cached ?? subtitles;
}
