/*
 * Signs a visitor in and out again and checks what a fake phone recorded for analytics and crash
 * reports. Trackers and subscribers are started before the first action, since they hear only what
 * follows.
 */
import {fakePhone} from '#/app/platform/fakePhone';
import {AnalyticsService} from '#/app/services/analytics';
import {AppStore} from '..';
import {AuthHeaderSubscriber} from './authHeader';
import {AnalyticsIdentitySubscriber} from './identity';

const {dispatch} = AppStore;
const {recorded} = fakePhone;

test('analytics and crash reports get the member once, and never the token', async () => {
  AnalyticsService.initTrackers();
  AuthHeaderSubscriber();
  AnalyticsIdentitySubscriber();
  await dispatch({type: 'USER_AUTOLOGIN', payload: null});
  expect(recorded.member.second).toMatchObject({id: 'anonymous', username: ''});

  const member = {id: 11, login: 'ada', token: 'the token'};
  await dispatch({type: 'SIGNED_IN', payload: {token: 'the token', user: member}});
  // The record arrives twice, yet the events below hold a single 'yes'.
  for (let answer = 0; answer < 2; answer++) {
    await dispatch({type: 'FETCH_USER', payload: {memberId: 11, member}});
  }
  expect(recorded.member.second).toMatchObject({id: '11', username: 'ada'});
  expect(recorded.crashTags).toEqual({user: '11'});
  expect(recorded.events.map(({params}) => params.event)).toEqual(['no', 'yes']);
  // The member's record itself carries the token here, so passing it on whole would show up
  // anywhere in the recording.
  expect(JSON.stringify(recorded)).not.toContain('the token');

  await dispatch({type: 'USER_AUTOLOGIN', payload: null});
  expect(recorded.member.second).toMatchObject({id: 'anonymous', username: ''});
  expect(recorded.crashTags).toEqual({user: ''});
});
