import {events} from '#/app/services/events';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {onAction} from '#/app/store/onAction';
import {type KeptChange, openOutbox} from '#/sdk/core/outbox';

/** Keeps on the device, for each member, what the service has still to be told. */
export function keepChanges() {
  function open() {
    const {accounts, user} = AppStore.getState();
    const member = accounts[user.token || ''];
    const store = member ? storeOf(member.id) : nowhere;
    openOutbox(store, change => void rereadWhatWasRefused(change));
  }
  onAction('USER_AUTOLOGIN', open);
  onAction('SIGNED_IN', open);
  onAction('ADD_ACCOUNT', open);
}

const storeOf = (memberId: number) => ({
  read: () => AppStorage.changesToSend.get(memberId),
  write: (changes: readonly KeptChange[]) => AppStorage.changesToSend.set(memberId, changes),
});

/** While nobody is signed in, and when what is left must not be sent. */
export const nowhere = {read: () => [], write: () => undefined};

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
