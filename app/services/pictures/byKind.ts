import dayjs from 'dayjs';
import {PixelRatio} from 'react-native';
import {getContentLang, getCurrentLang, getLanguage} from '#/app/i18n';
import {ApiSdk} from '#/sdk';
import {DeviceConfig} from '../deviceConfig';

type Id = number | string;

/** Addresses of the service's pictures. Sizes are in points, as drawn. */
function pictureUrl(kind: string, query: Record<string, unknown>): string {
  const pairs = Object.entries({key: DeviceConfig.getApiKey(), ...query});
  const text = pairs.map(([name, value]) => `${name}=${encodeURIComponent(String(value ?? ''))}`).join('&');
  return `${DeviceConfig.getServerHost()}/pictures/${kind}?${text}`;
}

const inPixels = (width: number, height: number) => ({
  width: Math.trunc(width * PixelRatio.get()),
  height: Math.trunc(height * PixelRatio.get()),
});

/**
 * The address of a show's picture. `picked` is the one that stands for the show, or the number of one in its gallery.
 */
export const getShowPictureUrl = (id: Id, width: number, height: number, picked: Id = 'show') =>
  pictureUrl('shows', {id, ...inPixels(width, height), picked});

export const getSeasonPictureUrl = (showId: Id, season: number, width: number, height: number) =>
  pictureUrl('seasons', {
    show_id: showId,
    season,
    // The service is used to fractions here.
    width: width * PixelRatio.get(),
    height: height * PixelRatio.get(),
  });

export const getEpisodePictureUrl = (id: Id, width: number, height: number) =>
  pictureUrl('episodes', {id, ...inPixels(width, height)});

export const getMoviePictureUrl = (id: Id, width: number, height: number) =>
  pictureUrl('movies', {
    id,
    ...inPixels(width, height),
    language: getContentLang(),
    locale: getCurrentLang(),
  });

/** The address of a movie's backdrop, which the web site has with French words and with English ones. */
export const getMovieBackdropUrl = (id: Id) =>
  `${DeviceConfig.getSiteHost()}/images/films/backdrops/${getLanguage() === 'fr' ? 'fr' : 'en'}/${id}.jpg`;

export const getCharacterPictureUrl = (id: Id, width: number, height: number, mediaType: 'show' | 'movie') =>
  pictureUrl('characters', {id, ...inPixels(width, height), type: mediaType});

export const getPersonPictureUrl = (id: Id, width: number, height: number) =>
  pictureUrl('persons', {id, ...inPixels(width, height)});

/** The address of a member's picture. A time bypasses the cache, for one that may have changed. */
export const getMemberPictureUrl = (id: Id, width: number, height: number, moment?: number) =>
  pictureUrl('members', {
    id,
    ...inPixels(width, height),
    ...(moment ? {t: dayjs(moment).format('YYYY-MM-DD HH:mm:ss')} : {}),
  });

/** The avatar of a member without a picture: always the same for the same id. */
export const getAvatarUrl = (id: Id, width: number) =>
  `${DeviceConfig.getAvatarHost()}/beam/${Math.trunc(width * 2)}/${id}?colors=5f5ca2,570878,bdabeb,704396,416D93`;

export const getBadgePictureUrl = (id: Id, width: number, height: number, level: number) =>
  pictureUrl('badges', {id, ...inPixels(width, height), level});

export const getPlatformPictureUrl = (id: Id, width: number, height: number) =>
  pictureUrl('platforms', {id, ...inPixels(width, height)});

/**
 * The picture to share after rating an episode. The address holds the member's token, so only the picture may be
 * shared.
 */
export const getShareImage = (id: Id) =>
  `${DeviceConfig.getServerHost()}/share/image?type=markas&id=${id}&key=${DeviceConfig.getApiKey()}&token=${ApiSdk.user.token}`;
