export * as actions from './actions';
export type {DevicePayloads} from './types';
