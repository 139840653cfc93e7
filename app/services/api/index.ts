import {account} from './account';
import {device} from './device';
import {friends} from './friends';
import {members} from './members';
import {movies} from './movies';
import {shows} from './shows';
import {sync} from './sync';

export type {AppleCredential} from '#/app/platform/apple';
export type {SignedIn, SignInFrom} from './account';
export type {PushSubscription} from './device';
export {errorCodes, isSocial, RestError, type SocialExtra} from './errors';
export type {FriendChanged, MembersFound} from './friends';
export type {MovieAnswer, MoviesFound} from './movies';
export type {NetflixLink, NetflixProfiles, TVTimeLink, TVTimeProfile} from './sync';

/** Requests that don't belong to a resource of the SDK. They fail with a `RestError`. */
export const AppApiClient = {...account, ...members, ...friends, ...movies, ...shows, ...sync, ...device};
