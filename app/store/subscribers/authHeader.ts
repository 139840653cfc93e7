import {ApiSdk} from '#/sdk';
import type {RootState} from '../state';

/** Requests carry the member's token as soon as the store knows it; "mine" means something once the record is here. */
export function AuthHeaderSubscriber(store: {getState(): RootState}) {
  let known: RootState['user'] | undefined;
  return () => {
    const {user} = store.getState();
    if (user === known) return;
    known = user;
    // Whoever leaves still has requests to send, until the app restarts.
    if (user.token) ApiSdk.setUser({token: user.token, userId: user.data?.id});
  };
}
