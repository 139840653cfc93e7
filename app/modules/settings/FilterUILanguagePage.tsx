/*
 * Offers the languages and carries a change through: a veil goes up, the choice is written to
 * storage, i18n, the store and the push service, the member's locale is updated, and the app
 * restarts last.
 */
import {useState} from 'react';
import {getCurrentLang, getString, setLanguage} from '#/app/i18n';
import {AppStorage} from '#/app/services/storage';
import {PushService} from '#/app/session/push';
import {endOf, restartApp} from '#/app/session/restart';
import {updateMemberLocale} from '#/app/session/session';
import {AppStore} from '#/app/store';
import {getUser} from '#/sdk/members/selectors';
import {ChoicePage} from './ChoicePage';
import {languageNames} from './languages';
import {RestartVeil} from './RestartVeil';

/** The language of every text. The app begins anew with another one. */
export function FilterUILanguagePage() {
  // Kept in state from the first render, so that setLanguage below doesn't alter what a choice is
  // compared with.
  const [current] = useState(getCurrentLang);
  const [next, setNext] = useState<string>();
  async function change(language: string) {
    if (language === current) return;
    setNext(language);
    AppStorage.userPreferedLocale.set(language);
    setLanguage(language);
    void AppStore.dispatch({type: 'FILTER_PROFILE_UI_LANG', payload: language});
    const member = getUser(AppStore.getState());
    // The member from the store may still carry the former locale, so the new one is laid over it.
    if (member) PushService.setUser({...member, locale: language});
    // Mails follow. Without a connection they do so later.
    await endOf(updateMemberLocale(language));
    restartApp();
  }
  return (
    <>
      <ChoicePage
        title={getString('Settings.lang.ui')}
        choices={Object.entries(languageNames)}
        chosen={next ?? current}
        onChoose={language => void change(language)}
      />
      {next && <RestartVeil title={getString('Settings.lang.update')} />}
    </>
  );
}
