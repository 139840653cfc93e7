import {StyleSheet} from 'react-native';
import {ButtonLarge} from '#/app/components/ui/buttons';
import {FilterRow} from '#/app/components/ui/filterRow';
import {getCurrentLang, getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {LinkOpener} from '#/app/services/links';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {MARGIN} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';
import {SettingsPage, SettingsSection} from './SettingsPage';

/** The service's article that explains the link, which is made on a computer. */
const ARTICLE = {refId: 17351, title: 'Comment lier son compte Netflix à Tellvantis ?'};

export function FilterNetflixPage({navigation, route}: ScreenProps<'FilterNetflixPage'>) {
  const {title = getString('Netflix.router.title1'), logout = false} = route.params ?? {};
  const profile = useSelector(({sync}) => sync.netflix?.profile);
  async function unlink() {
    const unlinked = await handle('sync').doUnlinkNetflix();
    if (unlinked) navigation.goBack();
  }
  function explain() {
    if (getCurrentLang() !== 'fr') return LinkOpener.openURL(DeviceConfig.getBrowserExtensionUrl());
    navigation.navigate('HomeWPPostPage', {...ARTICLE, source: `${DeviceConfig.getSiteHost()}/article`});
  }
  return (
    <SettingsPage title={title}>
      {logout && (
        <SettingsSection>
          <FilterRow title={profile ?? ''} selected />
        </SettingsSection>
      )}
      <TextBody textAlign="center" moreStyle={styles.text}>
        {getString(logout ? 'Netflix.disclaimer.logout.text' : 'Netflix.extension.text')}
      </TextBody>
      {logout ? (
        <ButtonLarge title={getString('Netflix.unsync.button')} onPress={unlink} style={styles.button} />
      ) : (
        <ButtonLarge title={getString('Netflix.tutorial.text')} onPress={explain} style={styles.button} />
      )}
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  text: {padding: MARGIN},
  button: {marginHorizontal: MARGIN},
});
