/*
 * Shows the player's state as one button and hands presses to `togglePlayback`. Loading and
 * playing are read from the shared playback value, so the icon follows what the device reports and
 * not the press itself.
 */
import {StyleSheet} from 'react-native';
import {css} from 'react-native-reanimated';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {Icon} from '#/app/components/ui/icon';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {player, usePlayback} from '../player';

const popping = {
  animationName: css.keyframes({
    from: {transform: [{scale: 0}]},
    '50%': {transform: [{scale: 1.1}]},
    to: {transform: [{scale: 1}]},
  }),
  animationDuration: 320,
} as const;

/** The button to play and to pause, a spinner until the sound has come. */
export function PlayButton({uuid}: {uuid?: string}) {
  // Two narrow selections, so the button doesn't render again each second as the time moves on.
  const isPlaying = usePlayback(({playing}) => playing);
  const isLoading = usePlayback(({loading}) => loading);
  // The icon pops when it is mounted: after the spinner, or when `uuid` changes. Switching between
  // play and pause keeps the key, so that only swaps the icon. While loading, presses are off,
  // since `playing` is still false then and a toggle could only ask to play again.
  return (
    <OpacityTouchable
      label={getString(isPlaying ? 'Player.pause' : 'Player.play')}
      aria-busy={isLoading}
      disabled={isLoading}
      onPress={player.togglePlayback}
      style={[styles.button, !isLoading && styles.ready]}
    >
      {isLoading ? (
        <ActivitySpinner />
      ) : (
        <AnimatedEntryView key={uuid} style={popping}>
          <Icon name={isPlaying ? 'pause' : 'play'} size={26} />
        </AnimatedEntryView>
      )}
    </OpacityTouchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    borderRadius: Corners.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ready: {backgroundColor: Colors.navBar},
});
