/*
 * Answers requests about shows: single records, what a member does with a show, a member's lists,
 * the parts of a show's page, and browsing. Actions go through `changed`, which resolves member
 * and show, runs a callback and only then builds the record, so the answer has the new state.
 * Lists of a member are filtered and ordered before `pageOf` cuts them. The general list,
 * discovery and the search by title start from `popularShows` and keep its order, while
 * suggestions start from `similarTo`.
 */
import type {Show} from '#/sdk/shows/types';
import {
  byMost,
  found,
  isYes,
  listIn,
  numberedPage,
  numberIn,
  ownerOf,
  periodIn,
  ratingIn,
  selfOf,
  sliceOf,
  viewerOf,
} from '../lookup';
import {type Followed, filtered, followed, ordered} from '../records/followed';
import {articlesAbout} from '../records/parts';
import {listedEpisode, seasonRecords, shortShow, showRecord, summaryOf} from '../records/shows';
import {type Call, oneOrMany, Refusal, type Routes} from '../route';
import {type Account, refOf, type StoredShow, type World} from '../world';
import {GENRES} from '../world/catalogue/material/platforms';
import {archive, follow, rate, unfollow} from '../world/marks';
import {isOut} from '../world/progress';
import {createRandom} from '../world/random';
import {DAY, dateOf, dateTimeOf} from '../world/time';

