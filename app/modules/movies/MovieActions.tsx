import {useEffect, useState} from 'react';
import {ActionButton} from '#/app/components/ui/buttons';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {showToast} from '#/app/components/ui/toast';
import {getString, type TranslationKey} from '#/app/i18n';
import {capitalize, isDateInFuture, isDateValid} from '#/app/services/format';
import {pickAsVisitor} from '#/app/session/onboardingProgress';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {Movie} from '#/sdk/movies/types';
import {offerReview} from '../ratings';
import {ActionBar, linkOf} from '../titles/ActionBar';
import {PlatformLinksSheet} from '../titles/PlatformLinks';
import {addMovie} from './actions';
import {MovieOptions} from './MovieOptions';

interface MovieActionsProps {
  movie: Partial<Movie>;
  /** Reads the movie again. */
  onChanged: () => Promise<unknown>;
}

/** The actions of a movie: where to watch it, and what the member can do with it. */
export function MovieActions({movie, onChanged}: MovieActionsProps) {
  const {id, user, platforms_svod: svods = [], platform_links: links = []} = movie;
  const isSignedIn = useSelector(({user: {token}}) => Boolean(token));
  const [sheet, setSheet] = useState<'options' | 'platforms'>();
  /** Its button stays a while, so that a second touch doesn't hit the one that takes its place. */
  const [isJustListed, setIsJustListed] = useState(false);
  useEffect(() => {
    if (!isJustListed) return;
    const timer = setTimeout(() => setIsJustListed(false), 1500);
    return () => clearTimeout(timer);
  }, [isJustListed]);
  if (!id) return <ActionBar />;

  const date = movie.original_release_date || movie.release_date;
  const isOut = isDateValid(date) && !isDateInFuture(date);
  const isWatched = user?.status === 1;
  const isListed = isWatched || (user?.status === 0 && user.in_account);
  const shown = svods.length > 2 ? 1 : svods.length;
  const more = svods.slice(shown).map(linkOf);

  const seen = (
    <ActionButton
      icon="check"
      isFilled={isWatched}
      title={getString('Episode.watched').trim()}
      label={getString('Movie.add.seen')}
      onPress={() =>
        ifSignedIn('ADD_SEEN_MOVIE', movie, () =>
          isWatched ? unwatch(id, onChanged) : watch({...movie, id}, onChanged),
        )
      }
    />
  );
  const watchOn = getString('Episode.svod');
  return (
    <ActionBar
      platforms={[
        ...svods.slice(0, shown),
        ...(more.length > 0 ? [{name: links.length > 0 ? watchOn : 'SVOD', links: [...more, ...links]}] : []),
      ]}
    >
      {(isOut || (isListed && isDateInFuture(date))) && seen}
      {isListed && !isJustListed ? (
        <ActionButton
          icon="heart"
          isFilled={user?.favorited}
          title={getString('Show.favorite')}
          onPress={() => void toggleFavorite(id, user?.favorited)}
        />
      ) : (
        <ActionButton
          icon="toWatch"
          title={getString('Movie.notSeen.title') || capitalize(getString('Agenda.agenda.emptyState2'))}
          animating={isJustListed}
          onPress={
            isJustListed
              ? undefined
              : () =>
                  ifSignedIn('ADD_NOT_SEEN_MOVIE', movie, () => {
                    setIsJustListed(true);
                    return list(id, onChanged);
                  })
          }
        />
      )}
      {more.length === 0 && links.length > 0 && (
        <ActionButton icon="show" title={watchOn} onPress={() => setSheet('platforms')} />
      )}
      {isSignedIn && (
        <ActionButton icon="options" title={getString('Show.options')} onPress={() => setSheet('options')} />
      )}
      <PlatformLinksSheet isOpen={sheet === 'platforms'} links={links} onClose={() => setSheet(undefined)} />
      <MovieOptions movie={{...movie, id}} isOpen={sheet === 'options'} onClose={() => setSheet(undefined)} />
    </ActionBar>
  );
}

/** Visitors pick it instead. */
function ifSignedIn(
  type: 'ADD_SEEN_MOVIE' | 'ADD_NOT_SEEN_MOVIE',
  movie: Partial<Movie>,
  change: () => Promise<void>,
) {
  if (!AppStore.getState().user.token) return pickAsVisitor({type, payload: movie as Movie});
  HapticsHelper.runHapticImpact();
  void change();
}

const say = (key: TranslationKey) => showToast({text: getString(key)});

async function watch(movie: Partial<Movie> & {id: number}, onChanged: () => Promise<unknown>) {
  // While the movie is marked.
  offerReview({type: 'movie', id: movie.id, title: movie.title});
  if (await addMovie(movie.id, 'watched')) await onChanged();
}

/** It is to be watched again. */
async function unwatch(movieId: number, onChanged: () => Promise<unknown>) {
  if (await handle('movies').doAddMovie({movieId, state: 0})) await onChanged();
}

async function list(movieId: number, onChanged: () => Promise<unknown>) {
  if (!(await addMovie(movieId, 'toWatch'))) return;
  say('Caption.movie.watchlist.add');
  await onChanged();
}

async function toggleFavorite(movieId: number, isFavorite = false) {
  if (isFavorite) {
    if (await handle('movies').doRemoveMovieFavorite({movieId})) say('Caption.movie.favorite.remove');
  } else if (await handle('movies').doAddMovieFavorite({movieId})) say('Caption.movie.favorite.add');
}
