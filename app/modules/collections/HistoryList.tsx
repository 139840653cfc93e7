/*
 * Lists the shows or movies a member watched, page by page, and lets the signed-in member rate
 * them. Each kind has its own component, which saves the start of its first page in memberHistory
 * under the member's id and offers that to usePagedList at the next opening. A cell's onRate puts
 * the title's id and rating into the state of the list, which opens the one dialog they share, and
 * closing it clears that state. Cells prefer the rating in the store to the one that came with the
 * page.
 */
import {useState} from 'react';
import {MoviePosterCell, PosterGrid, ShowPosterCell} from '#/app/components/ui/poster';
import {getString} from '#/app/i18n';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getMoviesOrder} from '#/app/store/reloads';
import {usePagedList} from '#/app/store/usePages';
import {getMovie} from '#/sdk/movies/selectors';
import type {Movie} from '#/sdk/movies/types';
import {getShow} from '#/sdk/shows/selectors';
import type {Show} from '#/sdk/shows/types';
import {RatingDialog} from '../ratings/RatingDialog';
import {onlyBegun} from '../shows/watched';
import {TITLES_PER_PAGE} from './useCollection';

interface OfMember {
  userId: number;
  isMainUser: boolean;
}

/** What a member watched last. The signed-in one can rate it here. */
export const HistoryList = ({type, ...member}: OfMember & {type: 'shows' | 'movies'}) =>
  type === 'shows' ? <WatchedShows {...member} /> : <WatchedMovies {...member} />;

/** What is kept shows until the service has answered, unless it is only the line of a profile. */
const asList = <T,>(kept: T[] = []) => (kept.length > 4 ? kept : undefined);
/**
 * At most this many titles are saved for each member and kind. When they are read back, asList
 * drops a list of 4 or fewer, so 3 saved shows count as none and 5 are used.
 */
const KEPT = 30;

function WatchedShows({userId, isMainUser}: OfMember) {
  const [rated, rate] = useState<Rated>();
  const list = usePagedList(
    TITLES_PER_PAGE,
    async (offset, limit) => {
      const answer = await handle('shows').doFetchMemberShows({
        memberId: userId,
        summary: isMainUser ? 0 : 1,
        limit,
        offset,
        order: 'last_seen',
      });
      // Without an answer this is undefined. Nothing is saved then, so the titles kept from an
      // earlier visit stay.
      const shows = answer?.payload.shows;
      // Only the first page is saved, since a later one would replace the start of the list.
      if (shows && offset === 0) {
        // Filtering comes before the cut, so shows not yet begun take up none of the 30 places.
        const payload = {userId, shows: onlyBegun(shows, isMainUser).slice(0, KEPT)};
        await AppStore.dispatch({type: 'SAVE_MEMBER_HISTORY_SHOWS', payload});
      }
      // The page goes back unfiltered, so the hook gets as many shows as the service sent. What is
      // not begun is left out at rendering.
      return shows;
    },
    asList(AppStore.getState().memberHistory.shows[userId]),
  );
  // The data given here must come after the spread to replace the list's own. While there is none
  // it stays undefined, and onlyBegun is not called.
  return (
    <>
      <PosterGrid
        {...list}
        data={list.data && onlyBegun(list.data, isMainUser)}
        hasRatings={isMainUser}
        renderItem={(show, index) => (
          <WatchedShow show={show} index={index} onRate={isMainUser ? rate : undefined} />
        )}
      />
      <RatingDialog
        isOpen={rated !== undefined}
        title={getString('Modal.rating.show.title')}
        rating={rated?.rating}
        onRate={rating => rated && void handle('shows').doRateShow({showId: rated.id, note: rating})}
        onClose={() => rate(undefined)}
      />
    </>
  );
}

function WatchedMovies({userId, isMainUser}: OfMember) {
  const [rated, rate] = useState<Rated>();
  const list = usePagedList(
    TITLES_PER_PAGE,
    async (start, limit) => {
      // The member's own movies are asked for without an id and in the order set at the moment of
      // the request. Another's are asked for by id, ordered by 'added'.
      const answer = await handle('movies').doFetchMemberMovies({
        state: 1,
        released: 1,
        start,
        limit,
        ...(isMainUser
          ? {order: getMoviesOrder(AppStore.getState())}
          : {memberId: userId, order: 'added', summary: 1}),
      });
      const movies = answer?.payload.movies;
      if (movies && start === 0) {
        const payload = {userId, movies: movies.slice(0, KEPT)};
        await AppStore.dispatch({type: 'SAVE_MEMBER_HISTORY_MOVIES', payload});
      }
      return movies;
    },
    asList(AppStore.getState().memberHistory.movies[userId]),
  );
  return (
    <>
      <PosterGrid
        {...list}
        hasRatings={isMainUser}
        renderItem={(movie, index) => (
          <WatchedMovie movie={movie} index={index} onRate={isMainUser ? rate : undefined} />
        )}
      />
      <RatingDialog
        isOpen={rated !== undefined}
        title={getString('Modal.rating.movie.title')}
        rating={rated?.rating}
        onRate={rating => rated && void handle('movies').doRateMovie({movieId: rated.id, note: rating})}
        onClose={() => rate(undefined)}
      />
    </>
  );
}

/**
 * What the dialog needs of the tapped title. The rating is the one the cell had when tapped, 0 if
 * there was none.
 */
interface Rated {
  id: number;
  rating: number;
}
interface CellProps {
  index: number;
  /** On the member's own list, which also shows their ratings. */
  onRate?: (title: Rated) => void;
}

function WatchedShow({show, index, onRate}: CellProps & {show: Show}) {
  const {id, title, images} = show;
  // Until the service has answered, only the list itself knows.
  const user = useSelector(state => getShow(state, {showId: id}).user) ?? show.user;
  const rating = user?.note ?? 0;
  // Progress is tied to onRate, so another member's list passes undefined. On the own list a
  // status of 20 is passed as 20.
  return (
    <ShowPosterCell
      id={id}
      title={title}
      index={index}
      imageUrl={images?.poster}
      progress={onRate && user?.status}
      rating={rating}
      onRate={onRate && (() => onRate({id, rating}))}
    />
  );
}

function WatchedMovie({movie, index, onRate}: CellProps & {movie: Movie}) {
  const {id, title, poster} = movie;
  // The fallback is for the notes as a whole. If the store has notes without a user's rating, the
  // result is 0, even when the movie of the page has one.
  const rating = (useSelector(state => getMovie(state, {movieId: id}).notes) ?? movie.notes)?.user ?? 0;
  return (
    <MoviePosterCell
      id={id}
      title={title}
      index={index}
      imageUrl={poster}
      rating={rating}
      onRate={onRate && (() => onRate({id, rating}))}
    />
  );
}
