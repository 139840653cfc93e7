import {
  errorCodes,
  isSocial,
  type NetflixLink,
  type NetflixProfiles,
  type RestError,
  type SignedIn,
  type SocialExtra,
  type TVTimeLink,
  type TVTimeProfile,
} from '#/app/services/api';
import type {MemberRecord} from '#/app/services/storage';
import type {Badge} from '#/sdk/badges/types';
import type {Member, MemberCounters, MemberOptions} from '#/sdk/members/types';
import {slice} from '../slice';

/** The signed-in member. */
interface UserState {
  data: MemberRecord | null;
  /** Null until the stored token is read, false without one. */
  token: string | false | null;
  /** The error of the last login, registration or lost password, until the next attempt. */
  error: RestError | null;
  /** The member has logged out or left the service, and the app is about to restart. */
  logoutEvent: boolean;
  /** A social sign-in found no account, so that registration has to ask for a nickname. */
  askForFacebookNickname: boolean;
  /** From Facebook or Apple, or attached to the refused sign-in. */
  facebookUser: SocialExtra | null;
  appleUser: SocialExtra | null;
  /** The push service's id of this device. */
  oneSignalPlayerId: string | null;
  /** The picture chosen as avatar, until it is uploaded. */
  avatarUrl: string | null;
  onboardingStarted: boolean;
  onboardingCompleted: boolean;
  /** The current sign-in adds a further account to the device. */
  fromAddAccount: boolean;
  netflixData: ({enabled: boolean} & NetflixLink) | null;
  tvTimeProfiles: TVTimeProfile[] | null;
  tvTimeUserId: number | string | null;
  /** The history list's tab: 0 shows, 1 movies. */
  historySelectedTab: number;
}

export interface UserRequests {
  USER_LOGIN: SignedIn;
  USER_SIGNUP: SignedIn;
  USER_DEACTIVATE: unknown;
  PASSWORD_LOST: unknown;
  FETCH_USER_BADGES: {badges: Badge[]};
  USER_UPDATE_OPTION: {option?: {name: string; value: string | number | boolean}};
  USER_MEMBER_LOCALE: {member: Pick<Member, 'locale'>};
  USER_UPLOAD_AVATAR: {member: Pick<Member, 'avatar'>};
  USER_UPLOAD_COVER: {member: Pick<Member, 'profile_banner'>};
  USER_LINK_FACEBOOK: {fb_id: Member['fb_id']};
  USER_LINK_TWITTER: {twitterLogin?: string};
  USER_UNLINK_TWITTER: unknown;
  GET_TVTIME_PROFILES: Record<string, Partial<TVTimeProfile>>;
  GET_TVTIME_DATA: TVTimeLink;
  USER_LINK_TVTIME: TVTimeLink;
  USER_UNLINK_TVTIME: TVTimeLink;
  FETCH_NETFLIX: NetflixLink;
  SYNC_NETFLIX: NetflixLink;
  DELETE_NETFLIX: NetflixLink;
  /** The profiles to choose from. No slice keeps them. */
  POST_NETFLIX: NetflixProfiles;
}

export interface UserActions {
  /** The token kept on the device, null when nobody is signed in. */
  USER_AUTOLOGIN: string | null;
  /** The record kept on the device, shown until the service has answered. */
  FETCH_STORAGE_USER_INFOS: MemberRecord | null;
  USER_LOGOUT: undefined;
  FACEBOOK_REGISTER: SocialExtra;
  APPLE_REGISTER: SocialExtra;
  ONE_SIGNAL_PLAYER_ID: {id: string};
  ADD_AVATAR: string | null;
  ONBOARDING_STARTED: boolean;
  ONBOARDING_COMPLETED: boolean;
  FROM_ADD_ACCOUNT: boolean;
  /** So many episodes were watched. */
  UPDATE_EPISODES_COUNT: {count: number};
  /** A movie was watched, or with `reversed` put back among those to watch. */
  UPDATE_MOVIES_COUNT: {reversed: boolean};
  HISTORY_LIST_SELECTED_TAB: {historySelectedTab: number};
}

const initial: UserState = {
  data: null,
  token: null,
  error: null,
  logoutEvent: false,
  askForFacebookNickname: false,
  facebookUser: null,
  appleUser: null,
  oneSignalPlayerId: null,
  avatarUrl: null,
  onboardingStarted: false,
  onboardingCompleted: false,
  fromAddAccount: false,
  netflixData: null,
  tvTimeProfiles: null,
  tvTimeUserId: null,
  historySelectedTab: 0,
};

const beginAnew = (held: UserState): UserState => ({...held, error: null});
const refuse = (held: UserState, error?: RestError): UserState =>
  error?.statusCode === 400 ? {...held, error} : held;

/** A social sign-up from the login screen, if there is no account yet. */
const isNewcomer = ({errorCode, extra}: RestError) =>
  errorCode === errorCodes.loginTaken && isSocial(extra) && extra.fromLogin === true;

/** Does nothing until the record is loaded. */
const withData = (held: UserState, changes: Partial<MemberRecord>): UserState =>
  held.data ? {...held, data: {...held.data, ...changes}} : held;

function withCounter(
  held: UserState,
  name: keyof MemberCounters,
  change: (count: number) => number,
): UserState {
  const stats = held.data?.stats;
  return held.data ? withData(held, {stats: {...stats, [name]: change(Number(stats?.[name] ?? 0))}}) : held;
}

