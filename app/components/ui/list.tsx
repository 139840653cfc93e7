import {
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  FlatList,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {type ScrollHandlerProcessed} from 'react-native-reanimated';
import {getString} from '#/app/i18n';
import {RecycledList} from '#/app/platform/recycledList';
import {RefreshControl} from '#/app/platform/refreshControl';
import type {Load} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {getWindowHeight, getWindowWidth, useEdges} from '#/app/theme/layout';
import {NO_RECORDS} from '#/sdk/core/records';
import {ButtonStandard} from './buttons';
import {FailedState} from './emptyState';
import {ArrivalsContext, GlidingCell, useArrivals} from './glidingCell';
import {KeyboardScroll} from './keyboard';
import {useOnChange} from './onChange';
import {ActivitySpinner} from './spinner';

export interface ListHandle {
  scrollToTop(): void;
  /** To the first row. `expected` is the header's height until it is measured. */
  scrollPastHeader(expected: number, isAnimated?: boolean): void;
  /** To a distance from the beginning. */
  scrollTo(offset: number, isAnimated?: boolean): void;
  /** `below` is the space to keep above the row, for a bar over the list. */
  scrollToIndex(index: number, below?: number): void;
  /** For how long, in milliseconds, nobody has touched it and it has not scrolled. */
  getRest(): number;
}

export interface ListProps<T> {
  /** Nothing before the first answer. */
  data: readonly T[] | null | undefined;
  renderItem: (item: T, index: number) => ReactElement | null;
  /** Without it, items are ids or have one. */
  keyOf?: (item: T) => string | number;

  /** From `useLoad`. Decides what an empty list shows: `loading`, an error with a button, or `empty`. */
  load?: Load;
  /** In the shape of the rows to come. */
  loading?: ReactElement;
  empty?: ReactElement;
  header?: ReactNode;
  footer?: ReactNode;

  /** Pull-to-refresh, usually `load.again`. */
  onRefresh?: () => Promise<unknown>;
  /** Loads the next page. */
  onEndReached?: () => void;
  /** Shown at the end while the next page loads. */
  more?: ReactElement;
  /** When to call `onEndReached`, in lengths of the list before the end. */
  endReachedAt?: number;

  /** The height of a row with its gap. With it, the list needn't measure rows. */
  rowHeight?: number | ((item: T, index: number) => number);
  /** How many rows fill the window, where their heights aren't known. */
  firstRows?: number;
  columns?: number;
  horizontal?: boolean;
  /**
   * For hundreds of titles. Phones recycle the rows then, so rows can't hold state or animate in and out. `onScroll`
   * and the second argument of `scrollToIndex` don't work.
   */
  isLong?: boolean;
  /** Animates rows that come, go and move. */
  glides?: boolean;
  /** What comes above the rows that are being read doesn't move them. Browsers see to that by themselves. */
  keepsPlace?: boolean;
  /** Scrolls a text field in a row above the keyboard. */
  hasFields?: boolean;

  ref?: Ref<ListHandle>;
  /** From `useAnimatedScrollHandler`, which runs on the UI thread. */
  onScroll?: ScrollHandlerProcessed<Record<string, unknown>>;
  /** Called when a drag ends. */
  onDragEnd?: () => void;
  /**
   * Called when the member leaves the beginning of the list, and on coming back there. Not together with `onScroll`.
   */
  onBeginning?: (isThere: boolean) => void;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  label?: string;
  testID?: string;
}

const AnimatedList = Animated.createAnimatedComponent(FlatList) as unknown as typeof FlatList;

/** The list that every other is made of, so that what is underneath can be replaced. */
export function List<T>({renderItem, keyOf = idOf, load, ...props}: ListProps<T>) {
  const data = props.data ?? NO_RECORDS;
  const {header, footer, onRefresh, columns = 1, horizontal = false} = props;
  // An empty list reports its end at once, but has no page for another to follow.
  const onEndReached = data.length > 0 ? props.onEndReached : undefined;
  const list = useRef<FlatList<T>>(null);
  /** When the list was last touched or moved, by a clock that nobody sets, and how far down it was then. */
  const moved = useRef({at: Number.NEGATIVE_INFINITY, to: 0});
  const isAtBeginning = useRef(true);
  /** Where `scrollToIndex` leads. */
  const target = useRef({index: 0, viewOffset: 0});
  /** The item at the top, which stays there when the window turns. */
  const first = useRef(0);
  const [headerSize, setHeaderSize] = useState(0);
  /** The same before the next render, since the header may be measured twice until then. */
  const measured = useRef(0);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [isSettled, setIsSettled] = useState(false);
  const {header: bar} = useEdges();
  useEffect(() => {
    const rest = requestIdleCallback(() => setIsSettled(true), {timeout: 500});
    return () => cancelIdleCallback(rest);
  }, []);

  useImperativeHandle(props.ref, () => ({
    scrollTo: (offset, animated = true) => list.current?.scrollToOffset({offset, animated}),
    scrollToTop: () => list.current?.scrollToOffset({offset: 0, animated: true}),
    scrollPastHeader(expected, animated = true) {
      const offset = headerSize || expected;
      // The first measure corrects what was expected.
      if (!measured.current) measured.current = moved.current.to = expected;
      list.current?.scrollToOffset({offset, animated});
    },
    scrollToIndex(index, below = 0) {
      target.current = {index, viewOffset: below};
      list.current?.scrollToIndex(target.current);
    },
    getRest: () => performance.now() - moved.current.at,
  }));
  /** The position of a row that was never rendered isn't known, so this scrolls to the last known one first. */
  function goNearer({highestMeasuredFrameIndex: index}: {highestMeasuredFrameIndex: number}) {
    if (index < 0) return;
    list.current?.scrollToIndex({index, animated: false});
    setTimeout(() => list.current?.scrollToIndex(target.current), 50);
  }

  /** Of the rows, or 0 where they differ or aren't known. */
  const height = typeof props.rowHeight === 'number' ? props.rowHeight : 0;
  function noteMove({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
    const {contentOffset, layoutMeasurement} = nativeEvent;
    moved.current = {at: performance.now(), to: contentOffset.y};
    const isThere = contentOffset.y < layoutMeasurement.height / 2;
    if (isThere !== isAtBeginning.current) props.onBeginning?.(isThere);
    isAtBeginning.current = isThere;
    // A point more, since offsets are rounded.
    const row = height && Math.max(0, Math.floor((contentOffset.y - headerSize + 1) / height));
    // Another item of the same row stays noted, so that turning there and back ends where it began.
    if (Math.floor(first.current / columns) !== row) first.current = row * columns;
  }
  function noteTouch() {
    moved.current.at = performance.now();
  }
  // Both change when the window turns.
  useOnChange(`${columns} ${height}`, () => {
    if (!height || first.current === 0) return;
    const offset = headerSize + Math.floor(first.current / columns) * height;
    list.current?.scrollToOffset({offset, animated: false});
  });

  async function refresh() {
    setIsRefreshing(true);
    await onRefresh?.();
    setIsRefreshing(false);
  }
  function measureHeader({nativeEvent: {layout}}: LayoutChangeEvent) {
    const size = horizontal ? layout.width : layout.height;
    const grown = size - measured.current;
    const isOut = measured.current > 0 && moved.current.to >= measured.current - 1;
    measured.current = size;
    setHeaderSize(size);
    // Below a header that is out of view, the rows stay in place.
    if (!isOut || grown === 0) return;
    moved.current.to += grown;
    list.current?.scrollToOffset({offset: moved.current.to, animated: false});
  }

  const textKeyOf = (item: T) => String(keyOf(item));
  const arrivals = useArrivals(data, textKeyOf, props.glides ?? false);
  const isPaging = onEndReached !== undefined && !isRefreshing;
  const Engine = props.isLong ? RecycledList : props.onScroll ? AnimatedList : FlatList;
  const engine = (
    <Engine
      // Only recycled lists can change how many columns they have.
      key={props.isLong ? undefined : columns}
      ref={list}
      data={data}
      keyExtractor={textKeyOf}
      renderItem={({item, index}) => <Row item={item} index={index} render={renderItem} />}
      CellRendererComponent={props.glides ? GlidingCell : undefined}
      renderScrollComponent={props.hasFields ? renderKeyboardScroll : undefined}
      {...(props.keepsPlace && {maintainVisibleContentPosition: atPlace})}
      getItemLayout={placesOf(data, props.rowHeight, columns, headerSize)}
      numColumns={columns}
      horizontal={horizontal}
      showsHorizontalScrollIndicator={false}
      ListHeaderComponent={header ? <View onLayout={measureHeader}>{header}</View> : null}
      ListEmptyComponent={
        <EmptyList load={load} loading={props.loading} empty={props.empty} horizontal={horizontal} />
      }
      ListFooterComponent={
        <>
          {isPaging && load && <LoadSign {...load} more={props.more} />}
          {footer}
        </>
      }
      refreshControl={
        onRefresh && <RefreshControl refreshing={isRefreshing} onRefresh={refresh} tintColor={Colors.white} />
      }
      // At first what is in sight; then two screens on either side, since each rendered row makes scrolling slower.
      windowSize={props.isLong ? undefined : isSettled ? 5 : 1}
      initialNumToRender={
        props.firstRows ?? rowsIn(horizontal ? getWindowWidth() : getWindowHeight() - bar, props.rowHeight)
      }
      // Few at a time, so that a touch in between is answered.
      maxToRenderPerBatch={props.isLong ? undefined : 3}
      onEndReached={onEndReached}
      onEndReachedThreshold={props.endReachedAt ?? 1}
      onScroll={(props.onScroll as never) ?? noteMove}
      onTouchStart={noteTouch}
      onTouchEnd={noteTouch}
      onScrollEndDrag={props.onDragEnd}
      onScrollToIndexFailed={goNearer}
      scrollEventThrottle={16}
      // On iOS, a tap on the status bar scrolls only if one list of the screen allows it.
      scrollsToTop={!horizontal}
      keyboardShouldPersistTaps="handled"
      // On iOS, the keyboard follows the finger.
      keyboardDismissMode="interactive"
      style={props.style}
      contentContainerStyle={[
        data.length === 0 && (horizontal ? styles.middle : styles.whole),
        props.contentStyle,
      ]}
      accessibilityLabel={props.label}
      testID={props.testID}
    />
  );
  return props.glides ? <ArrivalsContext value={arrivals}>{engine}</ArrivalsContext> : engine;
}

/** As many rows as fill the window below a header. The others are rendered after these are on the screen. */
const rowsIn = (room: number, height: ListProps<never>['rowHeight']): number | undefined =>
  typeof height === 'number' ? Math.ceil(room / height) : undefined;

/** At the top, the newest row stays in sight. */
const atPlace = {minIndexForVisible: 0, autoscrollToTopThreshold: 10};

const renderKeyboardScroll = (props: ScrollViewProps) => <KeyboardScroll {...props} />;

const idOf = (item: unknown) => (item instanceof Object ? (item as {id: number}).id : (item as number));

interface RowProps<T> {
  item: T;
  index: number;
  render: ListProps<T>['renderItem'];
}

/** Lists render their rows again while scrolling, so rows are memoised. */
const Row = memo(({item, index, render}: RowProps<unknown>) => render(item, index)) as <T>(
  row: RowProps<T>,
) => ReactElement;

function placesOf<T>(
  data: readonly T[],
  height: ListProps<T>['rowHeight'],
  columns: number,
  headerSize: number,
) {
  if (height === undefined) return undefined;
  if (typeof height === 'number') {
    return (_: unknown, index: number) => ({index, length: height, offset: headerSize + index * height});
  }
  const offsets = [headerSize];
  for (let index = 0; index < data.length; index += columns) {
    offsets.push((offsets.at(-1) ?? 0) + height(data[index] as T, index));
  }
  return (_: unknown, index: number) => {
    const offset = offsets[index] ?? 0;
    return {index, offset, length: (offsets[index + 1] ?? offset) - offset};
  };
}

type EmptyListProps = Pick<ListProps<unknown>, 'load' | 'loading' | 'empty' | 'horizontal'>;

function EmptyList({load, loading, empty, horizontal}: EmptyListProps) {
  if (load?.state === 'loading') return loading ?? <Waiting />;
  const hasFailed = load?.state === 'failed';
  // A horizontal list is only a part of a page.
  if (horizontal) return hasFailed ? <Again {...load} /> : (empty ?? null);
  return <View style={styles.middle}>{hasFailed ? <FailedState {...load} /> : empty}</View>;
}

const Waiting = () => (
  <View style={styles.waiting}>
    <ActivitySpinner />
  </View>
);

const Again = ({again}: Load) => (
  <View style={styles.waiting}>
    <ButtonStandard
      countsOnce
      title={getString('Modal.error.retry.button')}
      backgroundColor={Colors.raised}
      onPress={again}
    />
  </View>
);

/** Says that something loads or, after a failure, offers to try again. It stands below or instead of what loads. */
export function LoadSign({more, ...load}: Load & {more?: ReactElement}) {
  // Only while loading, since an animation below the window slows down scrolling.
  if (load.state === 'loading') return more ?? <Waiting />;
  return load.state === 'failed' ? <Again {...load} /> : null;
}

const styles = StyleSheet.create({
  whole: {flexGrow: 1},
  middle: {flexGrow: 1, justifyContent: 'center'},
  waiting: {padding: 24, alignItems: 'center'},
});
