import {requestTrackingPermissionsAsync} from 'expo-tracking-transparency';
import {
  AccessToken,
  GraphRequest,
  GraphRequestManager,
  LoginManager,
  Settings,
} from 'react-native-fbsdk-next';
import type {Facebook, FacebookProfile} from './types';

export type * from './types';

const PROFILE =
  '/me?fields=id,gender,email,age_range,birthday,first_name,last_name,picture.width(1920).height(1920)';

/** Milliseconds. A sign-in waits for the profile. */
const PATIENCE = 10_000;

const readProfile = () =>
  new Promise<FacebookProfile>((resolve, reject) => {
    const answer = (error?: object, profile?: object) =>
      error ? reject(error) : resolve(profile as FacebookProfile);
    new GraphRequestManager().addRequest(new GraphRequest(PROFILE, {}, answer)).start(PATIENCE);
  });

/** Of whoever has logged in last. Null if Facebook didn't give it. */
let profile: FacebookProfile | null = null;

export const facebook: Facebook = {
  async logIn(onRefused) {
    // Without this consent iOS gives a token that neither Facebook's own services nor ours accept.
    if (!(await requestTrackingPermissionsAsync()).granted) {
      onRefused();
      return null;
    }
    Settings.initializeSDK();
    // Otherwise an earlier login would be continued.
    LoginManager.logOut();
    const {isCancelled} = await LoginManager.logInWithPermissions(['public_profile', 'email']);
    if (isCancelled) return null;
    try {
      const token = (await AccessToken.getCurrentAccessToken())?.accessToken ?? null;
      profile = token ? await readProfile().catch(() => null) : null;
      return token;
    } finally {
      // Our service takes the token as a sign-in, and Facebook's package would keep it on the phone and in its backups.
      // It stays valid, but the profile can't be read any more.
      LoginManager.logOut();
    }
  },
  async profile() {
    if (!profile) throw new Error('Facebook gave no profile.');
    return profile;
  },
};
