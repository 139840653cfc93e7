export {settings as buildConfig} from './settings';
export type * from './types';
