import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {FadeInDown} from 'react-native-reanimated';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {PlaySign} from '#/app/components/ui/playSign';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {MARGIN, readableColumn, useEdges} from '#/app/theme/layout';
import {ArticleFaces, TextLabel, TextTitle} from '#/app/theme/typography';
import type {Category, Post} from '#/sdk/blog/types';
import {VideoPlayer, type VideoPlayerHandle} from '../../player/VideoPlayer';
import {postCategory, postExtras} from '../posts';

interface ArticleHeaderProps {
  /** The title alone is known before it has loaded. */
  title: string;
  post?: Post;
  categories: readonly Category[];
}

/** What stands on the article's picture: what it is about, and its video, which plays in place of all this. */
export function ArticleHeader({title, post, categories}: ArticleHeaderProps) {
  const category = post && postCategory(categories, post);
  const video = post && videoIn(postExtras(post).youtube_url);
  const player = useRef<VideoPlayerHandle>(null);
  const edges = useEdges();
  return (
    <View style={[styles.header, {paddingTop: edges.header}]}>
      <View style={styles.play}>
        {video && (
          <OpacityTouchable
            label={`${getString('Show.videos')}: ${title}`}
            onPress={() => player.current?.playVideo()}
          >
            <PlaySign />
          </OpacityTouchable>
        )}
      </View>
      <AnimatedEntryView entering={arrival} style={styles.words}>
        {category && <TextLabel font={ArticleFaces.HEADING_MEDIUM}>{category.toUpperCase()}</TextLabel>}
        <TextTitle font={ArticleFaces.HEADING_BOLD} role="heading">
          {title}
        </TextTitle>
      </AnimatedEntryView>
      {video && <VideoPlayer ref={player} slug={video} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const arrival = FadeInDown.duration(250).delay(250);

/** The video's id in the address of its page. */
const videoIn = (address = '') => /[?&]v=([^&#]+)/.exec(address)?.[1];

const styles = StyleSheet.create({
  // Long titles in large type are higher than the picture.
  header: {flexGrow: 1},
  play: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'},
  words: {...readableColumn, gap: 4, padding: MARGIN},
});
