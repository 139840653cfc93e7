/*
 * Offers the radio on the home tab once the player has held a track. The outer component decides
 * whether the button exists at all, and the inner one holds its place and its timer. Leaving the
 * tab therefore unmounts the button, and coming back starts its slide and its wait afresh.
 */
import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';
import {ThumborImage} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getCurrentLang, getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useEdges} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {launchRadio} from '../displayPlayer';
import {usePlayback} from '../player';
import {TLRadioInfo} from '../tracks';

const SIZE = 52;
const PATIENCE = 4000;

/** Brings back the radio after it was closed, unless the settings turn it off. */
export function RadioButton() {
  // True as soon as a track with an address was put in, even if it was never started. Closing the
  // player leaves the track there, so this holds afterwards.
  const hasPlayed = usePlayback(({track}) => Boolean(track.url));
  const isWanted = useSelector(
    ({router, filters}) => router.currentTab === 'HomePage' && !filters.profile.FILTER_PROFILE_OPTION_RADIO,
  );
  return hasPlayed && isWanted && getCurrentLang() === 'fr' && DeviceConfig.isNormalBuild() && <Button />;
}

/** Half of it leaves again after a while. */
function Button() {
  // It is first drawn as `away`, so that the effect's change to `out` has something to animate
  // from. `tucked` has the same x as `away` but stays visible.
  const [place, setPlace] = useState<'away' | 'out' | 'tucked'>('away');
  useEffect(() => {
    setPlace('out');
    const timer = setTimeout(setPlace, PATIENCE, 'tucked');
    return () => clearTimeout(timer);
  }, []);
  const {tabBar} = useEdges();
  // Added to the style's `left` of half a margin. With a margin of 16, for example, `out` puts the
  // left edge at 4 and `tucked` at -24, which leaves 28 of the 52 points in view.
  const x = {away: -2 * MARGIN, out: -MARGIN / 4, tucked: -2 * MARGIN}[place];
  const sliding = useAnimatedStyle(() => ({
    opacity: withTiming(place === 'away' ? 0 : 1, {duration: 230}),
    transform: [{translateX: withTiming(x, {duration: 230})}],
  }));
  // Doesn't restart the timer: pressed within the first four seconds, the button still tucks
  // itself in; pressed later, it stays out.
  function press() {
    setPlace('out');
    void launchRadio();
  }
  return (
    <Animated.View style={[styles.place, {bottom: tabBar + MARGIN / 2}, sliding]}>
      <OpacityTouchable label={getString('Blog.podcast.button.live')} onPress={press} style={styles.button}>
        <ThumborImage source={TLRadioInfo().podcastImageURL} width={48} height={48} style={styles.picture} />
      </OpacityTouchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {position: 'absolute', left: MARGIN / 2},
  button: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    borderWidth: 1.1,
    borderColor: Colors.white,
    backgroundColor: Colors.navBar,
  },
  picture: {borderRadius: Corners.round},
});
