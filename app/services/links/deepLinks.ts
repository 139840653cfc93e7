import {getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {platformKind} from '#/app/platform/kind';
import {ApiSdk} from '#/sdk';
import {ConnectivityMonitor} from '../connectivity';
import {DeviceConfig} from '../deviceConfig';
import {events} from '../events';
import {capitalize} from '../format';
import {NavigationService} from '../navigation';
import {isFillingForm} from '../typing';
import {openOutside} from './opener';
import {findScreen, type Named, type PageKind} from './pages';
import {partsOf} from './slugs';

const {navigate} = NavigationService;

/** A link into the app: an address of the web site, or one of the app's own, like "tellvantis://agenda". */
interface Link {
  /** "serie", "the-tidewater-ledger" */
  path: string[];
  query: URLSearchParams;
  isOfSite: boolean;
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

/** Opens a page of the web site. It is pushed, so that back returns to where the member was. */
const open = (kind: PageKind) => async (link: Link) => {
  const said = fromQuery(link) ?? fromPath(link);
  const screen = await findScreen(kind, link.path, 'deeplink', said);
  // The member may have begun to type meanwhile.
  if (screen) return !isFillingForm() && NavigationService.open(screen);
  if (ConnectivityMonitor.isOffline()) showAlert({title: getString('Modal.connection.text')});
};

/** Members are opened by their id alone. */
const openMember = (link: Link) => fromQuery(link) && open('membre')(link);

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

  serie: open('serie'),
  show: open('serie'),
  episode: open('episode'),
  film: open('film'),
  movie: open('film'),
  article: open('article'),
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

/**
 * Opens the screen for a link. Other links open outside the app with `openOtherwise`. Gives false if that would close
 * what the member is typing.
 */
export async function openAppLink(link: string, openOtherwise = false): Promise<boolean> {
  const known = read(link);
  const first = known?.path[0] ?? '';
  if (known && Object.hasOwn(openings, first)) return (await openings[first]?.(known)) !== false;
  if (openOtherwise) await openOutside(link);
  return true;
}

/** Whether a link is one of the app's or the web site's. Phones also tell those by which other apps come back. */
export const isAppLink = (link: string): boolean => read(link) !== undefined;

/** The id of the member for whom the link is, if it has one: several accounts may share the device. */
export const getRelatedUser = (link: string): number | null =>
  Number(read(link)?.query.get('relatedUser')) || null;
