/*
 * Brings similar shows and similar movies into one form and shows them as a strip on a title's
 * page. useSimilars reads them from the store, SimilarsSection reports their number through
 * useSection and asks for them when there are none, and the answer comes back through the same
 * selectors. The full list uses useSimilars too, but does not fetch.
 */
import {StackActions, useNavigation} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import {PagedStrip} from '#/app/components/ui/pagedStrip';
import {ImageMoviePoster, ImageShowPoster} from '#/app/components/ui/picture';
import {usePosterGrid} from '#/app/components/ui/poster';
import {TitledSection} from '#/app/components/ui/titledSection';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {useOpen} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Corners} from '#/app/theme/surfaces';
import {TextLabel} from '#/app/theme/typography';
import {getSimilarMovies} from '#/sdk/movies/selectors';
import type {SimilarMovie} from '#/sdk/movies/types';
import {getSimilarShows} from '#/sdk/shows/selectors';
import type {SimilarShow} from '#/sdk/shows/types';
import {useSection} from './TitlePage';

/**
 * Both the cut of the strip and the threshold for the link to the full list. With 15 titles there
 * is no link, with 16 there is, and with 20 the strip shows 16 while the count says 20.
 */
const MOST_SHOWN = 16;

/**
 * The id belongs to the record of the likeness, titleId to the show it points to. Pictures and
 * navigation need titleId.
 */
const ofShow = ({id, show_id, show_title, images}: SimilarShow) => ({
  id,
  titleId: show_id,
  title: show_title,
  poster: images?.poster,
});
const ofMovie = ({id, movie_id, movie_title, poster}: SimilarMovie) => ({
  id,
  titleId: movie_id,
  title: movie_title,
  poster,
});

interface OfKind {
  kind: 'show' | 'movie';
  id: number;
}

/** The titles like a show or a movie, both kinds in one form. */
export function useSimilars({kind, id}: OfKind) {
  // Both selectors run for either kind, since hooks must be called in the same order on each
  // render. The one that doesn't fit gives undefined.
  const shows = useSelector(state => (kind === 'show' ? getSimilarShows(state, {showId: id}) : undefined));
  const movies = useSelector(state =>
    kind === 'movie' ? getSimilarMovies(state, {movieId: id}) : undefined,
  );
  // While nothing is cached, a movie falls through to the empty list as well, so callers can read
  // the length without a check.
  return movies ? movies.map(ofMovie) : (shows ?? []).map(ofShow);
}

const fetchSimilars = ({kind, id}: OfKind): Promise<unknown> =>
  kind === 'show'
    ? handle('shows').doFetchSimilarShows({showId: id})
    : handle('movies').doFetchSimilarMovies({movieId: id});

/** Titles like this one: the last section of its page. */
export function SimilarsSection({of}: {of: OfKind}) {
  const similars = useSimilars(of);
  const {columns, width, height} = usePosterGrid();
  const navigation = useNavigation();
  const open = useOpen();
  // Must stand before the early return: an empty section still has to send its request and tell
  // the page its count. With titles in the store the request is false.
  useSection(similars.length, [of.id], similars.length === 0 && (() => fetchSimilars(of)));
  if (similars.length === 0) return null;

  const title = getString(of.kind === 'show' ? 'Show.similars' : 'Movie.similars');
  const params = {id: of.id, wrapperType: of.kind, mediaType: 'similars', title} as const;
  const Poster = of.kind === 'show' ? ImageShowPoster : ImageMoviePoster;
  // A movie opens if there is an open function, else the press does nothing. A show without one
  // replaces the modal page it is on, so that modals don't pile up.
  function visit(id: number, name: string) {
    if (of.kind === 'movie') open?.('MoviePagePage', {movieId: id, title: name});
    else if (open) open('ShowPagePage', {showId: id, title: name});
    else
      navigation.dispatch(StackActions.replace('ShowModalPagePage', {showId: id, title: name, modal: true}));
  }
  return (
    <TitledSection
      title={title}
      count={similars.length}
      onMore={open && similars.length >= MOST_SHOWN ? () => open('ShowWrapperPage', params) : undefined}
    >
      <PagedStrip
        data={similars.slice(0, MOST_SHOWN)}
        columns={columns}
        renderItem={similar => (
          <OpacityTouchable label={similar.title} onPress={() => visit(similar.titleId, similar.title)}>
            <Poster
              id={similar.titleId}
              title={similar.title}
              width={width}
              height={height}
              style={styles.poster}
            />
            <TextLabel textAlign="center" numberOfLines={2} moreStyle={styles.name}>
              {similar.title}
            </TextLabel>
          </OpacityTouchable>
        )}
      />
    </TitledSection>
  );
}

const styles = StyleSheet.create({
  poster: {borderRadius: Corners.medium},
  name: {marginTop: 8},
});
