/*
 * Keeps a member's push subscriptions in a map from numeric id to type, which one route fills and
 * the other empties.
 */
import {selfOf} from '../lookup';
import {Refusal, type Routes} from '../route';

export const push: Routes = {
  'POST push/subscription': call => {
    const {id: memberId, pushes} = selfOf(call);
    const {type = ''} = call.query;
    const held = [...pushes].find(([, kind]) => kind === type)?.[0];
    // A type already held keeps its id; with an empty map, member 7 gets 701, then 702.
    const id = held ?? Math.max(memberId * 100, ...pushes.keys()) + 1;
    pushes.set(id, type);
    return {subscription: {id, type}};
  },
  'DELETE push/subscription': call => {
    const {pushes} = selfOf(call);
    const [id = 0] = call.ids;
    const type = pushes.get(id);
    if (!type) throw new Refusal(4001, 'There is no such subscription.');
    pushes.delete(id);
    return {subscription: {id, type}};
  },
};
