export interface DeviceLocale {
  language: string | null;
  /** "BR" of "pt-BR". */
  region: string | null;
}

export interface Device {
  /** One and the same for as long as the app is installed. */
  id(): string;
  version: string;
  buildNumber: string;
  systemVersion: string;
  model: string;
  isTablet: boolean;
  /** Whether texts can be written in the face of iOS, which may not be shipped. */
  hasSystemFace: boolean;
  /** The languages that the member prefers, best first. */
  locales(): DeviceLocale[];
  /** Where the member says to be: "fr". */
  country(): string;
}
