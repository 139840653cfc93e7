/*
 * Shows what the app is and where to follow it, as two sections of rows. The first holds the
 * version with its build number, which can't be pressed, and the ways to the licenses and the
 * legal pages, which are screens of the app. The second lists the social networks, whose rows open
 * something through the link helpers. It keeps no state: the texts come from the translations and
 * the device configuration when it is drawn.
 */
import {FilterRow} from '#/app/components/ui/filterRow';
import {getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {LinkOpener} from '#/app/services/links';
import type {ScreenProps} from '#/app/services/routes';
import {networkColors} from '#/app/theme/colors';
import {openFacebook, openInstagram, openTwitter} from './links';
import {SettingsPage, SettingsSection} from './SettingsPage';

/**
 * In both sections the last row goes without a separator, so a row added at the end has to pass
 * `withSeparator` on to the one before it. The account names have two sources: Twitter's is a
 * translation, Facebook's and Instagram's come from `DeviceConfig`.
 */
export function AboutPage({navigation: {navigate}}: ScreenProps<'AboutPage'>) {
  return (
    <SettingsPage title={getString('Settings.about.title')}>
      <SettingsSection>
        <FilterRow
          type="plain"
          title={getString('Profile.about.version')}
          subTitle={`${DeviceConfig.getVersion()} (${DeviceConfig.getBuildNumber()})`}
          withSeparator
        />
        <FilterRow
          type="arrow"
          title={getString('Settings.licenses.title')}
          withSeparator
          onPress={() => navigate('LicensesPage')}
        />
        <FilterRow
          type="arrow"
          title={getString('Register.cgu.title')}
          onPress={() => navigate('ConditionsPage')}
        />
      </SettingsSection>
      <SettingsSection title={getString('Profile.about.followUs')}>
        <FilterRow
          type="plain"
          title="Twitter"
          subTitle={`@${getString('Twitter.account')}`}
          subTitleColor={networkColors.twitter}
          withSeparator
          onPress={openTwitter}
        />
        <FilterRow
          type="plain"
          title="Facebook"
          subTitle={`/${DeviceConfig.getFacebookPage()}`}
          subTitleColor={networkColors.facebook}
          withSeparator
          onPress={openFacebook}
        />
        <FilterRow
          type="plain"
          title="Instagram"
          subTitle={`@${DeviceConfig.getInstagramAccount()}`}
          subTitleColor={networkColors.instagram}
          withSeparator
          onPress={openInstagram}
        />
        <FilterRow
          type="plain"
          title="Discord"
          subTitle="Tellvantis"
          subTitleColor={networkColors.discord}
          onPress={() => LinkOpener.openURL(DeviceConfig.getDiscordUrl())}
        />
      </SettingsSection>
    </SettingsPage>
  );
}
