import {getLanguage} from '#/app/i18n';
import type {Destination} from '#/app/services/routes';
import {toId} from '#/sdk/core/records';
import type {Notification} from '#/sdk/members/types';
import type {Friend} from '#/sdk/shows/types';
import type {TimelineEvent} from '#/sdk/timelines/types';
import {highlight, highlightOne, readLinks, type Words} from './sentences';

/** A screen with its params, or the address of a web page. */
export type Target = Destination | string;

/** What is pictured beside the sentence. */
export interface Subject {
  kind?: 'show' | 'movie' | 'episode' | 'badge';
  id?: number;
  /** The address of a picture that the service chose. */
  picture?: string;
  /** Where a press on the picture leads, if not where the notification does. */
  opens?: Target;
}

/** What a notification says, and where it leads. */
interface NotificationContent {
  words: Words;
  opens?: Target;
  /** A press does nothing, and doesn't mark it as read either. */
  isInert?: boolean;
  member?: Friend;
  subject?: Subject;
}

/** The event is the one that a comment is about. A sentence that can't be read shows as it is. */
type Kind = (notification: Notification, event: TimelineEvent | undefined) => NotificationContent;
type Payload = NonNullable<Notification['payload']>;

/** Whoever did it. A name that comes without the id's own stands in the sentence. */
const memberOf = ({user_id: id, user}: Payload = {}, named = ''): Friend | undefined =>
  id ? {id, login: user ?? named} : undefined;

// Titles

type TitleKind = 'show' | 'movie' | 'episode';

function pageOf(kind: TitleKind, id: number, title?: string): Target {
  if (kind === 'show') return ['ShowPagePage', {showId: id, title}];
  return kind === 'movie' ? ['MoviePagePage', {movieId: id, title}] : ['EpisodePagePage', {id, title}];
}

function about(
  kind: TitleKind,
  ref: unknown,
  title?: string,
  picture?: string,
): Partial<NotificationContent> {
  const id = toId(ref);
  return id ? {opens: pageOf(kind, id, title), subject: {kind, id, picture}} : {};
}

/** "Saint Corvin - Season 3 : the date is known <a>See</a>" */
const season: Kind = ({text, html, ref_id, payload}) => {
  const [, show, news] = readLinks(html).words[0]?.match(/^(.*)( - .* : .*) $/s) ?? [];
  const words = payload ? highlight(text, payload.title) : show && news ? ['', show, news] : [text];
  return {words, ...about('show', ref_id, words[1], payload?.picture)};
};

/** "New episode: Saint Corvin S02E03 - The bridge", cut at the code. */
const EPISODE = /^(.*?: )?(.*?) *(S\d+E\d+)(.*)$/s;

const episode: Kind = ({text, html, ref_id, payload}) => {
  const read = text.match(EPISODE) ?? readLinks(html).words.join('').match(EPISODE);
  const [, before = '', show, code, title] = read ?? [];
  return {
    words: read ? [before, `${payload?.show_title ?? show} ${code}`, title ?? ''] : [text],
    ...about('episode', ref_id, title?.replace(/^[ -]+/, ''), payload?.picture),
  };
};

/** "The movie <a>Low Tide</a> is out today." */
const movie: Kind = ({text, html, ref_id, payload}) => {
  const named = highlight(text, payload?.title);
  const words = named.length > 1 ? named : (linked(html)?.words ?? named);
  return {words, ...about('movie', ref_id, words[1], payload?.picture)};
};

/** "<a>ben</a> recommends <a>Saint Corvin</a>." */
const recommendation: Kind = ({type, text, html, payload}) => {
  const {words: linked} = readLinks(html);
  const isRead = type === 'recommend' && linked.length > 1;
  const words = isRead ? linked : highlight(text, payload?.user, payload?.show);
  const show = about('show', payload?.show_id, payload?.show ?? words[3], payload?.picture);
  return {words, ...show, isInert: !show.opens, member: memberOf(payload, linked[1])};
};

// Comments

/** Of "Saint Corvin - The bridge", the show. */
const mainPart = (title: string) =>
  /film|movie/.test(title) ? title : (title.match(/^(.*) - /s)?.[1] ?? title);

const FRENCH_COMMENT = /^(?:.* par (.*)|(.*) vous .*) sur la page (?:profil de )?(.*). $/s;

