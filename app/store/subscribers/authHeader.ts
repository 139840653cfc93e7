import {ApiSdk} from '#/sdk';
import {AppStore, type RootState} from '..';

/** Tells the client who is signed in, as soon as the store knows it. */
export function AuthHeaderSubscriber() {
  let known: Partial<Pick<RootState, 'accounts'> & {token: unknown}> = {};
  AppStore.subscribe(() => {
    const {user, accounts} = AppStore.getState();
    const {token} = user;
    // After a logout, some requests still need the token until the app restarts.
    if (!token || (token === known.token && accounts === known.accounts)) return;
    const isSame = token === known.token;
    known = {token, accounts};
    ApiSdk.setUser({token, userId: accounts[token]?.id ?? (isSame ? ApiSdk.user.userId : null)});
  });
}
