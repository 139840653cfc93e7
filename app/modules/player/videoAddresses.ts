import {DeviceConfig} from '#/app/services/deviceConfig';

/** "cloudfare" is how the service writes it. Any other text counts as YouTube. */
export type VideoHost = 'youtube' | 'dailymotion' | 'cloudfare' | (string & {});

/** The picture that stands for a video until it plays. */
export function getPreviewImageUrl(slug: string, host: VideoHost = 'youtube'): string {
  const id = encodeURIComponent(slug);
  if (host === 'cloudfare') return `${DeviceConfig.getVideoStreamHost()}/${id}/thumbnails/thumbnail.jpg`;
  if (host === 'dailymotion') return `${DeviceConfig.getDailymotionHost()}/thumbnail/video/${id}`;
  return `${DeviceConfig.getYouTubeImageHost()}/vi/${id}/hqdefault.jpg`;
}
