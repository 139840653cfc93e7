/*
 * Runs the main search screen. The typed text goes to the search hook, whose state picks what
 * stands below the field: while idle, `isOpen` chooses between the start page and the discovery
 * page, and after that come a spinner, a failure notice or the results. Typing also feeds a timer
 * that saves the text after a pause. When the filter event arrives and this screen has the focus,
 * the search runs again and the field is reopened.
 */
import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {ScrollView, StyleSheet, type TextInput, View} from 'react-native';
import {FailedState} from '#/app/components/ui/emptyState';
import {useAnnouncement} from '#/app/components/ui/screenReader';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {getString} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {useEvent} from '#/app/services/events';
import {keepSearch} from '#/app/services/recentSearches';
import type {ScreenProps} from '#/app/services/routes';
import {getStorageKey} from '#/app/services/storage';
import {useOrientation} from '#/app/theme/layout';
import {Discover} from '../discover/Discover';
import type {Found} from './engine/documents';
import {FieldActions} from './FieldActions';
import {FiltersHint} from './FiltersHint';
import {FiltersBar} from './filters/FiltersBar';
import {NoResult} from './NoResult';
import {ResultTabs} from './results/ResultTabs';
import {kindsOf, titleOfTab} from './results/tabs';
import {SearchPage} from './SearchPage';
import {SearchStart} from './SearchStart';
import {canSearch, hasResults, searchAll} from './searchAll';
import {useSearch} from './useSearch';

/** After the last key. */
const PAUSE_BEFORE_SAVING = 1500;

/** Finds shows, movies, people and articles. Until the member types, it shows what is popular and new. */
export function SearchListPage({route}: ScreenProps<'SearchListPage'>) {
  const {autofocus = false, modal} = route.params ?? {};
  const navigation = useNavigation();
  const field = useRef<TextInput>(null);
  const search = useSearch(searchAll, canSearch);
  const [isTyping, setIsTyping] = useState(false);
  /** From the first touch of the field until the member cancels, with the keyboard or without. */
  const [isOpen, setIsOpen] = useState(autofocus);
  const noteRecent = useRecentSearches();

  // All three steps are needed. Clearing the text alone would not bring back the discovery page,
  // since `isOpen` outlasts both the text and the focus.
  function cancel() {
    field.current?.blur();
    search.clear();
    setIsOpen(false);
  }
  // Other tabs may have a search open too.
  useEvent('onCloseFilterModale', () => {
    if (!navigation.isFocused()) return;
    void search.again();
    setIsOpen(true);
    // Once the page is back in view.
    setTimeout(() => field.current?.focus(), 1);
  });
  const reportSearch = useEffectEvent(() => {
    if (search.text) AnalyticsService.trackEvent('search', search.text);
  });
  // The cleanup runs on leaving, so the last text is reported once instead of after every letter.
  useEffect(() => () => reportSearch(), []);

  return (
    <SearchPage
      ref={field}
      text={search.text}
      onType={text => {
        // The search hears of each change at once, while the recent searches wait for a pause.
        search.type(text);
        noteRecent(text);
      }}
      placeholder={getString('Search.input.placeholder')}
      isModal={modal}
      autofocus={autofocus}
      onFocus={() => {
        // The two flags part on blur: `isTyping` goes off with the focus, but `isOpen` stays on,
        // so hiding the keyboard does not close the start page.
        setIsTyping(true);
        setIsOpen(true);
      }}
      onBlur={() => setIsTyping(false)}
      actions={<FieldActions isTyping={isTyping} onCancel={cancel} />}
    >
      {search.state === 'idle' && isOpen && <SearchStart onSearch={search.searchFor} />}
      {search.state === 'idle' && !isOpen && <Discover top={<FiltersHint />} />}
      {search.state === 'searching' && (
        <View style={styles.middle}>
          <ActivitySpinner big />
        </View>
      )}
      {search.state === 'failed' && (
        <View style={styles.middle}>
          <FailedState again={search.again} />
        </View>
      )}
      {search.results && <Results found={search.results} text={search.text} />}
    </SearchPage>
  );
}

function Results({found, text}: {found: Found; text: string}) {
  const orientation = useOrientation();
  // With no kinds to name, the summary is an empty string, and the "no result" title is announced
  // in its place.
  useAnnouncement(summaryOf(found) || getString('Search.noResult.title'));
  // A new key on rotation mounts the tabs afresh, which also drops any state they hold.
  if (hasResults(found)) return <ResultTabs key={orientation} found={found} />;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.whole}>
      <FiltersBar />
      <View style={styles.middle}>
        <NoResult text={text} />
      </View>
    </ScrollView>
  );
}

/** "Shows: 12, Movies: 3" */
const summaryOf = (found: Found) =>
  kindsOf(found)
    .map(kind => `${titleOfTab(kind)}: ${found[kind].length}`)
    .join(', ');

/** Remembers what the member typed, once they pause. Also if they have left the screen by then. */
function useRecentSearches() {
  // Kept in a ref so that the timer survives the renders that each letter causes.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  return (text: string) => {
    // Stands before the length check, so that a shortened text cancels the pending save too.
    // Typing "dark" and deleting down to "d" within the pause saves nothing.
    clearTimeout(timer.current);
    if (text.trim().length < 2) return;
    // Read now and not when the timer fires, so the text is kept for the account under which it
    // was typed, even if that changes during the pause.
    const account = getStorageKey();
    timer.current = setTimeout(() => keepSearch(text, account), PAUSE_BEFORE_SAVING);
  };
}

const styles = StyleSheet.create({
  whole: {flexGrow: 1},
  middle: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'},
});
