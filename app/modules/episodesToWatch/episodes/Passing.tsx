/*
 * Renders an episode and, when another one takes its place, keeps the old one on top for 280 ms
 * while the two slide and fade past each other. The state holds the current episode and, during
 * the passage, the one before it.
 */
import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {css} from 'react-native-reanimated';
import {useSelector} from '#/app/store';
import type {Episode} from '#/sdk/shows/types';

const DURATION = 280;

interface PassingProps {
  of: Episode;
  render: (episode: Episode) => ReactNode;
}

/** Lines of an episode, which pass over into those of the next one when that takes the row. */
export function Passing({of, render}: PassingProps) {
  const isCalm = useSelector(({filters}) => filters.profile.FILTER_PROFILE_OPTION_TRANSITIONS);
  const [shown, hold] = useState<{now: Episode; old?: Episode}>({now: of});
  // Setting state while rendering makes React render again at once, before the children. From
  // episode 11 to 12 it becomes now 12, old 11. A fresh record of the same id just replaces the
  // old one, without movement.
  if (shown.now !== of) hold(shown.now.id === of.id || isCalm ? {now: of} : {now: of, old: shown.now});
  const {old} = shown;
  useEffect(() => {
    if (!old) return;
    const timer = setTimeout(() => hold(({now}) => ({now})), DURATION);
    return () => clearTimeout(timer);
  }, [old]);
  return (
    <View style={styles.place}>
      <Animated.View key={of.id} style={old && coming}>
        {render(of)}
      </Animated.View>
      {old && (
        <Animated.View key={old.id} style={[styles.old, going]}>
          {render(old)}
        </Animated.View>
      )}
    </View>
  );
}

const pace = {animationDuration: DURATION, animationTimingFunction: 'ease-out'} as const;
const coming = {
  ...pace,
  animationName: css.keyframes({from: {opacity: 0, transform: [{translateX: 24}]}}),
} as const;
/**
 * Filling forwards keeps the old lines invisible between the animation's end and the timer that
 * removes them.
 */
const going = {
  ...pace,
  animationName: css.keyframes({to: {opacity: 0, transform: [{translateX: -24}]}}),
  animationFillMode: 'forwards',
} as const;

const styles = StyleSheet.create({
  place: {pointerEvents: 'none'},
  old: {position: 'absolute', left: 0, right: 0, top: 0},
});
