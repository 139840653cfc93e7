/*
 * Builds a member's list of notifications from fixed sentences in two languages and from titles,
 * friends and comments looked up in the world. A table of rows is made first, from newest to
 * oldest, and the rows then get their ids, dates and read marks from their place in it. Rows about
 * comments drop out where none is found, so threads and events have to be filled beforehand. The
 * result replaces the list that the member had.
 */
import type {CommentTarget} from '#/sdk/comments/types';
import type {Notification} from '#/sdk/members/types';
import {threadOf} from '../comments';
import {ofSeason} from '../marks';
import {titleOf} from '../notices';
import {createRandom} from '../random';
import {dateTimeOf, HOUR} from '../time';
import {type Account, refOf, type World} from '../types';

/** The sentence in English and in French, with its links. */
type Told = [type: string, en: string, fr: string, more?: {ref?: number; payload?: Notification['payload']}];

/** Adds one notification of every kind that the service sends, the newest unread. */
export function addNotifications(world: World, member: Account): void {
  const random = createRandom('notifications', member.id);
  let at = world.now();
  // The place in the table counts: ids follow from it, such as 101001 for the first row of member
  // 101, and the first nine rows get an empty seen date, which leaves them unread. Ids of two
  // members stay apart as long as a table has fewer than 1000 rows.
  member.notifications = everyKind(world, member).map(([type, en, fr, {ref, payload} = {}], index) => {
    // Steps back from the present row by row, so the dates fall in the order of the table. As the
    // gap is at least two hours, a seen date one hour after the notification still lies in the
    // past.
    at -= random.between(2, 30) * HOUR;
    // Any locale but French gets the English sentence. The plain text is made from it in two
    // steps: a See or Voir link at the very end goes together with its words, then the other tags
    // go and their words stay. So “You won a point.” is all that remains of the xp_single row,
    // while a linked title can still be read.
    const html = member.locale === 'fr' ? fr : en;
    return {
      id: member.id * 1000 + index + 1,
      type,
      ref_id: String(ref ?? ''),
      // Without the links that only say "See".
      text: html.replace(/ <a [^>]*>(See|Voir)\b.*?<\/a>$/, '').replace(/<.*?>/g, ''),
      html,
      date: dateTimeOf(at),
      seen: index < 9 ? '' : dateTimeOf(at + HOUR),
      payload,
    };
  });
}

/**
 * The replacement in addNotifications relies on this form: a link that should vanish from the
 * plain text must start with See or Voir, follow a space and end the sentence.
 */
const link = (address: string, text: string) => `<a href="${address}">${text}</a>`;

