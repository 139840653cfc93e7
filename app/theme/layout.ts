import {use} from 'react';
import {Dimensions, useWindowDimensions} from 'react-native';
import {initialWindowMetrics, type Metrics, SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {platformKind} from '#/app/platform/kind';
import {DeviceConfig} from '#/app/services/deviceConfig';

export type Orientation = 'PORTRAIT' | 'LANDSCAPE';

/** The gap that everything keeps. */
export const MARGIN = 16;

/** The round sign on every video's picture. */
export const PLAY_BUTTON_SIZE = 48;

const isIos = platformKind === 'ios';
const isTablet = DeviceConfig.isTablet();
const atStart = Dimensions.get('window');
const shortSide = Math.min(atStart.width, atStart.height);
const longSide = Math.max(atStart.width, atStart.height);

/** Fixed at start, also when the device is rotated. */
const isTall = !isTablet && longSide / shortSide >= 2;
/** 375 to 402 points are the narrow phones of today, 411 and more the wide ones. */
const isWide = shortSide >= 411;

/**
 * Chooses by the phone's form: one value for tall wide phones, tall narrow ones, older narrow ones, and for older wide
 * phones and tablets.
 */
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

const usualStatusBar = isIos ? (isTall ? 44 : 20) : 24;

/** What the app begins with. The system may know the window only later, as after a start in the background. */
export const startMetrics: Metrics = initialWindowMetrics ?? {
  frame: {x: 0, y: 0, ...atStart},
  insets: {top: usualStatusBar, right: 0, bottom: isIos && isTall ? 34 : 0, left: 0},
};

/** What lies over the edges of the window, the system's and ours. It changes when the window turns or unfolds. */
export function useEdges() {
  const {top, bottom} = use(SafeAreaInsetsContext) ?? startMetrics.insets;
  // On Android the app starts below it.
  const statusBar = isIos ? top || usualStatusBar : 0;
  return {
    statusBar,
    /** The height of the status bar where it lies above the app, in a colour of its own: on Android. */
    aboveApp: isIos ? 0 : top,
    /** The height of a header with the status bar. */
    header: statusBar + (isIos ? 44 : 56),
    /** The system's area at the lower edge, which takes no touches. */
    bottom,
    /** The height of the tab bar, which lies over the content, down to the edge of the screen. */
    tabBar: 49 + bottom,
  };
}

/** The style of a column that is no wider on tablets than can be read, so that the tick stays near the title. */
export const readableColumn = {width: '100%', maxWidth: 672, alignSelf: 'center'} as const;

/** The side of a header's buttons, which stand at its lower edge. */
export const APP_HEADER_BUTTON = 44;
/** The gap between a header's buttons and the window's edge, in every kind of header. */
export const APP_HEADER_EDGE = 4;

/** The window's current width. In components use `useWindow` or `useOrientation`, which follow a rotation. */
export const getWindowWidth = () => Dimensions.get('window').width;
export const getWindowHeight = () => Dimensions.get('window').height;

export function useWindow() {
  const {width, height} = useWindowDimensions();
  const orientation: Orientation = height > width ? 'PORTRAIT' : 'LANDSCAPE';
  return {width, height, orientation, isWide: hasRoom(width, height)};
}

/**
 * Whether two things fit side by side that fill a phone: on tablets, unless they share the window with another app, and
 * on unfolded phones. A phone on its side is too low for it.
 */
const hasRoom = (width: number, height: number) => width >= 600 && height >= 480;
export const isWindowWide = () => hasRoom(getWindowWidth(), getWindowHeight());

export const useOrientation = (): Orientation => useWindow().orientation;
