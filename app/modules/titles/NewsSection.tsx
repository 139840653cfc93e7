/*
 * Shows the articles about a show, a movie or a person as a strip of cards that scrolls sideways.
 * The kind picks a pair of functions from `sources`: one reads the articles from the store, the
 * other requests them. The section hook is given the request, and the articles come back through
 * the selector, not through the promise. Until there is at least one article, nothing is drawn.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {ThumborImage} from '#/app/components/ui/picture';
import {TitledSection} from '#/app/components/ui/titledSection';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {fullDate} from '#/app/services/format';
import {useOpen} from '#/app/services/navigation';
import {type RootState, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextLabel} from '#/app/theme/typography';
import {NO_RECORDS} from '#/sdk/core/records';
import {getMovieArticles} from '#/sdk/movies/selectors';
import {getPersonArticles} from '#/sdk/persons/selectors';
import {getShowArticles} from '#/sdk/shows/selectors';
import type {Article} from '#/sdk/shows/types';
import {useSection} from './TitlePage';

/**
 * `read` may return undefined while the store holds nothing for the id. The result of `ask` is
 * left untyped because nothing here reads it.
 */
interface Source {
  read: (state: RootState, id: number) => readonly Article[] | undefined;
  ask: (id: number) => Promise<unknown>;
}
/**
 * The record type makes the compiler demand both functions for each kind, and the props take their
 * kinds from these keys. A new kind therefore starts here.
 */
const sources: Record<'show' | 'movie' | 'person', Source> = {
  show: {
    read: (state: RootState, showId: number) => getShowArticles(state, {showId}),
    ask: (showId: number) => handle('shows').doFetchShowArticles({showId}),
  },
  movie: {
    read: (state: RootState, movieId: number) => getMovieArticles(state, {movieId}),
    ask: (movieId: number) => handle('movies').doFetchMovieArticles({movieId}),
  },
  person: {
    read: (state: RootState, personId: number) => getPersonArticles(state, {personId}),
    ask: (personId: number) => handle('persons').doFetchPersonArticles({personId}),
  },
};

interface NewsSectionProps {
  of: {kind: keyof typeof sources; id: number};
}

/** The articles about a title or a person. */
export function NewsSection({of: {kind, id}}: NewsSectionProps) {
  const {read, ask} = sources[kind];
  const articles = useSelector(state => read(state, id)) ?? NO_RECORDS;
  const window = useWindow();
  // Sizes are proportions of a window 375 wide: there a card is 200 wide and its picture 112.5
  // high. A wide window takes the smaller share, so one of 1000 gives cards of about 293.
  const width = (window.width * (window.isWide ? 110 : 200)) / 375;
  const open = useOpen();
  // Has to stay above the return for an empty list. It is a hook, and it also carries the request
  // that can fill that list.
  useSection(articles.length, [id], () => ask(id));
  if (articles.length === 0) return null;
  return (
    <TitledSection title={getString('Home.news.title')} count={articles.length}>
      <ScrollView
        horizontal
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {articles.map(({id: refId, title = '', image, date}) => (
          <OpacityTouchable
            key={refId}
            label={title}
            disabled={!open}
            onPress={() => open?.('HomeWPPostPage', {refId: Number(refId), title, fromMediaPage: true})}
            style={[styles.card, {width}]}
          >
            <ThumborImage source={image} width={width} height={(width * 9) / 16} style={styles.picture} />
            <TextLabel numberOfLines={2}>{title}</TextLabel>
            <TextDetail>{fullDate(date)}</TextDetail>
          </OpacityTouchable>
        ))}
      </ScrollView>
    </TitledSection>
  );
}

const styles = StyleSheet.create({
  strip: {gap: MARGIN, paddingHorizontal: MARGIN},
  card: {gap: 2},
  picture: {marginBottom: 6, borderRadius: Corners.medium},
});
