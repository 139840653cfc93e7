import {AnalyticsService} from '#/app/services/analytics';
import {CrashReporter} from '#/app/services/crashReporter';
import {AppStore} from '..';
import {onAction} from '../onAction';

let isKnown = false;

function introduce() {
  const {token, data} = AppStore.getState().user;
  if (isKnown || !token || !data?.id) return;
  isKnown = true;
  CrashReporter.setUser(data);
  AnalyticsService.setUser(data);
  AnalyticsService.setIdentifier(data.id);
  AnalyticsService.trackEvent('userIsConnected', 'yes');
}

/** Sets the member for crash reports and analytics, once per run: id and login, never the token. */
export function AnalyticsIdentitySubscriber() {
  onAction('FETCH_STORAGE_USER_INFOS', introduce);
  onAction('FETCH_USER', introduce);
  onAction('USER_AUTOLOGIN', token => {
    if (token) return;
    AnalyticsService.removeIdentifier();
    AnalyticsService.trackEvent('userIsConnected', 'no');
  });
}
