import {platformKind} from '#/app/platform/kind';

/** The palette. Screens use only these colours; `fade` makes them see-through. */
export const Colors = {
  text: '#FFFFFF',
  /** What matters less. */
  greyText: 'rgba(255, 255, 255, 0.65)',
  /** The same on `darkNavBar`. */
  paleText: 'rgba(255, 255, 255, 0.8)',
  /** Words to press, on dark grounds. */
  lightText: 'rgb(140, 190, 232)',
  placeholderText: platformKind === 'android' ? 'rgba(255, 255, 255, 0.8)' : 'rgba(2, 2, 2, 0.6)',

  /** Under every screen. */
  darkBackground: '#171F26',
  /** Cards, rows and buttons on it. */
  darkGrey: '#212930',
  /** The tab bar, toasts. */
  tabBar: '#0D151C',
  darkDarkBackground: '#10161b',

  /** The brand's blue. White titles are readable on it; smaller text needs `darkNavBar`. */
  navBar: '#3b8dd0',
  /** Links in articles. */
  navBarLight: '#3a8dd0',
  /** For backgrounds with text: the main button, what is open or selected. */
  darkNavBar: '#296291',

  /** What is picked in the onboarding. */
  orange: '#FFAC3B',
  /** Under white words. */
  darkOrange: '#c27a17',
  /** Administrators: behind words, and their names on dark grounds. */
  admin: '#008080',
  adminText: '#3fbfbf',

  /** For destructive actions: this one on white, the light one on dark backgrounds. */
  iosRed: '#D50000',
  lightRed: '#FF8A8A',
  /** What goes well, on dark backgrounds. */
  lightGreen: '#7fd97e',
  iosWhite: '#F4F4F4',
  /** Of sliders. */
  disabledThumb: '#B6B9BB',
  /** The search field, and text that is almost white. */
  searchBar: 'rgba(255, 255, 255, 0.85)',

  /** Over everything behind a dialog or a sheet. */
  veil: 'rgba(0, 0, 0, 0.5)',
  /** Over a picture, under the words and signs on it. */
  pictureVeil: 'rgba(13, 21, 28, 0.5)',
  /** A row under the finger. */
  pressed: 'rgba(255, 255, 255, 0.05)',
  /** What the member hasn't seen yet. */
  new: 'rgba(59, 141, 208, 0.1)',
  /** What is still to be filled: placeholders, the rest of a progress bar. */
  empty: 'rgba(255, 255, 255, 0.12)',
  /** Between rows and around boxes. */
  line: 'rgba(255, 255, 255, 0.15)',
  /** Grey buttons that lie on a card or a picture. */
  raised: 'rgba(255, 255, 255, 0.15)',
  /** Around what can be filled in or ticked. */
  outline: 'rgba(255, 255, 255, 0.4)',

  /** Behind videos and pictures that fill the window. */
  black: '#000000',
  /** White sheets and buttons, and what stands on them. */
  white: '#FFFFFF',
  ink: '#0D151C',
  greyInk: 'rgba(0, 0, 0, 0.55)',
  inkLine: 'rgba(0, 0, 0, 0.15)',

  /** The ends of the brand's gradients. */
  lightBlue: '#59abee',
  deepBlue: '#1d6fb2',
  /** The cards on which members rate. */
  day: '#CDF3FC',
  deepDay: '#8fcdfc',
  /** Of the button that signs in with it. */
  facebook: '#1877F2',
  /** Chosen, and ruled out. */
  included: '#2a7d24',
  excluded: '#d03b3b',
} as const;

/** The greys of posters that load, in turns, so that neighbours differ. */
export const PosterGreys = [Colors.darkGrey, '#373e44', '#4d5359'] as const;

/** The colours of other companies, which stand beside their names. */
export const networkColors = {
  twitter: '#1B95E0',
  facebook: '#2F81CC',
  instagram: '#ED4A55',
  discord: '#7289DA',
} as const;

/** A colour with an opacity: `fade(Colors.darkBackground, 0)` is the clear end of a gradient. */
export const fade = (color: `#${string}`, opacity: number) =>
  `${color}${Math.round(255 * opacity)
    .toString(16)
    .padStart(2, '0')}`;
