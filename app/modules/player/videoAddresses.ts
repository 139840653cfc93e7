import type {VideoSource} from '#/app/platform/video';
import {DeviceConfig} from '#/app/services/deviceConfig';

/** Who hosts a video. "cloudfare" is how the service writes it. Any other text counts as YouTube. */
export type VideoHost = 'youtube' | 'dailymotion' | 'cloudfare' | (string & {});

/** The picture that stands for a video until it plays. */
export function getPreviewImageUrl(slug: string, host: VideoHost = 'youtube'): string {
  const id = encodeURIComponent(slug);
  if (host === 'cloudfare') return `${DeviceConfig.getVideoStreamHost()}/${id}/thumbnails/thumbnail.jpg`;
  if (host === 'dailymotion') return `${DeviceConfig.getDailymotionHost()}/thumbnail/video/${id}`;
  return `${DeviceConfig.getYouTubeImageHost()}/vi/${id}/hqdefault.jpg`;
}

export function sourceOf(slug: string, host: VideoHost): VideoSource {
  const site = DeviceConfig.getSiteHost();
  if (host === 'cloudfare') {
    const stream = `${DeviceConfig.getVideoStreamHost()}/${encodeURIComponent(slug)}/manifest/video.m3u8`;
    return {stream, picture: getPreviewImageUrl(slug, host)};
  }
  if (host === 'dailymotion') {
    return {
      host: 'dailymotion',
      slug,
      site,
      script: `${DeviceConfig.getDailymotionPlayerHost()}/libs/player.js`,
    };
  }
  return {host: 'youtube', slug, site, script: `${DeviceConfig.getYouTubeHost()}/iframe_api`};
}

/** The page of a video on the host's own site. */
export const watchPage = (slug: string) =>
  `${DeviceConfig.getYouTubeHost()}/watch?v=${encodeURIComponent(slug)}`;