const ofEvents: Record<string, Subject['kind']> = {
  markas: 'episode',
  film_add: 'movie',
  badge: 'badge',
  add_serie: 'show',
  archive: 'show',
  unarchive: 'show',
  del_serie: 'show',
  season_watched: 'show',
};

function subjectOfComment({type, type_id, title, picture}: Payload, event?: TimelineEvent) {
  if (type === 'event') {
    if (!event || event.type === 'friend_add') return;
    const kind = ofEvents[event.type];
    return picture && kind !== 'badge' ? {picture} : {kind, id: event.ref_id, picture};
  }
  if (picture) return type === 'member' || type === 'sondage' ? undefined : {picture};
  if (type !== 'show' && type !== 'movie' && type !== 'episode') return;
  const {subject, opens} = about(type, type_id, title);
  return subject && {...subject, opens};
}

function placeOfComment({ref_id, payload}: Notification, event?: TimelineEvent): Target | undefined {
  if (event) {
    const isOnSite = (event.type as string) === 'recommandation';
    return isOnSite
      ? `/membre/${event.user}/evenement/${event.id}`
      : ['TimelineSinglePage', {eventId: event.id}];
  }
  if (payload?.type === 'article' && payload.type_id) {
    return ['HomeWPPostPage', {refId: payload.type_id, title: payload.title}];
  }
  const id = payload?.parent_id || toId(ref_id);
  return id ? ['CommentItemPage', {id, displayVisitButton: payload?.type !== 'event', payload}] : undefined;
}

/** "New comment by ben on the page Saint Corvin.", "ben mentioned you on the profile of ada." */
const comment: Kind = (notification, event) => {
  const {text, html, payload = {}} = notification;
  const {user, recipient, title = ''} = payload;
  const [said = ''] = readLinks(html).words;
  const [isFrench, author, mentioning, page = ''] = said.match(FRENCH_COMMENT) ?? [];

  let words: Words = [text];
  if (user) words = highlight(text, user, recipient ?? (payload.type === 'event' ? mainPart(title) : title));
  else if (isFrench) words = highlight(said.trimEnd(), author ?? mentioning, mainPart(page));
  return {
    words,
    opens: placeOfComment(notification, event),
    member: memberOf(payload, author ?? mentioning),
    subject: subjectOfComment(payload, event),
  };
};

// Members, polls, articles

/** "<a>ben</a> added you as a friend." */
const friend: Kind = ({text, html, ref_id, payload}) => {
  const words = firstLinked(html)?.words ?? highlight(text, payload?.user);
  const [id, login = ''] = [toId(ref_id), words[1]];
  // Whoever left has stars for a name.
  const isThere = id && login && !login.startsWith('*');
  return {
    words,
    opens: isThere ? ['MemberPage', {userId: id, title: login}] : undefined,
    member: id ? {id, login} : undefined,
  };
};

/** "You won the badge <a>Night owl</a>." */
const badge: Kind = ({text, html, ref_id, payload}) => {
  const id = toId(ref_id);
  return {
    words: payload?.name ? highlight(text, payload.name) : (linked(html)?.words ?? [text]),
    opens: ['ProfilePage', undefined],
    subject: id ? {kind: 'badge', id, picture: payload?.picture} : undefined,
  };
};

/** "A new poll is open: <a>Which harbour?</a>" */
const poll: Kind = ({text, html, ref_id}) => {
  const id = toId(ref_id);
  return {
    words: linked(html)?.words ?? [text],
    opens: id ? ['PollSinglePage', {pollId: id}] : undefined,
  };
};

/** "News : Ten harbours to see" */
const article: Kind = ({text, ref_id}) => {
  const id = toId(ref_id);
  const colon = text.indexOf(':');
  const title = text.slice(colon + 1).trim() || text;
  return {
    words: colon < 0 ? [text] : ['', text.slice(0, colon), text.slice(colon)],
    opens: id ? ['HomeWPPostPage', {refId: id, title}] : undefined,
  };
};

// What leads to the web site

/** The last link of a sentence, or nothing without one. */
function linked(html: string): NotificationContent | undefined {
  const {words, addresses} = readLinks(html);
  return addresses.length > 0
    ? {words: highlightOne(words, words.length - 2), opens: addresses.at(-1)}
    : undefined;
}

