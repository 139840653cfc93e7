import {startTrackers, type Trackers} from '#/app/platform/analytics';
import {platformKind} from '#/app/platform/kind';
import {DeviceConfig} from './deviceConfig';

const NOBODY = 'anonymous';

/** The second service's names of events. */
interface SecondEvent {
  event: string;
  params?: Record<string, unknown>;
}

let trackers: Trackers | null = null;

function identify(id: string) {
  trackers?.first.setMember(id);
  trackers?.second.setMember(id);
}

/** Reports what members do to two services: ids, titles and choices, but never a token, a password or an address. */
export const AnalyticsService = {
  initTrackers() {
    if (trackers) return;
    trackers = startTrackers({second: DeviceConfig.getAmplitudeAPIKey()});
    trackers.first.setMember(NOBODY);
  },

  trackView(view: string, screenClass: string, second: SecondEvent = {event: view, params: {name: view}}) {
    trackers?.first.recordView(view, screenClass);
    trackers?.second.recordEvent(second.event, second.params ?? {});
  },

  /** The first service also keeps the last value of each event as a property of the member. */
  trackEvent(name: string, value: string | number | null, second?: SecondEvent) {
    trackers?.first.recordEvent(name, {event: value});
    trackers?.first.setProperties({[name]: String(value ?? '')});
    if (second) trackers?.second.recordEvent(second.event, second.params ?? {});
  },

  setIdentifier: (memberId: number) => identify(String(memberId)),
  removeIdentifier() {
    AnalyticsService.setUser({});
    identify(NOBODY);
  },

  setUser({id, login}: {id?: number; login?: string}) {
    const release = `${platformKind}-${DeviceConfig.getVersion()}`;
    const properties = {id: String(id ?? ''), username: login ?? '', release};
    trackers?.first.setProperties(properties);
    trackers?.second.setProperties(properties);
  },
};
