import type {CommentTarget} from '#/sdk/comments/types';
import type {Notification} from '#/sdk/members/types';
import {slugOf} from '../catalogue/titles';
import {threadOf} from '../comments';
import {ofSeason} from '../marks';
import {titleOf} from '../notices';
import {createRandom} from '../random';
import {dateTimeOf, HOUR} from '../time';
import {type Account, refOf, type World} from '../types';

type Told = Pick<Notification, 'type' | 'text' | 'html'> &
  Partial<Pick<Notification, 'payload'>> & {ref?: number};

/** One of every kind that the service sends, the newest unread. It writes its links in French, as ever. */
export function addNotifications(world: World, member: Account): void {
  const random = createRandom('notifications', member.id);
  let at = world.now();
  member.notifications = everyKind(world, member).map(({ref, ...told}, index) => {
    at -= random.between(2, 30) * HOUR;
    return {
      ...told,
      id: member.id * 1000 + index + 1,
      ref_id: String(ref ?? ''),
      date: dateTimeOf(at),
      seen: index < 9 ? '' : dateTimeOf(at + HOUR),
    };
  });
}

const link = (address: string, text: string) => `<a href="${address}">${text}</a>`;

function everyKind(world: World, member: Account): Told[] {
  const [ledger, ferry, breakfast] = [1, 2, 3].flatMap(id => world.shows.get(id) ?? []);
  const movie = world.movies.get(1);
  const friend = [...member.friends].flatMap(id => world.members.get(id) ?? [])[0];
  const episode = ledger && ofSeason(ledger, 2)[4];
  if (!ledger || !ferry || !breakfast || !movie || !friend || !episode) return [];

  /** Their last comment there, or else the last one of anybody. */
  const saidOn = (type: CommentTarget, id: number) => {
    const {comments} = threadOf(world, type, id);
    return (comments.findLast(({memberId}) => memberId === friend.id) ?? comments.at(-1))?.id;
  };
  const [onLedger, onFerry, onProfile] = [
    saidOn('show', ledger.id),
    saidOn('show', ferry.id),
    saidOn('member', member.id),
  ];
  const watched = [...world.events.values()].find(
    ({id, type, memberId}) =>
      type === 'markas' &&
      memberId === member.id &&
      world.threads.get(refOf('event', id))?.comments.some(each => each.memberId === friend.id),
  );
  const watchedTitle = watched && titleOf(world, 'event', watched.id);
  const article = [...world.posts.values()].findLast(({language}) => language === 'en');
  const poll = [...world.polls.values()].findLast(({language}) => language === 'en');
  if (!article || !poll) return [];

  const who = {user: friend.login, user_id: friend.id};
  const page = `/serie/${ledger.slug}`;
  const showLink = link(page, ledger.title);
  const friendLink = link(`/membre/${friend.login}`, friend.login);
  const moderated = (type: string, what: string, result: string, quoi: string, resultat: string): Told => ({
    type,
    text: `Your ${what} for ${ledger.title} ${result}.`,
    html: `Votre ${quoi} pour ${showLink} ${resultat}.`,
  });
  const onTicket = (type: string, news: string, nouvelle: string): Told => ({
    type,
    text: `The ticket “The list jumps” ${news}.`,
    html: `Le ticket La liste saute a ${nouvelle} ${link('/bugs/412', 'Voir le ticket')}`,
  });
  const quiz = (type: string, news: string, nouvelle: string): Told => ({
    type,
    text: `${friend.login} ${news} the quiz “Harbours and crimes”.`,
    html: `${friendLink} ${nouvelle} ${link('/quizz/18', 'Ports et polars')}.`,
  });

  return [
    {
      type: 'episode',
      ref: episode.id,
      text: `New episode: ${ledger.title} S02E05 ${episode.title}`,
      html: `Nouvel épisode : ${showLink} S02E05 - ${link(`/episode/${ledger.slug}/s02e05`, episode.title)}`,
      payload: {show_title: ledger.title, code: 'S02E05', type: 'episode', type_id: episode.id},
    },
    {
      type: 'comment',
      ref: onLedger,
      text: `New comment by ${friend.login} on the page ${ledger.title}.`,
      html: `Nouveau commentaire par ${friend.login} sur la page ${ledger.title}. ${link(page, 'Voir')}`,
      payload: {...who, type: 'show', type_id: ledger.id, title: ledger.title, parent_id: onLedger},
    },
    ...(watched
      ? [
          {
            type: 'comment',
            ref: saidOn('event', watched.id),
            text: `New comment by ${friend.login} on the page ${watchedTitle}.`,
            html: `Nouveau commentaire par ${friend.login} sur la page ${watchedTitle}. ${link('/timeline', 'Voir')}`,
            payload: {...who, type: 'event', type_id: watched.id, title: watchedTitle},
          },
        ]
      : []),
    {
      type: 'friend',
      ref: friend.id,
      text: `${friend.login} added you as a friend.`,
      html: `${friendLink} vous a ajouté à ses amis.`,
      payload: who,
    },
    {
      type: 'season',
      ref: ledger.id,
      text: `${ledger.title} Season 3 has a date.`,
      html: `${ledger.title} - Saison 3 : la date est connue ${link(page, 'Voir')}`,
      payload: {title: ledger.title, season: 'Season 3'},
    },
    {
      type: 'badge',
      ref: 2,
      text: 'You won the badge Night owl.',
      html: `Vous avez gagné le badge ${link('/badges', 'Night owl')}.`,
      payload: {name: 'Night owl'},
    },
    {
      type: 'mention',
      ref: onFerry,
      text: `${friend.login} mentioned you on the page ${ferry.title}.`,
      html: `${friend.login} vous a mentionné(e) sur la page ${ferry.title}. ${link(`/serie/${ferry.slug}`, 'Voir')}`,
      payload: {...who, type: 'show', type_id: ferry.id, title: ferry.title, parent_id: onFerry},
    },
    {
      type: 'film_release',
      ref: movie.id,
      text: `The movie ${movie.title} is out today.`,
      html: `Le film ${link(`/film/${movie.id}-${movie.slug}`, movie.title)} sort aujourd’hui.`,
      payload: {title: movie.title},
    },
    {
      type: 'recommendation',
      ref: breakfast.id,
      text: `${friend.login} thinks that you would like ${breakfast.title}.`,
      html: `${friendLink} vous recommande ${link(`/serie/${breakfast.slug}`, breakfast.title)}.`,
      payload: {...who, show: breakfast.title, show_id: breakfast.id},
    },
    {
      type: 'blog',
      ref: article.id,
      text: `News : ${article.title}`,
      html: `Actualité : ${link(`/article/${article.id}-${slugOf(article.title)}`, article.title)}`,
    },
    {
      type: 'poll',
      ref: poll.id,
      text: `A new poll is open: ${poll.title}`,
      html: `Un nouveau sondage est ouvert : ${link(`/sondage/${poll.id}`, poll.title)}.`,
    },
    {
      type: 'comment',
      ref: onProfile,
      text: `New comment by ${friend.login} on the profile of ${member.login}.`,
      html: `Nouveau commentaire par ${friend.login} sur la page profil de ${member.login}. ${link('/membre', 'Voir')}`,
      payload: {...who, type: 'member', type_id: member.id, recipient: member.login, parent_id: onProfile},
    },
    {
      type: 'commentaire',
      ref: onLedger,
      text: `New comment by ${friend.login} on the page ${ledger.title}.`,
      html: `Nouveau commentaire par ${friend.login} sur la page ${ledger.title}. ${link(page, 'Voir')}`,
    },
    {
      type: 'subtitles',
      ref: ledger.id,
      text: `New subtitles for ${ledger.title}, season 2, in French.`,
      html: `Des sous-titres pour ${showLink} saison ${link(`${page}/s02`, '2')} disponibles en VF`,
    },
    {
      type: 'film_available',
      ref: movie.id,
      text: `The movie ${movie.title} can be watched at home.`,
      html: `Le film ${link(`/film/${movie.id}-${movie.slug}`, movie.title)} est disponible chez vous.`,
    },
    {
      type: 'message',
      text: `New message from ${friend.login}.`,
      html: `Nouveau message de <a href="/messages/12/3" data-postid="12/3">${friend.login}</a>.`,
      payload: who,
    },
    {
      type: 'forum_response',
      text: `${friend.login} answered in the forum: Best harbour scenes`,
      html: `${friendLink} a répondu au sujet "${link('/forum/77', 'Best harbour scenes')}".`,
    },
    {
      type: 'forum_mention',
      text: 'You are mentioned in the forum: Best harbour scenes',
      html: `Vous êtes cité dans le sujet ${link('/forum/77', 'Best harbour scenes')}`,
    },
    {
      type: 'recommend',
      ref: breakfast.id,
      text: `${friend.login} recommends ${breakfast.title}.`,
      html: `${friendLink} vous recommande ${link(`/serie/${breakfast.slug}`, breakfast.title)}.`,
      payload: {...who, show_id: breakfast.id},
    },
    {
      type: 'xp',
      text: 'You won 50 new points!',
      html: `Vous venez de gagner 50 nouveaux ${link('/points', 'points XP')} !`,
    },
    {
      type: 'xp_summary',
      text: 'You won 120 points this week.',
      html: `Vous avez gagné 120 points cette semaine. ${link('/points', 'Voir')}`,
      payload: {xp: 120},
    },
    quiz('quizz_challenge', 'challenges you to', 'vous défie au quiz'),
    quiz('quizz_accepted', 'accepted your challenge to', 'a accepté votre défi au quiz'),
    quiz('quizz_refused', 'declined your challenge to', 'a refusé votre défi au quiz'),
    onTicket('bug_updated', 'has been updated', 'été mis à jour'),
    onTicket('bug_resolved', 'is solved', 'été résolu'),
    {
      type: 'bug_commented',
      text: 'New comment by root on the ticket “The list jumps”.',
      html: `Nouveau commentaire par root sur le ticket La liste saute. ${link('/bugs/412', 'Voir le ticket')}`,
    },
    {
      type: 'site',
      text: 'The site has a new calendar: have a look!',
      html: `Le site a un nouveau calendrier : ${link('/agenda', 'découvrez-le')} !`,
    },
    {
      type: 'report_treated',
      text: 'Your report has been dealt with.',
      html: 'Votre signalement a été traité.',
    },
    moderated('banner_accepted', 'banner', 'was accepted', 'bannière', 'a été acceptée'),
    moderated('banner_refused', 'banner', 'was declined', 'bannière', 'a été refusée'),
    moderated('character_accepted', 'character', 'was accepted', 'personnage', 'a été accepté'),
    moderated('video_accepted_fully', 'video', 'was accepted', 'vidéo', 'a été acceptée'),
    moderated('video_error', 'video', 'could not be read', 'vidéo', 'n’a pas pu être lue'),
    {
      type: 'anniversary', // of a kind that the app does not know
      text: 'You have been with us for another year. Thank you!',
      html: `Vous êtes membre depuis un an de plus. ${link('/membre', 'Merci')} !`,
    },
  ];
}
