import {StyleSheet, View} from 'react-native';
import {MARGIN} from '#/app/theme/layout';
import {useRowPosts} from './blocks';
import type {BlockProps} from './HomeBlock';
import {PostCard, PostPlaceholders} from './PostCard';
import {SectionTitle} from './SectionTitle';

/** A single post. */
export function PostBlock({block, place, rowKey}: BlockProps) {
  const posts = useRowPosts(rowKey);
  if (posts?.length === 0) return null;
  return (
    <View>
      <SectionTitle title={block.title} index={place} />
      <View style={styles.post}>
        {posts?.[0] ? <PostCard post={posts[0]} isShort /> : <PostPlaceholders count={1} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({post: {marginLeft: MARGIN, marginBottom: MARGIN}});