function everyKind(world: World, member: Account): Told[] {
  // A missing show is dropped and the later ones move up, so if any of the three is absent,
  // breakfast is undefined and the check below ends the method.
  const [ledger, ferry, breakfast] = [1, 2, 3].flatMap(id => world.shows.get(id) ?? []);
  const movie = world.movies.get(1);
  // Takes the first friend found in the world, or else member 102, so that a member without
  // friends can have rows too.
  const friend = [...member.friends].flatMap(id => world.members.get(id) ?? [])[0] ?? world.members.get(102);
  // Index 4 is the fifth episode of the season, in keeping with the S02E05 written out in the
  // rows.
  const episode = ledger && ofSeason(ledger, 2)[4];
  // Takes the last one stored in the member's language. A locale without an article or a poll ends
  // in an empty table.
  const article = [...world.posts.values()].findLast(({language}) => language === member.locale);
  const poll = [...world.polls.values()].findLast(({language}) => language === member.locale);
  // All or nothing: one missing piece means no notifications at all. After this line TypeScript
  // knows that each of them is defined, and the rows need no further checks.
  if (!ledger || !ferry || !breakfast || !movie || !friend || !episode || !article || !poll) return [];

  const who = {user: friend.login, user_id: friend.id};
  const by = link(`/membre/${friend.login}`, friend.login);
  const page = `/serie/${ledger.slug}`;
  const show = link(page, ledger.title);
  const wish = link(`/serie/${breakfast.slug}`, breakfast.title);
  const film = link(`/film/${movie.id}-${movie.slug}`, movie.title);
  // The topic, the quiz and the ticket have fixed addresses and are not looked up in the world.
  const topic = link('/forum/77', 'Best harbour scenes');
  const quiz = link('/quizz/18', 'Harbours and crimes');
  // English comes first and French second. Both start with the word by which the plain text drops
  // a closing link.
  const ticket = [link('/bugs/412', 'See the ticket'), link('/bugs/412', 'Voir le ticket')];

  /** Under a title, a member's page or an event: the friend's last comment there, or else anybody's. */
  const commented = (type: CommentTarget, id: number, isMention = false): Told[] => {
    const {comments} = threadOf(world, type, id);
    // In an empty thread both searches give undefined. The author is then missing as well, and an
    // empty list leaves the row out of the table.
    const last = comments.findLast(({memberId}) => memberId === friend.id) ?? comments.at(-1);
    const author = last && world.members.get(last.memberId);
    if (!author) return [];
    const title = titleOf(world, type, id);
    // On a profile the sentences are worded differently and the title is also given as the
    // recipient, which is undefined elsewhere.
    const isProfile = type === 'member';
    const said = isMention
      ? [`${author.login} mentioned you on`, `${author.login} vous a mentionné(e) sur`]
      : [`New comment by ${author.login} on`, `Nouveau commentaire par ${author.login} sur`];
    const payload = {
      type,
      type_id: id,
      title,
      user: author.login,
      user_id: author.id,
      recipient: isProfile ? title : undefined,
      parent_id: last.id,
    };
    return [
      [
        isMention ? 'mention' : 'comment',
        `${said[0]} ${isProfile ? 'the profile of' : 'the page'} ${title}. ${link(page, 'See')}`,
        `${said[1]} ${isProfile ? 'la page profil de' : 'la page'} ${title}. ${link(page, 'Voir')}`,
        {ref: last.id, payload},
      ],
    ];
  };
  // Finds the member's first event for a watched episode that the friend has commented on. It can
  // only succeed once events and their comments exist, which is why addContent calls for
  // notifications after both. An event without a thread counts as one without comments, and if
  // none is found, the row is dropped.
  const watched = [...world.events.values()].find(
    ({id, type, memberId}) =>
      type === 'markas' &&
      memberId === member.id &&
      world.threads.get(refOf('event', id))?.comments.some(each => each.memberId === friend.id),
  );
  // One sentence frame serves a whole group: banner_refused becomes “Your banner for”, the linked
  // show and “was declined.” The French endings are passed in with each result because the
  // participle agrees with the noun, as in “acceptée” for “bannière” and “accepté” for
  // “personnage”.
  const moderated = (what: string, quoi: string, ...results: [type: string, en: string, fr: string][]) =>
    results.map(
      ([type, en, fr]): Told => [
        type,
        `Your ${what} for ${show} ${en}.`,
        `Votre ${quoi} pour ${show} ${fr}.`,
      ],
    );

  /** The app shows polls only in these languages and countries. */
  const hasPolls = ['fr', 'de', 'es'].some(code => [member.locale, member.options.country].includes(code));
  const question = link(`/sondage/${poll.id}`, poll.title);
  // Polls need both their own row and a comment row, so the two are kept together and left out
  // together.
  const polls: Told[] = hasPolls
    ? [
        [
          'poll',
          `A new poll is open: ${question}`,
          `Un nouveau sondage est ouvert : ${question}`,
          {ref: poll.id},
        ],
        ...commented('sondage', poll.id),
      ]
    : [];

  // The order decides what is unread. The rows down to recommendation make nine when the comment
  // on the show, the one on the event and the mention are all there. If one of them is missing,
  // blog moves up to ninth place and is unread too, while a row added among them pushes
  // recommendation over to the read side. Poll rows, where there are any, shift the ids and dates
  // of all rows after them.
  return [
    [
      'episode',
      `New episode: ${show} S02E05 - ${link(`/episode/${ledger.slug}/s02e05`, episode.title)}`,
      `Nouvel épisode : ${show} S02E05 - ${link(`/episode/${ledger.slug}/s02e05`, episode.title)}`,
      {ref: episode.id, payload: {show_title: ledger.title, code: 'S02E05'}},
    ],
    ...commented('show', ledger.id),
    ...(watched ? commented('event', watched.id) : []),
    [
      'friend',
      `${by} added you as a friend.`,
      `${by} vous a ajouté à ses amis.`,
      {ref: friend.id, payload: who},
    ],
    [
      'season',
      `${ledger.title} - Season 3 : the date is known ${link(page, 'See')}`,
      `${ledger.title} - Saison 3 : la date est connue ${link(page, 'Voir')}`,
      {ref: ledger.id, payload: {title: ledger.title, season: 'Season 3'}},
    ],
    [
      'badge',
      `You won the badge ${link('/badges', 'Night owl')}.`,
      `Vous avez gagné le badge ${link('/badges', 'Night owl')}.`,
      {ref: 2, payload: {name: 'Night owl'}},
    ],
    ...commented('show', ferry.id, true),
    [
      'film_release',
      `The movie ${film} is out today.`,
      `Le film ${film} sort aujourd’hui.`,
      {ref: movie.id, payload: {title: movie.title}},
    ],
    [
      'recommendation',
      `${by} thinks that you would like ${wish}.`,
      `${by} pense que vous aimeriez ${wish}.`,
      {payload: {...who, show: breakfast.title, show_id: breakfast.id}},
    ],

    ['blog', `News : ${article.title}`, `Actualité : ${article.title}`, {ref: article.id}],
    ...polls,
    ...commented('article', article.id),
    ...commented('member', member.id),
    ...commented('episode', episode.id),
    ...commented('movie', movie.id),
    [
      'commentaire',
      `Nouveau commentaire par ${friend.login} sur la page ${ledger.title}. ${link(page, 'Voir')}`,
      `Nouveau commentaire par ${friend.login} sur la page ${ledger.title}. ${link(page, 'Voir')}`,
      {ref: threadOf(world, 'show', ledger.id).comments.at(-1)?.id},
    ],
    [
      'film_available',
      `The movie ${film} can be watched at home.`,
      `Le film ${film} est disponible chez vous.`,
      {ref: movie.id},
    ],
    [
      'film',
      `You have waited for ${film}, which is on now.`,
      `Vous attendiez ${film}, qui est à l’affiche.`,
      {ref: movie.id},
    ],
    [
      'recommend',
      `${by} recommends ${wish}.`,
      `${by} vous recommande ${wish}.`,
      {payload: {...who, show_id: breakfast.id}},
    ],
    [
      'recommendation_accept',
      `${by} will watch ${wish}, thanks to you.`,
      `${by} va regarder ${wish}, grâce à vous.`,
      {payload: {...who, show: breakfast.title, show_id: breakfast.id}},
    ],
    [
      'recommendation_decline',
      `${by} would rather not watch ${wish}.`,
      `${by} préfère ne pas regarder ${wish}.`,
      {payload: {...who, show: breakfast.title, show_id: breakfast.id}},
    ],
    ['article', `Guide : ${article.title}`, `Guide : ${article.title}`, {ref: article.id}],
    [
      'subtitles',
      `New subtitles ${link('/sous-titres/5', 'VO')} for ${show} S02E05 VF`,
      `Nouveaux sous-titres ${link('/sous-titres/5', 'VO')} pour ${show} S02E05 VF`,
    ],
    [
      'message',
      `New message from <a href="/messages" data-postid="12/3">${friend.login}</a>.`,
      `Nouveau message de <a href="/messages" data-postid="12/3">${friend.login}</a>.`,
      {payload: who},
    ],
    ['forum', `The forum talks about ${topic}`, `Le forum parle de ${topic}`],
    ['forum_response', `${by} answered in "${topic}".`, `${by} a répondu au sujet "${topic}".`],
    ['forum_mention', `You are mentioned in ${topic}`, `Vous êtes cité dans le sujet ${topic}`],
    [
      'xp',
      `You have just won 50 new ${link('/points', 'points')} !`,
      `Vous venez de gagner 50 nouveaux ${link('/points', 'points XP')} !`,
    ],
    [
      'xp_single',
      `You won a point. ${link('/points', 'See')}`,
      `Vous avez gagné un point. ${link('/points', 'Voir')}`,
      {payload: {xp: 1}},
    ],
    [
      'xp_summary',
      `You won 120 points this week. ${link('/points', 'See')}`,
      `Vous avez gagné 120 points cette semaine. ${link('/points', 'Voir')}`,
      {payload: {xp: 120}},
    ],
    [
      'xp_many',
      `You won 25 points at once. ${link('/points', 'See')}`,
      `Vous avez gagné 25 points d’un coup. ${link('/points', 'Voir')}`,
      {payload: {xp: 25}},
    ],
    ['quizz', `There is a new quiz: ${quiz}`, `Un nouveau quiz est en ligne : ${quiz}`],
    [
      'quizz_challenge',
      `${by} challenges you to the quiz ${quiz}.`,
      `Le quiz ${quiz} vous attend : ${by} vous défie.`,
    ],
    [
      'quizz_challenge_accepted',
      `${by} has taken up the quiz ${quiz}.`,
      `Quiz ${quiz} : ${by} relève le défi.`,
    ],
    [
      'quizz_accepted',
      `${by} accepted your challenge to ${quiz}.`,
      `Quiz ${quiz} : ${by} a accepté votre défi.`,
    ],
    [
      'quizz_refused',
      `${by} declined your challenge to ${quiz}.`,
      `Quiz ${quiz} : ${by} a refusé votre défi.`,
    ],
    [
      'bugs',
      `There is a new ticket. ${ticket[0]}`,
      `Nouveau ticket par root sur le ticket La liste saute. ${ticket[1]}`,
    ],
    [
      'bug_updated',
      `The ticket “The list jumps” is updated. ${ticket[0]}`,
      `Le ticket La liste saute a été mis à jour ${ticket[1]}`,
    ],
    [
      'bug_resolved',
      `The ticket “The list jumps” is solved. ${ticket[0]}`,
      `Le ticket La liste saute a été résolu ${ticket[1]}`,
    ],
    [
      'bug_commented',
      `New comment by root on the ticket “The list jumps”. ${ticket[0]}`,
      `Nouveau commentaire par root sur le ticket La liste saute. ${ticket[1]}`,
    ],
    [
      'site',
      `The site has a new calendar: ${link('/agenda', 'have a look')}!`,
      `Le site a un nouveau calendrier : ${link('/agenda', 'découvrez-le')} !`,
    ],
    ['report_new', 'There is a new report to look at.', 'Il y a un nouveau signalement.'],
    ['report_treated', 'Your report has been dealt with.', 'Votre signalement a été traité.'],
    ...moderated(
      'banner',
      'bannière',
      ['banner', 'has arrived', 'est arrivée'],
      ['banner_accepted', 'was accepted', 'a été acceptée'],
      ['banner_refused', 'was declined', 'a été refusée'],
    ),
    ...moderated(
      'character',
      'personnage',
      ['character', 'has arrived', 'est arrivé'],
      ['character_accepted', 'was accepted', 'a été accepté'],
      ['character_refused', 'was declined', 'a été refusé'],
    ),
    ...moderated(
      'video',
      'vidéo',
      ['video', 'has arrived', 'est arrivée'],
      ['video_accepted_fully', 'was accepted', 'a été acceptée'],
      ['video_accepted_partially', 'was accepted in part', 'a été acceptée en partie'],
      ['video_accepted_admin', 'was accepted by an administrator', 'a été acceptée par un administrateur'],
      ['video_refused_admin', 'was declined by an administrator', 'a été refusée par un administrateur'],
      ['video_error', 'could not be read', 'n’a pas pu être lue'],
    ),
    // Of a kind that the app does not know.
    [
      'anniversary',
      `You have been with us for ${link('/membre', 'another year')}. Thank you!`,
      `Vous êtes membre depuis ${link('/membre', 'un an de plus')}. Merci !`,
    ],
  ];
}
