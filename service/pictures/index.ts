/*
 * Answers requests for pictures. A route takes the request's address, or one built from it, to
 * `pictureAt`, which reads a kind, an id and a size from it and lets the matching entry of
 * `PICTURES` look up the world's data and draw. Drawings are SVG markup in a space 600 high, whose
 * width follows the proportions of the wanted box; `develop` wraps the markup and `photograph`
 * turns it into a file. The routes for faces and share cards skip the lookup by kind and go
 * straight to `develop`. The one state kept here is `failed`, which remembers per world which
 * pictures have already been refused once.
 */
import {createHmac} from 'node:crypto';
import {Hono} from 'hono';
import settings from '../../config/production.config.json';
import type {Env} from '../hosts/env';
import {Refusal} from '../route';
import type {Portrait, StoredMovie, StoredPerson, StoredShow, World} from '../world';
import {ratingOf} from '../world/marks';
import {type ArtOf, drawBackdrop, drawPoster, drawShareCard, drawStill} from './art';
import {drawBadge, drawFace, drawPlatform, drawRadio} from './emblems';
import {drawPortrait} from './people';
import {photograph} from './photograph';

/**
 * What `pictureAt` has read from an address. A missing id arrives as 0, and one that is no number
 * as NaN.
 */
interface Wanted {
  id: number;
  query: URLSearchParams;
  /** For a height of 600. */
  width: number;
}

/** A platform whose logo nobody has drawn yet. */
const WITHOUT_LOGO = 14;

/** SVG markup, or a picture that a member uploaded. */
type Picture = string | Blob | false | null | undefined;

/**
 * The drawing for each kind, by the name in the address. Any falsy result becomes a 404 in
 * `pictureAt`, so entries may pass on a failed lookup as it is.
 */
const PICTURES: Record<string, (world: World, wanted: Wanted) => Picture> = {
  shows: ({shows}, {id, query, width}) => {
    const show = shows.get(id);
    if (!show) return null;
    const number = galleryNumber(query);
    // Wider than square means a backdrop, as does any picked number. The number is still text
    // here, so "0" counts as well.
    if (width > 600 || number) return drawBackdrop(artOfShow(show), width, number);
    // Without a poster in the facts the answer is a 404, while the backdrop above needs no such
    // fact.
    return show.facts.images?.poster && drawPoster(artOfShow(show), width);
  },
  seasons: ({shows}, {query, width}) => {
    const show = shows.get(Number(query.get('show_id')));
    return show && drawPoster(artOfShow(show), width, `Season ${query.get('season')}`);
  },
  episodes: ({episodes}, {id, width}) => {
    const episode = episodes.get(id);
    return episode && drawStill(artOfShow(episode.show), width, id);
  },
  movies: ({movies}, {id, width}) => {
    const movie = movies.get(id);
    if (!movie) return null;
    if (width > 600) return drawBackdrop(artOfMovie(movie), width);
    return movie.facts.poster && drawPoster(artOfMovie(movie), width);
  },
  characters: (world, {id, width}) => {
    const titles = [...world.shows.values(), ...world.movies.values()];
    // Cast ids are turned into numbers before the comparison, since `id` is a number and `===`
    // converts nothing.
    const character = titles.flatMap(({cast}) => cast).find(each => Number(each.id) === id);
    const person = world.persons.get(Number(character?.person_id));
    return person && portraitOf(person, world, width);
  },
  persons: (world, {id, width}) => {
    const person = world.persons.get(id);
    return person && portraitOf(person, world, width);
  },
  members: ({members}, {id, width}) => {
    const member = members.get(id);
    // Ids such as 3, 7 and 11 get a backdrop in place of a face. A member who is not found has no
    // avatar, so nothing is drawn.
    return sentOr(member?.avatar, () =>
      id % 4 === 3 ? drawBackdrop(anyArt(id), width) : drawPortrait({id, name: member?.login ?? ''}, width),
    );
  },
  banners: ({members}, {id, width}) =>
    sentOr(members.get(id)?.banner, () => drawBackdrop(anyArt(id + 1), width)),
  posts: (_, {id, width}) => drawBackdrop(anyArt(id), width),
  radio: drawRadio,
  videos: (world, {query, width}) => {
    const slug = query.get('slug') ?? '';
    // Shows are asked before movies, and only shows have a second trailer to compare. A slug that
    // matches neither gets art by its first character: "a" is 97, and 97 % 5 = 2 picks
    // documentary.
    const isTrailer = ({facts}: StoredShow | StoredMovie) => facts.trailer === slug;
    const show = [...world.shows.values()].find(each => isTrailer(each) || each.facts.next_trailer === slug);
    const movie = [...world.movies.values()].find(isTrailer);
    return drawBackdrop(
      (show && artOfShow(show)) ?? (movie && artOfMovie(movie)) ?? anyArt(slug.charCodeAt(0)),
      width,
    );
  },
  badges: (_, {id, query, width}) => drawBadge({id, level: Number(query.get('level') ?? 1)}, width),
  platforms: ({platforms}, {id, width}) => {
    const platform = platforms.get(id);
    return platform && id !== WITHOUT_LOGO && drawPlatform(platform, width);
  },
};

