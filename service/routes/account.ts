import {selfOf} from '../lookup';
import {type Call, Refusal, type Routes} from '../route';
import type {Account, World} from '../world';
import {addMember, digestOf, findMember, removeMember} from '../world/members';

/** Signing in and up, and what keeps others out. */
export const account: Routes = {
  'POST members/auth': ({world, query}) => {
    const social = bySocialAccount(world, query);
    if (social) return signedInAs(social);
    if (query.fb_token || query.apple_id) throw new Refusal(4002, 'Unknown social account.');
    const member = findMember(world, query.login ?? '');
    if (!member) throw new Refusal(4002, 'Unknown login.');
    if (member.password !== query.password) throw new Refusal(4003, 'Wrong password.');
    return signedInAs(member);
  },

  /** An account of its own comes as a body, a social one in the query. */
  'POST members/signup': ({world, query, body}) => {
    const given = {...query, ...(body as Record<string, string>)};
    const {login = '', email = '', password, country = 'us', locale = 'en'} = given;
    if (login.length < 2) throw new Refusal(3001, 'The username is too short.');
    if (!/^[\w.-]{2,24}$/.test(login)) throw new Refusal(3005, 'The username holds signs that it may not.');
    if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) throw new Refusal(3006, 'Invalid e-mail address.');
    if (findMember(world, login)) throw new Refusal(4004, 'Username not available.');
    if (findMember(world, email)) throw new Refusal(4006, 'E-mail address not available.');
    const member = addMember(world, {
      login,
      email,
      locale,
      links: {facebook: given.fb_token, apple: given.apple_id},
      ...(password && {password}),
    });
    Object.assign(member.options, {country, language: locale});
    return signedInAs(member);
  },

  'POST members/lost': ({world, query}) => {
    if (!query.find) throw new Refusal(3001, 'Missing login or e-mail address.');
    if (!findMember(world, query.find)) throw new Refusal(4002, 'Unknown login or e-mail address.');
    return {email: 'sent'};
  },
  'POST members/delete': call => {
    removeMember(call.world, selfOf(call));
    return {};
  },

  'GET members/email': call => ({email: selfOf(call).email, errors: []}),
  'POST members/email': call => {
    const member = selfOf(call);
    const {email = ''} = call.query;
    const holder = findMember(call.world, email);
    if (!email.includes('@')) throw new Refusal(3006, 'Invalid e-mail address.');
    if (holder && holder !== member) throw new Refusal(4006, 'E-mail address not available.');
    member.email = email;
    return {email, errors: []};
  },
  'POST members/password': call => {
    const member = selfOf(call);
    const {current_password = '', new_password, confirmed_password} = call.query; // as typed, unlike elsewhere
    if (digestOf(current_password) !== member.password) throw new Refusal(4003, 'Wrong password.');
    if (!new_password || new_password !== confirmed_password) {
      throw new Refusal(3002, 'The new passwords differ.');
    }
    member.password = digestOf(new_password);
    return {errors: []};
  },
};

const signedInAs = ({token, id, login}: Account) => ({token, user: {id, login}});

function bySocialAccount(world: World, {fb_token, apple_id}: Call['query']): Account | undefined {
  if (!fb_token && !apple_id) return undefined;
  return [...world.members.values()].find(
    ({links}) => (fb_token && links.facebook === fb_token) || (apple_id && links.apple === apple_id),
  );
}
