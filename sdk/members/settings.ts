import {change} from '../core/change';
import {api} from '../core/client';
import type {Request} from '../core/request';
import {needed, record, text} from '../core/schema';
import {user} from '../core/session';
import {ownMember} from './schema';
import type {CachedMember} from './types';

type Value = string | number | boolean;

/** The service answers all other options with "0" or "1", but member records have booleans. */
const TEXT_OPTIONS = ['country', 'language', 'comment_language'];
const asHeld = (name: string, value: Value) =>
  TEXT_OPTIONS.includes(name) || typeof value === 'boolean'
    ? value
    : Boolean(Number.parseInt(String(value), 10));

/** Changes one of the signed-in member's options. */
export const doUpdateOption = ({name, value}: {name: string; value: Value}): Request<'UPDATE_OPTION'> =>
  change({
    now: {type: 'MEMBER_CHANGED', payload: {memberId: user.userId, options: {[name]: asHeld(name, value)}}},
    method: 'POST',
    path: 'members/option',
    query: {name, value},
    wanted: {option: record<{value?: string}>({value: text()})()},
    done: ({option}) => ({type: 'UPDATE_OPTION', payload: {name, value: option?.value ?? value}}),
  });

/** Changes the language of mails and messages. */
export const doUpdateLocale = ({locale}: {locale: string}): Request<'UPDATE_LOCALE'> =>
  change({
    now: {type: 'MEMBER_CHANGED', payload: {memberId: user.userId, changes: {locale}}},
    method: 'POST',
    path: 'members/locale',
    query: {locale},
    wanted: {member: ownMember()},
    done: ({member}) => ({type: 'UPDATE_LOCALE', payload: {locale: member?.locale ?? locale}}),
  });

// What must not happen late

const changed =
  (ask: () => Promise<Partial<CachedMember>>): Request<'MEMBER_CHANGED'> =>
  async dispatch =>
    dispatch({type: 'MEMBER_CHANGED', payload: {memberId: user.userId, changes: await ask()}});

interface Picture {
  /** Part of a form, as the device's `picturePart` makes it. */
  picture: Blob;
}

/**
 * Says at each start which language the app has. Unlike one that the member chooses, it is nothing to keep, nor for
 * anybody to wait for.
 */
export const doReportLocale = ({locale}: {locale: string}) =>
  changed(async () => {
    await api.tell('members/locale', {locale});
    return {locale};
  });

function upload(path: string, name: string, {picture}: Picture) {
  const form = new FormData();
  form.append(name, picture);
  return api.upload(path, form, {member: needed(ownMember())});
}

export const doUploadAvatar = (of: Picture) =>
  changed(async () => ({
    avatar: (await upload('members/avatar', 'avatar', of)).member.avatar,
    avatarEdition: Date.now(),
  }));

export const doUploadBanner = (of: Picture) =>
  changed(async () => ({
    profile_banner: (await upload('members/banner', 'banner', of)).member.profile_banner,
  }));

export const doLinkFacebook = ({fb_token}: {fb_token: string}) =>
  changed(async () => {
    return api.post('members/facebook', {fb_token}, {fb_id: text()});
  });

export const doLinkTwitter = (twitter: {userName: string; authToken: string; authTokenSecret: string}) =>
  changed(async () => {
    return api.post('members/twitter', {...twitter}, {twitterLogin: text(twitter.userName)});
  });

export const doUnlinkTwitter = () =>
  changed(async () => {
    await api.remove('members/twitter');
    return {twitterLogin: null};
  });
