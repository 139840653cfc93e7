/*
 * Lets a touch pull the wrapped list down to refresh it. A touch counts only if it starts with the
 * list at its top and no refresh running; its start and the pulled distance are kept in refs, so
 * moving draws nothing anew in React. Letting go far enough calls `onRefresh`, and from there the
 * caller's `refreshing` decides where the list rests.
 */
import {type ReactNode, type TouchEvent, useEffect, useRef} from 'react';
import {ActivityIndicator, type RefreshControlProps, StyleSheet, View} from 'react-native';

const LOWEST = 90;
const ENOUGH = 60;

/** Wraps a list, as on Android. Browsers have no pull-to-refresh. */
export function RefreshControl(props: RefreshControlProps & {children?: ReactNode}) {
  const {refreshing, onRefresh, tintColor, style, children} = props;
  const view = useRef<View>(null);
  const from = useRef<number | null>(null);
  const pulled = useRef(0);

  function move(to: number, isLetGo: boolean) {
    pulled.current = to;
    slide(view.current, to, isLetGo);
  }
  useEffect(() => slide(view.current, refreshing ? ENOUGH : 0, true), [refreshing]);

  const touch = {
    onTouchStart({touches}: TouchEvent) {
      // The spinner comes first in this view, so the last element is the wrapped list itself.
      const list = (view.current as unknown as HTMLElement).lastElementChild;
      from.current = list?.scrollTop === 0 && !refreshing ? (touches[0]?.pageY ?? null) : null;
    },
    onTouchMove({touches}: TouchEvent) {
      if (from.current === null) return;
      // The list follows at half the finger's way: 120 pixels pull it by 60, which is just enough,
      // and from 180 on it stays at 90.
      const way = ((touches[0]?.pageY ?? 0) - from.current) / 2;
      move(Math.min(LOWEST, Math.max(0, way)), false);
    },
    onTouchEnd() {
      if (from.current === null) return;
      // The list isn't moved back here: the effect slides it to 60 when `refreshing` turns true,
      // and to 0 when it ends.
      if (pulled.current >= ENOUGH) onRefresh?.();
      else move(0, true);
    },
  };
  return (
    <View style={[style, styles.frame]} {...(touch as object)}>
      <View ref={view} style={styles.list}>
        <View style={styles.spinner}>
          <ActivityIndicator color={tintColor} animating={refreshing} hidesWhenStopped={false} />
        </View>
        {children}
      </View>
    </View>
  );
}

/** Sets the style directly, since React is too slow for every touch event. */
function slide(view: unknown, to: number, isLetGo: boolean) {
  const style = (view as HTMLElement | null)?.style;
  if (!style) return;
  style.transform = to > 0 ? `translateY(${to}px)` : '';
  // While the finger is down a transition would make the list lag behind it.
  style.transition = isLetGo ? 'transform 200ms' : '';
}

const styles = StyleSheet.create({
  frame: {flexGrow: 1, flexShrink: 1, overflow: 'hidden'},
  list: {flex: 1},
  spinner: {position: 'absolute', top: -ENOUGH, left: 0, right: 0, height: ENOUGH, justifyContent: 'center'},
});
