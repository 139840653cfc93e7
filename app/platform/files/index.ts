import {Directory, File, Paths} from 'expo-file-system';
import {shareAsync} from 'expo-sharing';
import {fileName} from './fileName';
import type {Files} from './types';

export type * from './types';

export const usedBytes: Files['usedBytes'] = () => (Paths.document.size ?? 0) + (Paths.cache.size ?? 0);

const download = (address: string, name: string) =>
  File.downloadFileAsync(address, new File(Paths.cache, fileName(name)), {idempotent: true});

export const cacheFolder: Files['cacheFolder'] = name => {
  const folder = new Directory(Paths.cache, name);
  return {
    exists: () => folder.exists,
    remove: () => folder.delete(),
    removeFile(of) {
      const file = new File(folder, fileName(of));
      if (file.exists) file.delete();
    },
  };
};

export const keptFile: Files['keptFile'] = name => {
  const file = new File(Paths.document, fileName(name));
  return {
    address: () => (file.exists ? file.uri : null),
    async download(from, onProgress, signal) {
      // A part of it must not pass for all.
      const coming = new File(Paths.cache, fileName(name));
      try {
        await File.downloadFileAsync(from, coming, {
          idempotent: true,
          signal,
          onProgress: ({bytesWritten, totalBytes}) =>
            totalBytes > 0 && onProgress?.(bytesWritten / totalBytes),
        });
        await coming.move(file, {overwrite: true});
      } catch (error) {
        if (coming.exists) coming.delete();
        throw error;
      }
    },
    remove: () => file.exists && file.delete(),
  };
};

export const keptBytes: Files['keptBytes'] = () =>
  Paths.document.list().reduce((sum, entry) => sum + (entry instanceof File ? (entry.size ?? 0) : 0), 0);

export const sharePicture: Files['sharePicture'] = async (address, name) => {
  const picture = await download(address, name);
  await shareAsync(picture.uri);
};

export const save: Files['save'] = async (address, name) => {
  // The member picks the place, so no version of Android asks for a permission.
  const folder = await Directory.pickDirectoryAsync().catch(() => null);
  if (!folder) return false;
  const file = await download(address, name);
  // Of another type, Android would add an ending to the name: "….srt.txt".
  folder.createFile(fileName(name), 'application/octet-stream').write(await file.bytes());
  file.delete();
  return true;
};
