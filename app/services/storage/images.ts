import {inParis} from '#/app/i18n/dates';
import {cacheFolder} from '#/app/platform/files';
import {md5} from '#/sdk/core/md5';
import {moment} from './prompts';

/** Pictures that the photo picker downloaded, each named after its address. */
const images = cacheFolder('Images');
const emptied = moment('@TL_IMAGE_CACHE_DATE');
const KEPT_FOR_HOURS = 72;

export function emptyImageCache() {
  if (!images.exists()) return;
  emptied.set();
  images.remove();
}

/** Empties the cache of pictures if that is long ago. Called at each start of the app. */
export function emptyOldImageCache() {
  const last = emptied.get();
  if (!last || inParis().diff(last, 'hour', true) >= KEPT_FOR_HOURS) emptyImageCache();
}

export const removeImageFileFromCache = (address: string) => images.removeFile(`${md5(address)}.jpg`);
