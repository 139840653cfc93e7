import {hmac} from '@noble/hashes/hmac.js';
import {sha1} from '@noble/hashes/legacy.js';
import {utf8ToBytes} from '@noble/hashes/utils.js';

type Params = Record<string, string>;

/** As OAuth 1.0 wants it, which is stricter than `encodeURIComponent`. */
const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, sign => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

const joined = (params: Params, separator: string, quote = '') =>
  Object.keys(params)
    .sort()
    .map(name => `${encode(name)}=${quote}${encode(params[name] ?? '')}${quote}`)
    .join(separator);

const base64 = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));

/** The header that proves to Twitter which app asks, and for whom. */
export function authorize(url: string, params: Params, secrets: {app: string; token?: string}): string {
  const base = ['POST', encode(url), encode(joined(params, '&'))].join('&');
  const key = `${encode(secrets.app)}&${encode(secrets.token ?? '')}`;
  const oauth_signature = base64(hmac(sha1, utf8ToBytes(key), utf8ToBytes(base)));
  return `OAuth ${joined({...params, oauth_signature}, ', ', '"')}`;
}
