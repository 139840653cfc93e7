import {selfOf} from '../lookup';
import type {Routes} from '../route';

export const push: Routes = {
  'POST push/subscription': call => {
    const {id: memberId, pushes} = selfOf(call);
    const {type = ''} = call.query;
    const held = [...pushes].find(([, kind]) => kind === type)?.[0];
    const id = held ?? memberId * 100 + pushes.size + 1;
    pushes.set(id, type);
    return {subscription: {id, type}};
  },
  'DELETE push/subscription': call => {
    const {pushes} = selfOf(call);
    for (const id of call.ids) pushes.delete(id);
    return {};
  },
};
