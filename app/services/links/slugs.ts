import {capitalize} from '../format';

/** The parts of a path, readable. */
export const partsOf = (path: string): string[] => path.split('/').filter(Boolean).map(decoded);

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** What an address of the web site says of a title: "Wolf summer" for "wolf-summer". */
const titleOfSlug = (slug: string) => capitalize(slug.replaceAll('-', ' '));

/** Reads the end of most addresses: "424-wolf-summer". */
export function readIdAndSlug(text = ''): {id: number; title: string} | undefined {
  const [, id, slug = ''] = /^(\d+)-(.+)$/.exec(text) ?? [];
  return id ? {id: Number(id), title: titleOfSlug(slug)} : undefined;
}
