/*
 * Lets the member edit their postal address, starting from two sources: a draft of what they typed
 * before, and the record from `useSocioDemo` for fields that the draft lacks. Typing writes the
 * whole form to the draft, and submitting posts it under the service's field names. The draft goes
 * only once the service has accepted, so an address that was refused or left halfway is there at
 * the next opening.
 */
import {useState} from 'react';
import {Form} from '#/app/components/ui/form';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {getString, Words} from '#/app/i18n';
import {alertAndGoBack, alertRefusal} from '#/app/modules/settings/alerts';
import {inset, SettingsPage} from '#/app/modules/settings/SettingsPage';
import {readDraft, type Written, writeDraft} from '#/app/services/drafts';
import type {ScreenProps} from '#/app/services/routes';
import {attempt} from '#/app/store/handle';
import {useSocioDemo} from './useSocioDemo';

/**
 * The form's names differ from the service's: `name` is sent as `lastname` and `surname` as
 * `firstname`.
 */
type Address = Record<'name' | 'surname' | 'address' | 'postalCode' | 'city', string>;

const DRAFT = 'postal address';

/** Asks for the address to which prizes are sent. */
export function AddressUpdatePage({navigation}: ScreenProps<'AddressUpdatePage'>) {
  const current = useSocioDemo();
  // Read once, at opening, so what `keep` writes later doesn't move the default values under the
  // member's hands. A field that they cleared stays clear, because `??` lets an empty string
  // stand.
  const [typed] = useState(() => readDraft<Written & Partial<Address>>(DRAFT, {text: ''}));
  // Without a `text` it lasts until the app ends: the phone doesn't keep where somebody lives.
  const keep = (address: Address) => writeDraft(DRAFT, {...address, text: ''});
  async function save(address: Address) {
    const {answer, refusal} = await attempt('members').doPostMemberSocioDemo({
      lastname: address.name,
      firstname: address.surname,
      address1: address.address,
      zipcode: address.postalCode,
      city: address.city,
    });
    if (!answer) return alertRefusal(refusal, 'Modal.error.oups.title');
    // If the draft stayed, the next opening would put it before whatever the service holds by
    // then.
    writeDraft(DRAFT, undefined);
    alertAndGoBack('Modal.userData.update.success.title', navigation);
  }
  // The form waits for a record, as its default values come from there. An empty record is enough
  // to open it.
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
              defaultValue: typed.name ?? current.lastname,
              autofocus: true,
            },
            surname: {
              label: getString('Onboarding.data.surname'),
              kind: 'givenName',
              defaultValue: typed.surname ?? current.firstname,
            },
            address: {
              label: getString('Onboarding.data.address'),
              kind: 'address',
              defaultValue: typed.address ?? current.address1,
            },
            postalCode: {
              label: getString('Onboarding.data.postal'),
              kind: 'postalCode',
              defaultValue: typed.postalCode ?? current.zipcode,
            },
            city: {
              label: getString('Onboarding.data.city'),
              kind: 'city',
              defaultValue: typed.city ?? current.city,
            },
          }}
          title={getString(Words.confirm).toUpperCase()}
          onSubmit={save}
          onType={keep}
          style={inset}
        />
      ) : (
        <ActivitySpinner big />
      )}
    </SettingsPage>
  );
}
