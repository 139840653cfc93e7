import {getString, type TranslationKey} from '#/app/i18n';
import {inSentence, readableDecimal} from '#/app/services/format';
import type {Subject} from '#/sdk/timelines/subjects';
import type {TimelineEvent} from '#/sdk/timelines/types';

const actions = {
  markas: 'Feed.markas.action',
  add_serie: 'Feed.add.show.action',
  archive: 'Feed.archive.action',
  unarchive: 'Feed.unarchive.action',
  del_serie: 'Feed.delete.action',
  season_watched: 'Feed.season.action',
  friend_add: 'Feed.friend.action',
  badge: 'Feed.badge.action',
} as const;

const words = {
  episode: 'Onboarding.episodes.episode',
  show: 'Feed.show.type',
  movie: 'Feed.movie.type',
  member: 'Feed.profile.type',
  badge: 'Feed.badge.type',
} as const;

/** The service says it only in its own French sentence. */
const isWish = ({html}: TimelineEvent) => html.includes('veut voir le film');

function actionOf(event: TimelineEvent, kind?: Subject['kind']) {
  if (event.type === 'film_add') return isWish(event) ? 'Feed.film.action.notSeen' : 'Feed.film.action.seen';
  if (event.type !== 'comment') return actions[event.type];
  return kind && kind !== 'badge' ? (`Feed.comment.${kind}.action` as const) : undefined;
}

function wordOf({type}: TimelineEvent, {kind, season}: Subject): TranslationKey {
  if (season) return 'Feed.season.type';
  return type === 'friend_add' ? 'Feed.friend.type' : words[kind];
}

const inOneLine = (text: string) => text.replaceAll(' ', '\u00a0');

/** What the member thought of it, out of 5. */
const ratingOf = (event: TimelineEvent): number =>
  event.type === 'markas' || (event.type === 'film_add' && !isWish(event)) ? (event.data.note ?? 0) : 0;

/**
 * What an event says after the member's name, with its blanks: " just watched an ", "episode", " and rated it ", the
 * stars, and " 4 out of 5." German closes with a verb.
 */
export function sentenceOf(event: TimelineEvent, subject?: Subject) {
  const key = actionOf(event, subject?.kind);
  const closing = key && getString(`${key}2`);
  const stars = ratingOf(event);
  const figure = readableDecimal(stars).replace(/\D0$/, '');
  return {
    action: key ? ` ${getString(key)} ` : '',
    word: subject ? inSentence(getString(wordOf(event, subject))) : '',
    closing: `${closing ? ` ${closing}` : ''}${stars > 0 ? '' : '.'}`,
    rating:
      stars === 0
        ? undefined
        : {
            stars,
            before: ` ${getString('Feed.note.action')} `,
            after: ` ${inOneLine(`${figure} ${getString('Feed.note.action.suffix')}`)}${getString('Feed.note.action2')}`,
          },
  };
}
