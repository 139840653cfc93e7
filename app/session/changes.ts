import {events} from '#/app/services/events';
import {AppStorage} from '#/app/services/storage';
import {handle} from '#/app/store/handle';
import {onAction} from '#/app/store/onAction';
import {type KeptChange, openOutbox} from '#/sdk/core/outbox';

/** Keeps on the device, for each account, what the service has still to be told. */
export function keepChanges() {
  function open() {
    // Of this account, also while it is being signed out.
    const suffix = AppStorage.getStorageKey();
    const store = {
      read: () => AppStorage.getChangesToSend(suffix),
      write: (changes: readonly KeptChange[]) => AppStorage.setChangesToSend(changes, suffix),
    };
    openOutbox(store, change => void rereadWhatWasRefused(change));
  }
  onAction('USER_AUTOLOGIN', open);
  onAction('SIGNED_IN', open);
}

/** The member has seen the change for a while, perhaps since an earlier run of the app. Now it turns out not to count. */
async function rereadWhatWasRefused({address}: KeptChange) {
  const [resource, rest = ''] = address.split('/');
  const query = new URLSearchParams(rest.split('?')[1]);
  const id = Number(query.get('id')?.split(',')[0] ?? query.get('show_id') ?? query.get('movie_id'));
  if (resource === 'movies') await handle('movies').doFetchMovie({movieId: id});
  else if (resource === 'shows') await handle('shows').doFetchShow({showId: id});
  else if (resource === 'seasons') await handle('shows').doFetchShowEpisodes({showId: id});
  else if (resource === 'episodes') await handle('shows').doFetchEpisode({episodeId: id});
  else if (resource === 'friends') await handle('members').doFetchMember({memberId: id});
  await handle('members').doFetchUser();
  events.emit('refreshEpisodesListEvent');
}
