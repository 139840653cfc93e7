import type {World} from './world';

/** One request, read: what every answer is made from. */
export interface Call {
  world: World;
  /** The id of the member whose token came along; null without one. `selfOf` refuses those. */
  memberId: number | null;
  query: Record<string, string>;
  /** The ids of `id`, which may name several, joined with ",". */
  ids: number[];
  /** The JSON that was sent, or the parts of a form: a picture is a `File`. */
  body: Record<string, unknown>;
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

/** Where `id` names one record the answer holds it alone, where it names several it holds their list. */
export function oneOrMany<T>({ids}: Call, one: string, many: string, read: (id: number) => T) {
  const [first, ...others] = ids;
  if (first === undefined) throw new Refusal(1004, 'Missing parameter: id.');
  return others.length > 0 ? {[many]: ids.map(read)} : {[one]: read(first)};
}
