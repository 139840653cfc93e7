import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {Sheet} from '#/app/components/ui/sheet';
import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {NoteStars} from './NoteStars';

interface NoteDialogProps {
  isOpen: boolean;
  /** What is rated: "Rate this show". */
  title: string;
  /** The member's present note. */
  note?: number;
  /** Gets 1 to 5. The dialog has closed itself. */
  onNote: (note: number) => void;
  onClose: () => void;
}

/** Asks for one to five stars. The owner sends them. */
export const NoteDialog = ({isOpen, title, onClose, ...stars}: NoteDialogProps) => (
  <Sheet isOpen={isOpen} label={title} onClose={onClose}>
    <Sheet.Header title={title} />
    <Stars onClose={onClose} {...stars} />
  </Sheet>
);

function Stars({note = 0, onNote, onClose}: Omit<NoteDialogProps, 'isOpen' | 'title'>) {
  const [chosen, setChosen] = useState(note);
  function rate() {
    onClose();
    if (chosen > 0) onNote(chosen);
  }
  return (
    <View style={styles.content}>
      <NoteStars note={chosen} onPress={setChosen} />
      <ButtonStandard
        title={getString('Modal.episode.rating.option1')}
        backgroundColor={Colors.darkNavBar}
        height={44}
        disabled={chosen === 0}
        onPress={rate}
      />
    </View>
  );
}

const styles = StyleSheet.create({content: {gap: 1.5 * MARGIN, padding: MARGIN}});
