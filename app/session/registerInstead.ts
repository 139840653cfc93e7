import {type FacebookProfile, facebook} from '#/app/platform/facebook';
import {ErrorLogger} from '#/app/services/logger';
import {NavigationService} from '#/app/services/navigation';
import {AppStore} from '#/app/store';
import type {SocialExtra} from '#/sdk/account/types';
import {getPicks} from './onboardingProgress';
import {startOnboarding} from './session';

/** No account belongs to this Facebook or Apple login: goes on to the registration with the known data. */
export function registerInstead(extra: SocialExtra): undefined {
  if (extra.onboardingStarted) {
    if (extra.fb_token) return void registerWithFacebook(extra);
    void AppStore.dispatch({type: 'APPLE_REGISTER', payload: extra});
    openRegistration('apple');
  } else if (extra.fromAddAccount) {
    void startOnboarding({step: 0, ...getPicks()});
  } else {
    NavigationService.resetAt('WelcomePage');
  }
}

async function registerWithFacebook({country, fb_token, fromAddAccount = false}: SocialExtra) {
  const {first_name = '', last_name = '', email, picture} = await readProfile();
  const avatarUrl = picture && !picture.data.is_silhouette ? picture.data.url : null;
  const known = {login: first_name + last_name, email, country, avatarUrl};
  const payload = {...known, fbToken: fb_token, fromAddAccount};
  await AppStore.dispatch({type: 'FACEBOOK_REGISTER', payload});
  openRegistration('facebook');
}

/** Without it, the member is asked for everything. */
async function readProfile(): Promise<Partial<FacebookProfile>> {
  try {
    return await facebook.profile();
  } catch {
    ErrorLogger.error('Could not fetch facebook graph result');
    return {};
  }
}

/** In the onboarding, or over the tabs. */
const openRegistration = (way: 'facebook' | 'apple') =>
  NavigationService.navigate('RegisterPage', {way, modal: !AppStore.getState().user.onboardingStarted});
