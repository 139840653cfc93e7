/*
 * Keeps the badge of the latest `displayBadge` event and draws it until the member closes it,
 * follows its action to the profile, or a page is opened.
 */
import {useState} from 'react';
import {getString} from '#/app/i18n';
import {BadgeItem} from '#/app/modules/badges/BadgeItem';
import {type AppEvents, useEvent} from '#/app/services/events';
import {NavigationService} from '#/app/services/navigation';

/** Shows the badge that the member has just won, or opened. */
export function BadgeAlert() {
  const [badge, setBadge] = useState<AppEvents['displayBadge'] | null>(null);
  const close = () => setBadge(null);
  useEvent('displayBadge', setBadge);
  useEvent('pageOpened', close);
  // An event that lacks either id still replaces the badge before it, so nothing shows.
  if (!badge?.id || !badge.userId) return null;
  return (
    <BadgeItem
      refId={badge.id}
      userId={badge.userId}
      animating
      actionText={getString('Modal.badge.action')}
      onAction={() => {
        close();
        NavigationService.navigate('ProfilePage');
      }}
      onCancel={close}
    />
  );
}
