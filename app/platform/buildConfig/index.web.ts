import {startedWith} from '../fakePhone';
import {settingsFor} from './settings';

export type * from './types';

export const buildConfig = settingsFor(startedWith('service'));
