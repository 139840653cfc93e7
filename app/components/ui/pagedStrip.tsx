import {
  type ReactElement,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';

export interface PagedStripHandle {
  /** Brings the page with this item into view. */
  scrollToItem(index: number): void;
}

interface PagedStripProps<T> {
  /** A few dozen at most: all are rendered. */
  data: readonly T[];
  renderItem: (item: T, index: number) => ReactElement;
  /** Without it, items have an id. */
  keyOf?: (item: T) => string | number;
  /** How many stand side by side. Each gets the same width, with a margin on either side. */
  columns?: number;
  /** The page that it opens on, from 0. */
  first?: number;
  /** Hears which page is in view, from 0. */
  onPage?: (page: number) => void;
  ref?: Ref<PagedStripHandle>;
}

/** Pages as wide as the window to leaf through, with a dot for each: `<PagedStrip data={videos} renderItem={…} />`. */
export function PagedStrip<T>({
  data,
  renderItem,
  keyOf = idOf,
  columns = 1,
  first = 0,
  onPage,
  ref,
}: PagedStripProps<T>) {
  const {width} = useWindow();
  const strip = useRef<ScrollView>(null);
  const [page, setPage] = useState(first);
  const pages = Array.from({length: Math.ceil(data.length / columns)}, (_, index) =>
    data.slice(index * columns, (index + 1) * columns),
  );
  const goTo = (index: number, animated: boolean) => strip.current?.scrollTo({x: index * width, animated});
  useImperativeHandle(ref, () => ({scrollToItem: index => goTo(Math.floor(index / columns), true)}));
  function turnTo(next: number) {
    if (next === page) return;
    setPage(next);
    onPage?.(next);
  }
  const stay = useEffectEvent(() => goTo(page, false));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the pages are as wide as the window
  useEffect(() => stay(), [width]);

  return (
    <View>
      <ScrollView
        ref={strip}
        horizontal
        scrollsToTop={false}
        pagingEnabled
        contentOffset={{x: first * width, y: 0}}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({nativeEvent}) => turnTo(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {pages.map((items, index) => (
          <View key={keyOf(items[0] as T)} style={[styles.page, {width}]}>
            {items.map((item, place) => (
              <View key={keyOf(item)} style={{width: (width - (columns + 1) * MARGIN) / columns}}>
                {renderItem(item, index * columns + place)}
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      {pages.length > 1 && (
        <View style={styles.dots} aria-hidden>
          {pages.map((items, index) => (
            <View key={keyOf(items[0] as T)} style={[styles.dot, index === page && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

const idOf = (item: unknown) => (item as {id: number}).id;

const styles = StyleSheet.create({
  // As high as the highest, also in browsers, which wrap each page.
  page: {flexGrow: 1, flexDirection: 'row', gap: MARGIN, paddingHorizontal: MARGIN},
  dots: {flexDirection: 'row', justifyContent: 'center', gap: 8, paddingTop: 12},
  dot: {width: 5, height: 5, borderRadius: Corners.round, backgroundColor: Colors.raised},
  current: {backgroundColor: Colors.text},
});
