/*
 * Asks for the current password and twice for the new one, and sends all three to the service.
 * Success shows an alert and leaves the page, while a refusal keeps it open with an alert that
 * fits the likely cause.
 */
import {Form} from '#/app/components/ui/form';
import {getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {attempt} from '#/app/store/handle';
import {alertAndGoBack, alertRefusal} from './alerts';
import {inset, SettingsPage} from './SettingsPage';

export function PasswordUpdatePage({navigation}: ScreenProps<'PasswordUpdatePage'>) {
  async function change(current_password: string, new_password: string, confirmed_password: string) {
    const {answer, refusal} = await attempt('members').doUpdateMemberPassword({
      current_password,
      new_password,
      confirmed_password,
    });
    if (answer) return alertAndGoBack('Modal.password.update.success.title', navigation);
    // The two entries are compared only after a refusal, to pick the title of the alert. If they
    // are equal, the title is about the current password, and if they differ, it is about the new
    // one.
    const isRepeated = new_password === confirmed_password;
    alertRefusal(
      refusal,
      isRepeated ? 'Modal.password.current.update.failed.title' : 'Modal.password.new.update.failed.title',
    );
  }
  return (
    <SettingsPage title={getString('Settings.password.placeholder')}>
      <Form
        isDark
        style={inset}
        testID="form_pwdUpdate"
        fields={{
          current_pwd: {
            label: getString('Settings.password.update.current'),
            kind: 'password',
            autofocus: true,
          },
          new_pwd: {label: getString('Settings.password.update.new'), kind: 'newPassword'},
          new_pwd_confirm: {label: getString('Settings.password.update.confirm'), kind: 'newPassword'},
        }}
        title={getString('Settings.password.update.button')}
        onSubmit={({current_pwd, new_pwd, new_pwd_confirm}) => change(current_pwd, new_pwd, new_pwd_confirm)}
      />
    </SettingsPage>
  );
}
