import {hmac} from '@noble/hashes/hmac.js';
import {sha1} from '@noble/hashes/legacy.js';
import {utf8ToBytes} from '@noble/hashes/utils.js';
import {PixelRatio} from 'react-native';
import {DeviceConfig} from '../deviceConfig';

/** What the image server makes of a picture. */
export interface PictureWish {
  /** An address, or the name of a file that lies on the image server. */
  src: string;
  /** In pixels. */
  width: number;
  height: number;
  /** False for a file's name. */
  encodeURL?: boolean;
  server?: string;
  flipHorizontal?: boolean;
  flipVertical?: boolean;
  trim?: boolean;
  /** Fits into the box instead of filling it. */
  fitIn?: boolean;
  manualCrop?: {left: number; top: number; right: number; bottom: number} | false;
  horizontalAlign?: string | null;
  verticalAlign?: string | null;
  /** The server chooses what the cut keeps. */
  smart?: boolean;
  /** By name, in the order in which they are applied; true is a filter without arguments. */
  filters?: Record<string, unknown>;
}

/** What to ask of the image server for a picture that is drawn at this size, in points. */
export function getThumborParams(src: string | null | undefined, width: number, height: number) {
  const ofServer = `${DeviceConfig.getImageServerHost()}/`;
  const isOnServer = src?.startsWith(ofServer) ?? false;
  // Large pictures on tablets need fewer pixels, since they are seen from further away.
  const scale = DeviceConfig.isTablet() && width > 256 ? PixelRatio.get() / 1.5 : PixelRatio.get();
  return {
    src: (isOnServer ? src?.split('/').at(-1) : src) ?? '',
    width: Math.trunc(width * scale),
    height: Math.trunc(height * scale),
    encodeURL: !isOnServer,
  };
}

/** Prepared with the key once, which takes as long as signing a path. */
let signer: ReturnType<typeof hmac.create> | undefined;

/** The address of a picture on the image server, which requires a signature of the path. */
export function thumborURL({server = DeviceConfig.getImageServerHost(), ...wish}: PictureWish): string {
  const path = pathOf(wish);
  signer ??= hmac.create(sha1, utf8ToBytes(DeviceConfig.getImageSigningKey()));
  const digest = signer.clone().update(utf8ToBytes(path)).digest();
  const signature = btoa(String.fromCharCode(...digest))
    .replaceAll('+', '-')
    .replaceAll('/', '_');
  return `${server}/${signature}/${path}`;
}

function pathOf(wish: PictureWish): string {
  const {src, width, height, manualCrop, smart = true, encodeURL = true, filters = {}} = wish;
  const applied = Object.entries(filters).map(([name, value]) => `:${name}(${argumentOf(value)})`);
  const steps = [
    wish.trim && 'trim',
    manualCrop && `${manualCrop.left}x${manualCrop.top}:${manualCrop.right}x${manualCrop.bottom}`,
    wish.fitIn && 'fit-in',
    `${wish.flipHorizontal ? '-' : ''}${Math.trunc(width)}x${wish.flipVertical ? '-' : ''}${Math.trunc(height)}`,
    wish.horizontalAlign,
    wish.verticalAlign,
    smart && 'smart',
    applied.length > 0 && `filters${applied.join('')}`,
  ].filter(Boolean);
  return `${steps.join('/')}/${encodeURL ? encodeURIComponent(src) : src}`;
}

const argumentOf = (value: unknown) => (value === true ? '' : Array.isArray(value) ? value.join(',') : value);

const signed = new Map<string, string>();
const MOST_SIGNED = 5000;

/** A picture at its size, or a small preview of it. Signing is slow, so results are cached. */
export function signedPicture(src: string, width: number, height: number, isPreview = false): string {
  const name = `${width} ${height} ${isPreview} ${src}`;
  const before = signed.get(name);
  if (before) return before;
  const wish = getThumborParams(src, width, height);
  const address = thumborURL(isPreview ? {...wish, width: width / 2, height: height / 2} : wish);
  if (signed.size === MOST_SIGNED) signed.clear();
  signed.set(name, address);
  return address;
}
