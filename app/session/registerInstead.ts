import {facebook} from '#/app/platform/facebook';
import {ErrorLogger} from '#/app/services/logger';
import {NavigationService} from '#/app/services/navigation';
import {AppStorage} from '#/app/services/storage';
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
    startOnboarding({step: 0, ...getPicks()});
  } else {
    NavigationService.resetAt('WelcomePage');
  }
}

async function registerWithFacebook({country, fb_token, fromAddAccount = false}: SocialExtra) {
  try {
    const {first_name = '', last_name = '', email, picture} = await facebook.profile();
    const avatarUrl = picture && !picture.data.is_silhouette ? picture.data.url : null;
    const known = {login: first_name + last_name, email, country, avatarUrl};
    const payload = {...known, fbToken: fb_token, fromAddAccount};
    await AppStore.dispatch({type: 'FACEBOOK_REGISTER', payload});
    openRegistration('facebook');
  } catch {
    ErrorLogger.error('Could not fetch facebook graph result');
  }
}

/**
 * Leads somebody whose Apple identity this phone knows straight to the registration. Its page below has the other ways.
 * Apple's proof is asked for again there, since it lasts only minutes.
 */
export function registerWithKnownApple() {
  const {user, email, fullName} = AppStorage.currentAAC.get() ?? {};
  if (!user || !email) return;
  const {givenName, familyName} = fullName ?? {};
  const apple_name = givenName && familyName ? `${givenName} ${familyName}` : undefined;
  void AppStore.dispatch({type: 'APPLE_REGISTER', payload: {apple_id: user, apple_mail: email, apple_name}});
  openRegistration('apple');
}

/** In the onboarding, or over the tabs. */
const openRegistration = (way: 'facebook' | 'apple') =>
  NavigationService.navigate('RegisterPage', {way, modal: !AppStore.getState().user.onboardingStarted});
