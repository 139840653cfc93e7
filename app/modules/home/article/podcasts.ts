import {AnalyticsService} from '#/app/services/analytics';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {Post} from '#/sdk/blog/types';
import {displayPlayer} from '../../player/displayPlayer';
import {player} from '../../player/player';
import {type PlayerTrack, TLRadioInfo} from '../../player/tracks';
import {postExtras, postTitle} from '../posts';

/** Reads a time like "12:30", in seconds. Anything else is no time to start at. */
export function readTimecode(text = ''): number | undefined {
  const [, minutes, seconds] = /^(\d+):(\d+)$/.exec(text.trim()) ?? [];
  return 60 * Number(minutes) + Number(seconds) || undefined;
}

/** An article's podcast. Where its sound has no address, it is the radio that is on air. */
function trackOf(post: Post): PlayerTrack {
  const {podcast_title, podcast_url = '', podcast_picture, podcast_is_live: live = false} = postExtras(post);
  const url = podcast_url.trim();
  return {
    uuid: String(post.id),
    title: podcast_title || postTitle(post),
    url: url.startsWith('http') ? url : TLRadioInfo().url,
    podcastImageURL: podcast_picture,
    live,
  };
}

const isInPlayer = ({uuid}: PlayerTrack) => {
  const {playerDisplayed, data} = AppStore.getState().player;
  return playerDisplayed && data.uuid === uuid;
};

const underlined = (text = '') => text.replaceAll(' ', '_');

/** Puts an article's podcast into the player. */
export async function loadPodcast(post: Post, autoplay: boolean): Promise<void> {
  const track = trackOf(post);
  const timecode = track.live ? undefined : readTimecode(postExtras(post).timecode);
  await displayPlayer(true, {...track, timecode, autoplay});
  const label = `${post.id}-${track.title}-${postExtras(post).podcast_url}`;
  AnalyticsService.trackEvent('load_podcast', underlined(label));
}

/** Plays or pauses the article's own podcast. */
export async function playPodcast(post: Post): Promise<void> {
  const {uuid, title, url} = trackOf(post);
  if (!isInPlayer({uuid})) return loadPodcast(post, true);
  player.togglePlayback();
  AnalyticsService.trackEvent('play_podcast', underlined(`${uuid}-${title}-${url}`), {
    event: 'played a podcast',
    params: {trackId: uuid, trackTitle: title, trackUrl: url},
  });
}

/** Plays the podcast of another article from a time, or plays or pauses it where it is. */
export async function playPodcastOf(postId: number, start?: string): Promise<void> {
  const timecode = readTimecode(start);
  if (!timecode && isInPlayer({uuid: String(postId)})) return player.togglePlayback();
  const answer = await handle('blog').doFetchBlogPost({postId});
  const [post] = answer?.payload.posts ?? [];
  if (!post) return;
  const track = trackOf(post);
  if (!isInPlayer(track)) await displayPlayer(true, track);
  // The time that the author names goes before the one where the member paused.
  if (timecode) player.seekTo(timecode);
  player.play();
}

/** Plays a sound of the article, or pauses it. */
export async function playSound(source: string, post: Post): Promise<void> {
  if (isInPlayer({uuid: source})) return player.togglePlayback();
  await displayPlayer(true, {...trackOf(post), uuid: source, url: source, live: false, autoplay: true});
}
