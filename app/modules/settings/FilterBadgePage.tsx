/*
 * Lets the member choose between two sources for the badge, and passes the choice to the store and
 * to the push service.
 */
import {getString} from '#/app/i18n';
import {endPush, filterEnabledPush, PushService} from '#/app/session/push';
import {AppStore, useSelector} from '#/app/store';
import {ChoicePage} from './ChoicePage';

const sources = {unread: 'Router.notifications.title', unseen: 'Router.episodesList.title'} as const;
type Source = keyof typeof sources;

/**
 * The fallback serves a stored value that is neither of the two keys, which the type can't rule
 * out at run time.
 */
export const nameOfBadgeSource = (source: Source) => getString(sources[source] ?? sources.unread);

/** What the number on the app's icon counts. */
export const FilterBadgePage = () => (
  <ChoicePage
    title={getString('Settings.badgeType.title')}
    choices={(['unread', 'unseen'] as const).map(source => [source, getString(sources[source])] as const)}
    chosen={useSelector(({filters}) => filters.profile.FILTER_BADGE_ORDER)}
    onChoose={choose}
  />
);

function choose(source: Source) {
  void AppStore.dispatch({type: 'FILTER_BADGE_ORDER', payload: source});
  void filterEnabledPush(source);
  // Ends the other source, so that one alone counts: choosing unseen enables unseen and ends
  // unread.
  void endPush(source === 'unseen' ? 'unread' : 'unseen');
  PushService.updateBadgeIcon();
}
