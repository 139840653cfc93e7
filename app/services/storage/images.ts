import {inParis} from '#/app/i18n/dates';
import {cacheFolder} from '#/app/platform/files';
import {md5} from '../md5';
import {moment} from './prompts';

/** Pictures that the photo picker downloaded. */
const images = cacheFolder('Images');
const emptied = moment('@TL_IMAGE_CACHE_DATE');
const KEPT_FOR_HOURS = 72;
