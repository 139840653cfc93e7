import {ApiSdk} from '#/sdk';

const underWay = new Set<Promise<unknown>>();
let marksSoFar = 0;

/** Whatever takes a title from the lists to watch. */
export function trackMark<T>(mark: Promise<T>): Promise<T> {
  marksSoFar++;
  underWay.add(mark);
  return mark.finally(() => underWay.delete(mark));
}

/** Reads such a list. An answer that doesn't know of a mark yet would bring back what the member has just watched. */
export async function readAfterMarks<T>(read: () => Promise<T>): Promise<T> {
  while (underWay.size > 0) await Promise.all(underWay);
  const known = marksSoFar;
  const answer = await read();
  return answer && marksSoFar > known ? readAfterMarks(read) : answer;
}

/** Refused without a connection, a mark waits to be sent. */
export const holds = (marked: unknown) => marked !== undefined || ApiSdk.getUserConnection() === 'none';
