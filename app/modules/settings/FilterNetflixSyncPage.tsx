/*
 * Receives the cookie and the profiles from the route, lets the member tick one and sends it to
 * the service. Success leads back two pages, while a failure shows an alert and keeps the tick for
 * another try.
 */
import {useState} from 'react';
import {ButtonLarge} from '#/app/components/ui/buttons';
import {RadioRows} from '#/app/components/ui/filterRow';
import {getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {alertFailure} from './alerts';
import {inset, SettingsPage, SettingsSection} from './SettingsPage';

/** Chooses the Netflix profile with which the member watches. */
export function FilterNetflixSyncPage({navigation, route}: ScreenProps<'FilterNetflixSyncPage'>) {
  const {cookie, profiles} = route.params;
  const [chosen, setChosen] = useState<string | null>(null);
  // Undefined while nothing is chosen, which disables the button and also stops link.
  const profile = profiles.find(({guid}) => guid === chosen);
  // The member may leave during the request. The pop then has to be left out, as it would take
  // away pages that have nothing to do with this one.
  async function link() {
    if (!profile) return;
    const {guid, name} = profile;
    if (!(await handle('sync').doSyncNetflix({cookie, guid, profile: name}))) return alertFailure();
    // Also over the page that led here, to where the link shows.
    if (navigation.isFocused()) navigation.pop(2);
  }
  return (
    <SettingsPage title={getString('Netflix.router.title2')}>
      <SettingsSection>
        <RadioRows
          choices={profiles.map(({guid, name}) => [guid, name] as const)}
          selected={chosen}
          onSelect={setChosen}
          isOpaque
        />
      </SettingsSection>
      <ButtonLarge
        title={getString('Netflix.sync.button')}
        onPress={link}
        disabled={!profile}
        backgroundColor={Colors.darkNavBar}
        style={inset}
      />
    </SettingsPage>
  );
}
