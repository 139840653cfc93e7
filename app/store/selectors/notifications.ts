/*
 * Splits the member's notifications into read and unread ones by `seen`, and counts the latter.
 */
import {createSelector} from 'reselect';
import {NO_RECORDS} from '#/sdk/core/records';
import * as members from '#/sdk/members/selectors';
import type {RootState} from '..';

/**
 * The shared empty list keeps the input the same, so the selectors below don't make new arrays
 * while there is nothing.
 */
const getNotifications = (state: RootState) => members.getNotifications(state) ?? NO_RECORDS;

export const getReadNotifications = createSelector([getNotifications], notifications =>
  notifications.filter(({seen}) => seen),
);

export const getUnreadNotifications = createSelector([getNotifications], notifications =>
  notifications.filter(({seen}) => !seen),
);

export const getUnreadNotificationsCount = (state: RootState) => getUnreadNotifications(state).length;
