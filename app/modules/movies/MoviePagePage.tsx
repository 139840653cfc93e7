import {getString} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {getMoviePictureUrl, signedPicture} from '#/app/services/pictures';
import type {Routes, ScreenProps} from '#/app/services/routes';
import {AppStore, useSelector} from '#/app/store';
import {attempt} from '#/app/store/handle';
import {orGone, useLoad} from '#/app/store/useLoad';
import {getMovie} from '#/sdk/movies/selectors';
import {AdBanner} from '../ads';
import {CastSection} from '../titles/CastSection';
import {CommentsSection} from '../titles/CommentsSection';
import {FriendsStrip} from '../titles/FriendsStrip';
import {NewsSection} from '../titles/NewsSection';
import {PageBackdrop} from '../titles/PageBackdrop';
import {SimilarsSection} from '../titles/SimilarsSection';
import {TitleHeader} from '../titles/TitleHeader';
import {TitlePage} from '../titles/TitlePage';
import {MovieActions} from './MovieActions';
import {MovieDetails} from './MovieDetails';

export const MoviePagePage = ({route: {params}}: ScreenProps<'MoviePagePage'>) => (
  <MoviePage key={params.movieId} {...params} />
);

function MoviePage({movieId, ...params}: Routes['MoviePagePage']) {
  const movie = useSelector(state => getMovie(state, {movieId}));
  const {user, poster} = movie;
  const title = movie.title ?? params.title ?? '';
  /** Lists bring less, and those of others nothing of the member's own part. */
  const isCached = movie.synopsis !== undefined && user !== undefined;
  /**
   * What decides which buttons there are, and so where each stands. A movie that isn't among the member's own is no
   * favourite.
   */
  const areActionsKnown =
    movie.release_date !== undefined &&
    movie.platform_links !== undefined &&
    (user?.favorited !== undefined || user?.in_account === false);
  const load = useLoad(() => visit(movieId, title), [movieId]);
  const of = {kind: 'movie', id: movieId} as const;
  return (
    <TitlePage
      kind="movie"
      id={movieId}
      title={title}
      otherTitle={movie.other_title?.title}
      load={load}
      isCached={isCached}
      picture={(width, height) => getMoviePictureUrl(movieId, width, height)}
      backdrop={<PageBackdrop {...of} />}
      address={movie.resource_url}
      ads="fiche-film"
      header={
        <TitleHeader
          name={`movie_${movieId}`}
          title={title}
          poster={poster ? (width, height) => signedPicture(poster, width, height) : undefined}
          video={{slug: movie.trailer}}
        />
      }
      actions={
        <MovieActions
          movie={areActionsKnown || load.state !== 'loading' ? movie : {}}
          onChanged={() => visit(movieId, title)}
        />
      }
      facts={
        <>
          <AdBanner view="fiche-film" target="Mobile_Pos1" />
          <MovieDetails movie={movie} />
          <FriendsStrip of={of} friends={user?.friends_want_to_watch} isToWatch />
          <FriendsStrip of={of} friends={user?.friends_watched} />
        </>
      }
      asksAtOnce
      sections={[
        {name: 'news', tab: getString('Home.news.title'), content: <NewsSection of={of} />},
        {
          name: 'comments',
          tab: getString('Router.comments.title'),
          isFixed: true,
          content: <CommentsSection of={of} count={movie.comments} />,
        },
        {name: 'actors', tab: getString('Show.actors'), content: <CastSection of={of} />},
        {name: 'similars', tab: getString('Movie.similars'), content: <SimilarsSection of={of} />},
      ]}
    />
  );
}

/** Reads the movie and counts the visit, also when it can't be read. */
async function visit(movieId: number, title: string) {
  const answer = await orGone(attempt('movies').doFetchMovie({movieId}));
  const movieTitle = getMovie(AppStore.getState(), {movieId}).title ?? title;
  AnalyticsService.trackView(`Movie-${movieId}-${movieTitle}`, 'MoviePage', {
    event: 'viewed movie page',
    params: {movieId, movieTitle},
  });
  return answer;
}
