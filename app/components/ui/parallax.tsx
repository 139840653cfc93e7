import {LinearGradient} from 'expo-linear-gradient';
import {type ReactNode, type Ref, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {events} from '#/app/services/events';
import {APP_HEADER, getResolution, useWindow} from '#/app/theme/layout';
import {List, type ListHandle} from './list';
import {Picture} from './picture';

const isTablet = DeviceConfig.isTablet();

/** The size of a page's picture. Members and people have a lower one. */
export function useHeaderSize(isLow = false) {
  const {width, orientation} = useWindow();
  const [upright, turned] = isLow ? [130, 100] : [171, 131];
  const ofTablet = orientation === 'PORTRAIT' ? upright : turned;
  const height = isLow
    ? getResolution(180, 170, 150, isTablet ? ofTablet : 170)
    : getResolution(241, 241, 211, isTablet ? ofTablet : 211);
  return {width, height: (height * width) / 375};
}

export interface ParallaxHandle<Name> extends ListHandle {
  /** Brings a section up to the bar. */
  scrollToSection(name: Name): void;
}

interface ParallaxHeaderListProps<Name extends string> {
  /** Returns the address of the picture in a size. */
  picture: (width: number, height: number) => string | null | undefined;
  isBlurred?: boolean;
  /** For much text on the picture. */
  isShaded?: boolean;
  /** Members and people have a lower one. */
  isLow?: boolean;
  /** Stands on the picture and goes with it. */
  header?: ReactNode;
  /** Comes over the list once it is scrolled. */
  bar?: ReactNode;
  /** Between the picture and the sections. */
  intro?: ReactNode;
  /** In this order. An empty one keeps its index. */
  sections: Record<Name, ReactNode>;
  footer?: ReactNode;
  /** For example "show_12": the event `NavBarListener_show_12` tells when the bar comes and goes. */
  name: `${string}_${number}`;
  onDragEnd?: () => void;
  ref?: Ref<ParallaxHandle<NoInfer<Name>>>;
  testID?: string;
}

/** From here on the page counts as scrolled. */
const SCROLLED = 20;

/**
 * The frame of every page about a title, a person or a member: a picture that gives way to a bar as the finger moves
 * the page up, and grows as it pulls the page down.
 *
 *     <ParallaxHeaderList
 *       name={`show_${showId}`}
 *       picture={(width, height) => getShowPictureUrl(showId, width, height)}
 *       header={<ShowHeader showId={showId} />}
 *       bar={<ShowBar title={title} />}
 *       sections={{episodes: <Episodes showId={showId} />, comments: <Comments showId={showId} />}}
 *     />
 *
 * Everything that follows the finger does so without JavaScript, which hears only that the bar comes or goes.
 */
export function ParallaxHeaderList<Name extends string>(props: ParallaxHeaderListProps<Name>) {
  const {picture, isLow, header, bar, intro, sections, footer, name} = props;
  const {width, height} = useHeaderSize(isLow);
  const names = Object.keys(sections) as Name[];

  const list = useRef<ListHandle>(null);
  useImperativeHandle(props.ref, () => ({
    ...(list.current as ListHandle),
    scrollToSection: section => list.current?.scrollToIndex(names.indexOf(section), APP_HEADER),
  }));

  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({contentOffset}) => {
    offset.set(contentOffset.y);
  });
  const [isScrolled, setIsScrolled] = useState(false);
  function cross(navBarDisplayed: boolean) {
    setIsScrolled(navBarDisplayed);
    events.emit(`NavBarListener_${name}`, {navBarDisplayed});
  }
  useAnimatedReaction(
    () => offset.get() >= SCROLLED,
    (isPast, wasPast) => {
      if (isPast !== (wasPast ?? false)) scheduleOnRN(cross, isPast);
    },
  );

  /** The distance until the bar has replaced the picture. */
  const way = height - APP_HEADER;
  const behindPage = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, way], [1, 0], Extrapolation.CLAMP),
    transform: [
      // Moves more slowly than the page, and stays at the window's edge when the page is pulled down.
      {translateY: offset.get() - interpolate(offset.get(), [0, way], [0, 50], Extrapolation.CLAMP)},
      {scale: 1 + Math.max(0, -offset.get()) / height},
    ],
  }));
  // Picture and bar both show the title, so one fades out before the other comes.
  const withPage = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, 0.6 * way], [1, 0], Extrapolation.CLAMP),
  }));
  const overPage = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0.5 * way, way], [0, 1], Extrapolation.CLAMP),
    // Until it can be seen, touches go to the header below.
    pointerEvents: offset.get() > 0.5 * way ? 'auto' : 'none',
  }));

  return (
    <View style={styles.page}>
      <List
        ref={list}
        data={names}
        renderItem={section => <>{sections[section]}</>}
        onScroll={onScroll}
        onDragEnd={props.onDragEnd}
        testID={props.testID}
        header={
          <>
            <View style={{height}}>
              <View style={[styles.clip, {top: -height}]}>
                <Animated.View style={[styles.picture, {top: height, width, height}, behindPage]}>
                  <Picture
                    source={picture(width, height)}
                    width={width}
                    height={height}
                    blurRadius={props.isBlurred ? 30 : undefined}
                  />
                  <LinearGradient {...(props.isShaded ? shade : light)} style={StyleSheet.absoluteFill} />
                </Animated.View>
              </View>
              <Animated.View style={[StyleSheet.absoluteFill, withPage]}>{header}</Animated.View>
            </View>
            {intro}
          </>
        }
        footer={footer}
      />
      {isScrolled && <Animated.View style={[styles.bar, overPage]}>{bar}</Animated.View>}
    </View>
  );
}

const light = {
  colors: ['transparent', 'rgba(16, 22, 27, 0.1)', 'rgba(16, 22, 27, 0.3)', 'rgba(16, 22, 27, 0.5)'],
  locations: [0, 0.5, 0.9, 1],
} as const;
const shade = {
  colors: ['transparent', 'rgba(16, 22, 27, 0)', 'rgba(16, 22, 27, 0.4)', 'rgba(16, 22, 27, 0.8)'],
  locations: [0, 0.5, 0.6, 1],
} as const;

const styles = StyleSheet.create({
  page: {flex: 1},
  clip: {position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden'},
  picture: {position: 'absolute', transformOrigin: 'top'},
  bar: {position: 'absolute', top: 0, left: 0, right: 0, height: APP_HEADER},
});
