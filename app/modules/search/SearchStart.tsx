/*
 * Fills the search page before anything is typed: the filters, then the recent searches or a hint
 * if there are none, and a recommendation button at the end. The recent texts are copied from
 * storage into state on mounting, and the state is what is shown. Tapping one hands it to the
 * caller, which does the searching.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {FadeIn} from 'react-native-reanimated';
import {EmptyState} from '#/app/components/ui/emptyState';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {AppStorage} from '#/app/services/storage';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn} from '#/app/theme/layout';
import {TextHeading, TextLabel, TextName} from '#/app/theme/typography';
import {RecommendationButton} from '../recommendations/RecommendationButton';
import {FiltersBar} from './filters/FiltersBar';

/**
 * Limits only what is shown. Storage may hold more.
 */
const MOST_SHOWN = 5;

/** The search before the first letter: the filters, and what the member searched for lately. */
export function SearchStart({onSearch}: {onSearch: (text: string) => void}) {
  // The function runs on the first render only, so a search saved while this is on screen appears
  // at the next mounting. Of seven stored texts the first five are taken, in their stored order.
  const [recent, setRecent] = useState(() => AppStorage.recentSearch.get().slice(0, MOST_SHOWN));
  // Both steps are needed: without the first the texts would return at the next mounting, and
  // without the second they would stay on screen. It removes the whole stored list, also those
  // beyond the five shown.
  function forget() {
    AppStorage.recentSearch.remove();
    setRecent([]);
  }
  return (
    <AnimatedEntryView entering={FadeIn.duration(200)} style={styles.fill}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={readableColumn}>
        <FiltersBar />
        {recent.length > 0 ? (
          <RecentSearches texts={recent} onSearch={onSearch} onForget={forget} />
        ) : (
          <EmptyState
            icon="search"
            title={getString('Search.placeholder.title')}
            text={getString('Search.placeholder.text')}
          />
        )}
        <View style={styles.recommendation}>
          <RecommendationButton />
        </View>
      </ScrollView>
    </AnimatedEntryView>
  );
}

interface RecentSearchesProps {
  texts: string[];
  onSearch: (text: string) => void;
  onForget: () => void;
}

/**
 * The texts serve as keys, so they must differ from each other. The delete button's label adds the
 * title, since "delete" alone would not tell a screen reader's user what goes.
 */
const RecentSearches = ({texts, onSearch, onForget}: RecentSearchesProps) => (
  <View>
    <View style={styles.head}>
      <TextHeading role="heading">{getString('Search.recent.title')}</TextHeading>
      <OpacityTouchable
        label={`${getString('Search.recent.delete')}: ${getString('Search.recent.title')}`}
        onPress={onForget}
        hitSlop={12}
      >
        <TextLabel color={Colors.lightText}>{getString('Search.recent.delete')}</TextLabel>
      </OpacityTouchable>
    </View>
    {texts.map(text => (
      <OpacityTouchable key={text} label={text} onPress={() => onSearch(text)} style={styles.row}>
        <Icon name="clock" size={18} color={Colors.greyText} />
        <TextName font="regular" numberOfLines={1} moreStyle={styles.text}>
          {text}
        </TextName>
      </OpacityTouchable>
    ))}
  </View>
);

/**
 * `flex: 1` on the text confines it to the room beside the clock, so that a long search is cut to
 * its one line within the row.
 */
const styles = StyleSheet.create({
  fill: {flex: 1},
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: MARGIN,
    paddingHorizontal: MARGIN,
    paddingVertical: 8,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    marginHorizontal: MARGIN,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
  },
  text: {flex: 1},
  recommendation: {alignItems: 'center', paddingVertical: 2 * MARGIN},
});
