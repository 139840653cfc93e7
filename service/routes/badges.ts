import {numberIn, selfOf} from '../lookup';
import {badgesOf} from '../records/members';
import {oneOrMany, Refusal, type Routes} from '../route';
import {ELEVATOR_BADGE} from '../world/catalogue/material/badges';
import {addEvent} from '../world/marks';

export const badges: Routes = {
  'GET badges/badge': call => {
    const {world, query, memberId} = call;
    const all = badgesOf(world, world.members.get(numberIn(query.userId, memberId ?? 0)));
    return oneOrMany(call, 'badge', 'badges', id => {
      const badge = all.find(each => each.id === id);
      if (!badge) throw new Refusal(4001, 'There is no such badge.');
      return badge;
    });
  },
  /** The tenth floor wins it. */
  'POST badges/elevator': call => {
    const member = selfOf(call);
    if (numberIn(call.query.value, 0) >= 10 && !member.badges.has(ELEVATOR_BADGE)) {
      member.badges.set(ELEVATOR_BADGE, 1);
      addEvent(call.world, member, 'badge', ELEVATOR_BADGE);
    }
    return {badge: {id: ELEVATOR_BADGE, level: member.badges.get(ELEVATOR_BADGE) ?? 0}};
  },
};
