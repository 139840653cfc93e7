/*
 * Turns the poll lines of each edition into stored polls, numbered on from one language to the
 * next.
 */
import {createRandom} from '../random';
import type {World} from '../types';
import {EDITIONS, linesOf} from './material/editions';
import {videoSlug} from './titles';

export function addPolls(world: World): void {
  for (const {language, polls} of EDITIONS) {
    for (const line of linesOf(polls)) {
      // The answers are split again below, so 'Yes / No' makes two choices. Without a mark, a poll
      // is active and has no video.
      const [title = '', question = '', answers = '', mark] = line.split(' | ');
      const random = createRandom('poll', language, title);
      const id = world.polls.size + 1;
      world.polls.set(id, {
        id,
        language,
        title,
        question,
        active: mark !== 'closed',
        choices: answers.split(' / ').map(answer => ({answer, votes: random.between(20, 900)})),
        ...(mark === 'video' && {video_slug: videoSlug(random)}),
      });
    }
  }
}
