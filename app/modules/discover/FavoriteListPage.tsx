import {TLContainer} from '#/app/components/ui/container';
import {EmptyState} from '#/app/components/ui/emptyState';
import {useHeader} from '#/app/components/ui/headers';
import {MoviePosterCell, PosterGrid, ShowPosterCell} from '#/app/components/ui/poster';
import {getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {AppStore, useMyId} from '#/app/store';
import {handle} from '#/app/store/handle';
import {usePagedList} from '#/app/store/usePages';

const LIMIT = 24;

interface OfMember {
  userId: number;
  /** Shows how much of each show they have seen. */
  isMainUser?: boolean;
}

/** A member's favourite shows or movies. */
export function FavoriteListPage({route: {params}}: ScreenProps<'FavoriteListPage'>) {
  const {type = 'show', isMainUser} = params;
  const me = useMyId();
  const userId = params.userId ?? me ?? 0;
  useHeader({title: getString(type === 'show' ? 'Profile.summary.shows' : 'Profile.summary.movies')});
  const Favorites = type === 'show' ? FavoriteShows : FavoriteMovies;
  return (
    <TLContainer>
      <Favorites userId={userId} isMainUser={isMainUser} />
    </TLContainer>
  );
}

const NoFavorites = ({of, isMainUser}: {of: 'Shows' | 'Movies'; isMainUser?: boolean}) => (
  <EmptyState
    icon="heart"
    title={getString(`Profile.favorite${of}.emptyState.${isMainUser ? 'user' : 'member'}`)}
  />
);

export function FavoriteShows({userId, isMainUser}: OfMember) {
  const kept = AppStore.getState().memberFavorites.memberFavoriteShows[userId];
  const list = usePagedList(
    LIMIT,
    async (offset, limit) => {
      const answer = await handle('shows').doFetchFavoriteShows({offset, limit, memberId: userId});
      const shows = answer?.payload.shows;
      if (shows && offset === 0)
        await AppStore.dispatch({type: 'SAVE_MEMBER_FAVORITE_SHOWS', payload: {userId, shows}});
      return shows;
    },
    kept,
  );
  return (
    <PosterGrid
      {...list}
      empty={<NoFavorites of="Shows" isMainUser={isMainUser} />}
      renderItem={({id, title, images, user}, index) => (
        <ShowPosterCell
          id={id}
          title={title}
          index={index}
          imageUrl={images?.poster}
          progress={isMainUser ? user?.status : 0}
        />
      )}
    />
  );
}

export function FavoriteMovies({userId, isMainUser}: OfMember) {
  const kept = AppStore.getState().memberFavorites.memberFavoriteMovies[userId];
  const list = usePagedList(
    LIMIT,
    async (start, limit) => {
      const answer = await handle('movies').doFetchFavoriteMovies({start, limit, memberId: userId});
      const movies = answer?.payload.movies;
      if (movies && start === 0)
        await AppStore.dispatch({type: 'SAVE_MEMBER_FAVORITE_MOVIES', payload: {userId, movies}});
      return movies;
    },
    kept,
  );
  return (
    <PosterGrid
      {...list}
      empty={<NoFavorites of="Movies" isMainUser={isMainUser} />}
      renderItem={({id, title, poster}, index) => (
        <MoviePosterCell id={id} title={title} imageUrl={poster} index={index} />
      )}
    />
  );
}
