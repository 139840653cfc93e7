import type {World} from './world';

/** A parsed request. */
export interface Call {
  world: World;
  /** The id of the member whose token was sent, or null. `selfOf` refuses those without. */
  memberId: number | null;
  query: Record<string, string>;
  /** The ids of `id`, which may name several, joined with ",". */
  ids: number[];
  /** The JSON that was sent, or the parts of a form: a picture is a `File`. */
  body: Record<string, unknown>;
}

/** The answers by method and path: `'GET shows/display': ({world, ids}) => …`. Returning nothing gives status 204. */
export type Routes = Record<string, (call: Call) => unknown>;

/** A refusal, answered as status 400 with the service's error form. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    text: string,
    readonly status = 400,
  ) {
    super(text);
  }
}

/** Answers one id under the singular name, and several as a list under the plural. */
export function oneOrMany<T>({ids}: Call, one: string, many: string, read: (id: number) => T) {
  const [first, ...others] = ids;
  if (first === undefined) throw new Refusal(1004, 'Missing parameter: id.');
  return others.length > 0 ? {[many]: ids.map(read)} : {[one]: read(first)};
}
