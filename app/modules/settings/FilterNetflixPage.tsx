/*
 * Shows the state of the link with Netflix, and offers to undo it or explains how to make it. The
 * state comes from the store or, if there is none, from a request made on loading, and a waiting
 * state fills the page until then. After that, enabled picks the title, the text and the button,
 * which calls either unlink or explain.
 */
import {StyleSheet} from 'react-native';
import {ButtonLarge} from '#/app/components/ui/buttons';
import {WaitingState} from '#/app/components/ui/emptyState';
import {FilterRow} from '#/app/components/ui/filterRow';
import {getCurrentLang, getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {LinkOpener} from '#/app/services/links';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';
import {alertFailure, leaveForm} from './alerts';
import {inset, SettingsPage, SettingsSection} from './SettingsPage';
import {useHeld} from './useHeld';

/** The service's article that explains the link, which is made on a computer. */
const ARTICLE = {refId: 17351, title: 'Comment lier son compte Netflix à Tellvantis ?'};

export function FilterNetflixPage({navigation}: ScreenProps<'FilterNetflixPage'>) {
  const [netflix, hold] = useHeld(useSelector(({sync}) => sync.netflix));
  // A link that is already in the store is the result at once, without a request.
  const load = useLoad(async () => netflix ?? handle('sync').doFetchNetflix(), []);
  async function unlink() {
    // Called before the request, while the link is still there to be held.
    hold();
    // The page is left after a truthy answer only. Otherwise it stays, with an alert, and the
    // button can be pressed again.
    if (await handle('sync').doUnlinkNetflix()) leaveForm(navigation);
    else alertFailure();
  }
  function explain() {
    // The article is in French, so it opens within the app for fr alone. With en, for example, the
    // address of the browser extension opens instead.
    if (getCurrentLang() !== 'fr') return LinkOpener.openURL(DeviceConfig.getBrowserExtensionUrl());
    navigation.navigate('HomeWPPostPage', {...ARTICLE, source: `${DeviceConfig.getSiteHost()}/article`});
  }
  if (!netflix) {
    return (
      <SettingsPage title="Netflix">
        <WaitingState {...load} />
      </SettingsPage>
    );
  }
  // The two are looked at separately: a profile's name has its row even when enabled is false.
  const {enabled, profile} = netflix;
  return (
    <SettingsPage title={getString(enabled ? 'Netflix.router.title3' : 'Netflix.router.title1')}>
      {profile && (
        <SettingsSection>
          <FilterRow title={profile} selected />
        </SettingsSection>
      )}
      <TextBody textAlign="center" moreStyle={styles.text}>
        {getString(enabled ? 'Netflix.disclaimer.logout.text' : 'Netflix.extension.text')}
      </TextBody>
      {enabled ? (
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
