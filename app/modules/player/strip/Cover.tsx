/*
 * Shows the picture of the current track and crossfades when it changes. The picture's address is
 * the key of the animated view, so another address mounts a new view that plays `coming` while the
 * old one leaves with `going`. The same address keeps its view, and then only the opacity follows
 * the player's loading state.
 */
import {StyleSheet, View} from 'react-native';
import Animated, {css, Keyframe} from 'react-native-reanimated';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {ThumborImage} from '#/app/components/ui/picture';
import {Corners} from '#/app/theme/surfaces';
import {usePlayback} from '../player';
import {TLRadioInfo} from '../tracks';

const SIZE = 44;

// Not `entering`: a browser would fix the place from which the strip has slid away by the end.
const coming = {
  animationName: css.keyframes({
    from: {opacity: 0, transform: [{scale: 0.8}]},
    '80%': {opacity: 1, transform: [{scale: 1.05}]},
    to: {opacity: 1, transform: [{scale: 1}]},
  }),
  animationDuration: 600,
} as const;
const going = new Keyframe({
  0: {opacity: 1, transform: [{scale: 1}]},
  100: {opacity: 0, transform: [{scale: 0.8}]},
}).duration(400);

const brightening = {transitionProperty: 'opacity', transitionDuration: 300} as const;

/** The track's picture, dimmed until the sound has come. */
export function Cover({picture}: {picture?: string}) {
  // A track without a picture gets the radio's, so `source` also stays the same between two such
  // tracks and nothing is animated.
  const source = picture ?? TLRadioInfo().podcastImageURL;
  const isLoading = usePlayback(({loading}) => loading);
  return (
    <View style={styles.place}>
      <AnimatedEntryView key={source} exiting={going} style={[styles.cover, coming]}>
        <Animated.View style={[brightening, {opacity: isLoading ? 0.6 : 1}]}>
          <ThumborImage source={source} width={SIZE} height={SIZE} style={styles.picture} noPreview />
        </Animated.View>
      </AnimatedEntryView>
    </View>
  );
}

/**
 * The covers are absolute so that the leaving and the coming one overlap; `place` holds their room
 * in the row.
 */
const styles = StyleSheet.create({
  place: {width: SIZE, height: SIZE},
  cover: {position: 'absolute'},
  picture: {borderRadius: Corners.medium},
});
