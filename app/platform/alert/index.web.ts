export {drawAlert as showAlert, useDrawnAlert} from './drawn';
export type * from './types';
