import {Form} from '#/app/components/ui/form';
import {getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {usePush} from '#/app/services/navigation';
import {attempt} from '#/app/store/handle';
import {alertFailure} from './alerts';
import {inset} from './SettingsPage';

/**
 * Signs in to Netflix, and goes on to the profiles there. Nothing leads to it now that a browser's extension makes the
 * link. What is typed here is neither kept nor logged.
 */
export function NetflixLogin() {
  const push = usePush();
  async function enter(account: {email: string; password: string}) {
    const {answer, refusal} = await attempt('sync').doFetchNetflixProfiles(account);
    if (answer) return push('FilterNetflixSyncPage', answer.payload);
    if (!refusal) return alertFailure();
    showAlert({
      title: getString('Netflix.error.title'),
      buttons: [{text: getString('Modal.error.retry.button'), style: 'cancel'}],
    });
  }
  return (
    <Form
      isDark
      style={inset}
      fields={{
        email: {label: getString('Netflix.email.placeholder'), kind: 'email', autofocus: true},
        password: {label: getString('Netflix.password.placeholder'), kind: 'password'},
      }}
      title={getString('Login.title').toUpperCase()}
      onSubmit={enter}
    />
  );
}
