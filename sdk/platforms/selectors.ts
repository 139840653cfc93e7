import {NO_RECORDS} from '../core/records';
import {type Id, ofMember} from '../core/select';
import type {SdkState} from '../registry';
import type {Platform, Service} from './types';

interface OfCountry {
  country: string;
}
interface OfPlatform extends OfCountry {
  platformId: number;
}

export const getPlatformsServices = (state: SdkState, {userId}: {userId?: Id} = {}): readonly Service[] =>
  ofMember(state, state.platformsServices, {memberId: userId}) ?? NO_RECORDS;

export const getPlatformsSVOD = (state: SdkState, {country}: OfCountry): readonly Platform[] =>
  state.platforms[country]?.svod ?? NO_RECORDS;

export const getPlatformsVOD = (state: SdkState, {country}: OfCountry): readonly Platform[] =>
  state.platforms[country]?.vod ?? NO_RECORDS;

export const getSVODPlatform = (state: SdkState, {platformId, ...props}: OfPlatform) =>
  getPlatformsSVOD(state, props).find(({id}) => id === platformId);

export const getVODPlatform = (state: SdkState, {platformId, ...props}: OfPlatform) =>
  getPlatformsVOD(state, props).find(({id}) => id === platformId);
