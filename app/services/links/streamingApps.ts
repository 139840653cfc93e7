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

/** Streaming apps that titles link to. The build declares them, or the phones wouldn't tell which of them are there. */
export const platformsDeeplinks: StreamingApp[] = apps.map(app => ({
  ...app,
  logo: app.id === null ? undefined : `${DeviceConfig.getStaticHost()}/platforms/${app.id}.jpg`,
}));
