import {ScrollView, StyleSheet, View} from 'react-native';
import {ThumborImage} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {PulsingView} from '#/app/components/ui/transition';
import {getCurrentLang} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {usePush} from '#/app/services/navigation';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {ArticleFaces, TextLabel} from '#/app/theme/typography';
import type {Category, PageView, Post} from '#/sdk/blog/types';
import {getHomePopularArticles} from '#/sdk/home/selectors';
import type {HomeBlock} from '#/sdk/home/types';
import {displayPlayer} from '../player/displayPlayer';
import {TLRadioInfo} from '../player/tracks';
import {POSTS_PER_BLOCK, useBlockPosts} from './blockPosts';
import {openPost} from './openPost';
import {PodcastSign, PostLabel} from './PostPicture';
import {sendPageView} from './pageViews';
import {postTitle} from './posts';
import {SectionTitle} from './SectionTitle';
import {useBlogSizes} from './sizes';

interface PostsBlockProps {
  block: HomeBlock;
  /** Its place on the home. */
  index: number;
  categories: readonly Category[];
}

/** A section of the home with the latest posts of a category or a tag. `loadBlockPosts` brings them. */
export function PostsBlock({lang, ...props}: PostsBlockProps & {lang: string}) {
  const {type, id, slug, title} = props.block;
  const posts = useBlockPosts(props.block);
  const push = usePush();
  function openAll() {
    if (title === 'La radio') turnOnRadio();
    countOpening(props.block, slug);
    push('HomeWPCategoryPostsPage', {
      title,
      lang,
      ...(type === 'category' ? {categoryId: Number(id)} : {slug}),
    });
  }
  return <Posts {...props} posts={posts} onMore={openAll} />;
}

/** The same with the posts that are read most. */
export function PopularPostsBlock(props: PostsBlockProps) {
  const {title} = props.block;
  const posts = useSelector(getHomePopularArticles);
  const push = usePush();
  const {state} = useLoad(
    () => handle('home').doFetchHomePopularArticles({limit: POSTS_PER_BLOCK + 1, locale: getCurrentLang()}),
    [],
  );
  function openAll() {
    countOpening(props.block, 'popular_articles');
    push('HomeWPMorePopularPostsPage', {title});
  }
  const isWaiting = posts.length === 0 && state === 'loading';
  return <Posts {...props} posts={isWaiting ? undefined : posts} onMore={openAll} />;
}

/** The radio is ready to be started, unless something is in the player. */
function turnOnRadio() {
  const {player, filters} = AppStore.getState();
  const isQuiet = filters.profile.FILTER_PROFILE_OPTION_RADIO || !player.playerDisplayed;
  if (isQuiet && getCurrentLang() === 'fr') void displayPlayer(true, TLRadioInfo());
}

const countOpening = ({type, id}: HomeBlock, page_uri?: string) =>
  void sendPageView({
    current_page_type: type as PageView['current_page_type'],
    current_page_id: Number(id) || null,
    page_uri,
    referred: `${DeviceConfig.getSiteHost()}/blog/`,
  });

interface PostsProps extends PostsBlockProps {
  /** Undefined while they load. */
  posts: readonly Post[] | undefined;
  onMore: () => void;
}

function Posts({block, index, categories, posts, onMore}: PostsProps) {
  const {card} = useBlogSizes();
  if (!posts) return <PulsingView style={[styles.waiting, {height: card.height + TEXT}]} aria-hidden />;
  if (posts.length === 0) return null;
  return (
    <View style={styles.block}>
      <SectionTitle
        title={block.title}
        index={index}
        logo={block.partner ? block.logo : undefined}
        onMore={posts.length > POSTS_PER_BLOCK ? onMore : undefined}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {posts.slice(0, POSTS_PER_BLOCK).map(post => (
          <OpacityTouchable
            key={post.id}
            label={postTitle(post)}
            accessibilityRole="link"
            onPress={() => openPost(post)}
            style={[styles.card, {width: card.width}]}
          >
            <ThumborImage source={post.jetpack_featured_media_url} {...card} />
            <PodcastSign post={post} />
            <View style={styles.text}>
              <PostLabel post={post} categories={categories} />
              <TextLabel font={ArticleFaces.HEADING_BOLD} numberOfLines={3}>
                {postTitle(post)}
              </TextLabel>
            </View>
          </OpacityTouchable>
        ))}
      </ScrollView>
    </View>
  );
}

/** The height of the words under a picture. */
const TEXT = 102;

const styles = StyleSheet.create({
  block: {marginBottom: MARGIN},
  waiting: {margin: MARGIN, borderRadius: Corners.medium, backgroundColor: Colors.darkGrey},
  cards: {gap: MARGIN, paddingHorizontal: MARGIN},
  card: {borderRadius: Corners.medium, overflow: 'hidden', backgroundColor: Colors.darkGrey},
  text: {minHeight: TEXT, gap: 4, padding: 12},
});
