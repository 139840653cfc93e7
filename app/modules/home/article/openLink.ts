import {DeviceConfig} from '#/app/services/deviceConfig';
import {findShow, isOfSite, LinkOpener, partsOf, readIdAndSlug} from '#/app/services/links';
import {NavigationService} from '#/app/services/navigation';
import {handle} from '#/app/store/handle';

const {push} = NavigationService;

/** Returns whether the link has led somewhere, or was found to lead nowhere. */
type Opening = (path: string[], from: string) => boolean | Promise<boolean>;

/** By the part of the path that says what the page is about: "serie" in "/serie/the-tidewater-ledger". */
const openings: Record<string, Opening> = {
  async serie(path) {
    const show = await findShow(path.at(-1));
    if (show) push('ShowPagePage', {showId: show.id, title: show.title});
    return !!show;
  },
  async episode(path) {
    const [slug, code] = path.slice(path.indexOf('episode') + 1);
    if (!slug || !code) return false;
    const answer = await handle('shows').doFetchEpisodeByUrl({url: slug, code});
    if (answer) push('EpisodePagePage', {id: answer.payload.episode.id, title: answer.payload.episode.title});
    return true;
  },
  film(path) {
    const movie = readIdAndSlug(path.at(-1));
    if (movie) push('MoviePagePage', {movieId: movie.id, title: movie.title});
    return !!movie;
  },
  article(path, source) {
    const article = readIdAndSlug(path.at(-1));
    if (article) push('HomeWPPostPage', {refId: article.id, title: article.title, source});
    return !!article;
  },
  async membre(path) {
    const answer = await handle('friends').doFindMember({login: path.at(-1) ?? ''});
    const [member] = answer?.payload.members ?? [];
    if (member) push('MemberPage', {userId: member.id, title: member.login});
    return true;
  },
  personne(path) {
    const person = readIdAndSlug(path.at(-1));
    const name = person?.title.replace(/\s\S/g, letter => letter.toUpperCase());
    if (person) push('ActorPage', {title: name, actor: {person_id: person.id, name}});
    return !!person;
  },
};

/**
 * Opens what an article links to: a page of the app if there is one for it, and otherwise the link. Pages of the web site open
 * with the member signed in, if connected.
 */
export async function openLink(link: string, article: string, connected = true): Promise<void> {
  const page = URL.canParse(link, DeviceConfig.getSiteHost()) && new URL(link, DeviceConfig.getSiteHost());
  const path = page && isOfSite(page) ? partsOf(page.pathname) : [];
  const kind = Object.keys(openings).find(name => path.slice(0, -1).includes(name));
  const isDone = kind && (await openings[kind]?.(path, article));
  if (!isDone) await LinkOpener.openURL(link, connected);
}
