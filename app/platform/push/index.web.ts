import {fakePhone, lines, startedWith} from '../fakePhone';
import type {Push, PushMessage} from './types';

export type * from './types';

const {recorded} = fakePhone;

/** What was opened before the app asked for it. */
const early: PushMessage[] = JSON.parse(`[${startedWith('push') ?? ''}]`);
const stopWaiting = lines.openedPush.hear(message => early.push(message));

export const push: Push = {
  start: () => undefined,
  subscriptionId: async () => 'browser-subscription',
  onSubscribed: () => undefined,
  onOpened(listener) {
    stopWaiting();
    for (const message of early.splice(0)) listener(message);
    return lines.openedPush.hear(listener);
  },
  onReceived: lines.receivedPush.hear,
  setMember: id => {
    recorded.pushMember = id;
  },
  removeMember: () => {
    recorded.pushMember = null;
  },
  setTags: tags => void Object.assign(recorded.tags, tags),
  removeTags(names) {
    for (const name of names) delete recorded.tags[name];
  },
  requestPermission: async () => true,
  clearDelivered: () => undefined,
  setBadge: count => {
    recorded.badge = count;
  },
};
