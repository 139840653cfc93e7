/*
 * Shows the time of a podcast and lets a finger move it. During a drag, `dragged` takes the place
 * of the player's time and the sound is paused; letting go hands the time back to the player and
 * resumes if needed.
 */
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Slider} from '#/app/components/ui/slider';
import {getString} from '#/app/i18n';
import {readableTimeDuration} from '#/app/services/format';
import {Colors} from '#/app/theme/colors';
import {TextSmall} from '#/app/theme/typography';
import {player, usePlayback} from '../player';

/** How far a podcast is. Moved, it goes there, and plays on if it played before. */
export function SeekLine() {
  // Whole seconds, so reports within the same second don't render the line again.
  const reached = usePlayback(({currentTime}) => Math.floor(currentTime));
  const duration = usePlayback(playback => Math.floor(playback.duration));
  /** Under the finger. */
  const [dragged, setDragged] = useState<number | null>(null);
  const playsOn = useRef(false);
  // `??` and not `||`, since a drag to 0 is a real position. The limit keeps the remaining time
  // from going below zero.
  const seconds = Math.min(dragged ?? reached, duration);

  // The state must be read before pausing, or it would be lost. A ref keeps it until the finger
  // lifts without another render.
  function pause() {
    playsOn.current = player.getPlayback().playing;
    player.pause();
  }
  // `seekTo` changes the player's time at once, so the thumb doesn't spring back when `dragged` is
  // cleared. Dropped at the very end, it stays paused, because `play` would start over from 0
  // there: of 600 seconds, 599 plays on and 600 doesn't.
  function seek(to: number) {
    setDragged(null);
    player.seekTo(to);
    if (playsOn.current && to < duration) player.play();
  }
  return (
    <View style={styles.place} testID="PlayerProgress">
      <Slider
        label={getString('Player.position')}
        text={readableTimeDuration(seconds)}
        value={seconds}
        max={duration}
        leap={15}
        onStart={pause}
        onChange={setDragged}
        onEnd={seek}
        thumbSize={6}
        draggedThumbSize={24}
        trackHeight={3}
        thumbColor={Colors.white}
        restColor={Colors.empty}
      />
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
  );
}

const styles = StyleSheet.create({
  // The line's upper edge is the strip's, and the thumb is wider.
  place: {position: 'absolute', top: -1.5, left: 0, right: 0},
  times: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingTop: 2,
    pointerEvents: 'none',
  },
  time: {fontVariant: ['tabular-nums']},
});
