import type {Article, Friend, PlatformOffer} from '#/sdk/shows/types';
import {inLanguage} from '../lookup';
import {type Account, refOf, type StoredMovie, type StoredShow, type World} from '../world';

/** What is left of a title where others name it. */
export const posterOf = ({id, title, facts}: StoredShow | StoredMovie) => ({
  id,
  title,
  poster: ('images' in facts ? facts.images?.poster : facts.poster) ?? null,
});

/** The friends who did something, with their rating of it. */
export function friendsWho(
  world: World,
  viewer: Account | undefined,
  did: (friend: Account) => boolean,
  ref: string,
): Friend[] {
  const friends: Friend[] = [];
  for (const id of viewer?.friends ?? []) {
    const friend = world.members.get(id);
    if (friend && did(friend)) friends.push({id, login: friend.login, note: friend.ratings.get(ref) ?? 0});
  }
  return friends;
}

/** Where something can be watched: for members, in their country. */
export function offersOf(
  world: World,
  ids: readonly number[],
  path: string,
  viewer?: Account,
): PlatformOffer[] {
  return ids.flatMap(id => {
    const platform = world.platforms.get(id);
    if (!platform || (viewer && !platform.countries.includes(viewer.options.country))) return [];
    const {name, logo} = platform;
    return [{id, name, logo, link_url: `${world.host}/watch/${id}/${path}`}];
  });
}

export const commentCountOf = (world: World, ...ref: Parameters<typeof refOf>): number =>
  world.threads.get(refOf(...ref))?.comments.length ?? 0;

/** The articles about a show, a movie or a person, the latest first, in the reader's language or in English. */
export const articlesAbout = (world: World, ref: string, reader?: Account): Article[] =>
  inLanguage(
    [...world.posts.values()].filter(({about}) => about.includes(ref)),
    reader?.locale,
  )
    .map(({id, title, facts}) => ({
      id,
      title,
      image: facts.jetpack_featured_media_url ?? null,
      date: facts.date.replace('T', ' '),
    }))
    .sort((one, other) => other.date.localeCompare(one.date));
