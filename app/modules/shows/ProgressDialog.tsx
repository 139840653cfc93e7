/*
 * Asks for a member's progress in a sheet and hands the answer to `markProgress`. `Question` holds
 * two things: how far the member is, set by `ProgressSliders`, and the season they began with, set
 * by a slider that appears on iOS for shows of more than one season. The season they began with is
 * limited by the progress before it is shown or sent.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {Sheet} from '#/app/components/ui/sheet';
import {getString, Words} from '#/app/i18n';
import {platformKind} from '#/app/platform/kind';
import {twoDigits} from '#/app/services/format';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import type {Show} from '#/sdk/shows/types';
import {markProgress} from './marking';
import {NamedSlider, ProgressSliders} from './ProgressSliders';
import {type Progress, seasonsOf} from './watched';

interface ProgressDialogProps {
  show: Show;
  isOpen: boolean;
  onClose: () => void;
}

/**
 * Asks how far the member is with a show and, on iOS, with which season they began. Then it marks the show as watched.
 */
export function ProgressDialog({isOpen, onClose, ...question}: ProgressDialogProps) {
  const title = getString('Onboarding.progress.title');
  return (
    <Sheet isOpen={isOpen} label={title} onClose={onClose}>
      <Sheet.Header title={title} />
      <Question onClose={onClose} {...question} />
    </Sheet>
  );
}

function Question({show, onClose}: Omit<ProgressDialogProps, 'isOpen'>) {
  // Season 0 and episode 0 mean that nothing has been watched yet.
  const [progress, setProgress] = useState<Progress>({season: 0, episode: 0});
  const [begun, setBegun] = useState(1);
  const last = progress.season;
  // `begun` itself isn't lowered. With `begun` at 3, going back to season 2 gives 2, and going on
  // to season 4 gives 3 again.
  const first = Math.min(begun, last);
  // From 1 to 3 this gives `01` and `03`. Equal seasons become one, and season 0 is dropped, which
  // leaves a name whose trailing space is trimmed below.
  const seasons = [...new Set([first, last])].filter(Boolean).map(twoDigits);
  const range = `${getString('Onboarding.episodes.season')} ${seasons.join(` ${getString('Modal.episode.rating.to')} `)}`;
  // Closes at once and leaves the marking to run on. Where the last slider isn't shown, `begun`
  // stays 1, so `first` is 1, or 0 without progress.
  function confirm() {
    onClose();
    void markProgress(show, progress, first);
  }
  // Below season 2 there is no choice of a beginning. The slider then keeps a range from 1 to 2,
  // so that its ends differ, but is pale and disabled.
  return (
    <View style={styles.content}>
      <View style={styles.sliders}>
        <ProgressSliders show={show} progress={progress} onChange={setProgress} />
      </View>
      {platformKind === 'ios' && seasonsOf(show) > 1 && (
        <NamedSlider
          name={range.trim()}
          isPale={last < 2}
          value={Math.max(1, first)}
          min={1}
          max={Math.max(2, last)}
          onChange={setBegun}
          disabled={last < 2}
        />
      )}
      <ButtonStandard
        title={getString(Words.confirm)}
        backgroundColor={Colors.darkNavBar}
        height={44}
        onPress={confirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {gap: 1.5 * MARGIN, padding: MARGIN},
  sliders: {flexDirection: 'row', minHeight: 150},
});
