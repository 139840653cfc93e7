/*
 * Shows short messages, a spinner or a success sign over the app, one at a time. showToast and
 * withSpinner only emit events, so they can be called outside React; the mounted ToastOverlay
 * listens, keeps the current toast in state and takes it through fading in, waiting, fading out
 * and removal. A single timer drives these steps, so whatever schedules the next one drops the one
 * that was pending.
 */
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {screenReader} from '#/app/platform/screenReader';
import {events, type Toast, useEvent} from '#/app/services/events';
import {Colors} from '#/app/theme/colors';
import {useEdges, useWindow} from '#/app/theme/layout';
import {Corners, floating} from '#/app/theme/surfaces';
import {TextBody} from '#/app/theme/typography';
import {ActivitySpinner} from './spinner';
import {SuccessCheck} from './successCheck';

/** Until it is closed. */
const FOREVER = 0;

/** The defaults by type. */
const usual = {
  default: {duration: 500, position: 'bottom'},
  spinner: {duration: FOREVER, position: 'center'},
  check: {duration: 1000, position: 'custom'},
} as const;

/** Nobody reads words in less, in milliseconds. */
const READABLE = 2000;
const FADE = 500;
const PAUSE_BEFORE_CLOSING = 250;
const FROM_EDGE = 120;

/** Shows a toast over the app, in place of the one before. The returned function closes this one, and no other's. */
export function showToast(toast: Toast): () => void {
  events.emit('add_toast', toast);
  // The overlay compares by identity, so the same object has to be sent in both events.
  return () => events.emit('close_toast', toast);
}

/** Shows a spinner over the app until the promise settles. */
export const withSpinner = <T,>(work: Promise<T>): Promise<T> => work.finally(showToast({type: 'spinner'}));

/** Shows one toast at a time. */
export function ToastOverlay() {
  const [toast, setToast] = useState<Toast | null>(null);
  const opacity = useSharedValue(0);
  // The timer of the current toast. A new toast cancels it.
  const next = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Also before it shows. */
  const latest = useRef<Toast>(undefined);

  function after(ms: number, happen: () => void) {
    clearTimeout(next.current);
    next.current = setTimeout(happen, ms);
  }
  // The toast stays rendered until the fade is over, or it would vanish at once.
  function fadeOut() {
    opacity.set(withTiming(0, {duration: FADE}));
    after(FADE, () => setToast(null));
  }
  function show(added: Toast) {
    const {type = 'default', text} = added;
    const given = added.duration ?? usual[type].duration;
    // A toast with words and the default 500 ms gets 2000. One that is to stay keeps its 0, which
    // the maximum would otherwise turn into 2000.
    const duration = text && given !== FOREVER ? Math.max(READABLE, given) : given;
    // If the toast before is just fading out, its pending removal would take this one away.
    clearTimeout(next.current);
    setToast(added);
    opacity.set(withTiming(1, {duration: FADE}));
    if (duration !== FOREVER) after(FADE + duration + PAUSE_BEFORE_CLOSING, fadeOut);
    if (text) screenReader.say(text);
  }
  useEvent('add_toast', added => {
    // Set before any delay, so that a toast closed while it waits is recognised. Closing then
    // replaces the timer that would have shown it.
    latest.current = added;
    // Waiting takes over the timer, so a toast already in sight stays until this one replaces it.
    if (added.delay) after(added.delay, () => show(added));
    else show(added);
  });
  useEvent('close_toast', closed => {
    // A toast that has been followed by another no longer matches, and closing it does nothing.
    if (closed === latest.current) after(PAUSE_BEFORE_CLOSING, fadeOut);
  });
  useEffect(() => () => clearTimeout(next.current), []);

  const fading = useAnimatedStyle(() => ({opacity: opacity.get()}));
  const {height} = useWindow();
  const {aboveApp} = useEdges();
  if (!toast) return null;
  return (
    <Animated.View style={[styles.line, {top: lineOf(toast, height - aboveApp)}, fading]}>
      <ToastBox {...toast} />
    </Animated.View>
  );
}

/**
 * Gives the top of the toast in points. With a height of 800, a plain one is at 800 - 120 = 680, a
 * spinner at 400 - 37 = 363, half its box above the middle, and a success sign at 400 + 128 - 183
 * = 345.
 */
function lineOf({type = 'default', position = usual[type].position}: Toast, height: number): number {
  const line = {
    top: FROM_EDGE,
    center: height / 2,
    bottom: height - FROM_EDGE,
    custom: height / 2 + height / 6.25,
  }[position];
  // The spinner's middle is on the line, a success sign stands well above it.
  if (type === 'spinner') return line - 37;
  return type === 'check' ? line - 183 : line;
}

function ToastBox({type, text}: Toast) {
  if (type === 'spinner') {
    return (
      <View style={[styles.box, styles.spinner]}>
        <ActivitySpinner big />
      </View>
    );
  }
  if (type === 'check') {
    return (
      <View style={[styles.box, styles.check]}>
        <SuccessCheck size={64} />
        {!!text && (
          <TextBody font="medium" textAlign="center">
            {text}
          </TextBody>
        )}
      </View>
    );
  }
  return (
    <View style={[styles.box, styles.plain]}>
      <TextBody textAlign="center">{text}</TextBody>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {position: 'absolute', left: 16, right: 16, alignItems: 'center', pointerEvents: 'none'},
  box: {
    ...floating,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.large,
    backgroundColor: Colors.tabBar,
  },
  plain: {minHeight: 32, paddingHorizontal: 16, paddingVertical: 8},
  spinner: {width: 100, height: 74},
  check: {minWidth: 120, maxWidth: 200, minHeight: 120, gap: 5, padding: 10},
});
