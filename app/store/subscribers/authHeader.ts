import {ApiSdk} from '#/sdk';
import {AppStore, type RootState} from '..';

/** Hands the member's token to the client as soon as the store has it, and the id once the record is loaded. */
export function AuthHeaderSubscriber() {
  let known: Partial<RootState['user']> = {};
  AppStore.subscribe(() => {
    const {token, data} = AppStore.getState().user;
    // After a logout, some requests still need the token until the app restarts.
    if (!token || (token === known.token && data === known.data)) return;
    // With a new token, the record is still the previous member's.
    const userId = data === known.data ? null : data?.id;
    known = {token, data};
    ApiSdk.setUser({token, userId});
  });
}
