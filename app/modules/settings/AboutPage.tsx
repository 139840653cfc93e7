import {StyleSheet, View} from 'react-native';
import {FilterRow} from '#/app/components/ui/filterRow';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {LinkOpener} from '#/app/services/links';
import type {ScreenProps} from '#/app/services/routes';
import {Colors, networkColors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';
import {openFacebook, openInstagram, openTwitter} from './links';
import {SettingsPage, SettingsSection} from './SettingsPage';

export function AboutPage({navigation: {navigate}}: ScreenProps<'AboutPage'>) {
  return (
    <SettingsPage title={getString('Settings.about.title')}>
      <SettingsSection>
        <View style={styles.row}>
          <TextBody>{getString('Profile.about.version')}</TextBody>
          <TextBody color={Colors.greyText}>
            {`${DeviceConfig.getVersion()} (${DeviceConfig.getBuildNumber()})`}
          </TextBody>
        </View>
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
        <NetworkRow
          name="Twitter"
          handle={`@${getString('Twitter.account')}`}
          color={networkColors.twitter}
          onPress={openTwitter}
        />
        <NetworkRow
          name="Facebook"
          handle={`/${DeviceConfig.getFacebookPage()}`}
          color={networkColors.facebook}
          onPress={openFacebook}
        />
        <NetworkRow
          name="Instagram"
          handle={`@${DeviceConfig.getInstagramAccount()}`}
          color={networkColors.instagram}
          onPress={openInstagram}
        />
        <NetworkRow
          name="Discord"
          handle="Tellvantis"
          color={networkColors.discord}
          onPress={() => LinkOpener.openURL(DeviceConfig.getDiscordUrl())}
        />
      </SettingsSection>
    </SettingsPage>
  );
}

interface NetworkRowProps {
  name: string;
  /** The makers' name there. */
  handle: string;
  color: string;
  onPress: () => void;
}

const NetworkRow = ({name, handle, color, onPress}: NetworkRowProps) => (
  <OpacityTouchable
    label={`${name}, ${handle}`}
    accessibilityRole="link"
    onPress={onPress}
    style={[styles.row, styles.linked]}
  >
    <TextBody>{name}</TextBody>
    <TextBody color={color}>{handle}</TextBody>
  </OpacityTouchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: MARGIN,
    minHeight: 56,
    paddingHorizontal: MARGIN,
    borderBottomWidth: 1,
    borderColor: Colors.tabBar,
  },
  linked: {borderBottomWidth: 0, borderTopWidth: 1},
});
