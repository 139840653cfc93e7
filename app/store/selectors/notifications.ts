import {createSelector} from 'reselect';
import {getSelector} from '#/sdk';
import {uniqueById} from '#/sdk/core/records';
import type {RootState} from '..';

/** The signed-in member's, each once: pages overlap when new ones have come in between. */
const getNotifications = createSelector(
  [(state: RootState) => getSelector('members', 'getNotifications')(state)],
  (notifications = []) => uniqueById(notifications),
);

export const getReadNotifications = createSelector([getNotifications], notifications =>
  notifications.filter(({seen}) => seen),
);

export const getUnreadNotifications = createSelector([getNotifications], notifications =>
  notifications.filter(({seen}) => !seen),
);

export const getUnreadNotificationsCount = (state: RootState) => getUnreadNotifications(state).length;
