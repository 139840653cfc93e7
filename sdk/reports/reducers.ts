import {slice} from '../core/slice';

// The service's acknowledgements, as they came.

export const reports = slice<unknown[]>([], {
  REPORT: (held, {response}) => [...held, response.report],
});

export const reportsUpdates = slice<unknown[]>([], {
  UPDATE: (held, {response}) => [...held, response.update],
});
