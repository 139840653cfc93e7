import type {Service} from '#/sdk/platforms/types';
import {found, ownerOf, selfOf} from '../lookup';
import type {Call, Routes} from '../route';
import type {Account, StoredPlatform, World} from '../world';

export const platforms: Routes = {
  'GET platforms/list': ({world, query}) => {
    const country = query.country?.toLowerCase() ?? '';
    const offered = [...world.platforms.values()].filter(({countries}) => countries.includes(country));
    const ofKind = (wanted: StoredPlatform['kind']) =>
      offered.filter(({kind}) => kind === wanted).map(({id, name, logo}) => ({id, name, logo}));
    return {platforms: {svod: ofKind('svod'), vod: ofKind('vod')}};
  },

  /** The services of the member's country, each with whether the member subscribes to it. */
  'GET platforms/services': call => ({services: servicesOf(call.world, ownerOf(call), call.query.type)}),
  'POST platforms/service': call => changed(call, (services, id) => services.add(id)),
  'DELETE platforms/service': call => changed(call, (services, id) => services.delete(id)),
};

const servicesOf = (world: World, {services, options}: Account, type?: string): Service[] =>
  [...world.platforms.values()]
    .filter(({kind}) => !type || kind === type)
    .filter(({id, countries}) => services.has(id) || countries.includes(options.country))
    .map(({id, name, logo}) => ({id, name, logo, subscribed: services.has(id)}));

function changed(call: Call, change: (services: Set<number>, id: number) => void) {
  const member = selfOf(call);
  change(member.services, found(call.world.platforms, call.ids[0]).id);
  return {services: servicesOf(call.world, member)};
}
