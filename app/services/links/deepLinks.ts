import {getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {platformKind} from '#/app/platform/kind';
import {ApiSdk} from '#/sdk';
import {foundEpisode} from '#/sdk/shows/schema';
import {DeviceConfig} from '../deviceConfig';
import {events} from '../events';
import {capitalize} from '../format';
import {ErrorLogger} from '../logger';
import {NavigationService} from '../navigation';
import {isTypedOverTabs} from '../typing';
import {openOutside} from './opener';
import {findShow} from './showAddresses';
import {partsOf, readIdAndSlug, titleOfSlug} from './slugs';

const {navigate, push} = NavigationService;

/** A link into the app: an address of the web site, or one of the app's own, like "tellvantis://agenda". */
interface Link {
  /** "serie", "the-tidewater-ledger" */
  path: string[];
  query: URLSearchParams;
  isOfSite: boolean;
}

/** What a link says about the title that it leads to. */
interface Named {
  id: number;
  title: string;
}

/** Nothing when the link leads elsewhere. */
function read(link: string): Link | undefined {
  const site = new URL(DeviceConfig.getSiteHost());
  if (!URL.canParse(link, site.href)) return;
  const {protocol, host, pathname, searchParams: query} = new URL(link, site.href);
  const isOfSite = host === site.host;
  if (!isOfSite && protocol !== 'tellvantis:') return;
  const path = isOfSite ? pathname : `${host}/${pathname}`;
  return {path: partsOf(path), query, isOfSite};
}

/** "serie/…?id=12&title=Saint Corvin", or "serie/id=12&title=Saint Corvin" */
function fromQuery({path, query}: Link): Named | undefined {
  const said = query.has('id') ? query : new URLSearchParams(path.at(-1));
  const id = Number(said.get('id'));
  const title = said.get('title');
  return id && title ? {id, title} : undefined;
}

/** "serie/12/saint Corvin", which the site writes for Android alone. */
function fromPath({path: [, id = '', title], isOfSite}: Link): Named | undefined {
  if (platformKind !== 'android' || !isOfSite || !title || !/^\d+$/.test(id)) return;
  return {id: Number(id), title: capitalize(title)};
}

/** "film/424-wolf-summer" */
const fromIdAndSlug = ({path}: Link): Named | undefined => readIdAndSlug(path.at(-1));

/** "serie/saint-corvin" */
async function fromSlug({path}: Link): Promise<Named | undefined> {
  const show = await findShow(path.at(-1));
  return show && {id: show.id, title: titleOfSlug(show.url)};
}

/** "episode/saint-corvin/S02E03" */
async function fromCode({path: [, slug, code]}: Link): Promise<Named | undefined> {
  if (!slug || !code) return;
  try {
    const query = {url: slug, number: code};
    return (await ApiSdk.api.get('episodes/search', query, {episode: foundEpisode()})).episode;
  } catch (error) {
    ErrorLogger.info(`No episode for a link: ${error instanceof Error ? error.message : error}`);
  }
}

type Reading = (link: Link) => Named | undefined | Promise<Named | undefined>;

/**
 * Opens the title that the first successful request finds. It is pushed, so that back returns to where the member was.
 */
const named = (readings: Reading[], open: (found: Named) => void) => async (link: Link) => {
  for (const reading of readings) {
    const found = await reading(link);
    // The member may have begun to type meanwhile.
    if (found) return !isTypedOverTabs() && open(found);
  }
};

const openShow = named([fromQuery, fromPath, fromSlug], ({id, title}) =>
  push('ShowPagePage', {showId: id, title}),
);
const openMovie = named([fromQuery, fromPath, fromIdAndSlug], ({id, title}) =>
  push('MoviePagePage', {movieId: id, title}),
);
const openMember = named([fromQuery], ({id, title}) => push('MemberPage', {userId: id, title}));

/** "series/svod-netflix/svod-disney-plus" */
function openCatalogue({path}: Link) {
  const platforms = path.flatMap(part => part.split(/svod-(.*)/s)[1]?.replace('-', ' ') ?? []);
  navigate('SearchListPage');
  navigate('FilterSearchPage', {platforms});
}

/** By the first part of the path. On Android, a page of the web site must also be declared in `app.config.ts`. */
const openings: Record<string, (link: Link) => unknown> = {
  feed: () => navigate('HomePage'),
  agenda: () => navigate('AgendaPage'),
  episodes: () => navigate('EpisodesListPage'),
  notifications: () => navigate('NotificationsPage'),
  profile: () => navigate('ProfilePage'),
  settings() {
    navigate('ProfilePage');
    navigate('FilterProfilePage');
  },

  serie: openShow,
  show: openShow,
  episode: named([fromQuery, fromPath, fromCode], ({id, title}) => push('EpisodePagePage', {id, title})),
  film: openMovie,
  movie: openMovie,
  article: named([fromQuery, fromPath, fromIdAndSlug], ({id, title}) =>
    push('HomeWPPostPage', {refId: id, title, source: 'deeplink'}),
  ),
  membre: openMember,
  member: openMember,
  annuaire: openCatalogue,
  series: openCatalogue,

  badge({path}) {
    const id = Number(path[1]);
    const {userId} = ApiSdk.user;
    if (id && userId) events.emit('displayBadge', {id, userId});
  },
  'no-popcorn': () => showAlert({title: getString('Modal.popcorn.title')}),
};

export const DeepLinkHandler = {
  /**
   * Opens the screen for a link. Other links open outside the app with `openOtherwise`. Gives false if that would close
   * what the member is typing.
   */
  async initialize(link: string, openOtherwise = false): Promise<boolean> {
    const known = read(link);
    const first = known?.path[0] ?? '';
    if (known && Object.hasOwn(openings, first)) return (await openings[first]?.(known)) !== false;
    if (openOtherwise) await openOutside(link);
    return true;
  },
};

/** The id of the member for whom the link is, if it has one: several accounts may share the device. */
export const getRelatedUser = (link: string): number | null =>
  Number(read(link)?.query.get('relatedUser')) || null;
