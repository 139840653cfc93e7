import {slice} from '../core/slice';

// The service's acknowledgements, as they came.

export const reports = slice<unknown[]>([], {
  REPORT: (state, {response}) => [...state, response.report],
});

export const reportsUpdates = slice<unknown[]>([], {
  UPDATE: (state, {response}) => [...state, response.update],
});
