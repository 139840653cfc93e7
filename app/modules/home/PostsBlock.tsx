/*
 * Builds the home's rows of post cards, one kind for a category or tag and one for the most read
 * posts. Both read their posts by row key and hand them to the same inner component, which decides
 * between nothing, placeholders and cards. They differ in the page that the title's link opens and
 * in how they know that there is more to see. Opening that page also sends a page view. Card and
 * placeholder heights come from the same hook, so the two must go on sharing it.
 */
import {StyleSheet, View} from 'react-native';
import {ThumborImage} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {PulsingView} from '#/app/components/ui/transition';
import {getCurrentLang} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {usePush} from '#/app/services/navigation';
import {AppStore} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {ArticleFaces, TextLabel, textRoles, useLinesHeight} from '#/app/theme/typography';
import type {PageView, Post} from '#/sdk/blog/types';
import type {HomeBlock} from '#/sdk/home/types';
import {displayPlayer} from '../player/displayPlayer';
import {TLRadioInfo} from '../player/tracks';
import {useRowPosts} from './blocks';
import {CardLine, styles as line} from './CardLine';
import type {BlockProps} from './HomeBlock';
import {getHomeLanguage} from './language';
import {openPost} from './openPost';
import {PodcastSign, PostLabel} from './PostPicture';
import {sendPageView} from './pageViews';
import {postTitle} from './posts';
import {SectionTitle} from './SectionTitle';
import {POSTS_PER_BLOCK, useBlogSizes} from './sizes';

/** The latest posts of a category or a tag. */
export function PostsBlock(props: BlockProps) {
  const {type, id, slug, title} = props.block;
  const posts = useRowPosts(props.rowKey);
  const push = usePush();
  function openAll() {
    // Matched against the exact title, so a block with any other title goes straight on to the
    // count and the page.
    if (title === 'La radio') offerRadio();
    countOpening(props.block, slug);
    // A category is asked for by number and a tag by slug: type 'category' with the id '12' sends
    // categoryId 12, while any other type sends the slug and no id.
    push('HomeWPCategoryPostsPage', {
      title,
      lang: getHomeLanguage(),
      ...(type === 'category' ? {categoryId: Number(id)} : {slug}),
    });
  }
  return <Posts {...props} posts={posts} onMore={openAll} />;
}

/** The posts that are read most. */
export function PopularPostsBlock(props: BlockProps) {
  const {title} = props.block;
  const posts = useRowPosts(props.rowKey);
  const push = usePush();
  function openAll() {
    countOpening(props.block, 'popular_articles');
    push('HomeWPMorePopularPostsPage', {title});
  }
  return <Posts {...props} posts={posts} hasMore onMore={openAll} />;
}

/** The radio is ready to be started, unless something is in the player. */
function offerRadio() {
  // Read from the store at the moment of the press. A hook couldn't be called here, since this
  // runs in an event handler and not during a render.
  const {playerDisplayed} = AppStore.getState().player;
  if (!playerDisplayed && getCurrentLang() === 'fr') void displayPlayer(true, TLRadioInfo());
}

/**
 * An id that is missing or not a number becomes null, because Number gives NaN and || replaces it;
 * an id of 0 becomes null as well. The result is dropped, so the push that follows doesn't wait
 * for the page view.
 */
const countOpening = ({type, id}: HomeBlock, page_uri?: string) =>
  void sendPageView({
    current_page_type: type as PageView['current_page_type'],
    current_page_id: Number(id) || null,
    page_uri,
    referred: `${DeviceConfig.getSiteHost()}/blog/`,
  });

interface PostsProps extends BlockProps {
  /** Undefined while they load. */
  posts: readonly Post[] | undefined;
  /** Whether there are more than these. */
  hasMore?: boolean;
  onMore: () => void;
}

function Posts({block, place, posts, hasMore, onMore}: PostsProps) {
  const {card} = useBlogSizes();
  // Loaded but empty removes the whole block with its title, whereas undefined goes on to the
  // placeholders. The return has to stay below the hook, which must run on every render.
  if (posts?.length === 0) return null;
  // An explicit hasMore wins, even when false, since ?? falls back only on null or undefined.
  // Otherwise the row must hold more posts than the block shows: exactly POSTS_PER_BLOCK gives no
  // link, one more does. While the posts load this is undefined, so there is no link then either.
  const hasOthers = posts && (hasMore ?? posts.length > POSTS_PER_BLOCK);
  return (
    <View style={styles.block}>
      <SectionTitle
        title={block.title}
        index={place}
        logo={block.partner ? block.logo : undefined}
        onMore={hasOthers ? onMore : undefined}
      />
      {posts ? (
        <CardLine
          data={posts.slice(0, POSTS_PER_BLOCK)}
          width={card.width}
          renderItem={post => <Card key={post.id} post={post} {...card} />}
        />
      ) : (
        <CardPlaceholders />
      )}
    </View>
  );
}

/**
 * The size is that of the picture alone. The words stand under it with their own minimum height,
 * so the card as a whole is higher than size.height.
 */
function Card({post, ...size}: {post: Post; width: number; height: number}) {
  const minHeight = useWordsHeight();
  return (
    <OpacityTouchable
      label={postTitle(post)}
      accessibilityRole="link"
      onPress={() => openPost(post)}
      style={[styles.card, {width: size.width}]}
    >
      <ThumborImage source={post.jetpack_featured_media_url} {...size} />
      <PodcastSign post={post} />
      <View style={[styles.text, {minHeight}]}>
        <PostLabel post={post} />
        <TextLabel font={ArticleFaces.HEADING_BOLD} numberOfLines={useTitleLines()}>
          {postTitle(post)}
        </TextLabel>
      </View>
    </OpacityTouchable>
  );
}

/**
 * Sets both the line limit of a card's title and the number of lines that useWordsHeight reserves,
 * which keeps the two in step. It calls a hook, so it must itself be called unconditionally during
 * a render.
 */
const useTitleLines = () => (useWindow().isWide ? 2 : 3);

/** Of a label and the longest title, whether a post needs them or not. */
const useWordsHeight = () =>
  2 * PADDING + GAP + useLinesHeight([textRoles.small, ...Array(useTitleLines()).fill(textRoles.label)]);

/** As high as the cards, so that nothing moves when they come. */
function CardPlaceholders() {
  const {card} = useBlogSizes();
  const words = useWordsHeight();
  return (
    <PulsingView style={[line.line, line.cards]} aria-hidden>
      {[0, 1].map(index => (
        <View key={index} style={[styles.card, {width: card.width}]}>
          <View style={[styles.picture, card]} />
          <View style={{height: words}} />
        </View>
      ))}
    </PulsingView>
  );
}

/** Placeholders for blocks of which nothing is known yet. */
export const BlockPlaceholders = () =>
  [0, 1].map(index => (
    <View key={index} style={styles.block}>
      <PulsingView style={styles.title} />
      <CardPlaceholders />
    </View>
  ));

/**
 * Used by the text style and by useWordsHeight, which must agree. The padding counts twice, above
 * and below, and the gap once, between label and title: 2 * 12 + 4 = 28 on top of the lines of
 * text.
 */
const PADDING = 12;
const GAP = 4;

const styles = StyleSheet.create({
  block: {marginBottom: MARGIN},
  title: {width: 120, height: 25, margin: MARGIN, borderRadius: Corners.large, backgroundColor: Colors.empty},
  card: {borderRadius: Corners.medium, overflow: 'hidden', backgroundColor: Colors.darkGrey},
  picture: {backgroundColor: Colors.empty},
  text: {gap: GAP, padding: PADDING},
});
