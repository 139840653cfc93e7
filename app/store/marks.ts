import {ApiSdk} from '#/sdk';

const underWay = new Set<Promise<unknown>>();
let marksSoFar = 0;

/** For every request that removes a title from the lists to watch. */
export function trackMark<T>(mark: Promise<T>): Promise<T> {
  marksSoFar++;
  let timer: ReturnType<typeof setTimeout>;
  // One that hangs must not keep the lists from loading.
  const hangs = new Promise(resolve => {
    timer = setTimeout(resolve, 10_000);
  });
  const ended = Promise.race([mark, hangs]).finally(() => {
    clearTimeout(timer);
    underWay.delete(ended);
  });
  underWay.add(ended);
  return mark;
}

/**
 * Reads such a list when no mark is under way, and again if one was made meanwhile: the answer would bring back what
 * was just watched.
 */
export async function readAfterMarks<T>(read: () => Promise<T>): Promise<T> {
  while (underWay.size > 0) await Promise.all(underWay);
  const known = marksSoFar;
  const answer = await read();
  return answer && marksSoFar > known ? readAfterMarks(read) : answer;
}

/** Whether a mark counts: the service took it, or it will be sent once there is a connection. */
export const holds = (marked: unknown) => marked !== undefined || ApiSdk.getUserConnection() === 'none';
