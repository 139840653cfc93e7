import {getString, type TranslationKey} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {ErrorLogger} from '#/app/services/logger';
import {AppStore} from '#/app/store';
import type {FailureHandler} from '#/app/store/failures';
import {onAction} from '#/app/store/onAction';
import {updateUserInfos} from '#/app/store/reloads';
import {isSocial} from '#/app/store/slices/user';
import {toUpperCase} from '#/app/theme/typography';
import {ApiError, OfflineError} from '#/sdk';
import type {SocialExtra} from '#/sdk/account/types';
import {errorCodes} from '#/sdk/core/errors';
import {leaveRefused} from './leave';
import {registerInstead} from './registerInstead';

/** The service's error code. Null when it broke down or could not be reached. */
type Reason = {code: number; extra: SocialExtra | null} | null;

interface Dialog {
  title: string;
  message?: string;
  button?: string;
  onPress?: () => void;
}

function afterSignIn(reason: Reason): Dialog | undefined {
  if (!reason) return apology();
  const {code, extra} = reason;
  const button = getString('Modal.error.retry.button');
  if (isSocial(extra)) {
    if (code === errorCodes.unknownMember) return registerInstead(extra);
    return {...apology(), title: titleOf(code), button};
  }
  // Other codes are faults of the service, and must not look like a wrong password.
  if (code !== errorCodes.unknownMember && code !== errorCodes.wrongPassword) return apology();
  return {title: getString('Modal.login.title'), message: getString('Modal.login.message'), button};
}

function afterSignUp(reason: Reason): Dialog {
  if (!reason) return apology();
  const {code} = reason;
  const title = signUpTitles[code];
  return title ? {title: getString(title)} : {...apology(), title: titleOf(code)};
}

/** Forms tell of a missing connection themselves, since the member may have closed the banner. */
const afterForms: Record<string, (reason: Reason) => Dialog | undefined> = {
  doSignIn: afterSignIn,
  doSignInWithFacebook: afterSignIn,
  doSignInWithApple: afterSignIn,
  doSignUp: afterSignUp,
  doSignUpWithFacebook: afterSignUp,
  doSignUpWithApple: afterSignUp,
  doAskForPassword: reason =>
    reason?.code === errorCodes.invalidLogin || reason?.code === errorCodes.unknownMember
      ? {title: getString('LostPassword.error')}
      : apology(),
};

/** The dialogs after failed operations of the service. Other failures are silent. */
const dialogs: typeof afterForms = {
  ...afterForms,
  doFetchMember: reason =>
    reason?.code === errorCodes.privateProfile
      ? {...apology(), message: getString('Modal.private.profile.message')}
      : undefined,
};

/** The titles of refusals of a sign-up, which also stand at the fields. */
export const signUpTitles: Partial<Record<number, TranslationKey>> = {
  [errorCodes.invalidLogin]: 'Modal.login.invalid.title',
  [errorCodes.invalidNewLogin]: 'Modal.login.invalid.title',
  [errorCodes.invalidEmail]: 'Modal.email.update.failed.title',
  [errorCodes.loginTaken]: 'Modal.login.not.available.title',
  [errorCodes.emailTaken]: 'Modal.email.not.available.title',
};

const titleOf = (code: number) => `${getString('Modal.error.title')} code = ${code}.`;

const apology = (): Dialog => ({
  title: getString('Modal.error.oups.title'),
  message: getString('Modal.error.oups.message'),
});

let isTold = false;

/** Only one at a time, since requests often fail together. */
function alertMember({title, message, button = getString('Modal.ok.action'), onPress}: Dialog) {
  if (isTold) return;
  isTold = true;
  const close = () => {
    isTold = false;
    onPress?.();
  };
  const buttons = [{text: button, style: 'cancel' as const, onPress: close}];
  // A page that closes after the same failure would close the dialog too.
  setTimeout(() => showAlert({title: toUpperCase(title), message, buttons}), 100);
}

let refusals = 0;
onAction('FETCH_USER', () => {
  refusals = 0;
});

/**
 * The service also refuses tokens during short outages. So the member gets an alert at the fourth refusal in a row, and
 * is signed out only at the ninth.
 */
function refuseToken() {
  const {token} = AppStore.getState().user;
  // Visitors have no token that could be refused.
  if (!token) return;
  ErrorLogger.error(`${errorCodes.refusedToken}: a member's token was refused`);
  refusals += 1;
  if (refusals === 4) alertMember(apology());
  if (refusals === 9) setTimeout(askOnceMore, 3000, token);
}

/** Signs the member out if the service refuses their token again. Nothing else may have asked it since. */
async function askOnceMore(token: string) {
  if (refusals < 9) return;
  const before = refusals;
  await updateUserInfos();
  const isRefused = refusals > before && AppStore.getState().user.token === token;
  if (isRefused) leaveRefused();
  // It may have broken down instead. The next refusal leads here again.
  else refusals = Math.min(refusals, 8);
}

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

const isUnreadable = (error: unknown) => messageOf(error).includes('JSON Parse error');

/** Refusals that are no bugs, like a wrong password or a name that is taken. */
const isExpected = (code = Number.NaN) =>
  code === 0 || code === 400 || (code >= 2001 && code <= 2005) || code >= 3005;

function log(error: unknown) {
  if (error instanceof ApiError && !isUnreadable(error)) {
    const line = `${error.errorCode ?? 'No code'}: ${error.message}`;
    return isExpected(error.errorCode) ? ErrorLogger.warning(line) : ErrorLogger.error(line);
  }
  // Everything else is a broken connection or a bug.
  ErrorLogger.error(error);
}

/** Logs every failed action and shows its dialog, if it has one. */
export const reportFailure: FailureHandler = (error, action) => {
  const {type = ''} = action as {type?: string};
  if (error instanceof OfflineError) {
    if (Object.hasOwn(afterForms, type)) alertMember({title: getString('Modal.connection.text')});
    return; // for all others the banner says so already
  }
  log(error);
  const refusal = error instanceof ApiError ? error : undefined;
  const code = refusal?.errorCode;
  if (code === errorCodes.refusedToken) return refuseToken();

  const answer = Object.hasOwn(dialogs, type) ? dialogs[type] : undefined;
  const dialog = answer?.(code === undefined ? null : {code, extra: refusal?.extra ?? null});
  if (dialog) alertMember(dialog);
};
