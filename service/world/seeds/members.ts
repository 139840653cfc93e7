/*
 * Creates the fixed accounts that the seeds start from and links some of them as friends. Joining
 * dates count back from the world's present, so the accounts keep their age whenever a world is
 * made. What is not given here is left to addMember, and the caller gets most of the accounts by
 * name to add their histories.
 */
import {addMember, FIRST_WITH_ADS} from '../members';
import {DAY} from '../time';
import type {Account, World} from '../types';

/** The members that people and tests sign in as. The service's README lists them. */
export function addKnownMembers(world: World) {
  const ago = (days: number) => world.now() - days * DAY;
  const add = (login: string, given: Partial<Account>) => addMember(world, {login, ...given});

  // The app's settings name the administrators by their ids: one of them, and nobody else here.
  const root = add('root', {id: 1, joined: ago(5000), xp: 120_000, avatar: 'drawn', isAdmin: true});
  const ada = add('ada', {
    id: 101,
    links: {facebook: 'fb-ada'},
    joined: ago(4200),
    xp: 48_350,
    avatar: 'drawn',
    banner: 'drawn',
  });
  const ben = add('ben', {joined: ago(900), xp: 6240, avatar: 'drawn'});
  const nora = add('nora', {});
  const max = add('max', {joined: ago(12), xp: 20});
  const mia = add('mia', {joined: ago(1500), xp: 9100, avatar: 'drawn', isPrivate: true});
  const tom = add('tom', {joined: ago(700), xp: 310, hasValidEmail: false, links: {apple: 'apple-tom'}});
  const lea = add('lea', {
    joined: ago(1100),
    xp: 7800,
    avatar: 'drawn',
    locale: 'fr',
    links: {facebook: 'fb-lea', apple: 'apple-lea'},
  });
  const finn = add('finn', {joined: ago(3), hasValidEmail: false});
  const orion = add('*orion', {joined: ago(2000), xp: 3400});
  const joaquina = add('joaquina.da.telenovela', {
    id: FIRST_WITH_ADS,
    joined: ago(60),
    xp: 90,
    locale: 'pt',
    ads: {'fiche-film': true, sticky: true},
  });

  // Sets two options and keeps the others that the account already has.
  Object.assign(lea.options, {country: 'fr', language: 'fr'});
  Object.assign(joaquina.options, {country: 'br', language: 'pt'});
  ada.services = new Set([1, 2, 7]);
  lea.services = new Set([3]);
  // Blocking goes one way: nothing is noted on tom's account.
  ada.blocked.add(tom.id);
  // The order matters to the notifications, which use a member's first friend: ben for ada, and
  // ada for ben and lea.
  befriend(ada, ben, mia, lea, orion, root);
  befriend(ben, lea, finn);
  return {ada, ben, nora, max, mia, tom, root, lea, finn, orion};
}

/**
 * A friendship is stored on both accounts, so a change to one side has to be made on the other as
 * well.
 */
export function befriend(member: Account, ...friends: Account[]): void {
  for (const friend of friends) {
    member.friends.add(friend.id);
    friend.friends.add(member.id);
  }
}
