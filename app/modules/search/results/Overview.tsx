/*
 * Lays out a first look at the results on one scrolling page: carousels for shows and movies, a
 * few rows for persons and articles, with two ad banners between. A kind without results leaves
 * out its whole section, title included. Presses on a result go through `useOpenResult`, while a
 * section's "more" goes back to the parent as a kind, which `ResultTabs` uses to switch the tab.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {PosterCarousel} from '#/app/components/ui/posterCarousel';
import {TitledSection} from '#/app/components/ui/titledSection';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {AdBanner} from '../../ads';
import type {Found} from '../engine/documents';
import {ArticleRow} from './ArticleRow';
import {PersonRow} from './PersonRow';
import {TitlesTop} from './TitlesTop';
import {titleOfTab} from './tabs';
import {useOpenResult} from './useOpenResult';

/**
 * Persons and articles stop after this many rows; the rest is seen in their own tabs.
 */
const ROWS = 3;

interface OverviewProps {
  found: Found;
  onMore: (kind: keyof Found) => void;
}

/** The best results of each kind. */
export function Overview({found: {shows, movies, persons, articles}, onMore}: OverviewProps) {
  const open = useOpenResult();
  // Caps both carousels. Found shows beyond it are what makes the "more" of that section appear:
  // on a narrow screen 5 shows have none, 6 have one.
  const most = useWindow().isWide ? 6 : 5;
  // Props shared by the sections. Shows give their own `onMore` after the spread, and it must stay
  // after it to win over this one.
  const section = (kind: keyof Found) => ({
    title: titleOfTab(kind),
    onMore: () => onMore(kind),
    isLast: true,
  });
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.page}
    >
      <TitlesTop />
      <AdBanner view="annuaire" target="Mobile_Pos1" style={styles.ad} />
      {shows.length > 0 && (
        <TitledSection {...section('shows')} onMore={shows.length > most ? () => onMore('shows') : undefined}>
          <PosterCarousel kind="show" titles={shows.slice(0, most)} onPress={open.show} />
        </TitledSection>
      )}
      {movies.length > 0 && (
        <TitledSection {...section('movies')}>
          <PosterCarousel
            kind="movie"
            titles={movies.slice(0, most).map(movie => ({...movie, platform: undefined}))}
            onPress={open.movie}
          />
        </TitledSection>
      )}
      <AdBanner view="annuaire" target="Mobile_Pos2" style={styles.ad} />
      {persons.length > 0 && (
        <TitledSection {...section('persons')}>
          {persons.slice(0, ROWS).map(person => (
            <PersonRow key={person.id} person={person} />
          ))}
        </TitledSection>
      )}
      {articles.length > 0 && (
        <TitledSection {...section('articles')}>
          <View>
            {articles.slice(0, ROWS).map(article => (
              <ArticleRow key={article.id} article={article} />
            ))}
          </View>
        </TitledSection>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {paddingBottom: 2 * MARGIN},
  ad: {marginTop: 1.5 * MARGIN},
});
