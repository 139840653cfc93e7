import {fakePhone} from '../fakePhone';
import {fileName} from './fileName';
import type {Files} from './types';

export type * from './types';

/** Stands for a folder, since a browser keeps none for us. */
export const cacheFolder: Files['cacheFolder'] = () => ({
  exists: () => false,
  remove: () => undefined,
  removeFile: () => undefined,
});

const kept = new Map<string, {address: string; size: number}>();

/** Keeps a file of the web until the page closes. */
export const keptFile: Files['keptFile'] = name => ({
  address: () => kept.get(name)?.address ?? null,
  async download(from, onProgress, signal) {
    const answer = await fetch(from, {signal});
    if (!answer.ok) throw new Error(`The file could not be read: ${answer.status}`);
    const file = await answer.blob();
    kept.set(name, {address: URL.createObjectURL(file), size: file.size});
    onProgress?.(1);
  },
  remove: () => void kept.delete(name),
});

export const keptBytes: Files['keptBytes'] = () => [...kept.values()].reduce((sum, {size}) => sum + size, 0);

export const sharePicture: Files['sharePicture'] = async address => {
  fakePhone.recorded.shared.push(address);
};

export const save: Files['save'] = async (address, name) => {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`The file could not be read: ${answer.status}`);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await answer.blob());
  link.download = fileName(name);
  link.click();
  URL.revokeObjectURL(link.href);
  return true;
};

/** Always 0: the browser doesn't say how much room the app takes. */
export const usedBytes: Files['usedBytes'] = () => 0;
