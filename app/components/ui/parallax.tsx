import {LinearGradient} from 'expo-linear-gradient';
import {type ReactNode, type Ref, useImperativeHandle, useRef, useState} from 'react';
import {type ScrollView, StyleSheet, View} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {events} from '#/app/services/events';
import {Colors, fade} from '#/app/theme/colors';
import {getResolution, useEdges, useWindow} from '#/app/theme/layout';
import {PageBar, type PageBarProps} from './pageBar';
import {Picture} from './picture';

/** The shade over the blurred picture behind a page. */
export const PAGE_SHADE = fade(Colors.darkBackground, 0.88);

/** The size of a page's picture. Members and people have a lower one. */
export function useHeaderSize(isLow = false) {
  const {width, orientation, isWide} = useWindow();
  const [upright, turned] = isLow ? [130, 100] : [171, 131];
  const ofPhone = isLow ? getResolution(180, 170, 150, 170) : getResolution(241, 241, 211, 211);
  const height = !isWide ? ofPhone : orientation === 'PORTRAIT' ? upright : turned;
  return {width, height: (height * width) / 375};
}

export interface ParallaxHandle<Name> {
  scrollToTop(): void;
  /** Brings a section up to the bar. */
  scrollToSection(name: Name): void;
}

export interface ParallaxProps extends Omit<PageBarProps, 'shown' | 'hasTitle'> {
  /** Returns the address of the picture in a size. */
  picture: (width: number, height: number) => string | null | undefined;
  isBlurred?: boolean;
  /** For much text on the picture. */
  isShaded?: boolean;
  /** Members and people have a lower one. */
  isLow?: boolean;
  /** Stands on the picture and goes with it. One that is higher makes room for itself below. */
  header?: ReactNode;
  /** Between the picture and what follows. */
  intro?: ReactNode;
  footer?: ReactNode;
  /** For example "show_12": the event `NavBarListener_show_12` tells when the bar comes and goes. */
  name: `${string}_${number}`;
  onDragEnd?: () => void;
  testID?: string;
}

interface ParallaxHeaderListProps<Name extends string> extends ParallaxProps {
  /** In this order. */
  sections: Record<Name, ReactNode>;
  ref?: Ref<ParallaxHandle<NoInfer<Name>>>;
}

/** From here on the page counts as scrolled. */
const SCROLLED = 20;

/**
 * The frame of every page about a title, a person or a member: a picture that gives way to a bar as the finger moves
 * the page up, and grows as it pulls the page down.
 *
 *     <ParallaxHeaderList
 *       name={`show_${showId}`}
 *       title={title}
 *       picture={(width, height) => getShowPictureUrl(showId, width, height)}
 *       header={<ShowHeader showId={showId} />}
 *       sections={{episodes: <Episodes showId={showId} />, comments: <Comments showId={showId} />}}
 *     />
 *
 * Everything that follows the finger does so without JavaScript, which hears only that the bar comes or goes. The few
 * sections are all rendered, so that their places are known; long lists inside them run sideways. A page that goes on
 * for long is a `ParallaxRows`.
 */
export function ParallaxHeaderList<Name extends string>({
  sections,
  ref,
  ...props
}: ParallaxHeaderListProps<Name>) {
  const {onScroll, top, bar} = useParallax(props);
  const scroll = useRef<ScrollView>(null);
  const places = useRef<Partial<Record<Name, number>>>({});
  const edges = useEdges();
  useImperativeHandle(ref, () => ({
    scrollToTop: () => scroll.current?.scrollTo({y: 0}),
    scrollToSection: section => scroll.current?.scrollTo({y: (places.current[section] ?? 0) - edges.header}),
  }));
  return (
    <View style={styles.page}>
      {props.backdrop}
      {bar}
      <Animated.ScrollView
        ref={scroll as never}
        onScroll={onScroll}
        onScrollEndDrag={props.onDragEnd}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        // What grows above the window's top moves nothing that is being read. Browsers do so by themselves.
        maintainVisibleContentPosition={keepPlace}
        testID={props.testID}
      >
        {top}
        {props.intro}
        {(Object.keys(sections) as Name[]).map(section => (
          <View
            key={section}
            onLayout={({nativeEvent}) => {
              places.current[section] = nativeEvent.layout.y;
            }}
          >
            {sections[section]}
          </View>
        ))}
        {props.footer}
      </Animated.ScrollView>
    </View>
  );
}

const keepPlace = {minIndexForVisible: 0};

/** Gives what follows the scroll of a page: the picture at its top, with the header on it, and the bar over it. */
export function useParallax(props: ParallaxProps) {
  const {picture, isLow, header, name} = props;
  const {width, height} = useHeaderSize(isLow);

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
  const way = height - useEdges().header;
  const behindPage = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, way], [1, 0], Extrapolation.CLAMP),
    transform: [
      // Moves more slowly than the page, and stays at the window's edge when the page is pulled down.
      {translateY: offset.get() - interpolate(offset.get(), [0, way], [0, 50], Extrapolation.CLAMP)},
      {scale: 1 + Math.max(0, -offset.get()) / height},
    ],
  }));
  // Picture and bar both show the title. Wherever the page rests, it can be read in one of them.
  const overPage = useDerivedValue<number>(() => withTiming(offset.get() < way / 2 ? 0 : 1, {duration: 150}));
  const withPage = useAnimatedStyle(() => ({opacity: 1 - overPage.get()}));

  const top = (
    <View>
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
      <Animated.View style={[{minHeight: height}, withPage]}>{header}</Animated.View>
    </View>
  );
  const {title, otherTitle, heading, isModal, onBack, start, action, backdrop} = props;
  const bar = (
    <PageBar
      {...{title, otherTitle, heading, isModal, onBack, start, action, backdrop}}
      shown={overPage}
      hasTitle={isScrolled}
    />
  );
  return {onScroll, top, bar};
}

/** The picture ends as dark as the page below it, so that no edge shows between them. */
const light = {
  colors: [
    fade(Colors.darkBackground, 0.25),
    fade(Colors.darkBackground, 0),
    fade(Colors.darkBackground, 0.3),
    PAGE_SHADE,
  ],
  locations: [0, 0.3, 0.65, 1],
} as const;
const shade = {
  colors: [
    fade(Colors.darkBackground, 0.25),
    fade(Colors.darkBackground, 0.2),
    fade(Colors.darkBackground, 0.6),
    PAGE_SHADE,
  ],
  locations: [0, 0.3, 0.65, 1],
} as const;

const styles = StyleSheet.create({
  page: {flex: 1},
  clip: {position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden'},
  picture: {position: 'absolute', transformOrigin: 'top'},
});