/** The service answers all other options with "0" or "1", but member records have booleans. */
const TEXT_OPTIONS: (keyof MemberOptions)[] = ['country', 'language', 'comment_language'];

function withOption(held: UserState, {option}: UserRequests['USER_UPDATE_OPTION']): UserState {
  if (!option) return held;
  const {name, value} = option;
  const isText = (TEXT_OPTIONS as string[]).includes(name);
  const stored = isText || typeof value === 'boolean' ? value : Boolean(Number.parseInt(String(value), 10));
  return withData(held, {options: {...held.data?.options, [name]: stored}});
}

/** Without a profile, no account is linked. */
const withNetflix = (held: UserState, answer: NetflixLink): UserState => ({
  ...held,
  netflixData: answer?.profile ? {...held.netflixData, ...answer, enabled: true} : {enabled: false},
});
const withTVTime = (held: UserState, answer: TVTimeLink): UserState =>
  answer ? {...held, tvTimeUserId: answer.user_id ?? null} : held;
const isTVTimeProfile = (value: unknown): value is TVTimeProfile =>
  typeof value === 'object' && value !== null && Object.hasOwn(value, 'id');

const signIn = (held: UserState, {token}: SignedIn): UserState => ({...held, token});
const leave = (held: UserState): UserState => ({...held, logoutEvent: true});

export const user = slice<UserState>(initial, {
  USER_LOGIN_FULFILLED: signIn,
  USER_SIGNUP_FULFILLED: signIn,
  USER_AUTOLOGIN: (held, token) => ({...held, token: token || false}),
  REMOVE_ACCOUNT: held => ({...held, token: null}),
  USER_LOGOUT: leave,
  USER_DEACTIVATE_FULFILLED: leave,

  USER_LOGIN_PENDING: beginAnew,
  USER_SIGNUP_PENDING: beginAnew,
  PASSWORD_LOST_PENDING: beginAnew,
  USER_LOGIN_REJECTED: refuse,
  USER_SIGNUP_REJECTED: (held, error) => {
    // The registration screen needs the error too.
    if (error && isNewcomer(error)) {
      const {extra} = error;
      return {...held, error, askForFacebookNickname: true, facebookUser: extra, appleUser: extra};
    }
    return refuse(held, error);
  },
  FACEBOOK_REGISTER: (held, facebookUser) => ({...held, askForFacebookNickname: true, facebookUser}),
  APPLE_REGISTER: (held, appleUser) => ({...held, askForFacebookNickname: true, appleUser}),
  PASSWORD_LOST_REJECTED: refuse,

  FETCH_STORAGE_USER_INFOS: (held, data) => (data ? {...held, data} : held),
  FETCH_USER: (held, {member}) => {
    const {shows, movies, favorites, favorite_movies, in_account, ...data} = member;
    return {...held, data, error: null};
  },
  FETCH_USER_BADGES_FULFILLED: (held, {badges}) => withData(held, {badges}),
  USER_UPDATE_OPTION_FULFILLED: withOption,
  USER_MEMBER_LOCALE_FULFILLED: (held, {member}) => withData(held, {locale: member.locale}),
  USER_UPLOAD_AVATAR_FULFILLED: (held, {member}) => withData(held, {avatar: member.avatar}),
  USER_UPLOAD_COVER_FULFILLED: (held, {member}) => withData(held, {profile_banner: member.profile_banner}),
  ADD_AVATAR: (held, avatarUrl) => ({...held, avatarUrl}),
  ONE_SIGNAL_PLAYER_ID: (held, {id}) => ({...held, oneSignalPlayerId: id}),

  UPDATE_EPISODES_COUNT: (held, {count}) =>
    withCounter(held, 'episodes_to_watch', left => (left >= count ? left - count : left)),
  UPDATE_MOVIES_COUNT: (held, {reversed}) =>
    withCounter(held, 'movies_to_watch', left => (reversed ? left + 1 : Math.max(left - 1, 0))),

  USER_LINK_FACEBOOK_FULFILLED: (held, {fb_id}) => withData(held, {fb_id}),
  USER_LINK_TWITTER_FULFILLED: (held, {twitterLogin}) =>
    twitterLogin ? withData(held, {twitterLogin}) : held,
  USER_UNLINK_TWITTER_FULFILLED: held => withData(held, {twitterLogin: null}),
  GET_TVTIME_PROFILES_FULFILLED: (held, answer) =>
    answer ? {...held, tvTimeProfiles: Object.values(answer).filter(isTVTimeProfile)} : held,
  GET_TVTIME_DATA_FULFILLED: (held, answer) =>
    answer ? {...withTVTime(held, answer), tvTimeProfiles: null} : held,
  USER_LINK_TVTIME_FULFILLED: withTVTime,
  USER_UNLINK_TVTIME_FULFILLED: withTVTime,
  FETCH_NETFLIX_FULFILLED: withNetflix,
  SYNC_NETFLIX_FULFILLED: (held, answer) => (answer?.profile ? withNetflix(held, answer) : held),
  DELETE_NETFLIX_FULFILLED: withNetflix,

  ONBOARDING_STARTED: (held, onboardingStarted) => ({...held, onboardingStarted}),
  ONBOARDING_COMPLETED: (held, onboardingCompleted) => ({...held, onboardingCompleted}),
  FROM_ADD_ACCOUNT: (held, fromAddAccount) => ({...held, fromAddAccount}),
  HISTORY_LIST_SELECTED_TAB: (held, {historySelectedTab}) => ({...held, historySelectedTab}),
});
