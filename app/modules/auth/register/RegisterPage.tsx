import {useState} from 'react';
import {getString} from '#/app/i18n';
import {NavigationService} from '#/app/services/navigation';
import type {ScreenProps} from '#/app/services/routes';
import {AppStorage} from '#/app/services/storage';
import {saveProgress} from '#/app/session/onboardingProgress';
import {signUpTitles} from '#/app/session/reportFailure';
import {restartApp} from '#/app/session/restart';
import {setOnboardingStarted} from '#/app/session/session';
import {type Proof, signUp} from '#/app/session/signUp';
import {AppStore} from '#/app/store';
import {errorCodes} from '#/sdk/core/errors';
import {SignInPage} from '../SignInPage';
import {AccountForm, type Field} from './AccountForm';
import {AvatarPicker} from './AvatarPicker';
import {Consents} from './Consents';

/** Creates an account: first who the member is, then what they agree to. */
export function RegisterPage({route, navigation}: ScreenProps<'RegisterPage'>) {
  const {modal = false, way, tvTimeUserId} = route.params ?? {};
  const [{proof, fields: asked, known}] = useState(() => begin(way));
  const [fields, setFields] = useState(asked);
  const [typed, setTyped] = useState(known);
  const [refusal, setRefusal] = useState<number>();
  const [isAgreeing, setIsAgreeing] = useState(false);
  const [isJoining, setIsJoining] = useState(false);
  const [wantsNewsletters, setWantsNewsletters] = useState(false);
  const title = getString('Register.title');

  async function join() {
    const {login = '', email, password = ''} = typed;
    const country = AppStore.getState().filters.profile.FILTER_PROFILE_COUNTRY;
    const member = {login, email, country, wantsNewsletters, tvTimeUserId};
    setIsJoining(true);
    const joined = await signUp(member, proof ?? {password});
    setIsJoining(false);
    if (!joined.answer) return correct(joined.refusal?.errorCode);
    saveProgress('WelcomePlatformsPage');
    if (tvTimeUserId !== undefined) restartApp();
    // The onboarding takes the place of the tabs, and continues there.
    else if (modal) void setOnboardingStarted(true);
    else NavigationService.resetAt('WelcomePlatformsPage');
  }
  /** Only some reasons are about what was typed. Otherwise the same may work later. */
  function correct(code?: number) {
    setRefusal(code);
    // Apple told the address, so the form didn't ask for it.
    if (proof && (code === errorCodes.emailTaken || code === errorCodes.invalidEmail)) setFields(allOfSocial);
    if (code !== undefined && signUpTitles[code]) setIsAgreeing(false);
  }

  return (
    <SignInPage
      title={title}
      modal={modal}
      // An account that is being created can't be changed any more.
      onBack={isAgreeing ? () => setIsAgreeing(isJoining) : undefined}
      isBusy={isJoining}
      testID="RegisterView"
    >
      {isAgreeing ? (
        <Consents wantsNewsletters={wantsNewsletters} onNewsletters={setWantsNewsletters} onSubmit={join} />
      ) : (
        <>
          <AvatarPicker />
          <AccountForm
            fields={fields}
            typed={typed}
            refusal={refusal}
            onCountry={() =>
              navigation.navigate(modal ? 'FilterCountryModalPage' : 'FilterCountryPage', {title, modal})
            }
            onSubmit={values => {
              setTyped({...typed, ...values});
              setRefusal(undefined);
              setIsAgreeing(true);
            }}
          />
        </>
      )}
    </SignInPage>
  );
}

/** Whoever comes from Facebook or Apple needs no password. */
const allOfSocial: Field[] = ['login', 'email', 'country'];

interface Beginning {
  proof?: Proof;
  /** What is still to be asked. */
  fields: Field[];
  known: Partial<Record<Field, string>>;
}

function begin(way?: 'facebook' | 'apple'): Beginning {
  const {facebookUser, appleUser} = AppStore.getState().user;
  if (way === 'facebook' && facebookUser) {
    const {login = '', email} = facebookUser;
    return {
      proof: {facebook: facebookUser},
      fields: allOfSocial,
      known: {login: login.replace(/\s/g, ''), email},
    };
  }
  if (way === 'apple' && appleUser) {
    const email = appleUser.apple_mail ?? getAppleEmail(appleUser.apple_id);
    return {
      proof: {apple: appleUser},
      fields: email ? ['login', 'country'] : allOfSocial,
      known: {email},
    };
  }
  return {fields: ['login', 'password', 'email', 'country'], known: {}};
}

/** Apple tells it only once, so it was kept then. Others may have used Apple on this phone, too. */
function getAppleEmail(appleId?: string): string | undefined {
  const kept = AppStorage.currentAAC.get();
  return kept && kept.user === appleId ? (kept.email ?? undefined) : undefined;
}
