/*
 * Shows the rows that lead to the settings pages, with the current language and country beside
 * their titles, and below them the ways to get support, to log out and to delete the account.
 * Logging out and deleting each go through an alert first. The page itself holds two states, one
 * for the open support sheet and one for the veil during a deletion, and a ref to the scroll view
 * that both the tab and the route's parameter use. The functions below the component work without
 * its state and are handed what they need.
 */
import {useEffect, useRef, useState} from 'react';
import {type ScrollView, StyleSheet, View} from 'react-native';
import {BottomActionSheet} from '#/app/components/ui/actionSheet';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {FilterRow} from '#/app/components/ui/filterRow';
import {formatString, getCountryNames, getCurrentLang, getString, Words} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {platformKind} from '#/app/platform/kind';
import {labelOf, sentenceCase} from '#/app/services/format';
import {LinkOpener, openStorePage} from '#/app/services/links';
import type {ScreenProps} from '#/app/services/routes';
import {deleteAccount, logout} from '#/app/session/leave';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useOnAction} from '#/app/store/onAction';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {getUser} from '#/sdk/members/selectors';
import {alertFailure} from './alerts';
import {nameOfLanguage} from './languages';
import {openFacebook, openTwitter} from './links';
import {RestartVeil} from './RestartVeil';
import {SettingsPage, SettingsSection} from './SettingsPage';

const isIos = platformKind === 'ios';

