import {slice} from '../core/slice';
import type {ReportsState} from './types';

export const reports = slice<ReportsState['reports']>([], {
  REPORT: (held, {response}) => [...held, response.report],
});

export const updates = slice<ReportsState['reportsUpdates']>([], {
  UPDATE: (held, {response}) => [...held, response.update],
});
