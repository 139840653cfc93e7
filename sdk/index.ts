/*
 * Gives the app one object to set up the client and to say who is signed in. Both write into the
 * shared `config` and `user` objects, which other modules read when they need them.
 */
import {api} from './core/client';
import {countStep} from './core/outbox';
import {toId} from './core/records';
import {config, user} from './core/session';

export {ApiError, OfflineError} from './core/errors';
export {operations, type SdkPayloads, type SdkState, sdkReducers} from './registry';

export const ApiSdk = {
  config,
  user,
  api,

  init({
    apiExtraHeaders = {},
    ...settings
  }: Partial<typeof config> & {apiExtraHeaders?: Record<string, string>}) {
    // Only the settings that are passed change, but one passed as undefined overwrites its
    // default.
    Object.assign(config, settings);
    api.setExtraHeaders(apiExtraHeaders);
  },
  setUser({token, userId}: {token: string | null; userId?: number | string | null}) {
    // What is under way would answer whoever was here before.
    if (token !== user.token) countStep();
    // Set after the comparison above, which needs the former token. The object is changed in place
    // because other modules hold the same one.
    user.token = token;
    user.userId = toId(userId);
  },
  setUserConnection: ({netinfo}: {netinfo: string}) => api.setUserConnection(netinfo),
  getUserConnection: () => api.getUserConnection(),
};
