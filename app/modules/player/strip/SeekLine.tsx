import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import {getString} from '#/app/i18n';
import {readableTimeDuration} from '#/app/services/format';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextSmall} from '#/app/theme/typography';
import {player, usePlayback} from '../player';

const STEP = 15;
/** Above the line, which is thinner than a finger. */
const TOUCH = 10;

/** How far a podcast is. Dragged, it goes there, and plays on if it played before. */
export function SeekLine() {
  const playedFor = usePlayback(({currentTime}) => Math.floor(currentTime));
  const duration = usePlayback(playback => Math.floor(playback.duration));
  const [width, setWidth] = useState(0);
  /** Under the finger. */
  const [held, setHeld] = useState<number | null>(null);
  const playsOn = useRef(false);

  const seconds = Math.min(held ?? playedFor, duration);
  const timeAt = (x: number) => Math.round(Math.min(Math.max(0, x / width), 1) * duration);
  const drag = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-4, 4])
    .onStart(({x}) => {
      playsOn.current = player.getPlayback().playing;
      player.pause();
      setHeld(timeAt(x));
    })
    .onUpdate(({x}) => setHeld(timeAt(x)))
    .onEnd(({x}) => {
      player.seekTo(timeAt(x));
      if (playsOn.current && timeAt(x) < duration) player.play();
    })
    .onFinalize(() => setHeld(null));

  const left = (width * seconds) / (duration || 1);
  return (
    <View
      role="slider"
      aria-label={getString('Player.position')}
      aria-valuemin={0}
      aria-valuemax={duration}
      aria-valuenow={seconds}
      aria-valuetext={readableTimeDuration(seconds)}
      accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
      onAccessibilityAction={({nativeEvent}) =>
        player.skip(nativeEvent.actionName === 'increment' ? STEP : -STEP)
      }
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      style={styles.place}
    >
      <GestureDetector gesture={drag}>
        <View style={styles.touched}>
          <View style={styles.line} />
          <View style={[styles.line, styles.played, {width: left}]} />
          <View style={[styles.thumb, held !== null && styles.heldThumb, {left}]} />
          <View style={styles.times}>
            <TextSmall noResize moreStyle={styles.time}>
              {readableTimeDuration(seconds)}
            </TextSmall>
            {duration > 0 && (
              <TextSmall noResize moreStyle={styles.time}>
                - {readableTimeDuration(duration - seconds)}
              </TextSmall>
            )}
          </View>
        </View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {position: 'absolute', top: -TOUCH, left: 0, right: 0, height: 24 + TOUCH},
  touched: {flex: 1, paddingTop: TOUCH},
  line: {position: 'absolute', top: TOUCH, left: 0, right: 0, height: 3, backgroundColor: Colors.empty},
  played: {right: undefined, backgroundColor: Colors.navBar},
  thumb: {
    position: 'absolute',
    top: TOUCH - 1.5,
    width: 6,
    height: 6,
    marginLeft: -3,
    borderRadius: Corners.round,
    backgroundColor: Colors.white,
  },
  heldThumb: {transform: [{scale: 4}]},
  times: {flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 12, paddingTop: 7},
  time: {fontVariant: ['tabular-nums']},
});
