import {startedWith} from '../fakePhone';
import {settingsFor} from './settings';

export type * from './types';

const port = startedWith('service');

export const buildConfig = settingsFor(port && `localhost:${port}`);