/** The way to all settings, and out of the account. */
export function FilterProfilePage({navigation, route}: ScreenProps<'FilterProfilePage'>) {
  const {navigate} = navigation;
  const profile = useSelector(({filters}) => filters.profile);
  // Keyed by token, which is how the current account's login is found further down.
  const accounts = useSelector(state => state.accounts);
  const token = useSelector(({user}) => user.token);
  const [isSupportOpen, setIsSupportOpen] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);
  // Runs once the alert is confirmed. After a success isDeleting stays true on purpose, so that
  // the page can't be used again before the restart.
  async function leaveForGood() {
    // Set before the request, so that the veil already covers the buttons while it runs and a
    // second deletion can't be started.
    setIsDeleting(true);
    // The app restarts behind the veil.
    if (await deleteAccount()) return;
    // Reached after a falsy answer only. The veil is taken away before the alert, and the page can
    // be used as before.
    setIsDeleting(false);
    alertFailure();
  }
  // Shared by the two ways to scroll: to the top for the tab, and to the end for the route's
  // parameter.
  const scroll = useRef<ScrollView>(null);
  // Both the action's tab and the router's current tab have to be ProfilePage. An action for
  // another tab leaves the page where it is.
  useOnAction('UPDATE_CURRENT_TAB', ({tab}, {router}) => {
    if (tab === 'ProfilePage' && router.currentTab === tab) scroll.current?.scrollTo({y: 0});
  });
  const goesToEnd = route.params?.autoScrollToBottom;
  // An effect, because the ref is empty until the page has been drawn. It runs on mount and again
  // when goesToEnd changes, and the address is then fetched again too. The jump isn't animated, so
  // the page seems to open at its end.
  useEffect(() => {
    if (goesToEnd) scroll.current?.scrollToEnd({animated: false});
    // For the support page.
    void handle('members').doFetchMemberEmail();
  }, [goesToEnd]);

  // The names are looked up by upper-case codes, while the profile may hold lower-case ones: fr is
  // looked up as FR. A code without a name gives undefined, and the row then has no subtitle.
  const country = getCountryNames()[(profile.FILTER_PROFILE_COUNTRY ?? '').toUpperCase()];
  // Decides how to log out. With two accounts there are two rows, one for the current account and
  // one for all of them. With exactly one account both rows are gone, and a single button further
  // down takes their place.
  const hasSeveral = Object.keys(accounts).length > 1;
  // Without a token or a matching account the lookup gives an empty object, so that reading login
  // doesn't throw and the default is used.
  const {login = ''} = accounts[token || ''] ?? {};
  // The veil and the sheet stand beside the page and not inside it, since they would otherwise
  // scroll along with the rows.
  return (
    <>
      <SettingsPage title={getString('Router.settings.title')} scroll={scroll} testID="SettingsView">
        <SettingsSection title={getString('Settings.general.title')}>
          <FilterRow
            type="arrow"
            title={getString('Router.notifications.title')}
            withSeparator
            onPress={() => navigate('FilterNotificationsPage')}
          />
          <FilterRow
            type="arrow"
            title={getString('Settings.preferences.title')}
            onPress={() => navigate('FilterPreferencesPage')}
          />
        </SettingsSection>

        <SettingsSection title={getString('Settings.lang.section')}>
          <FilterRow
            type="arrow"
            title={getString('Settings.lang.ui')}
            subTitle={nameOfLanguage(profile.FILTER_PROFILE_UI_LANG)}
            withSeparator
            onPress={() => navigate('FilterUILanguagePage')}
          />
          <FilterRow
            type="arrow"
            title={getString('Settings.lang.content')}
            subTitle={nameOfLanguage(profile.FILTER_PROFILE_CONTENT_LANG)}
            withSeparator
            onPress={() => navigate('FilterContentLanguagePage')}
          />
          <FilterRow
            type="arrow"
            title={getString('Settings.lang.comment')}
            subTitle={nameOfLanguage(profile.FILTER_PROFILE_COMMENT_LANG)}
            withSeparator
            onPress={() => navigate('FilterContentLanguagePage', {isCommentLanguage: true})}
          />
          <FilterRow
            type="arrow"
            title={getString('Settings.lang.country')}
            subTitle={country}
            onPress={() =>
              navigate('FilterCountryPage', {title: getString('Settings.lang.country'), updating: true})
            }
          />
        </SettingsSection>

        <SettingsSection title={getString('Settings.account.privacy.section')}>
          <FilterRow
            type="arrow"
            title={getString('Settings.account.manage.title')}
            withSeparator
            onPress={() => navigate('FilterAccountPage')}
          />
          <FilterRow
            type="arrow"
            title={getString('Settings.privacy.safety.title')}
            onPress={() => navigate('FilterPrivacyPage')}
          />
        </SettingsSection>

        <SettingsSection title={getString('Settings.services.title')}>
          <FilterRow
            type="arrow"
            title={getString('Settings.services.subscription.title')}
            withSeparator
            onPress={() => navigate('FilterServicesPage', {isMainUser: true})}
          />
          <FilterRow
            type="arrow"
            title={sentenceCase(getString('Netflix.settings.label'))}
            withSeparator
            onPress={() => navigate('FilterSynchronizationPage')}
          />
          <FilterRow
            type="arrow"
            title={getString('Settings.socialNetwork.title')}
            onPress={() => navigate('FilterSocialNetworksPage')}
          />
        </SettingsSection>

        <SettingsSection title={getString('Shows.about')}>
          <FilterRow
            type="arrow"
            title={getString('Settings.about.title')}
            withSeparator
            onPress={() => navigate('AboutPage')}
          />
          <FilterRow
            type="arrow"
            title={formatString(
              'Settings.feedback.title',
              getString(isIos ? 'Modal.rating.option1.appStore' : 'Modal.rating.option1.playStore'),
            )}
            withSeparator
            onPress={openStorePage}
          />
          <FilterRow
            type="arrow"
            title={getString('Settings.show.suggestion')}
            withSeparator
            onPress={() => LinkOpener.openURL('series/suggerer')}
          />
          <FilterRow
            type="arrow"
            title={getString('Settings.movie.suggestion')}
            withSeparator
            onPress={() => LinkOpener.openURL('films/ajouter')}
          />
          <FilterRow
            type="arrow"
            title={getString('Settings.support')}
            withSeparator={hasSeveral}
            onPress={() => setIsSupportOpen(true)}
          />
          {hasSeveral && (
            <>
              <FilterRow
                type="plain"
                title={formatString('Settings.logout.title1', login)}
                titleColor={Colors.lightText}
                withSeparator
                onPress={() => confirmLogout(false)}
                testID="logoutAccount"
              />
              <FilterRow
                type="plain"
                title={`${labelOf(getString('Settings.logout.title1'))} ${getString('Settings.logout.title2')}`}
                titleColor={Colors.lightText}
                onPress={() => confirmLogout(true)}
                testID="logoutForce"
              />
            </>
          )}
        </SettingsSection>

        <View style={styles.buttons}>
          <ButtonStandard
            title={getString('Settings.add.account').toUpperCase()}
            font="medium"
            height={44}
            textColor={Colors.text}
            onPress={() => navigate('WelcomePage', {modal: true})}
          />
          {Object.keys(accounts).length === 1 && (
            <ButtonStandard
              title={getString('Settings.logout.title0').toUpperCase()}
              font="medium"
              height={44}
              onPress={() => confirmLogout(true)}
            />
          )}
          <ButtonStandard
            title={getString('Account.delete.account.button').toUpperCase()}
            font="medium"
            height={44}
            textColor={Colors.lightRed}
            onPress={() => confirmDeletion(() => void leaveForGood())}
          />
        </View>
      </SettingsPage>
      {isDeleting && <RestartVeil title={getString('Account.delete.account.button')} />}

      <BottomActionSheet
        isOpen={isSupportOpen}
        description={`${getString('Settings.support')}\u00a0${getString('with')}`}
        items={[
          {name: isIos ? 'Safari' : getString('Browser'), icon: 'globe', onPress: askForSupport},
          {name: 'Facebook', icon: 'facebook', onPress: openFacebook},
          {name: 'Twitter', icon: 'comment', onPress: openTwitter},
        ]}
        onClose={() => setIsSupportOpen(false)}
      />
    </>
  );
}

