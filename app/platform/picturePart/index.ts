import {File} from 'expo-file-system';
import type {PicturePart} from './types';

async function read(address: string): Promise<Uint8Array> {
  if (!/^https?:/.test(address)) return new File(address).bytes();
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`The picture could not be read: ${answer.status}`);
  return new Uint8Array(await answer.arrayBuffer());
}

/**
 * Workaround until Expo's `fetch`, which phones use, takes `{uri}` like React Native's: it asks for the bytes itself.
 */
export const picturePart: PicturePart = async (address, name) => {
  const bytes = await read(address);
  return {name, type: 'image/jpg', bytes: async () => bytes} as unknown as Blob;
};
