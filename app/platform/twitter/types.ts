export interface TwitterAccount {
  userName: string;
  authToken: string;
  authTokenSecret: string;
}

/** Asks the member to sign in on Twitter's own page. Null when they cancel, or the app's keys are not accepted. */
export type SignInWithTwitter = (keys: {key: string; secret: string}) => Promise<TwitterAccount | null>;
