import type {Doing} from '../core/outbox';
import {type OfMember, ofMember} from '../core/select';
import type {SdkState} from '../registry';
import type {MemberCounters} from './types';

export const getMember = (state: SdkState, props?: OfMember) => ofMember(state, state.members, props);
export const getUser = (state: SdkState) => getMember(state);
export const getMemberSocioDemo = (state: SdkState, props?: OfMember) => getMember(state, props)?.sociodemo;
export const getMemberYearStats = (state: SdkState, props?: OfMember) => getMember(state, props)?.yearStats;
export const getNotifications = (state: SdkState, props?: OfMember) =>
  ofMember(state, state.membersNotifications, props);

/** What a change adds to the member's counters. Nothing if it is about something else than what there is to watch. */
export const getCounters = ({payload}: Doing): MemberCounters | undefined =>
  'counters' in payload ? payload.counters : undefined;
