import {platformKind} from '#/app/platform/kind';
import {type PushMessage, push} from '#/app/platform/push';
import {AnalyticsService} from '#/app/services/analytics';
import {AppStateTracker} from '#/app/services/appState';
import {DeviceConfig} from '#/app/services/deviceConfig';
import type {MemberRecord, PushKind} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {reloadNotifications} from '#/app/store/reloads';
import {getUnreadNotificationsCount} from '#/app/store/selectors/notifications';
import {pushSettings} from '#/app/store/slices/filters';
import {ApiSdk} from '#/sdk';
import {getUser} from '#/sdk/members/selectors';
import {handleNotification} from './routing';

let isListening = false;
let isRegistered = false;

async function follow({body, data}: PushMessage) {
  if (!body || !data) return;
  // What it is about, but not its text, which somebody may have written to this member.
  const about = {type: data.type, ref_id: data.ref_id};
  AnalyticsService.trackEvent('notificationOpened', JSON.stringify(about), {
    event: 'opened a notification',
    params: {data: about},
  });
  await handleNotification(body, data);
  PushService.updateBadgeIcon();
}

/** Registers this device with the service for the member's messages. */
async function register() {
  const id = await push.subscriptionId();
  if (!id) return push.onSubscribed(register);
  if (isRegistered) return;
  isRegistered = true;
  await AppStore.dispatch({type: 'ONE_SIGNAL_PLAYER_ID', payload: {id}});
  const {profile} = AppStore.getState().filters;
  if (profile.FILTER_PROFILE_OPTION_PUSH && profile.FILTER_PROFILE_OPTION_PUSH_NOTIF) {
    void filterEnabledPush('notifications');
  }
  if (profile.FILTER_PROFILE_OPTION_PUSH_BADGE) void filterEnabledPush(profile.FILTER_BADGE_ORDER);
}

/** Subscribes to one kind of messages. Those that only set the badge are for iOS. */
export async function filterEnabledPush(kind: PushKind) {
  if (kind !== 'notifications' && platformKind === 'android') return;
  const {userId} = ApiSdk.user;
  // The phone may tell its id when the member is about to leave.
  if (!userId || AppStore.getState().user.logoutEvent) return;
  return handle('device').doSubscribePush({
    type: kind,
    devicetoken: userId,
    udid: AppStore.getState().user.oneSignalPlayerId ?? DeviceConfig.getUdid(),
    appversion: DeviceConfig.getVersion(),
    deviceversion: DeviceConfig.getDeviceVersion(),
    devicemodel: DeviceConfig.getDeviceModel(),
  });
}

/** Ends one kind of messages, by the id that the settings have of it, if no other is given. */
export async function endPush(kind: PushKind, id?: number | null) {
  if (kind !== 'notifications' && platformKind === 'android') return;
  const {profile} = AppStore.getState().filters;
  const known = id ?? profile[`${pushSettings[kind]}_ID`];
  return known
    ? handle('device').doEndPush({type: kind, id: known})
    : AppStore.dispatch({type: 'PUSH_ENDED', payload: {subscription: {type: kind}}});
}

/** Push messages, and the badge on the app's icon. */
export const PushService = {
  /** At the start of the app. */
  initialize() {
    push.start(DeviceConfig.getOneSignalAppId());
    AppStateTracker.addEnterBackgroundEvent(() => PushService.updateBadgeIcon());
    AppStateTracker.addEnterActiveEvent(PushService.clearAllNotifications);
  },

  /** Follows the messages that the member opens, first of all the one that started the app. */
  listen() {
    if (isListening) return;
    isListening = true;
    push.onOpened(follow);
    push.onReceived(({badge}) => {
      if (badge) PushService.updateBadgeIcon(badge);
      // Updates the counters of the home tab and, when the app is left, the badge.
      void reloadNotifications(50);
    });
  },

  /** For members who follow a title, or want messages. */
  async configure() {
    PushService.listen();
    await register();
  },

  /** Messages go to this member from now on, in the member's language. */
  setUser({id, locale}: Pick<MemberRecord, 'id' | 'locale'>) {
    // In this order, since tags belong to the member.
    push.setMember(String(id));
    push.setTags({locale: locale ?? ''});
  },

  /** Nobody's messages reach the device any more. */
  removeUser() {
    push.removeTags(['user_id', 'login', 'locale', 'shows_count', 'last_session']);
    push.removeMember();
  },

  /** Resolves once the member has answered, where the system asks. */
  async requestPermissions() {
    PushService.clearAllNotifications();
    await push.requestPermission();
  },

  clearAllNotifications() {
    if (platformKind === 'android') push.clearDelivered();
  },

  /** Counts the episodes to watch or the unread notifications, as the member chose. */
  updateBadgeIcon(unread?: number) {
    const state = AppStore.getState();
    const {FILTER_PROFILE_OPTION_PUSH_BADGE, FILTER_BADGE_ORDER} = state.filters.profile;
    if (platformKind !== 'ios' || !FILTER_PROFILE_OPTION_PUSH_BADGE) return;
    const toWatch = Number(getUser(state)?.stats?.episodes_to_watch ?? 0);
    push.setBadge(FILTER_BADGE_ORDER === 'unseen' ? toWatch : unread || getUnreadNotificationsCount(state));
  },
};
