export interface DeviceLocale {
  language: string | null;
  /** "BR" of "pt-BR". */
  region: string | null;
}

export interface Device {
  /** The same for as long as the app is installed, and in no backup. Empty while the phone can't tell it. */
  id(): string;
  version: string;
  buildNumber: string;
  systemVersion: string;
  model: string;
  /** Whether its shorter side has 600 points or more. A phone may unfold. */
  isTablet(): boolean;
  /** Whether the device has the iOS system font, which may not be bundled. */
  hasSystemFace: boolean;
  /** The languages that the member prefers, best first. */
  locales(): DeviceLocale[];
  /** Where the member says to be: "fr". */
  country(): string;
  /** What web pages are told of the device. */
  userAgent(): Promise<string>;
}
