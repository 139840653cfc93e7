import {Form} from '#/app/components/ui/form';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {getString} from '#/app/i18n';
import {alertAndGoBack, alertRefusal} from '#/app/modules/settings/alerts';
import {inset, SettingsPage} from '#/app/modules/settings/SettingsPage';
import type {ScreenProps} from '#/app/services/routes';
import {attempt} from '#/app/store/handle';
import {useSocioDemo} from './useSocioDemo';

/** Asks for the address to which prizes are sent. */
export function AddressUpdatePage({navigation}: ScreenProps<'AddressUpdatePage'>) {
  const current = useSocioDemo();
  async function save(address: Record<'name' | 'surname' | 'address' | 'postalCode' | 'city', string>) {
    const {answer, refusal} = await attempt('members').doPostMemberSocioDemo({
      lastname: address.name,
      firstname: address.surname,
      address1: address.address,
      zipcode: address.postalCode,
      city: address.city,
    });
    if (answer) alertAndGoBack('Modal.userData.update.success.title', navigation.goBack);
    else alertRefusal(refusal, 'Modal.error.oups.title');
  }
  return (
    <SettingsPage title={getString('Onboarding.add.data')}>
      {current ? (
        <Form
          isDark
          testID="form_addressUpdate"
          fields={{
            name: {
              label: getString('Onboarding.data.name'),
              kind: 'familyName',
              defaultValue: current.lastname,
              autofocus: true,
            },
            surname: {
              label: getString('Onboarding.data.surname'),
              kind: 'givenName',
              defaultValue: current.firstname,
            },
            address: {
              label: getString('Onboarding.data.address'),
              kind: 'address',
              defaultValue: current.address1,
            },
            postalCode: {
              label: getString('Onboarding.data.postal'),
              kind: 'postalCode',
              defaultValue: current.zipcode,
            },
            city: {label: getString('Onboarding.data.city'), kind: 'city', defaultValue: current.city},
          }}
          title={getString('LostPassword.confirm.button').toUpperCase()}
          onSubmit={save}
          style={inset}
        />
      ) : (
        <ActivitySpinner big />
      )}
    </SettingsPage>
  );
}
