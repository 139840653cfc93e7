import {useState} from 'react';
import {StyleSheet, TextInput, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {FilterRow} from '#/app/components/ui/filterRow';
import {Sheet} from '#/app/components/ui/sheet';
import {getString, Words} from '#/app/i18n';
import {sharePicture} from '#/app/platform/files';
import {getShareImage} from '#/app/services/pictures';
import {sharePage} from '#/app/services/sharePage';
import {useTyped} from '#/app/services/typing';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {useFieldText} from '#/app/theme/typography';
import type {Target} from '#/sdk/comments/targets';
import {publish} from './publish';
import {RatingStars} from './RatingStars';

interface RatingDialogProps {
  isOpen: boolean;
  /** What is rated: "Rate this show". */
  title: string;
  /** The member's present rating. */
  rating?: number;
  /** Makes room for a comment, which joins the rating. */
  comment?: CommentProps;
  /** Gets 1 to 5, or 0 with a comment alone. The dialog has closed itself. `false` says that the service refused. */
  onRate: (rating: number, text?: string) => unknown;
  onClose: () => void;
}

interface CommentProps {
  of: Target;
  /** Names the switch that puts the comment on the title's page too. */
  publishText: string;
  /** The title's page on the web, to share. Of an episode, it is a picture of the member's mark. */
  address?: string;
}

/** Asks for one to five stars. The owner sends them. */
export const RatingDialog = ({isOpen, title, onClose, ...question}: RatingDialogProps) => (
  <Sheet isOpen={isOpen} label={title} onClose={onClose}>
    <Sheet.Scroll>
      <Sheet.Header title={title} />
      <Question onClose={onClose} {...question} />
    </Sheet.Scroll>
  </Sheet>
);

function Question({rating = 0, comment, onRate, onClose}: Omit<RatingDialogProps, 'isOpen' | 'title'>) {
  const fieldText = useFieldText();
  const [chosen, setChosen] = useState(rating);
  const [typed, setTyped] = useState('');
  const [isPublished, setIsPublished] = useState(false);
  const text = typed.trim();
  const isEmpty = chosen === 0 && text === '';
  useTyped(text !== '');

  async function rate() {
    onClose();
    if (isEmpty) return;
    const answer = await onRate(chosen, text || undefined);
    if (comment && text && isPublished && answer !== false) void publish(comment.of, text);
  }
  function share({of: {kind, id}, address}: CommentProps) {
    void rate();
    if (kind !== 'episode') return sharePage(address);
    void sharePicture(getShareImage(id), `${id}.png`).catch(() => undefined);
  }
  return (
    <View style={styles.content}>
      <RatingStars rating={chosen} onPress={setChosen} />
      {comment && (
        <TextInput
          multiline
          aria-label={getString('Feed.comment.input.rating.placeholder')}
          placeholder={getString('Feed.comment.input.rating.placeholder')}
          placeholderTextColor={Colors.greyText}
          value={typed}
          onChangeText={setTyped}
          style={[fieldText, styles.field]}
        />
      )}
      {comment && text !== '' && (
        <FilterRow
          type="switch"
          title={comment.publishText}
          selected={isPublished}
          onPress={() => setIsPublished(!isPublished)}
          isClear
          style={styles.publish}
        />
      )}
      <View style={styles.buttons}>
        <ButtonStandard
          title={getString(text ? Words.confirm : Words.rate)}
          backgroundColor={Colors.darkNavBar}
          height={44}
          disabled={isEmpty}
          onPress={rate}
        />
        {comment && (
          <ButtonStandard title={getString(Words.share)} height={44} onPress={() => share(comment)} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {gap: 1.5 * MARGIN, padding: MARGIN},
  // Its text begins where the others do.
  publish: {marginHorizontal: -MARGIN},
  buttons: {gap: 10},
  field: {
    minHeight: 60,
    maxHeight: 120,
    padding: 12,
    borderRadius: Corners.medium,
    backgroundColor: Colors.tabBar,
    color: Colors.text,
    textAlignVertical: 'top',
  },
});
