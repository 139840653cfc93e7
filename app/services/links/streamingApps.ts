import {DeviceConfig} from '../deviceConfig';

export interface StreamingApp {
  /** The platform's at the service, which doesn't know them all. */
  id: number | null;
  /** What opens the app. `app.config.ts` declares it, or the phones don't tell whether the app is there. */
  deeplink: string;
  name: string;
  logo?: string;
}

const apps: [StreamingApp['id'], deeplink: string, name: string][] = [
  [1, 'nflx://', 'Netflix'],
  [246, 'disneyplus://', 'Disney Plus'],
  [3, 'aiv://', 'Amazon Prime Video'],
  [2, 'ocsgo://', 'OCS GO'],
  [255, 'com.apple.tv://', 'Apple TV+'],
  [278, 'cplus://', 'Canal+'],
  [407, 'salto://', 'Salto'],
  [26, 'arte://', 'Arte'],
  [38, 'starz://', 'StarzPlay'],
  [null, 'com.tf1.applitf1://', 'MyTF1Video'],
  [null, 'sixplay://', 'SixPlay'],
  [221, 'crunchyroll://', 'Crunchyroll'],
  [4, 'sfrplay://', 'SFR Play'],
];

/** Streaming apps whose presence on the device can be told, and that titles link to. */
export const platformsDeeplinks: StreamingApp[] = apps.map(([id, deeplink, name]) => ({
  id,
  deeplink,
  name,
  logo: id === null ? undefined : `${DeviceConfig.getStaticHost()}/platforms/${id}.jpg`,
}));
