/*
 * Shows the bar of actions for a show, which depends on its user: an empty bar while that is
 * unknown, an add button for those who don't follow it, and archive, favorite and options for
 * those who do. Adding goes through add, which may first ask how far the member is. The other
 * actions wait for the request and then show a toast, except that archiving can lead to a question
 * for a rating in its place.
 */
import {useState} from 'react';
import {ActionButton} from '#/app/components/ui/buttons';
import {showToast} from '#/app/components/ui/toast';
import {getString, type TranslationKey} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {labelOf} from '#/app/services/format';
import {pickAsVisitor} from '#/app/session/onboardingProgress';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {storyOf} from '#/sdk/shows/seasons';
import {getShow} from '#/sdk/shows/selectors';
import type {Show, ShowUser} from '#/sdk/shows/types';
import {ratings} from '../../ratings';
import {ActionBar, platformsOf} from '../../titles/ActionBar';
import {isSeasonComing} from '../marking';
import {ShowOptions} from './ShowOptions';

/** The actions of a show: where to watch it, and what the member can do with it. */
export function ShowActions({show}: {show: Partial<Show>}) {
  const {id, user, platforms} = show;
  // Nothing before it is known whether the member follows the show.
  if (!id || user === undefined) return <ActionBar />;
  return (
    <ActionBar platforms={platformsOf(platforms)}>
      {user ? (
        <OfFollowed show={{...show, id}} user={user} />
      ) : (
        <ActionButton
          icon="plus"
          title={labelOf(getString('Modal.add.friend.title'))}
          onPress={() => add({...show, id} as Show)}
        />
      )}
    </ActionBar>
  );
}

/**
 * Ends in one of three ways: a visitor's pick is kept for later, the member is asked about their
 * progress first, or the show is added at once.
 */
function add(show: Show) {
  const {id: showId, seasons_details: details = []} = show;
  if (!AppStore.getState().user.token) return pickAsVisitor({type: 'WELCOME_ADD_SHOW', payload: show});
  // Tracks the show only after it was added, so a failed request isn't counted.
  async function send() {
    if (!(await handle('shows').doAddShow({showId}))) return;
    AnalyticsService.trackEvent('showAdded', String(showId), {event: 'added a show', params: {showId}});
  }
  // Prefers the first season of the story and falls back on the first one listed. A show without
  // seasons has neither, and is added without a question.
  const first = storyOf(show)[0] ?? details[0];
  // Of what is yet to come, nobody has watched anything.
  if (first && !isSeasonComing({showId, season: first.number})) {
    // The request is handed over as a callback, so it is up to the question when the show gets
    // added.
    ratings.askAboutProgress(show, () => void send());
  } else void send();
}

const say = (key: TranslationKey) => showToast({text: getString(key)});

function OfFollowed({show, user}: {show: Partial<Show> & {id: number}; user: ShowUser}) {
  const {id: showId} = show;
  const {archived, favorited} = user;
  const [isOpen, setIsOpen] = useState(false);
  // Each branch speaks up only if its request succeeded. The card waits 300 ms, and isToRate is
  // asked after the await, so it judges by the store as it is then.
  async function toggleArchive() {
    if (archived) {
      if (await handle('shows').doRemoveShowArchive({showId})) say('Caption.show.archive.remove');
    } else if (await handle('shows').doAddShowArchive({showId})) {
      // A card says as much as a toast.
      if (isToRate(showId)) setTimeout(() => offerToRate(showId), 300);
      else say('Caption.show.archive.add');
    }
  }
  async function toggleFavorite() {
    if (favorited) {
      if (await handle('shows').doRemoveShowFavorite({showId})) say('Caption.show.favorite.remove');
    } else if (await handle('shows').doAddShowFavorite({showId})) say('Caption.show.favorite.add');
  }
  return (
    <>
      <ActionButton
        icon="archive"
        isFilled={archived}
        title={getString(archived ? 'Show.unarchive' : 'Show.archive')}
        onPress={toggleArchive}
      />
      <ActionButton
        icon="heart"
        isFilled={favorited}
        title={getString('Show.favorite')}
        onPress={toggleFavorite}
      />
      <ActionButton icon="options" title={getString('Show.options')} onPress={() => setIsOpen(true)} />
      <ShowOptions show={show} isOpen={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

/** Whoever archives a show that they have begun is done with it. */
function isToRate(showId: number): boolean {
  // Read afresh rather than taken from the props, which may date from before the request.
  const state = AppStore.getState();
  const {user} = getShow(state, {showId});
  // A status counts as begun. A show that has a note already isn't asked about again, and the
  // member's own setting can turn the question off.
  return Boolean(user?.status && !user.note) && state.filters.profile.FILTER_PROFILE_OPTION_NOTATION;
}

/**
 * Gets the show when the timer fires, not when it was set, so the card has its latest state.
 */
const offerToRate = (showId: number) => ratings.askAboutShow(getShow(AppStore.getState(), {showId}) as Show);
