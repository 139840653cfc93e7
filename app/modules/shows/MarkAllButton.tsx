/*
 * Renders the button that marks a whole show as watched: a tap gives haptic feedback, is sent to
 * analytics, and then starts the marking.
 */
import {StyleSheet} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {getString} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {markAllAsWatched} from './marking';

interface MarkAllButtonProps {
  showId: number;
  onMarked: () => void;
}

/** Marks a whole show as watched. */
export function MarkAllButton({showId, onMarked}: MarkAllButtonProps) {
  async function mark() {
    HapticsHelper.runHapticImpact();
    // Sent before the marking is tried, so it counts taps and not successes.
    AnalyticsService.trackEvent('allShowMarkAsWatched', String(showId), {
      event: 'marked all the show as watched',
      params: {showId},
    });
    // The caller hears of it only after a truthy answer, so what it does next, such as asking for
    // a review, doesn't follow a marking that came to nothing.
    if (await markAllAsWatched(showId)) onMarked();
  }
  return (
    <ButtonStandard
      title={getString('Show.mark.all.button')}
      icon="check"
      leftIcon
      font="medium"
      height={44}
      backgroundColor={Colors.raised}
      onPress={mark}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({button: {marginHorizontal: MARGIN}});
