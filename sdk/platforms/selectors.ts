import {NO_RECORDS} from '../core/records';
import {type Id, ofMember} from '../core/select';
import type {SdkState} from '../registry';
import type {Platform, Service} from './types';

interface OfCountry {
  country: string;
}
export const getPlatformsServices = (state: SdkState, {userId}: {userId?: Id} = {}): readonly Service[] =>
  ofMember(state, state.platformsServices, {memberId: userId}) ?? NO_RECORDS;

export const getPlatformsSVOD = (state: SdkState, {country}: OfCountry): readonly Platform[] =>
  state.platforms[country]?.svod ?? NO_RECORDS;
