import {Form} from '#/app/components/ui/form';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {getString} from '#/app/i18n';
import {inset, SettingsPage} from '#/app/modules/settings/SettingsPage';
import {tellAndGoBack, tellRefusal} from '#/app/modules/settings/tell';
import type {ScreenProps} from '#/app/services/routes';
import {attempt} from '#/app/store/handle';
import {useSocioDemo} from './useSocioDemo';

/** Asks for the address to which prizes are sent. */
export function AddressUpdatePage({navigation}: ScreenProps<'AddressUpdatePage'>) {
  const held = useSocioDemo();
  async function save(address: Record<'name' | 'surname' | 'address' | 'postalCode' | 'city', string>) {
    const {answer, refusal} = await attempt('members').doPostMemberSocioDemo({
      lastname: address.name,
      firstname: address.surname,
      address1: address.address,
      zipcode: address.postalCode,
      city: address.city,
    });
    if (answer) tellAndGoBack('Modal.userData.update.success.title', navigation.goBack);
    else tellRefusal(refusal, 'Modal.error.oups.title');
  }
  return (
    <SettingsPage title={getString('Onboarding.add.data')}>
      {held ? (
        <Form
          isDark
          testID="form_addressUpdate"
          fields={{
            name: {
              label: getString('Onboarding.data.name'),
              kind: 'familyName',
              defaultValue: held.lastname,
              autofocus: true,
            },
            surname: {
              label: getString('Onboarding.data.surname'),
              kind: 'givenName',
              defaultValue: held.firstname,
            },
            address: {
              label: getString('Onboarding.data.address'),
              kind: 'address',
              defaultValue: held.address1,
            },
            postalCode: {
              label: getString('Onboarding.data.postal'),
              kind: 'postalCode',
              defaultValue: held.zipcode,
            },
            city: {label: getString('Onboarding.data.city'), kind: 'city', defaultValue: held.city},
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
