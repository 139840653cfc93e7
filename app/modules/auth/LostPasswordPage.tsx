/*
 * Sends a user name or mail address to the service and moves on to ConfirmPasswordPage once it
 * answers. A refusal for an unknown member or an invalid login becomes an error under the field,
 * while input that is too short only raises an alert.
 */
import {useState} from 'react';
import {Form} from '#/app/components/ui/form';
import {getString, Words} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import type {ScreenProps} from '#/app/services/routes';
import {attempt} from '#/app/store/handle';
import {toUpperCase} from '#/app/theme/typography';
import {errorCodes} from '#/sdk/core/errors';
import {Explanation, SignInPage} from './SignInPage';

const unknown = [errorCodes.invalidLogin, errorCodes.unknownMember];

/** Requests a mail for setting a new password. */
export function LostPasswordPage({route, navigation}: ScreenProps<'LostPasswordPage'>) {
  const {modal = false} = route.params ?? {};
  const [isUnknown, setIsUnknown] = useState(false);

  async function passwordLost(find: string) {
    // Nothing is sent for an empty field or a single character: "b" raises the alert, "be" goes to
    // the service.
    if (find.length < 2) return sayInvalid();
    setIsUnknown(false);
    const {answer, refusal} = await attempt('account').doAskForPassword({find});
    // Other refusals, such as a failure that has nothing to do with the name, leave the field
    // without an error.
    if (refusal) setIsUnknown(unknown.includes(refusal.errorCode));
    // Whoever has left meanwhile stays where they are.
    if (answer && navigation.isFocused()) navigation.replace('ConfirmPasswordPage', {modal});
  }

  return (
    <SignInPage title={getString('Login.lostPassword.title')} modal={modal}>
      <Explanation>{getString('LostPassword.disclaimer')}</Explanation>
      <Form
        fields={{
          loginLost: {
            label: getString('LostPassword.input.placeholder'),
            kind: 'username',
            error: isUnknown ? getString('LostPassword.error') : undefined,
          },
        }}
        title={getString(Words.confirm).toUpperCase()}
        onSubmit={({loginLost}) => passwordLost(loginLost)}
      />
    </SignInPage>
  );
}

const sayInvalid = () => showAlert({title: toUpperCase(getString('LostPassword.error'))});
