import {useState} from 'react';
import {type FieldProps, Form} from '#/app/components/ui/form';
import {getCountryNames, getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {NavigationService} from '#/app/services/navigation';
import type {ScreenProps} from '#/app/services/routes';
import {AppStorage} from '#/app/services/storage';
import {signUpTitles} from '#/app/session/reportFailure';
import {restartApp} from '#/app/session/restart';
import {type Proof, signUp} from '#/app/session/signUp';
import {AppStore, useSelector} from '#/app/store';
import {errorCodes} from '#/sdk/core/errors';
import {saveProgress} from '../../onboarding/progress';
import {SignInPage} from '../SignInPage';
import {AvatarPicker} from './AvatarPicker';
import {Consents} from './Consents';

/** Creates an account: first who the member is, then what they agree to. */
export function RegisterPage({route, navigation}: ScreenProps<'RegisterPage'>) {
  const {modal = false, way, tvTimeUserId} = route.params ?? {};
  const {facebookUser, appleUser} = useSelector(({user}) => user);
  const country = useSelector(({filters}) => filters.profile.FILTER_PROFILE_COUNTRY);
  // Apple tells it once.
  const appleEmail = appleUser?.apple_mail ?? AppStorage.getCurrentAAC()?.email ?? undefined;
  const [typed, setTyped] = useState<Record<string, string | undefined>>(
    {
      facebook: {login: facebookUser?.login?.replace(/\s/g, ''), email: facebookUser?.email},
      apple: {email: appleEmail},
      none: {},
    }[way ?? 'none'],
  );
  const [isAgreeing, setIsAgreeing] = useState(false);
  const [wantsNewsletters, setWantsNewsletters] = useState(false);
  const [refusal, setRefusal] = useState<number>();
  const title = getString('Register.title');

  const errorFor = (...codes: number[]) => {
    const told = refusal !== undefined && codes.includes(refusal) && signUpTitles[refusal];
    return told ? getString(told) : undefined;
  };
  const login: FieldProps = {
    label: getString('Register.username.placeholder'),
    kind: 'username',
    defaultValue: typed.login,
    error: errorFor(errorCodes.invalidLogin, errorCodes.invalidNewLogin, errorCodes.loginTaken),
    testID: 'RegisterView_usernameField',
  };
  const password: FieldProps = {
    label: getString('Settings.password.placeholder'),
    kind: 'newPassword',
    defaultValue: typed.password,
    testID: 'RegisterView_passwordField',
  };
  const email: FieldProps = {
    label: getString('Settings.email.placeholder'),
    kind: 'email',
    defaultValue: typed.email,
    error: errorFor(errorCodes.invalidEmail, errorCodes.emailTaken),
    testID: 'RegisterView_emailField',
  };
  const home: FieldProps = {
    label: getString('Settings.lang.country'),
    defaultValue: getCountryNames()[country.toUpperCase()],
    withPicker: () =>
      navigation.navigate(modal ? 'FilterCountryModalPage' : 'FilterCountryPage', {title, modal}),
  };
  const fields: Record<string, FieldProps> = way
    ? {login, ...(way === 'facebook' || !appleEmail ? {email} : {}), home}
    : {login, password, email, home};

  async function join() {
    const {login = '', password = '', email} = typed;
    const proof: Proof =
      way === 'facebook' ? {facebook: facebookUser ?? {}} : way === 'apple' ? {apple: appleUser} : {password};
    const member = await signUp({login, email, country, wantsNewsletters, tvTimeUserId}, proof);
    if (!member) {
      const code = AppStore.getState().user.error?.errorCode;
      setRefusal(code);
      // Without a code there was no connection, or the service is down: the same may work later.
      if (code !== undefined) setIsAgreeing(false);
    } else if (tvTimeUserId === undefined) NavigationService.resetAt('WelcomePlatformsPage');
    else {
      saveProgress('WelcomePlatformsPage');
      restartApp();
    }
  }

  return (
    <SignInPage
      title={title}
      modal={modal}
      onBack={isAgreeing ? () => setIsAgreeing(false) : undefined}
      testID="RegisterView"
    >
      {!isAgreeing && <AvatarPicker />}
      {isAgreeing ? (
        <Consents wantsNewsletters={wantsNewsletters} onNewsletters={setWantsNewsletters} onSubmit={join} />
      ) : (
        <Form
          fields={fields}
          title={getString('Register.title2').toUpperCase()}
          onCheckPassword={isStrong}
          onSubmit={async values => {
            if (!way && !isStrong(values.password ?? '')) return;
            setTyped({...typed, ...values});
            setRefusal(undefined);
            setIsAgreeing(true);
          }}
          submitTestID="RegisterView_submitButton"
        />
      )}
    </SignInPage>
  );
}

/** Says what is missing. */
function isStrong(password: string) {
  const isSafe = /^(?=.*\d)(?=.*[!@#$%^&*])(?=.*[a-z])(?=.*[A-Z]).{8,}$/.test(password);
  if (!isSafe) showAlert({title: getString('Modal.password.validate.regex')});
  return isSafe;
}
