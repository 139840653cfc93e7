/*
 * Leads to the list of blocked members and shows their count, which is fetched anew on each mount.
 */
import {useEffect} from 'react';
import {FilterRow} from '#/app/components/ui/filterRow';
import {getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getBlockedMembers} from '#/sdk/friends/selectors';
import {SettingsPage, SettingsSection} from './SettingsPage';

export function FilterPrivacyPage({navigation}: ScreenProps<'FilterPrivacyPage'>) {
  // Leaves out those with an explicit false, so true, missing and false count as 2. It is
  // undefined until the list is there, and the row then shows no number, as with 0. The selector
  // gives a number, since a filtered array would be a new one on each run.
  const count = useSelector(
    state => getBlockedMembers(state)?.filter(member => member.is_blocked !== false).length,
  );
  useEffect(() => {
    void handle('friends').doFetchBlockedMembers();
  }, []);
  return (
    <SettingsPage title={getString('Settings.privacy.safety.title')}>
      <SettingsSection>
        <FilterRow
          type="arrow"
          title={getString('Settings.blocked.placeholder')}
          subTitle={count ? `(${count})` : undefined}
          onPress={() => navigation.navigate('BlockedUsersListPage')}
        />
      </SettingsSection>
    </SettingsPage>
  );
}
