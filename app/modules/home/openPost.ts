import {getCurrentLang} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {openOutside} from '#/app/services/links';
import {NavigationService} from '#/app/services/navigation';
import type {Post} from '#/sdk/blog/types';
import {postExtras, postTitle} from './posts';

/** Opens a post, from every card. Some are articles of other sites, which French members read here. */
export function openPost(post: Post): void {
  const {external_link} = postExtras(post);
  if (external_link && getCurrentLang() !== 'fr') return void openOutside(external_link);
  NavigationService.push('HomeWPPostPage', {
    refId: post.id,
    title: postTitle(post),
    post,
    source: `${DeviceConfig.getSiteHost()}/blog`,
  });
}
