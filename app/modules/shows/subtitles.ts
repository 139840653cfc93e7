import type {Subtitle} from '#/sdk/subtitles/types';

/** The subtitles in order: the best ones first, then by language. */
export const sorted = (subtitles: readonly Subtitle[] = []): Subtitle[] =>
  [...subtitles].sort(
    (one, other) => other.quality - one.quality || one.language.localeCompare(other.language),
  );

/** By window width: the longest name shown in full, and the letters kept at the end of longer ones. */
const rooms: Partial<Record<number, [whole: number, end: number]>> = {320: [23, 19], 414: [34, 30]};

/** A file's name without its middle: "The ...S02E05.1080p.WEB.VO.srt" keeps the end, in which the files differ. */
export function shortFileName(file: string, windowWidth: number): string {
  const [whole, end] = rooms[windowWidth] ?? [
    Math.floor((30 * windowWidth) / 375),
    Math.floor((26 * windowWidth) / 375),
  ];
  return file.length > whole ? `${file.slice(0, 4)}...${file.slice(-end)}` : file;
}
