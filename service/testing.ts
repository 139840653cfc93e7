import {createService} from '.';
import {tokenOf} from './world/members';

/**
 * Opens a service with the small seed and its clock stopped. Its shows and movies are those of `seeds/cases.ts`,
 * numbered from 1.
 */
export const openService = () => createService({seed: 'small', now: '2026-03-09T20:00:00'});

/** Asks the service as one of the members. */
export function ask(login: string, service = openService()) {
  const headers = {
    'X-Tellvantis-Key': 'a key',
    'X-Tellvantis-Version': '3.0',
    'X-Tellvantis-Token': tokenOf(login),
  };
  return async <T>(method: string, path: string): Promise<T> => {
    const answer = await service.fetch(`http://service/${path}`, {method, headers});
    return answer.json() as Promise<T>;
  };
}
