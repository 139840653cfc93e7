import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FailedState} from '#/app/components/ui/emptyState';
import type {ListHandle} from '#/app/components/ui/list';
import {ParallaxRows} from '#/app/components/ui/parallaxRows';
import {getString, Words} from '#/app/i18n';
import {AdBanner, AdInterstitial} from '#/app/modules/ads';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {signedPicture} from '#/app/services/pictures';
import type {Routes, ScreenProps} from '#/app/services/routes';
import {sharePage} from '#/app/services/sharePage';
import {AppStore, useSelector} from '#/app/store';
import {attempt} from '#/app/store/handle';
import {getKeptArticle} from '#/app/store/keptArticles';
import {GONE, orGone, useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn, useEdges} from '#/app/theme/layout';
import {getBlogPost, getBlogRelatedPosts} from '#/sdk/blog/selectors';
import type {Post} from '#/sdk/blog/types';
import {usePlayerSpace} from '../player/playerSpace';
import {ArticleBlock} from './article/ArticleBlock';
import {ArticleComments} from './article/ArticleComments';
import {ArticleHeader} from './article/ArticleHeader';
import {ArticleIntro} from './article/ArticleIntro';
import {ArticlePlaceholder} from './article/ArticlePlaceholder';
import {beginArticle} from './article/opening';
import {OwnPodcastButton} from './article/PodcastButton';
import {type ArticleRow, useRows} from './article/useRows';
import {useBlogNames} from './blogNames';
import {PostCarousel} from './PostCarousel';
import {postExtras, postTitle} from './posts';

/** An article, made for the phone from the blog's markup. */
export function HomeWPPostPage({route, navigation}: ScreenProps<'HomeWPPostPage'>) {
  const {refId, fromMediaPage} = route.params;
  const {post, ...load} = useArticle(route.params);
  const card = post ?? route.params.post;
  const title = card ? postTitle(card) : (route.params.title ?? '');
  const related = useSelector(state => getBlogRelatedPosts(state, {parentId: refId}));
  const names = useBlogNames();
  const playerSpace = usePlayerSpace();
  const {tabBar} = useEdges();
  const list = useRef<ListHandle>(null);
  const {rows, isWhole} = useRows(post);
  /** They stand below the whole text. */
  const [wantsComments, setWantsComments] = useState(false);
  useEffect(() => {
    if (!wantsComments || !isWhole) return;
    setWantsComments(false);
    if (rows.length > 0) list.current?.scrollToIndex(rows.length - 1);
    else list.current?.scrollPastHeader(0);
  }, [wantsComments, isWhole, rows]);

  return (
    <>
      <ParallaxRows
        ref={list}
        name={`post_${refId}`}
        title={title}
        onBack={fromMediaPage ? undefined : () => navigation.popToTop()}
        action={{
          icon: 'share',
          label: getString(Words.share),
          onPress: () => sharePage(card && addressOf(card)),
        }}
        picture={(width, height) => {
          const source = card?.jetpack_featured_media_url;
          return source && signedPicture(source, width, height);
        }}
        onDragEnd={() => setWantsComments(false)}
        isShaded
        backdrop={<View style={styles.ground} />}
        header={<ArticleHeader title={title} post={card} {...names} />}
        intro={
          <>
            {card && <ArticleIntro post={card} {...names} onCommentsPress={() => setWantsComments(true)} />}
            {!post && (load.state === 'failed' ? <FailedState {...load} /> : <ArticlePlaceholder />)}
          </>
        }
        data={rows}
        hasFields
        renderItem={({block}: ArticleRow) => (
          <View style={styles.column}>{post && <ArticleBlock block={block} post={post} />}</View>
        )}
        footer={
          <>
            {post && (
              <View style={styles.column}>
                <OwnPodcastButton post={post} />
                <ArticleComments id={post.id} />
                <AdBanner view="article" target="Mobile_Pos2" />
              </View>
            )}
            {related.length > 0 && <PostCarousel title={getString('Blog.related')} posts={related} />}
            <View style={{height: playerSpace + tabBar + 2 * MARGIN}} />
          </>
        }
        testID="HomeWPPostView"
      />
      {post && <AdInterstitial view="article" />}
    </>
  );
}

/** The article as the store or the phone has it, or from the blog. */
function useArticle(params: Routes['HomeWPPostPage']) {
  const {refId: postId} = params;
  const [known] = useState(() => getBlogPost(AppStore.getState(), {postId}) ?? getKeptArticle(postId));
  const {result, ...load} = useLoad(async () => {
    if (known && !isOnAir(known)) return known;
    const answer = await orGone(attempt('blog').doFetchBlogPost({postId}));
    return answer === GONE ? GONE : answer?.payload.posts[0];
  }, [postId]);
  const post = result ?? known;
  const begin = useEffectEvent(() => post && beginArticle(post, params));
  const isOpen = post !== undefined && load.state !== 'loading';
  useEffect(() => {
    if (isOpen) begin();
  }, [isOpen]);
  return {post, ...load};
}

/** What the radio sends changes, and its article with it. */
const isOnAir = (post: Post) => Boolean(postExtras(post).podcast_is_live && postExtras(post).podcast_url);

/** "https://example.org/article/12-best-of-the-year" */
function addressOf({id, link = ''}: Post): string | undefined {
  const slug = link.split('/').filter(Boolean).at(-1);
  return slug && `${DeviceConfig.getSiteHost()}/article/${id}-${slug}`;
}

const styles = StyleSheet.create({
  ground: {position: 'absolute', inset: 0, backgroundColor: Colors.darkBackground},
  column: {...readableColumn, paddingHorizontal: MARGIN},
});
