import {BottomActionSheet, type SheetAction} from '#/app/components/ui/actionSheet';
import {showToast} from '#/app/components/ui/toast';
import {formatString, getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {LinkOpener} from '#/app/services/links';
import {handle} from '#/app/store/handle';
import type {Movie} from '#/sdk/movies/types';
import {askForUpdate, report} from '../reports';
import {tagActions} from '../titles/tags';
import {addMovie} from './actions';

interface MovieOptionsProps {
  movie: Partial<Movie> & {id: number};
  isOpen: boolean;
  onClose: () => void;
}

/** What else a member can do with a movie. Of one in no list, there is little. */
export function MovieOptions({movie, isOpen, onClose}: MovieOptionsProps) {
  const {id: movieId, title = '', tmdb_id, user} = movie;
  const reload = () => handle('movies').doFetchMovie({movieId});
  const what = getString('Movie.modal.type');

  const items: SheetAction[] = [];
  if (user?.in_account) {
    const update = formatString('Show.update.modal.message2', title, getString('Movie.modal.tmdb'));
    items.push(
      {
        name: getString('Show.report'),
        icon: 'flag',
        onPress: () => report({targetId: movieId, type: 'film'}, what),
      },
      {
        name: getString('Show.update'),
        icon: 'refresh',
        onPress: () => askForUpdate({id: movieId, type: 'movie'}, update),
      },
    );
  }
  if (tmdb_id) {
    const page = `${DeviceConfig.getMovieDatabaseHost()}/movie/${tmdb_id}`;
    items.push({name: getString('Movie.tmdb'), icon: 'outside', onPress: () => LinkOpener.openURL(page)});
  }
  if (user?.in_account) {
    items.push(
      tagActions({
        title,
        tags: user.tags ?? '',
        add: tag => handle('movies').doAddMovieTag({movieId, tag}),
        remove: tag => handle('movies').doRemoveMovieTag({movieId, tag}),
        reload,
      }),
    );
  }
  if (user?.in_account && user.status === 0) {
    items.push({name: getString('Movie.delete.notSeen'), icon: 'minus', onPress: () => void remove(movieId)});
  }
  if (!user?.in_account || user.status !== 2) {
    items.push({
      name: getString('Movie.add.wontSee'),
      icon: 'eyeOff',
      destructive: true,
      onPress: () => void addMovie(movieId, 'notInterested').then(reload),
    });
  }
  return <BottomActionSheet isOpen={isOpen} items={items} onClose={onClose} />;
}

async function remove(movieId: number) {
  if (!(await handle('movies').doRemoveMovie({movieId}))) return;
  showToast({text: getString('Caption.movie.watchlist.remove')});
  await handle('movies').doFetchMovie({movieId});
}
