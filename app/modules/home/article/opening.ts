/*
 * Starts the side work of an article that opens: it fetches related posts, may load the podcast,
 * and reports the view and the shows linked to. `beginArticle` returns before the calls marked
 * `void` are done, so a caller can't rely on their results.
 */
import {AnalyticsService} from '#/app/services/analytics';
import {DeviceConfig} from '#/app/services/deviceConfig';
import type {Routes} from '#/app/services/routes';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {Post} from '#/sdk/blog/types';
import {player} from '../../player/player';
import {getArticleBase, sendPageView} from '../pageViews';
import {postExtras, postTitle} from '../posts';
import {loadPodcast} from './podcasts';

/** What happens once when an article opens. Nothing on the page waits for it. */
export function beginArticle(
  post: Post,
  {source, autoplay = false, broadcastDrawer}: Routes['HomeWPPostPage'],
) {
  const related = post['jetpack-related-posts'] ?? [];
  if (related.length > 0) {
    void handle('blog').doFetchBlogRelatedPosts({parentId: post.id, relatedPosts: related});
  }
  const {podcast_url, podcast_is_live} = postExtras(post);
  // A player that is hidden or paused may be taken over. One that is playing gives way only to a
  // live podcast or where `broadcastDrawer` is set.
  const isFree = !AppStore.getState().player.playerDisplayed || !player.getPlayback().playing;
  if (podcast_url && (isFree || podcast_is_live || broadcastDrawer)) void loadPodcast(post, autoplay);
  count(post, source);
}

function count(post: Post, source?: string) {
  const {id, link, content} = post;
  const title = postTitle(post);
  AnalyticsService.trackView(`Article-${id}-${title}`.replaceAll(' ', '_'), 'HomeWPPost', {
    event: 'viewed article page',
    params: {articleId: id, articleTitle: title},
  });
  if (link) {
    // With the blog's base cut off, `page_uri` holds only the rest of the link.
    const page = {
      current_page_type: 'post',
      current_page_id: id,
      page_uri: link.replace(getArticleBase(), ''),
    } as const;
    void sendPageView({...page, referred: source});
  }
  for (const slug of showsIn(content?.rendered ?? '')) {
    void handle('shows').doAddShowReach({url: slug, source: 'news'});
  }
}

/** The shows whose pages an article links to. */
export function showsIn(html: string): Set<string> {
  // What stands before the first address is dropped, so the other pieces begin with a slug:
  // "dark?utm_source=blog" gives "dark". A piece that begins otherwise gives nothing, and the set
  // keeps a repeated show from counting twice.
  const [, ...links] = html.split(`${DeviceConfig.getSiteHost()}/serie/`);
  return new Set(links.flatMap(link => /^[\w-]+/.exec(link) ?? []));
}
