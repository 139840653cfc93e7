import {getString, setContentLanguage} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {AppStorage} from '#/app/services/storage';
import {AppStore, useSelector} from '#/app/store';
import {ChoicePage} from './ChoicePage';
import {languageNames} from './languages';
import {saveOption} from './options';

// Both kinds of Portuguese are one here.
const languages = Object.entries({...languageNames, pt: 'Português / Brasileiro'}).filter(
  ([code]) => code !== 'pt-br',
);

/** The language of titles and posters, or of the comments that the member wants to read. */
export function FilterContentLanguagePage({route}: ScreenProps<'FilterContentLanguagePage'>) {
  const isOfComments = route.params?.isCommentLanguage ?? false;
  const profile = useSelector(({filters}) => filters.profile);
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
  const before = AppStore.getState().filters.profile.FILTER_PROFILE_CONTENT_LANG ?? 'original';
  readIn(language);
  void saveOption('language', language, () => readIn(before));
}
function readIn(language: string) {
  setContentLanguage(language);
  AppStorage.userPreferedContentLanguage.set(language);
  void AppStore.dispatch({type: 'FILTER_PROFILE_CONTENT_LANG', payload: language});
}

function chooseForComments(language: string) {
  const {FILTER_PROFILE_UI_LANG: own, FILTER_PROFILE_COMMENT_LANG: before} =
    AppStore.getState().filters.profile;
  // So that it follows when the app's language changes.
  const value = language === own ? 'site_locale' : language;
  const show = (shown: string | null) =>
    AppStore.dispatch({type: 'FILTER_PROFILE_COMMENT_LANG', payload: shown});
  void show(value);
  void saveOption('comment_language', value, () => void show(before));
}
