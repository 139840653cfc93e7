import {StyleSheet} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {getString} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {getLatestEpisode} from '#/sdk/shows/selectors';
import {markAsWatched} from './marking';

interface MarkAllButtonProps {
  showId: number;
  onMarked: () => void;
}

/** Marks a whole show as watched. */
export function MarkAllButton({showId, onMarked}: MarkAllButtonProps) {
  async function mark() {
    HapticsHelper.runHapticImpact();
    AnalyticsService.trackEvent('allShowMarkAsWatched', String(showId), {
      event: 'marked all the show as watched',
      params: {showId},
    });
    const answer = await handle('shows').doFetchLatestEpisode({showId, specials: true});
    const latest = answer?.payload.episode ?? getLatestEpisode(AppStore.getState(), {showId});
    // With all the earlier ones.
    if (latest && (await markAsWatched({episodeId: latest.id, bulk: true}))) onMarked();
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
