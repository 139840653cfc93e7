import {md5 as digest} from '@noble/hashes/legacy.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';

/** The MD5 digest of a text in lower-case hexadecimal, as the service expects passwords and signatures. */
export const md5 = (text: string) => bytesToHex(digest(utf8ToBytes(text)));
