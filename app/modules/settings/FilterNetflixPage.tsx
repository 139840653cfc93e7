import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {ButtonLarge} from '#/app/components/ui/buttons';
import {FilterRow} from '#/app/components/ui/filterRow';
import {getCurrentLang, getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {LinkOpener} from '#/app/services/links';
import type {ScreenProps} from '#/app/services/routes';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';
import {alertFailure, leaveForm} from './alerts';
import {inset, SettingsPage, SettingsSection} from './SettingsPage';

/** The service's article that explains the link, which is made on a computer. */
const ARTICLE = {refId: 17351, title: 'Comment lier son compte Netflix à Tellvantis ?'};

export function FilterNetflixPage({navigation, route}: ScreenProps<'FilterNetflixPage'>) {
  const {title = getString('Netflix.router.title1'), logout = false} = route.params ?? {};
  // Still to be seen on the way back, when it isn't linked any more.
  const [profile] = useState(() => AppStore.getState().sync.netflix?.profile);
  async function unlink() {
    if (await handle('sync').doUnlinkNetflix()) leaveForm(navigation);
    else alertFailure();
  }
  function explain() {
    if (getCurrentLang() !== 'fr') return LinkOpener.openURL(DeviceConfig.getBrowserExtensionUrl());
    navigation.navigate('HomeWPPostPage', {...ARTICLE, source: `${DeviceConfig.getSiteHost()}/article`});
  }
  return (
    <SettingsPage title={title}>
      {profile && logout && (
        <SettingsSection>
          <FilterRow title={profile} selected />
        </SettingsSection>
      )}
      <TextBody textAlign="center" moreStyle={styles.text}>
        {getString(logout ? 'Netflix.disclaimer.logout.text' : 'Netflix.extension.text')}
      </TextBody>
      {logout ? (
        <ButtonLarge title={getString('Netflix.unsync.button')} onPress={unlink} style={inset} />
      ) : (
        <ButtonLarge
          title={getString('Netflix.tutorial.text')}
          onPress={explain}
          backgroundColor={Colors.darkNavBar}
          style={inset}
        />
      )}
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  text: {padding: MARGIN},
});
