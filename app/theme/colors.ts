import {platformKind} from '#/app/platform/kind';

/** The palette. Screens use only these colours. */
export const Colors = {
  text: '#FFFFFF',
  /** What matters less. */
  greyText: 'rgba(255, 255, 255, 0.5)',
  /** Words to press, on dark grounds. */
  lightText: 'rgb(140, 190, 232)',
  darkText: 'rgb(59, 141, 208)',
  placeholderText: platformKind === 'android' ? 'rgba(255, 255, 255, 0.5)' : 'rgba(2, 2, 2, 0.6)',

  /** Under every screen. */
  darkBackground: '#171F26',
  /** Cards, rows and buttons on it. */
  darkGrey: '#212930',
  /** The tab bar, toasts, and dark text on white. */
  tabBar: '#0D151C',
  darkDarkBackground: '#10161b',
  light: '#111b24',

  /** The brand's blue. White titles are readable on it; smaller text needs `darkNavBar`. */
  navBar: '#3b8dd0',
  /** Links in articles. */
  navBarLight: '#3a8dd0',
  /** For backgrounds with text: the main button, what is open or selected. */
  darkNavBar: '#296291',

  /** What is picked in the onboarding. */
  orange: '#FFAC3B',
  darkOrange: '#b27829',
  /** Administrators. */
  admin: '#008080',

  iosBlue: '#007AFF',
  /** For destructive actions: this one on white, the light one on dark backgrounds. */
  iosRed: '#D50000',
  lightRed: '#FF8A8A',
  iosWhite: '#F4F4F4',
  /** Of sliders. */
  disabledThumb: '#B6B9BB',
  /** The search field, and text that is almost white. */
  searchBar: 'rgba(255, 255, 255, 0.85)',
} as const;
