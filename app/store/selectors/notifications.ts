import {createSelector} from 'reselect';
import {getSelector} from '#/sdk';
import {uniqueById} from '#/sdk/core/records';
import type {RootState} from '..';

/** The signed-in member's, each once. */
const getNotifications = (state: RootState) => getSelector('members', 'getNotifications')(state);

export const getReadNotifications = createSelector([getNotifications], (notifications = []) =>
  uniqueById(notifications.filter(({seen}) => seen)),
);

export const getUnreadNotifications = createSelector([getNotifications], (notifications = []) =>
  uniqueById(notifications.filter(({seen}) => !seen)),
);

export const getUnreadNotificationsCount = (state: RootState) => getUnreadNotifications(state).length;
