import {createService} from '.';
import {createWorld} from './world';
import {findMember} from './world/members';

const NOW = '2026-03-09T20:00:00';

/** The small seed with its clock stopped. Its shows and movies are those of `seeds/cases.ts`, numbered from 1. */
export const openService = () => createService({seed: 'small', now: NOW});

/** Asks as one of the members, whose tokens are the same at every start. */
export function ask(login: string, service = openService()) {
  const world = createWorld({seed: 'small', now: () => Date.parse(NOW)});
  const headers = {
    'X-Tellvantis-Key': 'a key',
    'X-Tellvantis-Version': '3.0',
    'X-Tellvantis-Token': findMember(world, login)?.token ?? '',
  };
  return async <T>(method: string, path: string): Promise<T> => {
    const answer = await service.fetch(`http://service/${path}`, {method, headers});
    return answer.json() as Promise<T>;
  };
}