const artOfShow = ({id, title, facts}: StoredShow): ArtOf => ({
  id,
  title,
  genres: Object.keys(facts.genres ?? {}),
});
/**
 * The negated id keeps movie 5 and show 5 from handing the same id to the drawing.
 */
const artOfMovie = ({id, title, facts}: StoredMovie): ArtOf => ({id: -id, title, genres: facts.genres ?? []});
/**
 * Art for what has no title of its own. The genre goes by the remainder: id 7 gives index 2,
 * documentary. A remainder outside the list, from a negative id or NaN, gives an empty genre.
 */
const anyArt = (id: number): ArtOf => ({
  id,
  title: '',
  genres: [['drama', 'scifi', 'documentary', 'comedy', 'romance'][id % 5] ?? ''],
});

/**
 * The age is in years of 365.25 days, counted to the world's clock. Without a readable birthday it
 * stays undefined, so that `bust` uses its default.
 */
function portraitOf({id, country, facts}: StoredPerson, world: World, width: number): string {
  const born = facts.birthday ? Date.parse(facts.birthday) : Number.NaN;
  const age = Number.isNaN(born) ? undefined : (world.now() - born) / 31_557_600_000;
  return drawPortrait({id, name: facts.name ?? '', country, age}, width);
}

/**
 * Draws only for the mark 'drawn'. An upload passes through untouched, and undefined stays
 * undefined and so ends as a 404.
 */
function sentOr(portrait: Portrait | undefined, draw: () => string): Picture {
  return portrait === 'drawn' ? draw() : portrait;
}

/** "show" stands for the show's main picture. */
const galleryNumber = (query: URLSearchParams) => /^\d+$/.exec(query.get('picked') ?? '')?.[0];

/** Of the three hosts of videos: `/youtube/vi/SLUG/hqdefault.jpg`. */
const PREVIEW = /^\/(?:youtube\/vi|dailymotion\/thumbnail\/video|video)\/([^/]+)/;

const RADIO = '/logo_carre_bleu_1400.jpg';

/** Answers all addresses of pictures: those of the API, the web site, the static host and the hosts of videos. */
async function pictureAt(
  world: World,
  {pathname, searchParams: query}: URL,
  box = sizeIn(query),
): Promise<Response> {
  const [, slug] = PREVIEW.exec(pathname) ?? [];
  // Only the path and query of the new address are read; nothing is fetched. The box must be
  // handed on because the new address no longer carries the size.
  if (slug) return pictureAt(world, new URL(`http://service/pictures/videos?slug=${slug}`), box);
  if (pathname.endsWith(RADIO)) return pictureAt(world, new URL('http://service/pictures/radio'), box);
  // With `/platforms/12.jpg` the file gives id 12 and the part before it the kind. With
  // `/pictures/shows?id=1` the last part is the kind.
  const [, file] = /(\d+)\.jpg$/.exec(pathname) ?? [];
  // Here the part before the file is a language, so the kind can't be read from it.
  const kind = pathname.startsWith('/images/films/')
    ? 'movies'
    : (pathname.split('/').at(file ? -2 : -1) ?? '');
  // A box of 100 by 150 gives 400, the default 640 by 360 about 1067. The limits keep extreme
  // shapes within what the drawings are asked to fill.
  const width = Math.min(Math.max((600 * box.width) / box.height, 150), 3000);
  const picture = PICTURES[kind]?.(world, {id: Number(file ?? query.get('id')), query, width});
  if (!picture) throw new Refusal(404, 'There is no such picture.', 404);
  // Uploads are sent as they are, whatever size was asked for.
  if (typeof picture !== 'string') return new Response(picture);
  return develop(picture, width, box, kind === 'badges' ? 'png' : 'jpeg');
}

function sizeIn(query: URLSearchParams) {
  // `||` rather than `??`, so that 0 and NaN fall back as well as a missing size.
  return {width: Number(query.get('width')) || 640, height: Number(query.get('height')) || 360};
}

/**
 * The `viewBox` keeps the drawing's own units while width and height set the size in pixels, so
 * drawings needn't know the final size.
 */
