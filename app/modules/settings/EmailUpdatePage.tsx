/*
 * Loads the member's address into a form and sends what is typed there to the service. A refusal
 * keeps the page open behind an alert, while an answer marks the page as done and then shows the
 * alert that leads back. The mark is read when the page unmounts: if it is missing and the page
 * was opened with validAlert, the event emailNotSubmitted goes out.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {Form} from '#/app/components/ui/form';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {getString, Words} from '#/app/i18n';
import {events} from '#/app/services/events';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {attempt, handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {errorCodes} from '#/sdk/core/errors';
import {getUser} from '#/sdk/members/selectors';
import {alertAndGoBack, alertRefusal} from './alerts';
import {inset, SettingsPage} from './SettingsPage';

/** Changes the address, or has the service send another mail to confirm it. */
export function EmailUpdatePage({navigation, route}: ScreenProps<'EmailUpdatePage'>) {
  const {validAlert = false} = route.params ?? {};
  const {state, result} = useLoad(() => handle('members').doFetchMemberEmail(), []);
  // True for a loaded member whose address isn't valid and who has no apple_id. It changes the
  // button's words alone, since both cases submit through change.
  const isToConfirm = useSelector(state => {
    const member = getUser(state);
    return member !== undefined && !member.valid_email && !member.apple_id;
  });

  // A ref, so that the cleanup finds the new value without waiting for a render.
  const isDone = useRef(false);
  const leave = useEffectEvent(() => {
    // The banner that led here comes back.
    if (validAlert && !isDone.current) events.emit('emailNotSubmitted');
  });
  // With the empty list this cleanup runs on unmount, not on each change of validAlert, which the
  // effect event still reads at its latest value.
  useEffect(() => () => leave(), []);

  async function change(email: string) {
    const {answer, refusal} = await attempt('members').doUpdateMemberEmail({email});
    if (!answer) {
      const isTaken = refusal?.errorCode === errorCodes.emailTaken;
      return alertRefusal(
        refusal,
        isTaken ? 'Modal.email.not.available.title' : 'Modal.email.update.failed.title',
      );
    }
    // Has to come before the way back, which unmounts the page and runs leave.
    isDone.current = true;
    alertAndGoBack(
      validAlert ? 'Modal.email.confirm.success.title' : 'Modal.email.update.success.title',
      navigation,
    );
  }

  return (
    <SettingsPage title={getString('Settings.email.placeholder')}>
      {state === 'loading' ? (
        <ActivitySpinner big />
      ) : (
        <Form
          isDark
          style={inset}
          testID="form_emailUpdate"
          fields={{
            email: {
              label: getString('Settings.email.placeholder'),
              kind: 'email',
              defaultValue: result?.payload.email,
              autofocus: true,
            },
          }}
          title={getString(isToConfirm ? Words.confirm : 'Settings.email.update.button').toUpperCase()}
          onSubmit={({email}) => change(email)}
        />
      )}
    </SettingsPage>
  );
}
