/*
 * Draws the buttons that start an article's sound: its own podcast, another article's, or a single
 * sound. All three hand a title, a track's uuid and a handler to PlayButton, which watches the
 * player and turns into a pause button while that track plays.
 */
import {StyleSheet} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {formatString, getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import type {Post} from '#/sdk/blog/types';
import {usePlayback} from '../../player/player';
import {postExtras} from '../posts';
import {playPodcast, playPodcastOf, playSound, readTimecode} from './podcasts';

interface PlayButtonProps {
  title: string;
  /** Its track in the player. */
  uuid?: string;
  onPress: () => Promise<void>;
}

function PlayButton({title, uuid, onPress}: PlayButtonProps) {
  // The comparison is strict, so callers turn numeric post ids into strings. A paused track shows
  // the play title again.
  const isPlaying = usePlayback(({playing, track}) => playing && track.uuid === uuid);
  return (
    <ButtonStandard
      title={isPlaying ? getString('Player.pause') : title}
      font="medium"
      height={44}
      icon={isPlaying ? 'pause' : 'play'}
      leftIcon
      backgroundColor={Colors.darkNavBar}
      onPress={onPress}
      style={styles.button}
    />
  );
}

/** The button that plays the article's own podcast. */
export function OwnPodcastButton({post}: {post: Post}) {
  // An article without a podcast's address gets no button.
  const {podcast_url, podcast_is_live} = postExtras(post);
  if (!podcast_url) return null;
  return (
    <PlayButton
      title={getString(podcast_is_live ? 'Blog.podcast.button.live' : 'Blog.podcast.button')}
      uuid={String(post.id)}
      onPress={() => playPodcast(post)}
    />
  );
}

/** The button that plays another article's podcast, from a time that the author names. */
export function PodcastButton({postId, start}: {postId: number; start?: string}) {
  const onPress = () => playPodcastOf(postId, start);
  // A start that can be read is named in the title, and no uuid is passed, so a playing track that
  // has one leaves that title in place. A start that can't be read gets the plain button, though
  // onPress still hands it on.
  return start && readTimecode(start) ? (
    <PlayButton title={formatString('Blog.podcast.timecode.button', start)} onPress={onPress} />
  ) : (
    <PlayButton title={getString('Blog.podcast.button')} uuid={String(postId)} onPress={onPress} />
  );
}

/**
 * The source serves as the uuid, which tells several sounds of one post apart.
 */
export const SoundButton = ({source, post}: {source: string; post: Post}) => (
  <PlayButton title={getString('Blog.podcast.vo')} uuid={source} onPress={() => playSound(source, post)} />
);

const styles = StyleSheet.create({button: {alignSelf: 'center', minWidth: '65%', marginVertical: 8}});
