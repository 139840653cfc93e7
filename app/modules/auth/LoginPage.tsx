/*
 * Signs a member in by password, Apple or Facebook. Each way starts its sign-in and hands the
 * promise to enter, which blocks the page, waits, and then either keeps the refusal for the fields
 * or resets the navigation. One abort signal, made when the page mounts, goes into each sign-in
 * and fires when the page unmounts. The legal links at the bottom stand apart from this flow.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Form} from '#/app/components/ui/form';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {platformKind} from '#/app/platform/kind';
import {capitalize} from '#/app/services/format';
import {LinkOpener} from '#/app/services/links';
import {NavigationService} from '#/app/services/navigation';
import type {ScreenProps} from '#/app/services/routes';
import {isRestarting} from '#/app/session/restart';
import {appleLogin, facebookLogin, passwordLogin} from '#/app/session/signIn';
import {AppStore} from '#/app/store';
import type {Attempt, Refusal} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextBody, TextDetail, toUpperCase} from '#/app/theme/typography';
import type {SignedIn} from '#/sdk/account/types';
import {errorCodes} from '#/sdk/core/errors';
import {AppleAuthButton} from './AppleAuthButton';
import {FacebookButton} from './FacebookButton';
import {Or} from './Or';
import {SignInPage} from './SignInPage';

const isIos = platformKind === 'ios';

/** The way in for those who have an account. */
export function LoginPage({route, navigation}: ScreenProps<'LoginPage'>) {
  const {modal = false, fromAddAccount = false, fromOnboarding = false} = route.params ?? {};
  const [isEntering, setIsEntering] = useState(false);
  const [refusal, setRefusal] = useState<Refusal>();
  // A field shows the refusal only if the code is its own: unknownMember goes under the user name,
  // wrongPassword under the password. Another code matches neither, so both fields stay without an
  // error.
  const errorFor = (code: number) => (refusal?.errorCode === code ? refusal.message : undefined);
  // Who closes the page while a slow login is under way doesn't want it any more.
  const [{signal, abort}] = useState(startLogin);
  // As the cleanup, abort does nothing on mount. Its identity never changes, because the state is
  // never set, so it runs on unmount and not between renders.
  useEffect(() => abort, [abort]);
  // A function, so that the store is read when a sign-in begins and not when the page was last
  // rendered.
  const from = () => ({fromAddAccount, onboardingStarted: AppStore.getState().user.onboardingStarted});

  async function enter(signIn: Promise<Attempt<SignedIn>>) {
    // Otherwise the message of the previous attempt would stand under its field while the new one
    // runs.
    setRefusal(undefined);
    setIsEntering(true);
    const entered = await signIn;
    setIsEntering(false);
    // Without an answer the page stays open. The way back into the onboarding doesn't depend on
    // isRestarting, which only guards the reset to the tabs.
    if (!entered.answer) setRefusal(entered.refusal);
    else if (fromOnboarding) NavigationService.resetAt('WelcomePlatformsPage');
    // The tabs begin anew, as they do after a restart.
    else if (!isRestarting()) NavigationService.resetAt('Connected');
  }

  const lostPassword = (
    <OpacityTouchable
      label={getString('Login.lostPassword.title')}
      style={styles.lostPassword}
      onPress={() => navigation.navigate('LostPasswordPage', {modal})}
      testID="LoginView_resetButton"
    >
      <TextBody font="medium" color={isIos ? Colors.darkNavBar : Colors.text}>
        {getString('Login.lostPassword.short')}
      </TextBody>
    </OpacityTouchable>
  );

  // isBusy takes the touches from the scrolled content only. The header stays usable, so a slow
  // login can still be left, which aborts it.
  return (
    <SignInPage title={getString('Login.title')} modal={modal} isBusy={isEntering} testID="LoginView">
      <Form
        testID="Login form"
        fields={{
          login: {
            label: getString('Register.username.placeholder'),
            kind: 'username',
            error: errorFor(errorCodes.unknownMember),
            testID: 'LoginView_usernameField',
          },
          password: {
            label: getString('Settings.password.placeholder'),
            kind: 'password',
            error: errorFor(errorCodes.wrongPassword),
            end: lostPassword,
            testID: 'LoginView_passwordField',
          },
        }}
        title={getString('Login.title').toUpperCase()}
        onSubmit={({login, password}) =>
          enter(passwordLogin(login, password, {fromAddAccount, fromOnboarding}, signal))
        }
        submitTestID="LoginView_submitButton"
      />
      <View style={styles.or}>
        <Or />
      </View>
      <View style={styles.others}>
        <AppleAuthButton onConnect={credential => enter(appleLogin(credential, from(), signal))} />
        <FacebookButton
          title={toUpperCase(getString('Incentive.facebook.button'))}
          onFacebookAction={token => enter(facebookLogin(token, from(), signal))}
          testID="LoginView_facebookButton"
        />
      </View>
      <LegalLinks />
    </SignInPage>
  );
}

/**
 * Runs once per mounted page, as the initializer of a state. The arrow function keeps the
 * controller as the receiver of abort, which would throw if it were called detached.
 */
function startLogin() {
  const controller = new AbortController();
  return {signal: controller.signal, abort: () => controller.abort()};
}

const LegalLinks = () => (
  <View style={styles.legal}>
    <LegalLink title={getString('Login.data.link')} path="legal/privacy" />
    <LegalLink title={getString('Login.cgu.link')} path="legal/terms" />
    <LegalLink title={capitalize(getString('Register.mentions.link'))} path="legal/mentions" />
    <LegalLink title={capitalize(getString('Register.cookies.link'))} path="legal/cookies" />
  </View>
);

const LegalLink = ({title, path}: {title: string; path: string}) => (
  <OpacityTouchable
    label={title}
    accessibilityRole="link"
    onPress={() => LinkOpener.openURL(path, false)}
    style={styles.link}
  >
    <TextDetail color={Colors.text} moreStyle={styles.underlined}>
      {title}
    </TextDetail>
  </OpacityTouchable>
);

/**
 * The automatic top margin of the legal links pushes them to the bottom when the form is shorter
 * than the page. It works because SignInPage lets its content grow to the full height.
 */
const styles = StyleSheet.create({
  lostPassword: {minWidth: 44, minHeight: 44, justifyContent: 'center'},
  or: {marginVertical: 20},
  others: {gap: 12},
  legal: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: MARGIN,
    marginTop: 'auto',
    paddingTop: 2 * MARGIN,
  },
  link: {minHeight: 44, justifyContent: 'center'},
  underlined: {textDecorationLine: 'underline'},
});
