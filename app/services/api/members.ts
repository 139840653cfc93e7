/*
 * Reads and changes what belongs to a member through `rest`. Plain values travel as query
 * parameters, while the two pictures share `upload`, which sends them as a form.
 */
import dayjs from 'dayjs';
import {picturePart} from '#/app/platform/picturePart';
import type {Badge} from '#/sdk/badges/types';
import type {Member} from '#/sdk/members/types';
import {rest} from './rest';

/**
 * The form has a single field, and `name` serves both as its key and as the file name, as in
 * "avatar.jpg". The picture is read before `rest` is involved, so a failure there isn't turned
 * into a `RestError`.
 */
async function upload<T>(path: string, name: string, uri: string): Promise<T> {
  const form = new FormData();
  form.append(name, await picturePart(uri, `${name}.jpg`));
  return rest.upload<T>(path, form);
}

/** The member's own settings and pictures, and what other members show. */
export const members = {
  // A summary is asked for with the local time to the minute, anything else with `only: 'shows'`;
  // never both.
  getMembersInfos: (id?: number, summary?: boolean) =>
    rest.get<{member: Member}>('members/infos', {
      id,
      ...(summary ? {summary, date: dayjs().format('YYYYMMDDHHmm')} : {only: 'shows'}),
    }),

  postMembersOption: (name: string, value: string | number | boolean) =>
    rest.post<{option: {name: string; value: string | number | boolean}}>('members/option', {name, value}),

  postMemberLocale: (locale: string) =>
    rest.post<{member: Pick<Member, 'locale'>}>('members/locale', {locale}),

  postMemberAvatar: (uri: string) =>
    upload<{member: Pick<Member, 'avatar'>}>('members/avatar', 'avatar', uri),

  postMemberBanner: (uri: string) =>
    upload<{member: Pick<Member, 'profile_banner'>}>('members/banner', 'banner', uri),

  linkFacebook: (fb_token: string) => rest.post<Pick<Member, 'fb_id'>>('members/facebook', {fb_token}),

  linkTwitter: (userName: string, authToken: string, authTokenSecret: string) =>
    rest.post<Pick<Member, 'twitterLogin'>>('members/twitter', {userName, authToken, authTokenSecret}),

  unlinkTwitter: () => rest.remove<unknown>('members/twitter'),

  // The id is added so that the caller can tell whose badges these are.
  getMembersBadges: async (userId: number) => ({
    userId,
    ...(await rest.get<{badges?: Badge[]}>('members/badges', {id: userId})),
  }),

  getBadge: (id: number, userId: number) => rest.get<{badge: Badge}>('badges/badge', {id, userId}),
};