export const shows: Routes = {
  'GET shows/display': call => {
    const {world, query} = call;
    // A slug takes precedence: when one is given, the ids are not looked at.
    if (query.url) return {show: showRecord(world, bySlug(world, query.url), viewerOf(call))};
    return oneOrMany(call, 'show', 'shows', id => showRecord(world, found(world.shows, id), viewerOf(call)));
  },

  // What a member does with a show. The answer is the show with the member's new part.

  'POST shows/show': call => changed(call, (member, show) => follow(call.world, member, show)),
  'DELETE shows/show': call => changed(call, (member, show) => unfollow(call.world, member, show)),
  'POST shows/archive': call => changed(call, (member, show) => archive(call.world, member, show, true)),
  'DELETE shows/archive': call => changed(call, (member, show) => archive(call.world, member, show, false)),
  'POST shows/favorite': call =>
    changed(call, (member, show) => {
      // Following comes first because the flag lives on the entry that `follow` returns. A
      // favorite is therefore a followed show as well.
      follow(call.world, member, show).favorited = true;
    }),
  'DELETE shows/favorite': call =>
    changed(call, (member, show) => {
      // Clearing the flag does not follow the show: without an entry nothing happens.
      const following = member.shows.get(show.id);
      if (following) following.favorited = false;
    }),
  'POST shows/note': call =>
    changed(call, (member, show) => rate(member, refOf('show', show.id), ratingIn(call), show.facts)),
  'POST shows/reach': () => ({}),

  // Lists of a member

  'GET shows/member': call => {
    const owner = ownerOf(call);
    // Paging has to be the last step, as `pageOf` takes the total from the list it is given.
    return pageOf(call, ordered(filtered(followed(call.world, owner), owner, call.query), owner, call.query));
  },
  'GET shows/favorites': call => {
    const owner = ownerOf(call);
    const favorites = followed(call.world, owner).filter(({show}) => owner.shows.get(show.id)?.favorited);
    return pageOf(call, ordered(favorites, owner, call.query));
  },
  'GET shows/unrated': call => {
    const member = selfOf(call);
    const since = periodIn(call);
    const unrated = followed(call.world, member)
      .filter(({show, progress}) => {
        // When the last watched episode was marked, or 0 if there is none, which is never later
        // than a period starting at 0 or after.
        const watched = progress.last ? (member.seen.get(progress.last.id) ?? 0) : 0;
        // A show is due for a rating when nothing remains to watch, its last mark falls after the
        // start of the period, and the member has not rated it.
        return progress.remaining === 0 && watched > since && !member.ratings.has(refOf('show', show.id));
      })
      .sort(byMost(({progress}) => member.seen.get(progress.last?.id ?? 0) ?? 0));
    // Only the shows of the page get a full record; the total counts all that are unrated.
    const shows = numberedPage(call, unrated).map(({show}) => showRecord(call.world, show, member));
    return {total: unrated.length, shows};
  },

  // What the page of a show is made of

  'GET shows/episodes': call => {
    const {world, query} = call;
    const show = showIn(call);
    // Only a missing parameter means all seasons. Testing for a falsy number instead would make
    // season 0 impossible to ask for.
    const season = query.season === undefined ? undefined : Number(query.season);
    const viewer = viewerOf(call);
    return {
      episodes: show.episodes
        .filter(episode => season === undefined || episode.season === season)
        .map(episode => listedEpisode(world, episode, viewer)),
    };
  },
  'GET shows/seasons': call => ({seasons: seasonRecords(call.world, showIn(call), viewerOf(call))}),
  'GET shows/characters': call => ({characters: showIn(call).cast}),
  'GET shows/pictures': call => {
    const {world, query} = call;
    const {id, title} = showIn(call);
    // Some shows have none, some a single one or five.
    const count = [0, undefined, 1, 5][id % 9] ?? createRandom('pictures', title).between(6, 120);
    // In the count above, `??` lets a 0 stand and replaces only undefined. So show 9 has no
    // pictures, show 11 one and show 12 five, while show 10 and remainders from 4 up get the
    // number drawn with the title.
    const pictures = Array.from({length: count}, (_, index) => {
      // The shapes repeat after five pictures. The remainder is always a valid index, so the
      // fallback is not reached.
      const [width, height] = SHAPES[index % SHAPES.length] ?? SHAPES[0];
      // The pictures of show 12 have ids from 12000 on. A show has far fewer than 1000 of them, so
      // the ids of two shows do not meet. Each picture is nine days older than the one before.
      return {
        id: id * 1000 + index,
        url: `${world.host}/pictures/shows?id=${id}&width=${width}&height=${height}&picked=${index}`,
        width,
        height,
        date: dateTimeOf(world.now() - (index + 1) * 9 * DAY),
      };
    });
    // Cut after all are made, so a picture has the same id on whichever page it appears.
    const page = sliceOf(pictures, numberIn(query.start, 0), numberIn(query.limit, 51));
    return {total: count, pictures: page};
  },
  'GET shows/videos': call => {
    const show = showIn(call);
    const {trailer = '', next_trailer, seasons} = show.facts;
    // With both slugs present, `next_trailer` gets index 0, a date 20 days back and the number of
    // seasons as its season; `trailer` gets index 1, 320 days back and season 1. Missing slugs are
    // dropped before the index is given.
    return {
      videos: [next_trailer, trailer].filter(Boolean).map((slug, index) => ({
        id: show.id * 10 + index,
        host: 'youtube',
        slug,
        url: `https://www.youtube.com/watch?v=${slug}`,
        title: index ? `${show.title}: how it begins` : `${show.title}: the new season`,
        date: dateOf(call.world.now() - (20 + index * 300) * DAY),
        season: index ? 1 : Number(seasons),
      })),
    };
  },
  'GET shows/articles': call => ({
    articles: articlesAbout(call.world, refOf('show', showIn(call).id), viewerOf(call)),
  }),
  'GET shows/similars': call => ({
    similars: similarTo(call.world, showIn(call), 12).map(({id, title, facts}) => ({
      id: showIn(call).id * 1000 + id,
      show_id: id,
      show_title: title,
      images: facts.images,
    })),
  }),

  // Browsing

  'GET shows/list': call => {
    const {query, world} = call;
    const newest = query.filter === 'new' ? world.now() - 3 * 365 * DAY : 0;
    // The first episode decides how new a show is. One without episodes counts as 0, so it drops
    // out under `new` but stays in the plain list.
    const recent = popularShows(call).filter(({episodes}) => (episodes[0]?.airs ?? 0) >= newest);
    const start = numberIn(query.start, 0);
    if (query.summary === 'true') return shortPage(call, recent, start);
    const page = sliceOf(recent, start, numberIn(query.limit, 21));
    return {shows: page.map(show => showRecord(world, show, viewerOf(call)))};
  },
  'GET shows/discover': call => shortPage(call, unfollowed(call), startIn(call)),
  'GET shows/discover_platforms': call => shortPage(call, unfollowed(call), startIn(call)),
  'GET shows/search': call => {
    const {query} = call;
    // Percent signs are removed, so "%tide%" finds the same shows as "tide".
    const wanted = (query.title ?? '').replaceAll('%', '').toLowerCase();
    const matching = popularShows(call).filter(({title}) => title.toLowerCase().includes(wanted));
    const viewer = viewerOf(call);
    return {
      total: matching.length,
      shows: numberedPage(call, matching).map(show => showRecord(call.world, show, viewer)),
    };
  },
  'GET shows/genres': () => ({genres: GENRES}),
  'GET shows/posters': ({world}) => ({
    posters: [...world.shows.values()]
      .filter(({facts}) => facts.images?.poster)
      .sort(byMost(({facts}) => Number(facts.followers)))
      .slice(0, 20)
      .map(({facts}) => facts.images?.poster),
  }),
  'GET shows/interests': call => {
    const viewer = viewerOf(call);
    return {shows: interesting(call).map(show => showRecord(call.world, show, viewer))};
  },
  'GET shows/interests_genres': call => {
    const proposed = interesting(call);
    // Merges the genres of all proposed shows into one object, where a genre shared by several
    // appears once. Without proposals the object is empty.
    const genres: Record<string, string> = Object.assign({}, ...proposed.map(({facts}) => facts.genres));
    return {totalFound: proposed.length, genres};
  },
};

