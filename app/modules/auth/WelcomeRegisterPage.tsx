/*
 * Offers Apple, Facebook, a registration form or the login of an existing account as a step of the
 * onboarding. Apple and Facebook sign in right here and go through goOn, which resets the
 * navigation to the next step. The other two only open pages, and LoginPage gets fromOnboarding so
 * that it leads to the same step afterwards.
 */
import {StyleSheet} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {NavigationService} from '#/app/services/navigation';
import type {ScreenProps} from '#/app/services/routes';
import {isRestarting} from '#/app/session/restart';
import {appleLogin, facebookLogin} from '#/app/session/signIn';
import {AppStore} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {TextBody, toUpperCase} from '#/app/theme/typography';
import {AppleAuthButton} from './AppleAuthButton';
import {FacebookButton} from './FacebookButton';
import {Or} from './Or';
import {WelcomeStep} from './WelcomeStep';

/** Asks for an account, to which what was picked can belong. */
export const WelcomeRegisterPage = ({navigation}: ScreenProps<'WelcomeRegisterPage'>) => (
  <WelcomeStep
    part="account"
    title={getString('Onboarding.register.title')}
    description={getString('Onboarding.register.subtitle')}
    testID="OnboardingView_landingRegister"
  >
    <AppleAuthButton signIn isWhite onConnect={credential => goOn(appleLogin(credential, from()))} />
    <FacebookButton
      title={getString('Incentive.facebook.register')}
      onFacebookAction={token => goOn(facebookLogin(token, from()))}
    />
    <Or />
    <ButtonStandard
      title={toUpperCase(getString('Incentive.register.button'))}
      onPress={() => navigation.navigate('RegisterPage')}
      font="medium"
      backgroundColor={Colors.white}
      height={48}
      testID="OnboardingView_landingRegister_registerButton"
    />
    <OpacityTouchable
      label={getString('Incentive.login.button')}
      onPress={() => navigation.navigate('LoginPage', {fromOnboarding: true})}
      style={styles.login}
    >
      <TextBody font="medium" textAlign="center">
        {getString('Incentive.login.button').toUpperCase()}
      </TextBody>
    </OpacityTouchable>
  </WelcomeStep>
);

/** Somebody without an account is led to the registration. */
const from = () => ({fromAddAccount: AppStore.getState().user.fromAddAccount, onboardingStarted: true});

async function goOn(signIn: ReturnType<typeof appleLogin>) {
  // Without an answer the page stays as it is. The restart is checked after the wait, since it can
  // begin during the sign-in, and a reset would then interfere with it. Resetting instead of
  // navigating leaves no way back to this page with an account.
  if ((await signIn).answer && !isRestarting()) NavigationService.resetAt('WelcomePlatformsPage');
}

const styles = StyleSheet.create({login: {minHeight: 44, justifyContent: 'center'}});
