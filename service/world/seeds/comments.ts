/*
 * Fills the world with made-up comments. Two entry points choose who may write about a thing, how
 * many comments it gets and since when; one shared function then picks texts, moments and authors
 * and writes them. Writers are drawn from follows, marks and friendships, so members and their
 * histories must be in the world first, and events before they can be commented.
 */
import type {CommentTarget} from '#/sdk/comments/types';
import type {Character} from '#/sdk/shows/types';
import {COMMENTS} from '../catalogue/material/comments';
import {EDITIONS, linesOf} from '../catalogue/material/editions';
import {withNames} from '../catalogue/titles';
import {writeComment} from '../comments';
import {isOut, progressOf} from '../progress';
import {createRandom, type Random} from '../random';
import {DAY, HOUR, MINUTE} from '../time';
import type {Account, StoredComment, StoredShow, World} from '../types';

interface Talk {
  writers: readonly Account[];
  /**
   * An upper limit: fewer are written when the texts run out.
   */
  count: number;
  /** The moment it began. */
  since: number;
  texts?: readonly string[];
  /** Whom the comments can name. */
  cast?: readonly Character[];
  /** How many of them answer another one. */
  replies?: number;
}

/** Adds comments on something, each text once. */
function talk(world: World, type: CommentTarget, refId: number, about: Talk): void {
  const {writers, count, since, cast = [], replies = 0.25} = about;
  if (writers.length === 0) return;
  // Seeded by the thing itself, so the draws for one thread don't shift those of another.
  const random = createRandom('talk', type, refId);
  const lines = random.some(about.texts ?? COMMENTS[type as keyof typeof COMMENTS], count);
  const answers = random.some(COMMENTS.reply, count);
  const moments = Array.from({length: count}, () => since + (world.now() - MINUTE - since) * random.next());
  const opened: StoredComment[] = [];
  // Oldest first, so that an answer, which picks its parent from `opened`, never predates it.
  for (const at of moments.sort((one, other) => one - other)) {
    // Answers start once two comments stand open, and go only to comments that aren't answers
    // themselves, so threads are one level deep.
    const parent = opened.length > 1 && random.chance(replies) ? random.pick(opened) : undefined;
    const line = parent ? answers.pop() : lines.pop();
    if (!line) continue;
    const author = random.pick(writers);
    const said = line
      .replace('{friend}', nameFor(world, author, opened, random))
      .replace('{title}', world.episodes.get(refId)?.title ?? '');
    const text = withNames(said, cast, random);
    const comment = writeComment(world, author, {type, refId, text, at, inReplyTo: parent?.inner_id});
    if (!parent) opened.push(comment);
  }
}

/** The author of an earlier comment, or a friend. */
function nameFor(world: World, {id, friends}: Account, opened: StoredComment[], random: Random): string {
  const others = opened.map(({memberId}) => memberId).filter(each => each !== id);
  // With neither earlier authors nor friends, `pick` gets an empty list and gives undefined. The
  // lookup of id 0 then finds nobody, as default ids start at 1, and the name falls back to 'ada'.
  return world.members.get(random.pick(others.length > 0 ? others : [...friends]) ?? 0)?.login ?? 'ada';
}

/** Comments on titles, profiles, articles and polls. Episodes that `readers` are about to watch get more. */
export function addComments(world: World, readers: readonly Account[]): void {
  // Shared by all the counts below, so one more draw here changes those that follow it.
  const random = createRandom('comments');
  const ago = (days: number) => world.now() - days * DAY;
  const everybody = [...world.members.values()].filter(({xp}) => xp > 100);
  const members = everybody.filter(({login}) => login !== 'ada'); // she would be everywhere, having seen it all

  const discuss = (show: StoredShow, count: number) => {
    const {id, cast, episodes} = show;
    const followers = members.filter(({shows}) => shows.has(id));
    // The four extra writers let a show without followers be discussed. They may include ada, or a
    // follower a second time, who is then picked more often.
    const writers = [...followers, ...random.some(everybody, 4)];
    talk(world, 'show', id, {writers, count, since: ago(300), cast});
    const out = episodes.filter(each => isOut(each, world.now()));
    const atHand = readers.flatMap(reader => {
      const {next, last} = progressOf(world, reader, show);
      return reader.shows.has(id) ? [next, last] : [];
    });
    // The two latest episodes, and those that a reader who follows the show saw last or sees next.
    // With 10 out, indexes 8 and 9 pass the first test.
    for (const episode of out.filter((each, index) => index > out.length - 3 || atHand.includes(each))) {
      const watchers = members.filter(({seen}) => seen.has(episode.id));
      // Up to three comments for each watcher, nine at most: two watchers allow 0 to 6, none allow
      // 0.
      const said = random.between(0, Math.min(9, 3 * watchers.length));
      talk(world, 'episode', episode.id, {writers: watchers, count: said, since: episode.airs + HOUR, cast});
    }
  };
  const [ledger, ferry, ...shows] = world.shows.values();
  if (ledger) discuss(ledger, 48);
  if (ferry) discuss(ferry, 12);
  for (const show of shows) discuss(show, random.between(0, Number(show.facts.followers) > 800 ? 16 : 6));
  for (const {id, cast, released} of world.movies.values()) {
    // A movie without a date (0) or still to come gets none.
    const count = released && released < world.now() ? random.between(0, 8) : 0;
    talk(world, 'movie', id, {writers: members, count, since: Math.max(released, ago(200)), cast});
  }
  for (const {id, friends} of members) {
    const writers = members.filter(each => friends.has(each.id));
    talk(world, 'member', id, {writers, count: random.between(1, 6), since: ago(90)});
  }

  for (const {language, comments} of EDITIONS) {
    // No answers here, since these come from one list for all languages, while the texts belong to
    // one edition.
    const about = {writers: members, texts: linesOf(comments), replies: 0};
    for (const post of world.posts.values()) {
      if (post.language !== language) continue;
      talk(world, 'article', post.id, {
        ...about,
        count: random.between(0, 7),
        since: Date.parse(post.facts.date),
      });
    }
    for (const poll of world.polls.values()) {
      if (poll.language !== language) continue;
      talk(world, 'sondage', poll.id, {...about, count: random.between(0, 5), since: ago(20)});
    }
  }
}

/** Comments on the latest events. One in ada's feed has 30. */
export function commentEvents(world: World, ada: Account): void {
  const random = createRandom('event comments');
  const latest = [...world.events.values()].slice(-1500);
  // The last matching event that is over four hours old, which leaves its 30 comments time to
  // spread over.
  const busiest = latest.findLast(
    ({type, memberId, at}) => type === 'markas' && ada.friends.has(memberId) && at < world.now() - 4 * HOUR,
  );
  for (const event of latest) {
    const {id, memberId, at: since} = event;
    const friends = world.members.get(memberId)?.friends ?? new Set();
    const writers = [...friends].flatMap(each => world.members.get(each) ?? []);
    if (event === busiest) {
      const texts = [...COMMENTS.event, ...COMMENTS.reply, ...COMMENTS.member];
      talk(world, 'event', id, {writers, count: 30, since, texts, replies: 0});
    } else if (random.chance(0.2)) {
      // About one in five of the other events gets comments, written by friends of the member
      // whose event it is.
      talk(world, 'event', id, {writers, count: random.between(1, 5), since, replies: 0});
    }
  }
}
