import {setLanguage} from '#/app/i18n';
import {doFetchMemberNotifications} from '#/sdk/members/actions';
import type {Notification} from '#/sdk/members/types';
import {openSdk} from '#/sdk/testing';
import type {TimelineEvent} from '#/sdk/timelines/types';
import {read} from './kinds';

afterEach(() => setLanguage('en'));

/** The page and which of its ids the notification gave, or an address. */
function placeOf(notification: Notification, event?: TimelineEvent) {
  const {opens, isInert} = read(notification, event);
  if (isInert) return 'stays';
  if (!Array.isArray(opens)) return opens;
  const [route, params = {}] = opens;
  const {ref_id, payload} = notification;
  const [id] = Object.values(params);
  const given = Object.entries({ref_id, ...payload}).find(([, value]) => Number(value) === id);
  return [route, given?.[0]].filter(Boolean).join(' ');
}

test('every kind of notification leads to its place', async () => {
  const {run} = await openSdk();
  const {payload} = await run(doFetchMemberNotifications({number: 100}));
  expect(Object.fromEntries(payload.notifications.map(each => [each.type, placeOf(each)]))).toEqual({
    season: 'ShowPagePage ref_id',
    episode: 'EpisodePagePage ref_id',
    film: 'MoviePagePage ref_id',
    film_release: 'MoviePagePage ref_id',
    film_available: 'MoviePagePage ref_id',
    recommend: 'ShowPagePage show_id',
    recommendation: 'ShowPagePage show_id',
    recommendation_accept: 'ShowPagePage show_id',
    recommendation_decline: 'ShowPagePage show_id',
    comment: 'CommentItemPage ref_id',
    commentaire: 'CommentItemPage ref_id',
    mention: 'CommentItemPage ref_id',
    friend: 'MemberPage ref_id',
    badge: 'ProfilePage',
    article: 'HomeWPPostPage ref_id',
    blog: 'HomeWPPostPage ref_id',
    site: '/agenda',
    report_new: 'stays',
    report_treated: 'stays',
    subtitles: '/sous-titres/5',
    message: '/messages/12/3',
    forum: '/forum/77',
    forum_response: '/forum/77',
    forum_mention: '/forum/77',
    xp: '/points',
    xp_single: '/points',
    xp_summary: '/points',
    xp_many: '/points',
    bugs: '/bugs/412',
    bug_updated: '/bugs/412',
    bug_resolved: '/bugs/412',
    bug_commented: '/bugs/412',
    quizz: '/quizz/18',
    quizz_challenge: '/quizz/18',
    quizz_challenge_accepted: '/quizz/18',
    quizz_accepted: '/quizz/18',
    quizz_refused: '/quizz/18',
    banner: '/serie/the-tidewater-ledger',
    banner_accepted: '/serie/the-tidewater-ledger',
    banner_refused: '/serie/the-tidewater-ledger',
    character: '/serie/the-tidewater-ledger',
    character_accepted: '/serie/the-tidewater-ledger',
    character_refused: '/serie/the-tidewater-ledger',
    video: '/serie/the-tidewater-ledger',
    video_accepted_fully: '/serie/the-tidewater-ledger',
    video_accepted_partially: '/serie/the-tidewater-ledger',
    video_accepted_admin: '/serie/the-tidewater-ledger',
    video_refused_admin: '/serie/the-tidewater-ledger',
    video_error: '/serie/the-tidewater-ledger',
    anniversary: '/membre', // a kind that the app doesn't know
  });
});

const notification = (given: Partial<Notification>): Notification => ({
  id: 1,
  type: 'site',
  ref_id: '7',
  text: 'Something is new.',
  html: '',
  date: '2026-03-09 20:00:00',
  ...given,
});

test.each<[string, Partial<Notification>, Partial<TimelineEvent> | undefined]>([
  ['CommentItemPage parent_id', {payload: {type: 'show', type_id: 3, parent_id: 5}}, undefined],
  ['HomeWPPostPage type_id', {payload: {type: 'article', type_id: 9, parent_id: 5}}, undefined],
  ['TimelineSinglePage type_id', {payload: {type: 'event', type_id: 4}}, {id: 4, type: 'markas'}],
  ['CommentItemPage ref_id', {payload: {type: 'event', type_id: 4}}, undefined],
  ['PollSinglePage ref_id', {type: 'poll'}, undefined],
])('it leads to %s', (place, given, event) => {
  expect(placeOf(notification({type: 'comment', ...given}), event as TimelineEvent)).toBe(place);
});

const see = '<a href="/x">Voir</a>';
const dark = '<a href="/serie/dark">Dark</a>';

test.each<[string, Partial<Notification>]>([
  // With what the service tells apart from the sentence.
  [
    '[ben] wrote under [Dark] - Secrets.',
    {
      type: 'comment',
      text: 'ben wrote under Dark - Secrets.',
      payload: {user: 'ben', type: 'event', title: 'Dark - Secrets'},
    },
  ],
  [
    '[ben] wrote under [Heat - the film].',
    {
      type: 'comment',
      text: 'ben wrote under Heat - the film.',
      payload: {user: 'ben', type: 'event', title: 'Heat - the film'},
    },
  ],
  [
    'New: [Dark S01E02] Lies',
    {type: 'episode', text: 'New: Dark S01E02 Lies', payload: {show_title: 'Dark', code: 'S01E02'}},
  ],
  ['You won 1 point.', {type: 'xp_many', text: 'You won 1 point.', payload: {xp: 1}}],
  ['[News ]: Dark: the end', {type: 'blog', text: 'News : Dark: the end'}],
  // Without it, by the links.
  ['[Dark] - Saison 2 : la date', {type: 'season', html: `Dark - Saison 2 : la date ${see}`}],
  [
    'Nouveau : [Dark S01E02] - Lies',
    {type: 'episode', html: `Nouveau : ${dark} S01E02 - <a href="/episode/dark/s01e02">Lies</a>`},
  ],
  [
    'Nouveau commentaire par [ben] sur la page [Dark] - Lies.',
    {type: 'commentaire', html: `Nouveau commentaire par ben sur la page Dark - Lies. ${see}`},
  ],
  [
    '[ben] vous a mentionné(e) sur la page profil de [ada].',
    {type: 'mention', html: `ben vous a mentionné(e) sur la page profil de ada. ${see}`},
  ],
  [
    'Vous venez de gagner [50 nouveaux points XP] !',
    {type: 'xp', html: 'Vous venez de gagner 50 nouveaux <a href="/points">points XP</a> !'},
  ],
  [
    'Le quiz [Dark] vous attend, dit ben.',
    {type: 'quizz', html: `Le quiz ${dark} vous attend, dit <a href="/membre/ben">ben</a>.`},
  ],
  // With neither.
  ['Something is new.', {type: 'mention'}],
  ...['commentaire', 'episode', 'film', 'friend', 'subtitles'].map(
    (type): [string, Partial<Notification>] => ['Something is new.', {type}],
  ),
  // With names that the payload lacks, or writes otherwise.
  [
    'Nouveau : [L’été S01E02], enfin',
    {type: 'episode', text: 'Nouveau : L’été, S01E02, enfin', payload: {show_title: 'L’été', code: 'S01E02'}},
  ],
  ['Out: [L’été].', {type: 'film', text: 'Out: L’été.', payload: {title: "L'été"}}],
])('it says "%s"', (sentence, given) => {
  setLanguage('fr');
  const {words} = read(notification(given), undefined);
  expect(words.map((piece, index) => (index % 2 ? `[${piece}]` : piece)).join('')).toBe(sentence);
});
