import {found, isYes, ownerOf, selfOf} from '../lookup';
import {shortMember} from '../records/members';
import type {Call, Routes} from '../route';
import type {Account} from '../world';
import {addEvent} from '../world/marks';
import {notify} from '../world/notices';

export const friends: Routes = {
  'GET friends/list': call => {
    const self = selfOf(call);
    return usersOf(call, isYes(call.query.blocked) ? self.blocked : ownerOf(call).friends);
  },
  /** Members who are on the other network too. */
  'GET friends/find': call => {
    const self = selfOf(call);
    const isThere = ({links, id}: Account) => links.facebook && id !== self.id;
    const others = self.links.facebook ? [...call.world.members.values()].filter(isThere) : [];
    return {
      total: others.length,
      users: others.map(other => ({
        ...shortMember(call.world, other),
        in_account: self.friends.has(other.id),
      })),
    };
  },

  'POST friends/friend': call =>
    changed(call, (self, other) => {
      if (self.friends.has(other.id)) return;
      self.friends.add(other.id);
      addEvent(call.world, self, 'friend_add', other.id);
      notify(call.world, other, {
        type: 'friend',
        ref: self.id,
        text: `${self.login} added you as a friend.`,
        html: `<a href="/membre/${self.login}">${self.login}</a> vous a ajouté à ses amis.`,
        payload: {user: self.login, user_id: self.id},
      });
    }),
  'DELETE friends/friend': call => changed(call, (self, other) => self.friends.delete(other.id)),
  'POST friends/block': call =>
    changed(call, (self, other) => {
      self.blocked.add(other.id);
      self.friends.delete(other.id);
      other.friends.delete(self.id);
    }),
  'DELETE friends/block': call => changed(call, (self, other) => self.blocked.delete(other.id)),
};

function usersOf(call: Call, ids: Set<number>) {
  const {world} = call;
  return {
    total: ids.size,
    users: [...ids].map(id => shortMember(world, found(world.members, id))),
  };
}

function changed(call: Call, change: (self: Account, other: Account) => void) {
  const self = selfOf(call);
  const other = found(call.world.members, call.ids[0]);
  change(self, other);
  return {member: shortMember(call.world, other)};
}
