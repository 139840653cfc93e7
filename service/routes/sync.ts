/*
 * Links the signed-in member to accounts elsewhere. The routes keep their state in that member's
 * `links`, where an absent key means that nothing is linked. The profile routes only invent
 * candidates, and the matching POST routes store the chosen one.
 */
import {selfOf} from '../lookup';
import {Refusal, type Routes} from '../route';

/** What a member watched elsewhere. */
export const sync: Routes = {
  /** There, "nobody" finds no profile, "twins" two, and any other name one. */
  'GET sync/tvtime_profiles': ({world, query}) => {
    const {username = ''} = query;
    // "twins" has five letters, so it gives the ids 7050 and 7051, named `twins` and `twins_2`.
    const count = username === 'nobody' || !username ? 0 : username === 'twins' ? 2 : 1;
    const profiles = Array.from({length: count}, (_, index) => ({
      id: 7000 + username.length * 10 + index,
      name: index ? `${username}_${index + 1}` : username,
      image: `${world.host}/pictures/members?id=${index + 101}`,
    }));
    // Spreading the array makes the profiles numbered keys of the answer, "0" and "1", beside
    // `locale` and `errors`.
    return {...profiles, locale: 'en', errors: []};
  },
  'GET sync/tvtime': call => ({user_id: selfOf(call).links.tvtime ?? null}),
  'POST sync/tvtime': call => {
    const {links} = selfOf(call);
    // Stored as text, whatever type the body carries.
    links.tvtime = String(call.body.user_id);
    return {user_id: links.tvtime};
  },
  'DELETE sync/tvtime': call => {
    delete selfOf(call).links.tvtime;
    return {user_id: null};
  },

  'GET sync/netflix': call => {
    const profile = selfOf(call).links.netflix;
    return profile ? {profile} : {};
  },
  /** Signs in there. The password "wrong" is refused. */
  'POST sync/netflix_profiles': call => {
    selfOf(call);
    const {email, password} = call.body;
    if (!email || !password || password === 'wrong') throw new Refusal(4003, 'Wrong password.');
    return {
      cookie: `session of ${email}`,
      profiles: ['Living room', 'Kids', 'Grandma'].map((name, index) => ({name, guid: `PROFILE${index}`})),
    };
  },
  'POST sync/netflix': call => {
    const {links} = selfOf(call);
    links.netflix = call.query.profile;
    return {profile: links.netflix};
  },
  'DELETE sync/netflix': call => {
    delete selfOf(call).links.netflix;
    return {};
  },
};
