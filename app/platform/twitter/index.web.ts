import type {SignInWithTwitter} from './types';

export type * from './types';

export const signInWithTwitter: SignInWithTwitter = async () => ({
  userName: 'camille',
  authToken: 'token',
  authTokenSecret: 'secret',
});
