import {getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {openDrafts} from '#/app/services/drafts';
import {events} from '#/app/services/events';
import {AppStorage, dropChangesOfAnotherPhone, emptyLists} from '#/app/services/storage';
import {AppStore, persistor} from '#/app/store';
import {report} from '#/app/store/failures';
import {handle} from '#/app/store/handle';
import {onAction} from '#/app/store/onAction';
import {ApiSdk} from '#/sdk';
import {type KeptChange, openOutbox, type Sender} from '#/sdk/core/outbox';
import {getChangedShows} from '#/sdk/shows/selectors';

/**
 * Keeps on the device, for each member, what the service has still to be told, and what they write: also while somebody
 * else is signed in.
 */
export function keepChanges() {
  dropChangesOfAnotherPhone();
  let known: number | undefined;
  function open() {
    const {accounts, user} = AppStore.getState();
    const memberId = accounts[user.token || '']?.id;
    if (memberId !== undefined && memberId === known) return;
    known = memberId;
    openDrafts(memberId);
    const changes = openOutbox(memberId === undefined ? undefined : senderOf(memberId));
    void AppStore.dispatch({type: 'CHANGES_RESTORED', payload: {changes}});
  }
  onAction('USER_AUTOLOGIN', open);
  onAction('SIGNED_IN', open);
  onAction('ADD_ACCOUNT', open);
  onAction('CHANGE_ENDED', ({change, isTaken}) => {
    if (!isTaken) explainRefusal(change);
  });
}

/** How long a phone takes to show a change, in milliseconds. */
const FRAME = 16;

function senderOf(memberId: number): Sender {
  const version = DeviceConfig.getVersion();
  const read = () =>
    AppStorage.changesToSend
      .get(memberId)
      .filter(change => typeof change?.method === 'string' && typeof change.address === 'string')
      // Records may have another form by now. The change is sent all the same.
      .map(({version: keptBy, now, ...change}) => (keptBy === version ? {...change, now} : change));
  const write = (changes: readonly KeptChange[]) =>
    AppStorage.changesToSend.set(
      memberId,
      changes.map(change => ({...change, version})),
    );
  return {
    read,
    write(changes) {
      write(changes);
      if (read().length === changes.length) return;
      // The device is full. Lists can be read again, marks can't.
      persistor.empty();
      void emptyLists();
      write(changes);
    },
    afterShowing: send => void setTimeout(send, FRAME),
    onEnd: (change, isTaken) => void AppStore.dispatch({type: 'CHANGE_ENDED', payload: {change, isTaken}}),
    onRefusedToken: error => report(error, {}),
  };
}

/** Several refusals in a row are told once. */
const TOLD_FOR = 3000;
/** By a clock that nobody sets. */
let toldAt = Number.NEGATIVE_INFINITY;

/**
 * The member has seen the change for a while, perhaps since an earlier run of the app. Now it is gone, and something
 * wasn't as the app thought: what the change was about is read again, all of it.
 */
function explainRefusal({now}: KeptChange) {
  if (performance.now() - toldAt > TOLD_FOR) {
    events.emit('add_toast', {text: getString('Caption.change.refused'), duration: 2000});
  }
  toldAt = performance.now();
  if (!now) return void handle('members').doFetchUser();
  for (const showId of getChangedShows(AppStore.getState(), now)) {
    void handle('shows').doFetchShow({showId});
    void handle('shows').doFetchShowSeasons({showId});
    void handle('shows').doFetchShowEpisodes({showId});
  }
  if (now.type === 'MOVIE_CHANGED') void handle('movies').doFetchMovie({movieId: now.payload.movieId});
  if (now.type !== 'MEMBER_CHANGED') return;
  const {memberId, service} = now.payload;
  if (service) void handle('platforms').doFetchPlatformsServices();
  else if (memberId === ApiSdk.user.userId) void handle('members').doFetchUser();
  else if (memberId !== null) void handle('members').doFetchMember({memberId});
}
