import {keptBytes, keptFile} from '#/app/platform/files';
import type {PlayerTrack} from './tracks';

/** Without accents, and joined: "Épisode 12" becomes "Episode_12". */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[ -]/g, '_');

/** What a track's file is called. It stays the same, so that a file is found again after an update. */
export function fileNameOf({author, title, url = ''}: PlayerTrack): string {
  const stem = plain(author || title || 'home_vostrel');
  const tail = plain(url.split(/[\\/]/).at(-1) ?? '');
  return `${`${stem}_${tail}`.toLowerCase().replace(/[^a-z0-9]/g, '_')}.mp3`;
}

const fileOf = (track: PlayerTrack) => keptFile(fileNameOf(track));

/** Podcasts on the phone, to be heard without a connection: the player takes the file if there is one. */
export const downloads = {
  find: (track: PlayerTrack) => (track.url ? fileOf(track).address() : null),
  /** Rejects when it fails or is aborted. */
  add: (track: PlayerTrack, onProgress?: (share: number) => void, signal?: AbortSignal) =>
    fileOf(track).download(track.url ?? '', onProgress, signal),
  remove: (track: PlayerTrack) => fileOf(track).remove(),
  /** What they all take up, in bytes. */
  getSize: keptBytes,
};