function develop(markup: string, width: number, box: {width: number; height: number}, type?: 'png' | 'jpeg') {
  const size = `viewBox="0 0 ${width} 600" width="${box.width}" height="${box.height}"`;
  return photograph(`<svg xmlns="http://www.w3.org/2000/svg" ${size}>${markup}</svg>`, type);
}

/** Pictures whose ids end with these digits are slow, or fail the first time. */
const SLOW = 31;
const FAILS_ONCE = 67;
/**
 * Weak keys let a world's set go together with the world.
 */
const failed = new WeakMap<World, Set<string>>();

export const pictures = new Hono<Env>()
  .get('/pictures/:kind', async ({req, var: {world}}) => {
    // Only this route delays or fails. The others call `pictureAt` directly, so a resized picture
    // with such an id comes at once.
    const digits = Number(req.query('id')) % 100;
    if (digits === SLOW) await new Promise(resolve => setTimeout(resolve, 1500));
    if (digits === FAILS_ONCE) {
      const before = failed.get(world) ?? new Set();
      failed.set(world, before);
      // The size is not part of the name: after one failure the picture comes in any size.
      const name = `${req.param('kind')} ${req.query('id')}`;
      if (!before.has(name)) {
        before.add(name);
        throw new Refusal(503, 'This picture comes at the second try.', 503);
      }
    }
    return pictureAt(world, new URL(req.url));
  })
  .get('/images/films/backdrops/:language/:file', c => pictureAt(c.var.world, new URL(c.req.url)))
  .get('/youtube/vi/*', c => pictureAt(c.var.world, new URL(c.req.url)))
  .get('/dailymotion/thumbnail/video/*', c => pictureAt(c.var.world, new URL(c.req.url)))
  .get('/video/:slug/thumbnails/*', c => pictureAt(c.var.world, new URL(c.req.url)))
  .get('/platforms/:file{\\d+\\.jpg}', c =>
    pictureAt(c.var.world, new URL(c.req.url), {width: 200, height: 200}),
  )
  .get('/beam/:size/:id', ({req}) => {
    const size = Number(req.param('size'));
    // Keeps word characters only, so "ff0000" and "#ff0000" both end as "#ff0000".
    const colours = (req.query('colors') ?? '').split(',').map(colour => `#${colour.replace(/\W/g, '')}`);
    return develop(drawFace(req.param('id'), colours), 600, {width: size, height: size});
  })
  .get('/share/image', ({req, var: {world}}) => {
    // An unknown token leads to member 0, so no member may have that id.
    const member = world.members.get(world.tokens.get(req.query('token') ?? '') ?? 0);
    if (!member) throw new Refusal(2001, 'Invalid token.');
    const episode = world.episodes.get(Number(req.query('id')));
    if (!episode) throw new Refusal(404, 'There is no such episode.', 404);
    const {show, season, episode: number, title} = episode;
    const stars = ratingOf(member, 'episode', episode.id);
    return develop(drawShareCard(artOfShow(show), `S${season} E${number}  ${title}`, stars), 600, {
      width: 1080,
      height: 1080,
    });
  })
  /** The image server: resizes any picture if the address is signed. */
  .get('/resized/*', ({req, var: {world}}) => {
    // `pathname` is still percent-encoded, and the signature is made over that form. Decoding
    // before the check would make the signatures differ.
    const [, signature, path = ''] = /^\/resized\/([^/]+)\/(.+)$/.exec(new URL(req.url).pathname) ?? [];
    // The signed path includes the size, so a changed size is refused too. An address that doesn't
    // fit the pattern has no signature and also ends here.
    if (signature !== sign(path)) throw new Refusal(403, 'Wrong signature.', 403);
    const [, width, height, source = ''] = /^(\d+)x(\d+)\/smart\/(.+)$/.exec(path) ?? [];
    const address = decodeURIComponent(source);
    if (!URL.canParse(address)) throw new Refusal(404, 'There is no such picture.', 404);
    const own = sizeIn(new URL(address).searchParams);
    // A height of 0 keeps the picture's shape.
    const box = {width: Number(width), height: Number(height) || (Number(width) * own.height) / own.width};
    return pictureAt(world, new URL(address), box);
  });

/**
 * Base64 with "-" and "_" in place of "+" and "/". A slash would split the signature, which has to
 * be a single part of the path.
 */
const sign = (path: string) =>
  createHmac('sha1', settings.IMAGE_SIGNING_KEY)
    .update(path)
    .digest('base64')
    .replaceAll('+', '-')
    .replaceAll('/', '_');
