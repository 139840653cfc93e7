import {StyleSheet, View} from 'react-native';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {PulsingView} from '#/app/components/ui/transition';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {ArticleFaces, TextBody} from '#/app/theme/typography';
import type {Post} from '#/sdk/blog/types';
import {openPost} from './openPost';
import {PostPicture} from './PostPicture';
import {postExcerpt, postTitle} from './posts';
import {useBlogSizes} from './sizes';

interface PostCardProps {
  post: Post;
  /** The title alone. */
  isShort?: boolean;
}

/** A post in a list. */
export function PostCard({post, isShort}: PostCardProps) {
  const {banner} = useBlogSizes();
  const excerpt = isShort ? '' : postExcerpt(post);
  return (
    <OpacityTouchable
      label={postTitle(post)}
      accessibilityRole="link"
      onPress={() => openPost(post)}
      style={[styles.card, {width: banner.width}]}
    >
      <PostPicture post={post} {...banner} />
      {excerpt !== '' && (
        <TextBody font={ArticleFaces.LIGHT} color={Colors.searchBar} moreStyle={styles.text}>
          {excerpt}
        </TextBody>
      )}
    </OpacityTouchable>
  );
}

/** Stands for cards that are loading. */
export function PostPlaceholders({count = 5}: {count?: number}) {
  const {banner} = useBlogSizes();
  return (
    <PulsingView style={styles.placeholders} aria-hidden>
      {Array.from({length: count}, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
        <View key={index} style={[styles.card, {width: banner.width}]}>
          <View style={[styles.picture, banner]} />
          <View style={styles.line} />
        </View>
      ))}
    </PulsingView>
  );
}

const styles = StyleSheet.create({
  card: {borderRadius: Corners.medium, overflow: 'hidden', backgroundColor: Colors.darkGrey},
  text: {padding: 12},
  placeholders: {flexDirection: 'row', flexWrap: 'wrap', gap: MARGIN},
  picture: {backgroundColor: Colors.empty},
  line: {width: '60%', height: 8, margin: MARGIN, borderRadius: Corners.round, backgroundColor: Colors.empty},
});
