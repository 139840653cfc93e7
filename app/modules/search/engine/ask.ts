import {DeviceConfig} from '#/app/services/deviceConfig';
import {fetchOnline, readAnswer} from '#/sdk/core/http';
import {type Document, nameIn} from './documents';
import type {Query} from './queries';

const TIME_LIMIT = 30_000;
const MOST_HITS = 204;

interface Result {
  hits?: {document: Document; text_match: number}[];
}

/** The development service needs no https. */
const addressOf = (host: string) => (host.includes('://') ? host : `https://${host}`);

/** Asks the hosted search engine for everything at once. Gives the documents for each query, the best match first. */
export async function askEngine(queries: Query[]): Promise<Document[][]> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), TIME_LIMIT);
  try {
    const address = `${addressOf(DeviceConfig.getTypeSenseHost())}/multi_search?per_page=${MOST_HITS}`;
    const answer = await fetchOnline(address, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        'X-TYPESENSE-API-KEY': DeviceConfig.getTypeSenseAPIKey(),
      },
      body: JSON.stringify({searches: queries}),
      signal: limit.signal,
    });
    const {results = []} = (await readAnswer(answer)) as {results?: Result[]};
    if (results.length < queries.length) throw new Error('The search engine left out results.');
    return results.map(({hits = []}, index) => {
      const sorted = [...hits].sort((one, other) => other.text_match - one.text_match);
      return exactFirst(
        sorted.map(({document}) => document),
        queries[index]?.q ?? '',
      );
    });
  } finally {
    clearTimeout(timer);
  }
}

/** Sorts the documents first that are called just like the text, in any language, before those that contain it. */
export function exactFirst(documents: Document[], text: string): Document[] {
  const wanted = text.toLowerCase();
  const isExact = (document: Document) =>
    Object.entries(document).some(
      ([field, value]) => /^(title|name)/.test(field) && nameIn(value).toLowerCase() === wanted,
    );
  return [...documents.filter(isExact), ...documents.filter(document => !isExact(document))];
}
