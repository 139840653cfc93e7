/*
 * Draws a post's featured image with a dark gradient over it, and on that the category label, the
 * title and, for posts with a podcast address, a play sign. The label and the sign are exported on
 * their own too, so that other cards can place them without the gradient. The category is worked
 * out from the store's categories, whereas the title, the comment count and the podcast address
 * need only the post.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {ThumborImage} from '#/app/components/ui/picture';
import {useSelector} from '#/app/store';
import {Colors, fade} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {ArticleFaces, TextName, TextSmall} from '#/app/theme/typography';
import {getBlogCategories} from '#/sdk/blog/selectors';
import type {Post} from '#/sdk/blog/types';
import {postCategory, postComments, postExtras, postTitle} from './posts';

interface PostPictureProps {
  post: Post;
  width: number;
  height: number;
}

/** A post's picture with its title on it. */
export const PostPicture = ({post, width, height}: PostPictureProps) => (
  <ThumborImage source={post.jetpack_featured_media_url} width={width} height={height}>
    <LinearGradient colors={shade} locations={[0.25, 0.6, 1]} style={StyleSheet.absoluteFill} />
    <View style={styles.words}>
      <PostLabel post={post} />
      <TextName font={ArticleFaces.HEADING_BOLD} numberOfLines={3}>
        {postTitle(post)}
      </TextName>
    </View>
    <PodcastSign post={post} />
  </ThumborImage>
);

/**
 * One colour for each entry of the gradient's locations: clear down to a quarter of the height,
 * half dark at 60% and 85% dark at the bottom edge, where the words stand. The cast is needed
 * because map returns an array of unknown length. Another stop means changing the opacities, the
 * cast and the locations together.
 */
const shade = [0, 0.5, 0.85].map(opacity => fade(Colors.darkDarkBackground, opacity)) as [
  string,
  string,
  string,
];

/** A post's category, with the number of its comments. */
export function PostLabel({post}: {post: Post}) {
  const category = useSelector(state => postCategory(getBlogCategories(state), post));
  const comments = postComments(post);
  // Without a category the whole label goes, the comment count included: a post with 5 comments
  // and no category shows neither.
  if (!category) return null;
  return (
    <View style={styles.label}>
      <TextSmall font={ArticleFaces.HEADING_MEDIUM} color={Colors.searchBar}>
        {category.toUpperCase()}
      </TextSmall>
      {comments > 0 && (
        <>
          <Icon name="comment" size={12} color={Colors.searchBar} />
          <TextSmall color={Colors.searchBar}>{comments}</TextSmall>
        </>
      )}
    </View>
  );
}

/** The sign on posts that can be heard. */
export const PodcastSign = ({post}: {post: Post}) =>
  !!postExtras(post).podcast_url && (
    <View style={styles.podcast}>
      <Icon name="play" size={14} isFilled />
    </View>
  );

const styles = StyleSheet.create({
  words: {position: 'absolute', left: 12, right: 12, bottom: 12, gap: 4},
  label: {flexDirection: 'row', alignItems: 'center', gap: 6},
  podcast: {
    position: 'absolute',
    top: MARGIN / 2,
    right: MARGIN / 2,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.pictureVeil,
  },
});
