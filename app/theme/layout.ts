import {Dimensions, useWindowDimensions} from 'react-native';
import {initialWindowMetrics} from 'react-native-safe-area-context';
import {platformKind} from '#/app/platform/kind';
import {DeviceConfig} from '#/app/services/deviceConfig';

export type Orientation = 'PORTRAIT' | 'LANDSCAPE';

/** The gap that everything keeps. */
export const MARGIN = 16;

/** The round sign on every video's picture. */
export const PLAY_BUTTON_SIZE = 48;

/** Comments side by side are as high as each other. */
export const COMMENT_BLOCK_HEIGHT = 179;

const isIos = platformKind === 'ios';
const isTablet = DeviceConfig.isTablet();
const atStart = Dimensions.get('window');
const shortSide = Math.min(atStart.width, atStart.height);
const longSide = Math.max(atStart.width, atStart.height);

/** A device keeps its class for the whole run, however it is turned. */
const isTall = !isTablet && longSide / shortSide >= 2;
/** 375 to 402 points are the narrow phones of today, 411 and more the wide ones. */
const isWide = shortSide >= 411;

/** One value for tall wide phones, tall narrow ones, older narrow ones, and for older wide phones and tablets. */
export function getResolution<A, B = A, C = A, D = A>(
  tallWide: A,
  tallNarrow: B,
  narrow: C,
  wide: D,
): A | B | C | D {
  if (isTablet) return wide;
  if (isTall) return isWide ? tallWide : tallNarrow;
  return isWide ? wide : narrow;
}

/** An iPhone without a home button: its status bar is taller, and its last 34 points belong to the system. */
export const isIphoneX = () => isIos && isTall;

const insets = initialWindowMetrics?.insets;
const statusBar = isIos ? insets?.top || (isTall ? 44 : 20) : 0;
/** What the system keeps at the window's end. Nothing to touch lies there. */
export const bottomInset = insets?.bottom ?? (isIphoneX() ? 34 : 0);

/** Rows any wider would part a title from its tick, on a tablet that lies on its side. */
export const readableColumn = {width: '100%', maxWidth: 820, alignSelf: 'center'} as const;

/** How much taller the status bar is than it once was. */
export const getExtraStatusBarHeight = () => (isTall ? (isIos ? statusBar - 20 : 24) : 0);

/** Height of a header from the top of the window. On Android the window starts below the status bar. */
export const APP_HEADER = isIos ? statusBar + 44 : 56;
export const APP_HEADER_BUTTON = 44;
export const navBarSize = isIos ? APP_HEADER - 10 : APP_HEADER;

/** The tab bar lies over the content, down to the edge of the screen. */
export const tabBarSize = 49 + bottomInset;

/**
 * The window as it is now. While drawing, use `useWindow` or `useOrientation` instead: these three neither draw a
 * component again when the device is turned, nor does the compiler know that their result may change.
 */
export const getWindowWidth = () => Dimensions.get('window').width;
export const getWindowHeight = () => Dimensions.get('window').height;
export const isPortrait = () => getWindowHeight() > getWindowWidth();

export function useWindow() {
  const {width, height} = useWindowDimensions();
  const orientation: Orientation = height > width ? 'PORTRAIT' : 'LANDSCAPE';
  return {width, height, orientation};
}

export const useOrientation = (): Orientation => useWindow().orientation;
