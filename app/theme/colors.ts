import {platformKind} from '#/app/platform/kind';

/** The palette. Screens use these names and no colour of their own. */
export const Colors = {
  text: '#FFFFFF',
  darkText: 'rgb(59, 141, 208)',
  lightText: 'rgb(140, 190, 232)',
  greyText: 'rgba(255, 255, 255, 0.5)',
  placeholderText: platformKind === 'android' ? 'rgba(255, 255, 255, 0.5)' : 'rgba(2, 2, 2, 0.5)',

  darkBackground: '#171F26',
  darkDarkBackground: '#10161b',
  light: '#111b24',
  darkGrey: '#212930',
  tabBar: '#0D151C',

  /** The brand's blue. White titles read on it; smaller words want `darkNavBar` under them. */
  navBar: '#3b8dd0',
  navBarLight: '#3a8dd0',
  darkNavBar: '#296291',

  orange: '#FFAC3B',
  darkOrange: '#b27829',
  admin: '#008080',

  iosBlue: '#007AFF',
  /** For what can't be undone: this one on white, the light one on dark grounds. */
  iosRed: '#D50000',
  lightRed: '#FF8A8A',
  iosWhite: '#F4F4F4',
  disabledThumb: '#B6B9BB',
  searchBar: 'rgba(255, 255, 255, 0.85)',
} as const;
