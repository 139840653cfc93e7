/*
 * Splits the results into tabs and shows the one that is selected. The selected tab is kept by
 * name and not by position, since the positions depend on which kinds were found. Both the tab bar
 * and the "more" links of the overview change this one state.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {SectionTabs} from '../../titles/SectionTabs';
import type {Found} from '../engine/documents';
import {ArticlesList, PersonsList} from './lists';
import {Overview} from './Overview';
import {TitlesGrid} from './TitlesGrid';
import {kindsOf, type Tab, titleOfTab} from './tabs';

/** Everything that was found, some of each first. */
export function ResultTabs({found}: {found: Found}) {
  const [selected, select] = useState<Tab>('overview');
  // Kinds without results get no tab. With shows and articles alone, index 2 means articles, so
  // titles and presses must both go through this array.
  const tabs = ['overview', ...kindsOf(found)] as const;
  return (
    <View style={styles.page}>
      <View style={styles.tabs}>
        <SectionTabs
          titles={tabs.map(titleOfTab)}
          selected={tabs.indexOf(selected)}
          color={Colors.paleText}
          onSelect={index => select(tabs[index] ?? 'overview')}
        />
      </View>
      {selected === 'overview' && <Overview found={found} onMore={select} />}
      {selected === 'shows' && <TitlesGrid kind="show" titles={found.shows} />}
      {selected === 'movies' && <TitlesGrid kind="movie" titles={found.movies} />}
      {selected === 'persons' && <PersonsList persons={found.persons} />}
      {selected === 'articles' && <ArticlesList articles={found.articles} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  tabs: {backgroundColor: Colors.darkNavBar},
});
