import {StyleSheet, View} from 'react-native';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {MARGIN} from '#/app/theme/layout';
import {getBlogPost} from '#/sdk/blog/selectors';
import type {Category} from '#/sdk/blog/types';
import type {HomeBlock} from '#/sdk/home/types';
import {PostCard, PostPlaceholders} from './PostCard';
import {SectionTitle} from './SectionTitle';

interface PostBlockProps {
  block: HomeBlock;
  /** Its place on the home. */
  index: number;
  categories: readonly Category[];
}

/** A section of the home with a single post. */
export function PostBlock({block, index, categories}: PostBlockProps) {
  const postId = Number(block.id);
  const post = useSelector(state => getBlogPost(state, {postId}));
  const {state} = useLoad(async () => post ?? handle('blog').doFetchBlogPost({postId}), [postId]);
  if (!post && state !== 'loading') return null;
  return (
    <View>
      <SectionTitle title={block.title} index={index} />
      <View style={styles.post}>
        {post ? <PostCard post={post} categories={categories} isShort /> : <PostPlaceholders count={1} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({post: {marginLeft: MARGIN, marginBottom: MARGIN}});