/** "Your banner for <a>Saint Corvin</a> was accepted." */
function firstLinked(html: string): NotificationContent | undefined {
  const {words, addresses} = readLinks(html);
  return addresses.length > 0 ? {words: highlightOne(words, 1), opens: addresses[0]} : undefined;
}

const moderation: Kind = ({text, html}) => firstLinked(html) ?? {words: [text]};

/** Only the French sentences have their links in the right places. */
const ticketOrQuiz: Kind = ({text, html}) =>
  (getLanguage() === 'fr' ? firstLinked(html) : undefined) ?? {words: [text], opens: linked(html)?.opens};

const site: Kind = ({text, html, payload}) =>
  payload?.user && payload.user_id
    ? {words: highlight(text, payload.user), opens: payload.url, member: memberOf(payload)}
    : unknown({text, html});

const report: Kind = (...given) => ({...site(...given), isInert: true});

const unknown = ({text, html}: Pick<Notification, 'text' | 'html'>): NotificationContent =>
  linked(html) ?? {words: [text]};

/** "Subtitles <a>corvin.srt</a> for <a>Saint Corvin</a> S02E03 VF" */
const subtitles: Kind = ({text, html}) => {
  const {words, addresses} = readLinks(html);
  const [before, file, between, show, after] = words;
  const [, code, language] = after?.match(/^( .* )(.*)$/s) ?? [];
  if (!code || !language) return unknown({text, html});
  return {words: [`${before}${file}${between}`, `${show}${code}`, language], opens: addresses[0]};
};

/** "New message from <a data-postid="12/3">ben</a>." */
const message: Kind = ({text, html, payload}) => {
  const {words} = readLinks(html);
  const [, thread] = html.match(/data-postid="(.+?\/.+?)"/) ?? [];
  return {
    words: payload ? highlight(text, payload.user ?? words[1]) : words.length > 1 ? words : [text],
    opens: thread && `/messages/${thread}`,
    member: memberOf(payload, words[1]),
  };
};

/** '<a>ben</a> answered in "<a>Best harbour scenes</a>".' */
const forum: Kind = ({text, html}) => linked(html.replace(/"(<a .*?<\/a>)"/s, '$1')) ?? {words: [text]};

/** "You have just won 50 new <a>points</a> !" */
const points: Kind = ({type, text, html, payload}) => {
  // The number belongs to the French link.
  if (type === 'xp') return unknown({text, html: html.replace(/(\S+ nouveaux )(<a [^>]*>)/, '$2$1')});
  const {xp = 0} = payload ?? {};
  return {words: highlight(text, xp > 1 ? String(xp) : undefined), opens: linked(html)?.opens};
};

const kinds = new Map<string, Kind>(
  Object.entries({
    season,
    episode,
    film: movie,
    film_release: movie,
    film_available: movie,
    recommend: recommendation,
    recommendation,
    recommendation_accept: recommendation,
    recommendation_decline: recommendation,

    comment,
    commentaire: comment,
    mention: comment,

    friend,
    badge,
    poll,
    article,
    blog: article,

    site,
    report_new: report,
    report_treated: report,
    subtitles,
    message,
    forum,
    forum_response: forum,
    forum_mention: forum,
    xp: points,
    xp_single: points,
    xp_summary: points,
    xp_many: points,

    bugs: ticketOrQuiz,
    bug_updated: ticketOrQuiz,
    bug_resolved: ticketOrQuiz,
    bug_commented: ticketOrQuiz,
    quizz: ticketOrQuiz,
    quizz_challenge: ticketOrQuiz,
    quizz_challenge_accepted: ticketOrQuiz,
    quizz_accepted: ticketOrQuiz,
    quizz_refused: ticketOrQuiz,

    banner: moderation,
    banner_accepted: moderation,
    banner_refused: moderation,
    character: moderation,
    character_accepted: moderation,
    character_refused: moderation,
    video: moderation,
    video_accepted_fully: moderation,
    video_accepted_partially: moderation,
    video_accepted_admin: moderation,
    video_refused_admin: moderation,
    video_error: moderation,
  }),
);

/** Reads a notification. An unknown kind shows its text, and leads where its link does. */
export const read: Kind = (notification, event) =>
  (kinds.get(notification.type) ?? unknown)(notification, event);
