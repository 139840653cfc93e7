import {fakePhone} from '../fakePhone';
import type {Facebook} from './types';

export type * from './types';

export const facebook: Facebook = {
  async logIn(onRefused) {
    if (fakePhone.allowsTracking) return fakePhone.facebookToken;
    onRefused();
    return null;
  },
  profile: async () => ({
    id: '10',
    email: 'camille@example.com',
    first_name: 'Camille',
    last_name: 'Martin',
    picture: {data: {url: '', is_silhouette: true}},
  }),
};
