import type {World} from './world';

/** One request, read: what every answer is made from. */
export interface Call {
  world: World;
  /** The id of the member whose token came along; null without one. Most routes refuse those by `signedIn`. */
  memberId: number | null;
  query: Record<string, string>;
  /** The ids of `id`, which may name several, joined with ",". */
  ids: number[];
  body: Record<string, unknown>;
  form: FormData | null;
}

/** Method and path to the answer's record: `'GET shows/display': ({world, ids}) => …`. Nothing means 204. */
export type Routes = Record<string, (call: Call) => unknown>;

/** Answered as status 400 with the service's error form. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    text: string,
    readonly status = 400,
  ) {
    super(text);
  }
}

export function signedIn({memberId}: Call): number {
  if (memberId === null) throw new Refusal(2001, 'Invalid token.');
  return memberId;
}
