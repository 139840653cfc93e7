import * as actions from './actions';
import * as reducers from './reducers';
import * as selectors from './selectors';

export type {SubtitlesPayloads} from './types';
export const subtitles = {actions, reducers, selectors};
