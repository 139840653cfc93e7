/*
 * Leads from the account to the pages for the address, the password and the personal data. The
 * member in the store decides whether the password has a row, and a request made on mount readies
 * the data for the last of the three pages.
 */
import {useEffect} from 'react';
import {FilterRow} from '#/app/components/ui/filterRow';
import {getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getUser} from '#/sdk/members/selectors';
import {SettingsPage, SettingsSection} from './SettingsPage';

/** What belongs to the account itself. */
export function FilterAccountPage({navigation: {navigate}}: ScreenProps<'FilterAccountPage'>) {
  // Until the store has a member both ids are undefined, so hasPassword is true and the row shows.
  // One of the two ids is enough to take it away.
  const member = useSelector(getUser);
  // Others keep their password elsewhere.
  const hasPassword = !member?.fb_id && !member?.apple_id;
  // Nothing here waits for the request or reads its answer.
  useEffect(() => {
    // The form begins with what the member said before.
    void handle('members').doFetchMemberSocioDemo();
  }, []);
  return (
    <SettingsPage title={getString('Settings.account.manage.title')}>
      <SettingsSection>
        <FilterRow
          type="arrow"
          title={getString('Settings.email.placeholder')}
          withSeparator
          onPress={() => navigate('EmailUpdatePage')}
          testID="email"
        />
        {hasPassword && (
          <FilterRow
            type="arrow"
            title={getString('Settings.password.placeholder')}
            withSeparator
            onPress={() => navigate('PasswordUpdatePage')}
            testID="password"
          />
        )}
        <FilterRow
          type="arrow"
          title={getString('Onboarding.add.data')}
          onPress={() => navigate('OnboardingUserDataPage', {fromSettings: true})}
          testID="data"
        />
      </SettingsSection>
    </SettingsPage>
  );
}
