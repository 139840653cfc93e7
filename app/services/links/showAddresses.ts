import {DeviceConfig} from '../deviceConfig';
import {ShowSlugTable} from './showSlugTable';

/** A show as addresses of the web site name it. */
export interface ShowAddress {
  id: number;
  /** The slug. */
  url: string;
  title: string;
}
type BySlug = Map<string, ShowAddress>;

/** The site's list has tens of thousands of rows, so it is parsed when the first link needs it. */
let unread: Iterable<ShowAddress> | null = ShowSlugTable;
let known: BySlug = new Map();
let hasList = false;

function getKnown(): BySlug {
  if (unread) known = bySlug(unread);
  unread = null;
  return known;
}

/** Of two shows with the same slug, the first counts. */
function bySlug(shows: Iterable<ShowAddress>): BySlug {
  const found: BySlug = new Map();
  for (const show of shows) if (!found.has(show.url)) found.set(show.url, show);
  return found;
}

/** A field in quotes may hold commas, and quotes twice. */
const fieldsOf = (line: string): string[] =>
  line.includes('"')
    ? Array.from(line.matchAll(/(?:"((?:[^"]|"")*)"|([^,]*))(?:,|$)/g), ([, quoted, plain = '']) =>
        quoted === undefined ? plain : quoted.replaceAll('""', '"'),
      )
    : line.split(',');

const BREAK = /\r?\n/;

/** The login page of a hotel's network, for example, has no such columns. */
function isShowList(text: string): boolean {
  const [head = '', first = ''] = text.split(BREAK, 2);
  const names = fieldsOf(head);
  return names.includes('id') && names.includes('url') && first !== '';
}

function* readShows(text: string): Generator<ShowAddress> {
  const [head = '', ...lines] = text.split(BREAK);
  const names = fieldsOf(head);
  const id = names.indexOf('id');
  const url = names.indexOf('url');
  const title = names.indexOf('title');
  for (const line of lines) {
    const fields = fieldsOf(line);
    if (fields[url]) yield {id: Number(fields[id]), url: fields[url], title: fields[title] ?? ''};
  }
}

async function load(): Promise<void> {
  try {
    const answer = await fetch(`${DeviceConfig.getSiteHost()}/data/cache/urls.csv`);
    const text = answer.ok ? await answer.text() : '';
    if (!isShowList(text)) return;
    unread = readShows(text);
    hasList = true;
  } catch {
    // The next link that needs it asks again.
  }
}

let underWay: Promise<void> | null = null;

/** Loads the web site's list of shows. Until then, only some well-known ones are known. */
export function loadShowAddresses(): Promise<void> {
  underWay ??= load().finally(() => {
    underWay = null;
  });
  return underWay;
}

/** The show behind the last part of its address. */
export const getShowAddress = (slug = ''): ShowAddress | undefined =>
  getKnown().get(slug.replace(/\?.*/s, ''));

/**
 * Finds the show behind the last part of its address. Waits for the list if necessary: the link that starts the app
 * comes first.
 */
export async function findShow(slug: string | undefined): Promise<ShowAddress | undefined> {
  if (!hasList && !getShowAddress(slug)) await loadShowAddresses();
  return getShowAddress(slug);
}
