import {createContext, use, useState} from 'react';
import type {CellRendererProps} from 'react-native';
import {FadeIn, LinearTransition} from 'react-native-reanimated';
import {AnimatedEntryView} from './entryView';

type Keys = ReadonlySet<string>;
const NO_KEYS: Keys = new Set();

/** The keys of what the last change of a list's data has added. */
export const ArrivalsContext = createContext(NO_KEYS);

export function useArrivals<T>(data: readonly T[], keyOf: (item: T) => string, isWanted: boolean): Keys {
  const [latest, hold] = useState({data, added: NO_KEYS});
  if (isWanted && latest.data !== data) {
    const known = new Set(latest.data.map(keyOf));
    hold({data, added: new Set(data.map(keyOf).filter(key => !known.has(key)))});
  }
  return latest.added;
}

/**
 * A list's cell that moves to its new place when the rows above it change. Only a row that was not there before fades
 * in.
 */
export function GlidingCell({cellKey, children, onLayout, style}: CellRendererProps<unknown>) {
  const isNew = use(ArrivalsContext).has(cellKey);
  return (
    <AnimatedEntryView
      entering={isNew ? arrival : undefined}
      layout={glide}
      onLayout={onLayout}
      style={style}
    >
      {children}
    </AnimatedEntryView>
  );
}
const arrival = FadeIn.duration(150);
const glide = LinearTransition.duration(220);
