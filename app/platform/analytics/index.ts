import * as Amplitude from '@amplitude/analytics-react-native';
import {getAnalytics, logEvent, setUserId, setUserProperties} from '@react-native-firebase/analytics';
import type {StartTrackers} from './types';

export type * from './types';

export const startTrackers: StartTrackers = keys => {
  const firebase = getAnalytics();
  Amplitude.init(keys.second);
  return {
    first: {
      recordView: (name, screenClass) =>
        void logEvent(firebase, 'screen_view', {screen_name: name, screen_class: screenClass}),
      recordEvent: (name, params) => void logEvent(firebase, name, params),
      setMember: id => void setUserId(firebase, id),
      setProperties: properties => void setUserProperties(firebase, properties),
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
