/*
 * Builds the fixed track that stands for the live radio, and tells whether a given track is live.
 */
import {DeviceConfig} from '#/app/services/deviceConfig';
import type {PlayerTrack} from '#/app/store/slices/player';

export type {PlayerTrack};

/** The live radio. It starts by itself if `autoplay` is added. */
export function TLRadioInfo(): PlayerTrack {
  const logo = `${DeviceConfig.getSiteHost()}/blog/wp-content/uploads/2019/12/logo_carre_bleu_1400.jpg`;
  return {
    uuid: '7281',
    title: 'Tellvantis La Radio',
    url: `${DeviceConfig.getRadioStreamHost()}/stream/tellvantis.mp3`,
    podcastImageURL: logo,
    imageUrl: logo,
    live: true,
  };
}

/**
 * A track without the `live` mark still counts if its address equals the radio's, which is put
 * together anew at each call.
 */
export const isLive = ({live, url}: PlayerTrack): boolean => live === true || url === TLRadioInfo().url;
