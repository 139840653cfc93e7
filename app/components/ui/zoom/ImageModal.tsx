import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDecay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {getString, Words} from '#/app/i18n';
import {sharePicture} from '#/app/platform/files';
import {Colors} from '#/app/theme/colors';
import {APP_HEADER_BUTTON, useEdges, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {IconButton} from '../touchable';
import {Page, type Size} from './Page';

interface ImageModalProps {
  pictures: readonly string[];
  id: string;
  label: string;
  onClose: () => void;
}

const CLOSE_UP = 2.5;
const CLOSEST = 6;
const calm = {duration: 300, dampingRatio: 1};

/**
 * The viewer that shows pictures full screen. One finger pans a picture that is zoomed, and otherwise swipes to the
 * next one or, up or down, closes the viewer. Two fingers, two taps or a mouse's wheel zoom; one tap closes; a long
 * press shares. All of it follows the finger without JavaScript.
 */
export function ImageModal({pictures, id, label, onClose}: ImageModalProps) {
  const window = useWindow();
  const {header} = useEdges();
  const [index, setIndex] = useState(0);
  /** The size of the current picture before zooming; the window's until it has loaded. */
  const [fitted, setFitted] = useState<Size>(window);

  const presence = useSharedValue(0);
  /** The index of the current picture, with a fraction during a swipe. */
  const place = useSharedValue(0);
  const pulled = useSharedValue(0);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  /** The state when one finger touched, and when two did. */
  const dragged = useSharedValue({kind: null as 'page' | 'close' | 'pan' | null, place: 0, x: 0, y: 0});
  const pinched = useSharedValue({scale: 1, x: 0, y: 0, focalX: 0, focalY: 0});

  useEffect(() => presence.set(withTiming(1, {duration: 250})), [presence]);

  /** How far the picture can be moved before its edge shows. */
  function roomAt(zoom: number) {
    'worklet';
    return {
      x: Math.max(0, (fitted.width * zoom - window.width) / 2),
      y: Math.max(0, (fitted.height * zoom - window.height) / 2),
    };
  }
  function within(value: number, room: number) {
    'worklet';
    return Math.min(room, Math.max(-room, value));
  }
  /** The state of the picture for a zoom around this point, which is relative to the window's middle. */
  function grasp(focalX: number, focalY: number) {
    'worklet';
    return {
      scale: scale.get(),
      x: x.get(),
      y: y.get(),
      focalX: focalX - window.width / 2,
      focalY: focalY - window.height / 2,
    };
  }
  /** Zooms around the point between the fingers. */
  function zoomTo(
    next: number,
    focalX: number,
    focalY: number,
    isCalm: boolean,
    grip = grasp(focalX, focalY),
  ) {
    'worklet';
    const zoom = Math.min(CLOSEST, Math.max(1, next));
    const ratio = zoom / grip.scale;
    const now = grasp(focalX, focalY);
    const room = roomAt(zoom);
    const nextX = within(now.focalX - (grip.focalX - grip.x) * ratio, room.x);
    const nextY = within(now.focalY - (grip.focalY - grip.y) * ratio, room.y);
    scale.set(isCalm ? withSpring(zoom, calm) : zoom);
    x.set(isCalm ? withSpring(nextX, calm) : nextX);
    y.set(isCalm ? withSpring(nextY, calm) : nextY);
  }
  function turnTo(next: number) {
    scale.set(1);
    x.set(0);
    y.set(0);
    setFitted(window);
    setIndex(next);
  }

  const drag = Gesture.Pan()
    .minDistance(8)
    // A second finger starts a zoom and resets the drag.
    .maxPointers(1)
    .onStart(() => {
      dragged.set({kind: scale.get() > 1 ? 'pan' : null, place: place.get(), x: x.get(), y: y.get()});
    })
    .onUpdate(({translationX, translationY}) => {
      // The direction of the first move decides.
      if (translationX === 0 && translationY === 0) return;
      const isAcross = Math.abs(translationX) >= Math.abs(translationY);
      const start = {...dragged.get(), kind: dragged.get().kind ?? (isAcross ? 'page' : 'close')};
      dragged.set(start);
      if (start.kind === 'close') pulled.set(translationY);
      if (start.kind === 'page' && pictures.length > 1) place.set(start.place - translationX / window.width);
      if (start.kind === 'pan') {
        const room = roomAt(scale.get());
        x.set(within(start.x + translationX, room.x));
        y.set(within(start.y + translationY, room.y));
      }
    })
    .onEnd(({velocityX, velocityY}) => {
      const {kind} = dragged.get();
      if (kind === 'pan') {
        const room = roomAt(scale.get());
        x.set(withDecay({velocity: velocityX, clamp: [-room.x, room.x]}));
        y.set(withDecay({velocity: velocityY, clamp: [-room.y, room.y]}));
      }
      if (kind === 'close') {
        if (Math.abs(pulled.get()) <= window.height / 5) return pulled.set(withSpring(0, calm));
        pulled.set(withTiming(Math.sign(pulled.get()) * window.height, {duration: 250}));
        presence.set(withTiming(0, {duration: 250}, () => scheduleOnRN(onClose)));
      }
      if (kind === 'page') {
        const aimed = Math.round(place.get() - velocityX / 3 / window.width);
        const near = Math.min(index + 1, Math.max(index - 1, aimed));
        const next = Math.min(pictures.length - 1, Math.max(0, near));
        place.set(withSpring(next, calm));
        if (next !== index) scheduleOnRN(turnTo, next);
      }
    });
  const pinch = Gesture.Pinch()
    .simultaneousWithExternalGesture(drag)
    .onStart(event => pinched.set(grasp(event.focalX, event.focalY)))
    .onUpdate(event => {
      zoomTo(pinched.get().scale * event.scale, event.focalX, event.focalY, false, pinched.get());
    });
  const twice = Gesture.Tap()
    .numberOfTaps(2)
    .maxDelay(225)
    .onEnd(event => zoomTo(scale.get() > 1 ? 1 : CLOSE_UP, event.x, event.y, true));
  const once = Gesture.Tap().onEnd(() => scheduleOnRN(onClose));
  // Fails when the member cancels, or without a connection.
  const share = () => void sharePicture(pictures[index] ?? '', `${id}.jpg`).catch(() => undefined);
  const hold = Gesture.LongPress()
    .minDuration(400)
    .onStart(() => scheduleOnRN(share));
  const touch = Gesture.Race(pinch, drag, hold, Gesture.Exclusive(twice, once));

  const wheel = {
    onWheel: ({nativeEvent: {deltaY, clientX, clientY}}: {nativeEvent: WheelEvent}) =>
      zoomTo(scale.get() * Math.exp(-deltaY / 300), clientX, clientY, false),
  };

  const backdrop = useAnimatedStyle(() => ({
    opacity: presence.get() * (1 - (0.9 * Math.abs(pulled.get())) / window.height),
  }));
  const content = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{translateY: pulled.get()}],
  }));
  return (
    <View style={styles.viewer} testID="ZoomImageView" {...wheel}>
      <Animated.View style={[styles.fill, styles.black, backdrop]} />
      <Animated.View style={[styles.fill, content]}>
        <GestureDetector gesture={touch}>
          <View style={styles.fill}>
            {pictures.map(
              (source, each) =>
                Math.abs(each - index) <= 1 && (
                  <Page
                    key={source}
                    source={source}
                    label={label}
                    index={each}
                    place={place}
                    zoom={each === index ? {scale, x, y} : undefined}
                    onLoad={each === index ? setFitted : undefined}
                  />
                ),
            )}
          </View>
        </GestureDetector>
        <View style={[styles.buttons, {top: header - APP_HEADER_BUTTON}]}>
          <IconButton
            icon="cross"
            size={22}
            label={getString(Words.close)}
            onPress={onClose}
            testID="ZoomImage_close_action"
            style={styles.button}
          />
          <IconButton
            icon="share"
            size={22}
            label={getString(Words.share)}
            onPress={share}
            style={styles.button}
          />
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: {position: 'absolute', inset: 0},
  // The neighbours wait beyond the window's edges.
  viewer: {position: 'absolute', inset: 0, overflow: 'hidden'},
  black: {backgroundColor: Colors.black},
  buttons: {
    position: 'absolute',
    left: 4,
    right: 4,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  button: {
    width: APP_HEADER_BUTTON,
    height: APP_HEADER_BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    // Seen on white pictures too.
    borderRadius: Corners.round,
    backgroundColor: Colors.pictureVeil,
  },
});