/** Of the pictures in a gallery: most as wide as a screen, some twice as wide as high or the other way round. */
const SHAPES = [
  [1920, 1080],
  [900, 1800],
  [1920, 1080],
  [2000, 1000],
  [1920, 1080],
] as const;

const showIn = ({world, ids}: Call): StoredShow => found(world.shows, ids[0]);

/**
 * The map is keyed by id, so a slug is found by walking through the shows. Callers get a refusal
 * instead of undefined when none fits.
 */
export function bySlug(world: World, slug: string): StoredShow {
  for (const show of world.shows.values()) if (show.slug === slug) return show;
  throw new Refusal(4001, 'There is no such show.');
}

/**
 * What the callback returns is ignored, so the functions for marks can be passed on with whatever
 * they return.
 */
function changed(call: Call, change: (member: Account, show: StoredShow) => void): {show: Show} {
  const member = selfOf(call);
  const show = showIn(call);
  change(member, show);
  return {show: showRecord(call.world, show, member)};
}

// Lists of a member

/** In another's list, a record tells how far the one who asks is. */
function pageOf(call: Call, shows: Followed[]) {
  const {world, query} = call;
  const [owner, viewer] = [ownerOf(call), viewerOf(call)];
  // Without a limit the page reaches to the end of the list.
  const page = sliceOf(shows, startIn(call), numberIn(query.limit, shows.length));
  return {
    total: shows.length,
    shows: page.map(({show}) =>
      isYes(query.summary) ? summaryOf(world, show, viewer) : showRecord(world, show, viewer, owner),
    ),
  };
}

/**
 * `offset` wins when both names are sent.
 */
const startIn = ({query}: Call): number => numberIn(query.offset ?? query.start, 0);

// Browsing

export function popularShows({world, query}: Call): StoredShow[] {
  const platforms = listIn(query.platforms).map(Number);
  return [...world.shows.values()]
    .filter(({platformIds: {svods}}) => platforms.length === 0 || svods.some(id => platforms.includes(id)))
    .sort(byMost(({facts}) => Number(facts.followers)));
}

function unfollowed(call: Call): StoredShow[] {
  const viewer = viewerOf(call);
  // A viewer without services, like a request without a viewer, is offered shows of all platforms;
  // otherwise a show must be on at least one of the viewer's services.
  const subscribed = [...(viewer?.services ?? [])];
  return popularShows(call).filter(
    ({id, platformIds: {svods}}) =>
      !viewer?.shows.has(id) && (subscribed.length === 0 || svods.some(each => subscribed.includes(each))),
  );
}

function shortPage({world, query}: Call, shows: StoredShow[], start: number) {
  const page = sliceOf(shows, start, numberIn(query.limit, 21));
  return {total: shows.length, shows: page.map(show => shortShow(world, show))};
}

/** The shows that are most like one: those with more genres in common come first. */
export function similarTo(world: World, show: StoredShow, count: number): StoredShow[] {
  const genres = Object.keys(show.facts.genres ?? {});
  // One point for each shared genre and half a point for the same country: two genres and the
  // country make 2.5. The threshold of 1 below means that the country alone is not enough, and its
  // half point only decides between shows with equally many shared genres.
  const likeness = (other: StoredShow) =>
    genres.filter(genre => other.facts.genres?.[genre]).length + Number(other.country === show.country) / 2;
  return [...world.shows.values()]
    .filter(other => other !== show && likeness(other) >= 1)
    .sort(byMost(likeness))
    .slice(0, count);
}

function interesting(call: Call): StoredShow[] {
  const {world, query} = call;
  const excluded = new Set(listIn(query.exclude).map(Number));
  const platforms = listIn(query.platforms).map(Number);
  const viewer = viewerOf(call);
  // The 60 most similar shows are taken before the filters run, so the result is often shorter and
  // does not fill up with less similar ones. What is left is neither excluded nor already held by
  // the viewer, and has at least one episode out.
  return similarTo(world, showIn(call), 60).filter(
    ({id, facts, platformIds, episodes}) =>
      !excluded.has(id) &&
      !viewer?.shows.has(id) &&
      episodes.some(episode => isOut(episode, world.now())) &&
      (!query.genre || facts.genres?.[query.genre] !== undefined) &&
      (platforms.length === 0 || platformIds.svods.some(each => platforms.includes(each))),
  );
}
