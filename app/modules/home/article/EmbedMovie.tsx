/*
 * Draws a movie's card inside an article from the record in the store, and asks for the full
 * record if the stored one has no synopsis. The id comes straight from the props or out of the
 * slug, and the selector, the fetch and the link to the movie's page share it.
 */
import {ImageMoviePoster} from '#/app/components/ui/picture';
import {formatString, getCurrentLang, getString} from '#/app/i18n';
import {capitalize, mediumDate, readableDuration} from '#/app/services/format';
import {readIdAndSlug} from '#/app/services/links';
import {usePush} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {getMovie} from '#/sdk/movies/selectors';
import {EmbedCard, EmbedPlaceholder} from './EmbedCard';

interface EmbedMovieProps {
  id?: number;
  /** "424-wolf-summer" */
  slug?: string;
}

/** The card of a movie in an article. It takes no room if the movie isn't found. */
export function EmbedMovie({id, slug = ''}: EmbedMovieProps) {
  // A given id wins over the slug, and 0 stands for no movie, which the loader below never
  // fetches.
  const movieId = id ?? readIdAndSlug(slug)?.id ?? 0;
  const movie = useSelector(state => getMovie(state, {movieId}));
  // Lists bring less of it than the card tells.
  const isWhole = movie.synopsis !== undefined;
  const push = usePush();
  // Only another movieId loads again; the synopsis arriving doesn't.
  const {state} = useLoad(
    async () => isWhole || !movieId || handle('movies').doFetchMovie({movieId}),
    [movieId],
  );
  // A whole record is drawn at once, whatever the load's state. If loading ends without a
  // synopsis, a partial record that has an id still gets its card.
  if (!isWhole && state === 'loading') return <EmbedPlaceholder />;
  if (movie.id === undefined) return null;
  const {title = ''} = movie;
  const duration = readableDuration(movie.length, 'seconds');
  const type = getString('Feed.movie.type');
  return (
    <EmbedCard
      id={movieId}
      title={title}
      Poster={ImageMoviePoster}
      rating={movie.notes?.mean}
      date={mediumDate(movie.release_date)}
      facts={[
        capitalize(movie.genres?.slice(0, 3).join(', ')),
        duration === '-' ? '' : `${getString('Movie.time.info.title')} ${duration}`,
        movie.tagline ? `“${movie.tagline}”` : '',
      ]}
      text={movie.synopsis?.trimEnd()}
      link={formatString('Comment.visit.page.text', getCurrentLang() === 'fr' ? `du ${type}` : type)}
      onPress={() => push('MoviePagePage', {movieId, title})}
    />
  );
}
