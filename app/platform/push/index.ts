import {setBadgeCountAsync} from 'expo-notifications';
import {
  LogLevel,
  OneSignal,
  type OSNotification,
  type PushSubscriptionChangedState,
} from 'react-native-onesignal';
import type {Push, PushMessage} from './types';

export type * from './types';

const {Debug, Notifications, User} = OneSignal;

const read = ({body, additionalData, badge}: OSNotification): PushMessage => ({
  body,
  data: additionalData as PushMessage['data'],
  badge: badge === undefined ? undefined : Number(badge),
});

export const push: Push = {
  start(appId) {
    if (__DEV__) Debug.setLogLevel(LogLevel.Verbose);
    OneSignal.initialize(appId);
  },
  subscriptionId: () => User.pushSubscription.getIdAsync(),
  onSubscribed(listener) {
    const hear = ({current}: PushSubscriptionChangedState) => {
      if (!current.id) return;
      User.pushSubscription.removeEventListener('change', hear);
      listener();
    };
    User.pushSubscription.addEventListener('change', hear);
  },
  onOpened(listener) {
    const open = ({notification}: {notification: OSNotification}) => listener(read(notification));
    Notifications.addEventListener('click', open);
    return () => Notifications.removeEventListener('click', open);
  },
  onReceived(listener) {
    const receive = (event: {preventDefault(): void; notification: OSNotification}) => {
      event.preventDefault();
      listener(read(event.notification));
    };
    Notifications.addEventListener('foregroundWillDisplay', receive);
    return () => Notifications.removeEventListener('foregroundWillDisplay', receive);
  },
  setMember: id => OneSignal.login(id),
  removeMember: () => OneSignal.logout(),
  setTags: tags => User.addTags(tags),
  removeTags: names => User.removeTags(names),
  requestPermission: () => Notifications.requestPermission(false),
  clearDelivered: () => Notifications.clearAll(),
  setBadge: count => void setBadgeCountAsync(count),
};
