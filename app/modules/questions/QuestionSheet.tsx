import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Sheet} from '#/app/components/ui/sheet';
import {getString, type TranslationKey} from '#/app/i18n';
import {useEvent} from '#/app/services/events';
import {endQuestion, type Question} from '#/app/services/questions';
import {countUnratedEpisodes, fetchUnratedShows} from '#/app/store/reloads';
import {Colors} from '#/app/theme/colors';
import {ShowProgress} from '../shows/ShowProgress';
import {EpisodeCards} from './cards/EpisodeCards';
import {SeasonCard, ShowCard, ShowCards} from './cards/ShowCards';
import {dismiss, Invitation} from './Invitation';
import {PlatformsPicker} from './PlatformsPicker';

/** When the sheet has slid out. */
const GONE = 260;

/** What a screen reader calls the sheets that don't ask how something was. */
const labels: Partial<Record<Question['kind'], TranslationKey>> = {
  progress: 'Onboarding.progress.title',
  platforms: 'Platforms.reminder.text',
};

/** Asks a question over the screen, and tells the one who asked once it has gone. */
export function QuestionSheet({question}: {question: Question}) {
  const [isOpen, setIsOpen] = useState(true);
  function close(then?: () => void) {
    if (!isOpen) return;
    setIsOpen(false);
    setTimeout(() => {
      endQuestion();
      then?.();
      // The banners tell how many are left.
      if (question.kind === 'episodes') void countUnratedEpisodes();
      if (question.kind === 'shows' && question.isAll) void fetchUnratedShows();
    }, GONE);
  }
  useEvent('pageOpened', () => close());
  const isCard = ['episodes', 'shows', 'show', 'season'].includes(question.kind);
  return (
    <Sheet
      isOpen={isOpen}
      label={getString(labels[question.kind] ?? 'Episodes.rating.modal.title')}
      onClose={() => {
        dismiss(question.kind);
        close();
      }}
      style={isCard && styles.blue}
    >
      <Content question={question} onClose={close} />
    </Sheet>
  );
}

interface ContentProps {
  question: Question;
  onClose: (then?: () => void) => void;
}

function Content({question, onClose}: ContentProps) {
  switch (question.kind) {
    case 'episodes':
      return <EpisodeCards isAll={question.isAll} onClose={onClose} />;
    case 'shows':
      return <ShowCards isAll={question.isAll} onClose={onClose} />;
    case 'show':
      return (
        <View style={styles.alone}>
          <ShowCard show={question.show} />
        </View>
      );
    case 'season':
      return (
        <View style={styles.alone}>
          <SeasonCard show={question.show} season={question.season} />
        </View>
      );
    case 'progress':
      return <ShowProgress showId={question.show.id} onShown={question.onShown} onClose={onClose} />;
    case 'platforms':
      return <PlatformsPicker onClose={onClose} />;
    default:
      return <Invitation to={question.kind} onClose={onClose} />;
  }
}

const styles = StyleSheet.create({
  blue: {backgroundColor: Colors.darkNavBar},
  alone: {alignItems: 'center'},
});