/**
 * Opens the support page with the platform, the language and the login already in its query. It is
 * called from the sheet and not while rendering, so it reads the store directly and gets the
 * member as of that press. The address is there if the request made on mount has brought it.
 */
function askForSupport() {
  const {login = '', email} = getUser(AppStore.getState()) ?? {};
  // URLSearchParams encodes each value, so a login such as a&b becomes a%26b and doesn't split the
  // query.
  const query = new URLSearchParams({source: platformKind, locale: getCurrentLang(), login});
  // Added only if there is one, since set would turn undefined into the word itself.
  if (email) query.set('email', email);
  // French has a page of its own, and every other language shares the second one. In en on iOS,
  // with the login ada and no address, this opens form?source=ios&locale=en&login=ada. Turning %40
  // back into its sign changes no value: the sign may stand in a query, and a typed %40 has
  // already become %2540, which the replacement doesn't match.
  const page = getCurrentLang() === 'fr' ? 'contact' : 'form';
  // An address is easier to read with its sign.
  return LinkOpener.openURL(`${page}?${query}`.replaceAll('%40', '@'));
}

/**
 * Shared by both alerts below. Cancel has no onPress, so it closes the alert and nothing follows.
 * This is a function and not a constant because the words are then looked up for each alert, in
 * the language of that moment.
 */
const choices = (onPress: () => void) => [
  {text: getString('ActionSheet.cancel.action'), style: 'cancel' as const},
  {text: getString(Words.confirm), style: 'destructive' as const, onPress},
];

/**
 * The flag goes on to logout unchanged: false for the current account, true for all. It also fills
 * the gap in the title, with a bare question mark for all and with further words for one. The
 * single button for a lone account passes true as well.
 */
const confirmLogout = (all: boolean) =>
  showAlert({
    title: formatString(
      'Modal.settings.logout.title1',
      all ? '?' : getString('Modal.settings.logout.title2'),
    ),
    buttons: choices(() => void logout(all)),
  });

/**
 * Takes a callback, unlike confirmLogout, because the deletion has to raise and lower the page's
 * veil and so must run inside the component.
 */
const confirmDeletion = (onConfirm: () => void) =>
  showAlert({
    title: getString('Account.delete.account.title'),
    message: getString('Account.delete.account.text'),
    buttons: choices(onConfirm),
  });

const styles = StyleSheet.create({buttons: {gap: MARGIN, paddingHorizontal: MARGIN}});
