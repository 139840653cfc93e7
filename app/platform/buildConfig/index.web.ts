import {startedWith} from '../stage';
import {settings} from './settings';
import type {BuildConfig} from './types';

export type * from './types';

const port = startedWith('service') ?? '4010';

export const buildConfig: BuildConfig = JSON.parse(
  JSON.stringify(settings).replaceAll('localhost:4010', `localhost:${port}`),
);
