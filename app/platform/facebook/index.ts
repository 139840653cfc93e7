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

export const facebook: Facebook = {
  async logIn() {
    // Without this consent iOS gives a token that neither Facebook's own services nor ours accept.
    await requestTrackingPermissionsAsync();
    Settings.initializeSDK();
    // Otherwise an earlier login would be continued.
    LoginManager.logOut();
    const {isCancelled} = await LoginManager.logInWithPermissions(['public_profile', 'email']);
    if (isCancelled) return null;
    return (await AccessToken.getCurrentAccessToken())?.accessToken ?? null;
  },
  profile: () =>
    new Promise((resolve, reject) => {
      const answer = (error?: object, profile?: object) =>
        error ? reject(error) : resolve(profile as FacebookProfile);
      new GraphRequestManager().addRequest(new GraphRequest(PROFILE, {}, answer)).start();
    }),
};
