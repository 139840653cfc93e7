import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Overlay} from '#/app/components/ui/overlay';
import {getCurrentLang, getString, setLanguage} from '#/app/i18n';
import {AppStorage} from '#/app/services/storage';
import {PushService} from '#/app/session/push';
import {restartApp} from '#/app/session/restart';
import {updateMemberLocale} from '#/app/session/session';
import {AppStore} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {TextHeading} from '#/app/theme/typography';
import {getUser} from '#/sdk/members/selectors';
import {ChoicePage} from './ChoicePage';
import {languageNames} from './languages';

/** The language of every text. The app begins anew with another one. */
export function FilterUILanguagePage() {
  const [isChanging, setIsChanging] = useState(false);
  async function change(language: string) {
    if (language === getCurrentLang()) return;
    setIsChanging(true);
    AppStorage.setUserPreferedLocale(language);
    setLanguage(language);
    void AppStore.dispatch({type: 'FILTER_PROFILE_UI_LANG', payload: language});
    // Mails and messages follow. Without a connection they do so later.
    await updateMemberLocale(language);
    const member = getUser(AppStore.getState());
    if (member) PushService.setUser(member);
    restartApp();
  }
  return (
    <>
      <ChoicePage
        title={getString('Settings.lang.ui')}
        choices={Object.entries(languageNames)}
        chosen={AppStore.getState().filters.profile.FILTER_PROFILE_UI_LANG ?? getCurrentLang()}
        onChoose={language => void change(language)}
      />
      {isChanging && (
        <Overlay label={getString('Settings.lang.update')}>
          <View style={styles.veil}>
            <TextHeading textAlign="center">{getString('Settings.lang.update')}</TextHeading>
          </View>
        </Overlay>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  veil: {...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: Colors.veil},
});
