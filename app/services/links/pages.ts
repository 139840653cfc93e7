import {ApiSdk} from '#/sdk';
import {list} from '#/sdk/core/schema';
import {member} from '#/sdk/members/schema';
import {foundEpisode} from '#/sdk/shows/schema';
import {ErrorLogger} from '../logger';
import type {Destination} from '../routes';
import {findShow} from './showAddresses';
import {readIdAndSlug} from './slugs';

/** Whoever or whatever a page is about, as far as its address says it. */
export interface Named {
  id: number;
  title: string;
}
/** A page of the web site, by the part of its path that says what it is about: "serie" in "/serie/saint-corvin". */
export type PageKind = 'serie' | 'episode' | 'film' | 'article' | 'membre' | 'personne';

const screens: Record<PageKind, (of: Named, source: string) => Destination> = {
  serie: ({id, title}) => ['ShowPagePage', {showId: id, title}],
  episode: ({id, title}) => ['EpisodePagePage', {id, title}],
  film: ({id, title}) => ['MoviePagePage', {movieId: id, title}],
  article: ({id, title}, source) => ['HomeWPPostPage', {refId: id, title, source}],
  membre: ({id, title}) => ['MemberPage', {userId: id, title}],
  personne({id, title}) {
    const name = title.replace(/\s\S/g, letter => letter.toUpperCase());
    return ['ActorPage', {title: name, actor: {person_id: id, name}}];
  },
};

/** Nothing for an address that isn't of such a page, and null for one that the service doesn't find. */
type Found = Named | null | undefined;

async function ask(request: Promise<Found>): Promise<Found> {
  try {
    return (await request) ?? null;
  } catch (error) {
    ErrorLogger.info(`Nothing found for a link: ${error instanceof Error ? error.message : error}`);
    return null;
  }
}

function findEpisode(url?: string, number?: string) {
  if (!url || !number) return;
  const answer = ApiSdk.api.get('episodes/search', {url, number}, {episode: foundEpisode()});
  return ask(answer.then(({episode}) => episode));
}

function findMember(login?: string) {
  const answer = ApiSdk.api.get('members/search', {login, limit: 1}, {users: list(member())([])});
  return ask(answer.then(({users: [found]}) => found && {id: found.id, title: found.login}));
}

const findings: Record<PageKind, (path: string[]) => Found | Promise<Found>> = {
  serie: path => findShow(path.at(-1)),
  episode: path => findEpisode(...path.slice(path.indexOf('episode') + 1)),
  film: path => readIdAndSlug(path.at(-1)),
  article: path => readIdAndSlug(path.at(-1)),
  membre: path => findMember(path.at(-1)),
  personne: path => readIdAndSlug(path.at(-1)),
};

/** The kind of page that a path leads to, if the app has a screen for it. */
export const kindOf = (path: string[]): PageKind | undefined =>
  (Object.keys(screens) as PageKind[]).find(kind => path.slice(0, -1).includes(kind));

/**
 * Finds the screen for a page of the web site, and its params. What a link itself says of the page needn't be looked
 * up. Gives nothing for an address that isn't of such a page, and null for one that the service doesn't find.
 */
export async function findScreen(
  kind: PageKind,
  path: string[],
  source: string,
  said?: Named,
): Promise<Destination | null | undefined> {
  const found = said ?? (await findings[kind](path));
  return found && screens[kind](found, source);
}
