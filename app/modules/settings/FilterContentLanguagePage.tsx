import {getString, setContentLanguage} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {ChoicePage} from './ChoicePage';
import {languageNames} from './languages';

// Both kinds of Portuguese are one here.
const languages = Object.entries({...languageNames, pt: 'Português / Brasileiro'}).filter(
  ([code]) => code !== 'pt-br',
);

/** The language of titles and posters, or of the comments that the member wants to read. */
export function FilterContentLanguagePage({route}: ScreenProps<'FilterContentLanguagePage'>) {
  const isOfComments = route.params?.isCommentLanguage ?? false;
  const {profile} = AppStore.getState().filters;
  const held = isOfComments ? profile.FILTER_PROFILE_COMMENT_LANG : profile.FILTER_PROFILE_CONTENT_LANG;
  const all: [string, string] = isOfComments
    ? ['all', getString('Settings.lang.all')]
    : ['original', `${getString('Settings.lang.original')}${getString('Filters.default')}`];
  return (
    <ChoicePage
      title={getString(isOfComments ? 'Settings.lang.comment' : 'Settings.lang.content')}
      choices={[all, ...languages]}
      chosen={held?.startsWith('pt') ? 'pt' : held}
      onChoose={isOfComments ? chooseForComments : chooseForContent}
    />
  );
}

function chooseForContent(language: string) {
  setContentLanguage(language);
  AppStorage.setUserPreferedContentLanguage(language);
  void AppStore.dispatch({type: 'FILTER_PROFILE_CONTENT_LANG', payload: language});
  void handle('members').doUpdateOption({name: 'language', value: language});
}

function chooseForComments(language: string) {
  const {FILTER_PROFILE_UI_LANG: own} = AppStore.getState().filters.profile;
  // So that it follows when the app's language changes.
  const value = language === own ? 'site_locale' : language;
  void AppStore.dispatch({type: 'FILTER_PROFILE_COMMENT_LANG', payload: value});
  void handle('members').doUpdateOption({name: 'comment_language', value});
}
