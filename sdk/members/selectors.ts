import {type OfMember, ofMember} from '../core/select';
import type {SdkState} from '../registry';

export const getMember = (state: SdkState, props?: OfMember) => ofMember(state, state.members, props);
export const getUser = (state: SdkState) => getMember(state);
export const getMemberSocioDemo = (state: SdkState, props?: OfMember) => getMember(state, props)?.sociodemo;
export const getMemberYearStats = (state: SdkState, props?: OfMember) => getMember(state, props)?.yearStats;
export const getNotifications = (state: SdkState, props?: OfMember) =>
  ofMember(state, state.membersNotifications, props);
