/*
 * One page for two settings, told apart by the route's isCommentLanguage. The flag picks the
 * stored value, the extra first choice, the title and the function that saves. Both of those
 * functions end in choose, which sends an option's name and value to the service.
 */
import {getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {AppStore, useSelector} from '#/app/store';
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
  const profile = useSelector(({filters}) => filters.profile);
  const current = isOfComments ? profile.FILTER_PROFILE_COMMENT_LANG : profile.FILTER_PROFILE_CONTENT_LANG;
  // A first choice that is no language, with a key of its own: all for comments, original for
  // titles and posters.
  const all: [string, string] = isOfComments
    ? ['all', getString('Settings.lang.all')]
    : ['original', `${getString('Settings.lang.original')}${getString('Filters.default')}`];
  // The list has no row for pt-br, so a stored pt-br is shown as pt. Otherwise no row would be
  // marked.
  return (
    <ChoicePage
      title={getString(isOfComments ? 'Settings.lang.comment' : 'Settings.lang.content')}
      choices={[all, ...languages]}
      chosen={current?.startsWith('pt') ? 'pt' : current}
      onChoose={isOfComments ? chooseForComments : chooseForContent}
    />
  );
}

const choose = (name: string, value: string) => void handle('members').doUpdateOption({name, value});

const chooseForContent = (language: string) => choose('language', language);

function chooseForComments(language: string) {
  // With the app in fr, choosing fr sends site_locale, and choosing en sends en.
  const own = AppStore.getState().filters.profile.FILTER_PROFILE_UI_LANG;
  // So that it follows when the app's language changes.
  choose('comment_language', language === own ? 'site_locale' : language);
}
