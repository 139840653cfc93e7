import {DeviceConfig} from '../deviceConfig';
import apps from './streamingApps.json';

interface StreamingApp {
  /** The service's id of the platform, if it knows the platform. */
  id: number | null;
  /** What opens the app. */
  deeplink: string;
  name: string;
  logo?: string;
}

/** Streaming apps that titles link to. Phones tell only of declared schemes whether an app is installed. */
export const platformsDeeplinks: StreamingApp[] = apps.map(app => ({
  ...app,
  logo: app.id === null ? undefined : `${DeviceConfig.getStaticHost()}/platforms/${app.id}.jpg`,
}));
