import {ConnectivityMonitor} from '#/app/services/connectivity';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {handle} from '#/app/store/handle';
import type {PageView} from '#/sdk/blog/types';

/** What a page of the blog is: the rest of its record is the same for all. */
type Viewed = Pick<PageView, 'current_page_type' | 'current_page_id' | 'page_uri' | 'referred'>;

const home: Viewed = {current_page_type: 'home', page_uri: '/'};

/** Tells the blog's statistics that a page was shown. Nobody waits for it. */
export async function sendPageView(page: Viewed = home) {
  const ua = await DeviceConfig.getUserAgent();
  return handle('blog').doSendBlogAnalytics({
    browser: 'App',
    platform: DeviceConfig.getDeviceModel(),
    version: DeviceConfig.getVersion(),
    ip: ConnectivityMonitor.getIp(),
    ua,
    timestamp: Math.floor(Date.now() / 1000),
    base: getArticleBase(),
    ...page,
  });
}

/** Where the addresses of all articles begin. */
export const getArticleBase = () => `${DeviceConfig.getSiteHost()}/article`;
