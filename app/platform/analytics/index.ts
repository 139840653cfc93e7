import * as Amplitude from '@amplitude/analytics-react-native';
import {
  type Analytics,
  getAnalytics,
  logEvent,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';
import {getApps} from '@react-native-firebase/app';
import type {StartTrackers} from './types';

export type * from './types';

/** Builds without Google's settings file don't use this service. */
function tellFirebase(what: (firebase: Analytics) => unknown) {
  if (getApps().length > 0) void what(getAnalytics());
}

export const startTrackers: StartTrackers = keys => {
  Amplitude.init(keys.second);
  return {
    first: {
      recordView: (name, screenClass) =>
        tellFirebase(it => logEvent(it, 'screen_view', {screen_name: name, screen_class: screenClass})),
      recordEvent: (name, params) => tellFirebase(it => logEvent(it, name, params)),
      setMember: id => tellFirebase(it => setUserId(it, id)),
      setProperties: properties => tellFirebase(it => setUserProperties(it, properties)),
    },
    second: {
      recordEvent: (name, params) => void Amplitude.track(name, params),
      setMember: id => Amplitude.setUserId(id),
      setProperties(properties) {
        const member = new Amplitude.Identify();
        for (const [name, value] of Object.entries(properties)) member.set(name, value);
        Amplitude.identify(member);
      },
    },
  };
};
