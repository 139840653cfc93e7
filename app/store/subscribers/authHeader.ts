import {ApiSdk} from '#/sdk';
import type {RootState} from '../state';

/** Requests carry the member's token as soon as the store knows it; "mine" means something once the record is here. */
export function AuthHeaderSubscriber(store: {getState(): RootState}) {
  let known: Partial<RootState['user']> = {};
  return () => {
    const {token, data} = store.getState().user;
    // Whoever leaves still has requests to send, until the app restarts.
    if (!token || (token === known.token && data === known.data)) return;
    // A new token beside the same record: that record is still the member's before.
    const userId = data === known.data ? null : data?.id;
    known = {token, data};
    ApiSdk.setUser({token, userId});
  };
}
