/*
 * Draws a row of tabs and keeps the selected one in sight. The caller owns the selection: a tap
 * only reports an index, and the strip moves once `selected` comes back changed. Each tab records
 * its left edge when it is laid out, and the effect scrolls by those edges.
 */
import {useEffect, useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextLabel} from '#/app/theme/typography';

export const TABS_HEIGHT = 52;

interface SectionTabsProps {
  /**
   * Must differ from one another, as they serve as React keys.
   */
  titles: readonly string[];
  selected: number;
  /** Of the other tabs' titles. */
  color?: string;
  /**
   * Isn't called for the tab that is already selected.
   */
  onSelect: (index: number) => void;
}

/** Leads to the sections of a page. It scrolls sideways, with tabs as wide as their titles. */
export function SectionTabs({titles, selected, color = Colors.greyText, onSelect}: SectionTabsProps) {
  const strip = useRef<ScrollView>(null);
  // A ref and not state, so measuring a tab doesn't cause another render.
  const places = useRef<number[]>([]);
  useEffect(() => {
    // Stops three margins short of the tab, which leaves the end of the one before it visible. The
    // first tabs would give a negative place and are held at 0, as is a tab that hasn't been
    // measured.
    strip.current?.scrollTo({x: Math.max(0, (places.current[selected] ?? 0) - 3 * MARGIN)});
  }, [selected]);
  return (
    <ScrollView
      ref={strip}
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      role="tablist"
      style={styles.strip}
      contentContainerStyle={styles.tabs}
    >
      {titles.map((title, index) => {
        const isSelected = index === selected;
        return (
          <View
            key={title}
            onLayout={({nativeEvent}) => {
              places.current[index] = nativeEvent.layout.x;
            }}
          >
            <OpacityTouchable
              accessibilityRole="tab"
              aria-selected={isSelected}
              label={title}
              onPress={() => !isSelected && onSelect(index)}
              style={[styles.tab, isSelected && styles.selected]}
            >
              <TextLabel color={isSelected ? Colors.text : color}>{title.toUpperCase()}</TextLabel>
            </OpacityTouchable>
          </View>
        );
      })}
    </ScrollView>
  );
}

/**
 * The paddings of strip and tab add up to exactly one `MARGIN`, so change them together. The
 * transparent border keeps a tab's height the same when it is selected.
 */
const styles = StyleSheet.create({
  strip: {flexGrow: 0},
  // The first title stands in line with the page's texts.
  tabs: {paddingHorizontal: MARGIN / 2 - 2},
  tab: {
    minHeight: TABS_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: MARGIN / 2 + 2,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  selected: {borderColor: Colors.text},
});
