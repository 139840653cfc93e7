/*
 * Passes the signed-in member to crash reports and analytics when the store hears of them. A
 * restored or a fetched record both lead to introduce(), which waits until there is a token as
 * well as a record. An autologin without a token clears the identity instead.
 */
import {AnalyticsService} from '#/app/services/analytics';
import {CrashReporter} from '#/app/services/crashReporter';
import {getUser} from '#/sdk/members/selectors';
import {AppStore} from '..';
import {onAction} from '../onAction';

let isKnown = false;

function introduce() {
  const data = getUser(AppStore.getState());
  if (isKnown || !AppStore.getState().user.token || !data) return;
  isKnown = true;
  CrashReporter.setUser(data);
  AnalyticsService.setUser(data);
  AnalyticsService.setIdentifier(data.id);
  AnalyticsService.trackEvent('userIsConnected', 'yes');
}

/** Sets the member for crash reports and analytics, once per run: id and login, never the token. */
export function AnalyticsIdentitySubscriber() {
  onAction('MEMBER_RESTORED', introduce);
  onAction('FETCH_USER', introduce);
  onAction('USER_AUTOLOGIN', token => {
    if (token) return;
    CrashReporter.setUser({});
    AnalyticsService.removeIdentifier();
    AnalyticsService.trackEvent('userIsConnected', 'no');
  });
}
