import {fakePhone} from '../fakePhone';
import type {StartTrackers, Tracker} from './types';

export type * from './types';

const {recorded} = fakePhone;

const recording = (tracker: 'first' | 'second'): Tracker => ({
  recordEvent: (name, params) => void recorded.events.push({tracker, name, params}),
  setMember: id => {
    recorded.member[tracker] = {...recorded.member[tracker], id};
  },
  setProperties: properties => {
    recorded.member[tracker] = {...recorded.member[tracker], ...properties};
  },
});

export const startTrackers: StartTrackers = () => ({
  first: {
    ...recording('first'),
    recordView: (name, screenClass) => void recorded.views.push({name, screenClass}),
  },
  second: recording('second'),
});
