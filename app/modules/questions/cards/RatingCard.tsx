import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, TextInput, View} from 'react-native';
import Animated, {Extrapolation, interpolate, useAnimatedStyle} from 'react-native-reanimated';
import {SwitchControl} from '#/app/components/ui/filterRow';
import {ImageSeasonPoster, ImageShowBanner, ImageShowPoster} from '#/app/components/ui/picture';
import {useSheetFrame} from '#/app/components/ui/sheet';
import {showToast} from '#/app/components/ui/toast';
import {IconButton, OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {useKeyboardHeight} from '#/app/platform/keyboard';
import {useDraft, type Written} from '#/app/services/drafts';
import {events} from '#/app/services/events';
import {useTyped} from '#/app/services/typing';
import {Colors, fade} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {Corners, floating} from '#/app/theme/surfaces';
import {TextBody, TextDetail, TextName, useFieldText} from '#/app/theme/typography';
import type {Target} from '#/sdk/comments/targets';
import type {Deed} from '#/sdk/timelines/types';
import {newestKnown, sendOnce} from '../../comments/drafts';
import {publish} from '../../ratings/publish';
import {RatingStars} from '../../ratings/RatingStars';
import {useCardState} from './Cards';

export interface CardDraft<T extends object = object> extends Written {
  note: number;
  isPublished: boolean;
  /** Once the comment was sent: the newest one known before. */
  sentAfter?: number;
  /** What the card is about. Once it is rated, the service doesn't ask about it again. */
  about?: T;
}
const EMPTY: CardDraft = {text: '', note: 0, isPublished: false};

interface RatingCardProps {
  /** Where the comment is kept until it is sent: "show 12". */
  draft: string;
  about?: object;
  /** Of the card. */
  width: number;
  height: number;
  show: {id: number; title: string};
  /** Shows its poster instead of the show's. */
  season?: number;
  question?: string;
  /** What is rated, if it isn't the whole show. */
  subject?: string;
  detail?: string;
  /** Resolves with whether the service took it. */
  onRate: (note: number) => Promise<boolean>;
  /** What the comment joins. */
  commentOn: Target | Deed;
  /** Where the comment stands as well if the member wishes. `text` names the switch for that. */
  page?: {of: Target; text: string};
  onPoster?: () => void;
}

/** A card with five stars that count at once, and room for a word to the friends. Stands whole above the keyboard. */
export function RatingCard({
  width,
  height,
  show,
  season,
  question,
  subject,
  detail,
  ...props
}: RatingCardProps) {
  const window = useWindow();
  const keyboard = useKeyboardHeight();
  const frame = useSheetFrame();
  const shrinking = useAnimatedStyle(() => ({
    height: keyboard.get() > 0 ? Math.min(height, window.height - keyboard.get() - frame) : height,
  }));
  return (
    <Animated.View style={[styles.card, {width}, shrinking]}>
      <View style={StyleSheet.absoluteFill} aria-hidden>
        <ImageShowBanner id={show.id} width={width} height={height} blurRadius={20} />
        <LinearGradient {...day} style={StyleSheet.absoluteFill} />
      </View>
      {question && (
        <TextName font="medium" color={Colors.ink} textAlign="center">
          {question}
        </TextName>
      )}
      <Poster show={show} season={season} height={Math.min(162, 0.3 * height)} onPress={props.onPoster} />
      <View style={styles.texts}>
        <TextName font="bold" color={Colors.ink} textAlign="center" numberOfLines={2}>
          {show.title}
        </TextName>
        {subject && (
          <TextBody color={Colors.ink} textAlign="center" numberOfLines={2}>
            {subject}
          </TextBody>
        )}
        {detail ? <TextDetail color={Colors.greyInk}>{detail}</TextDetail> : null}
      </View>
      <Stars {...props} />
      <Comment {...props} />
    </Animated.View>
  );
}

interface PosterProps extends Pick<RatingCardProps, 'show' | 'season' | 'height'> {
  onPress?: () => void;
}

/** Gives way to the keyboard, and to long or large texts. */
function Poster({show, season, height, onPress}: PosterProps) {
  const keyboard = useKeyboardHeight();
  const shrinking = useAnimatedStyle(() => ({
    height: interpolate(keyboard.get(), [0, 250], [height, 0], Extrapolation.CLAMP),
    marginBottom: interpolate(keyboard.get(), [0, 250], [0, -MARGIN], Extrapolation.CLAMP),
    opacity: interpolate(keyboard.get(), [0, 150], [1, 0], Extrapolation.CLAMP),
  }));
  const place = {width: height / 1.5, height, id: show.id, title: show.title, style: styles.picture};
  return (
    <Animated.View style={[styles.poster, shrinking]}>
      <OpacityTouchable label={show.title} disabled={!onPress} onPress={onPress} style={styles.whole}>
        {season === undefined ? (
          <ImageShowPoster {...place} />
        ) : (
          <ImageSeasonPoster {...place} season={season} fallback={<ImageShowPoster {...place} />} />
        )}
      </OpacityTouchable>
    </Animated.View>
  );
}

function Stars({draft, onRate}: Pick<RatingCardProps, 'draft' | 'onRate'>) {
  const [{note: given}, change] = useDraft(draft, EMPTY);
  async function rate(rating: number) {
    if (!(await onRate(rating))) return false;
    // Above the card, of which it would cover something elsewhere.
    showToast({text: getString(given ? 'Unrated.note.updated' : 'Unrated.note.sent'), position: 'top'});
    change({note: rating});
  }
  return <RatingStars rating={given} onPress={rate} />;
}

type CommentProps = Pick<RatingCardProps, 'draft' | 'about' | 'commentOn' | 'page'>;

/** A sent comment is locked. One that couldn't be sent stays, to be sent again, also when the card comes back later. */
function Comment({draft, about, commentOn, page}: CommentProps) {
  const fieldText = useFieldText();
  const [{text, isPublished, sentAfter}, change] = useDraft(draft, EMPTY);
  const [state, setState] = useCardState<'writing' | 'sending' | 'sent'>('state', 'writing');
  const isSent = state === 'sent';
  useTyped(text !== '' && !isSent);
  async function send() {
    setState('sending');
    change({sentAfter: sentAfter ?? newestKnown()});
    const said = text.trim();
    if (!(await sendOnce(commentOn, said, sentAfter))) {
      setState('writing');
      const [title, message] = [
        getString('Modal.error.oups.title'),
        getString('Modal.error.comment.message'),
      ];
      return showAlert({title, message, buttons: [{text: getString('Modal.ok.action')}]});
    }
    // The friends have it, whatever becomes of it on the page.
    setState('sent');
    change({text: '', isPublished: false, sentAfter: undefined});
    const isThere = !page || !isPublished || (await publish(page.of, said));
    // Not after an apology.
    if (isThere) {
      showToast({type: 'check', duration: 1000, position: 'center', text: getString('Unrated.comment.sent')});
    }
    events.emit('refreshFeedEvent');
  }
  const placeholder = getString(isSent ? 'Unrated.comment.sent' : 'Feed.comment.input.placeholder');
  const canSend = state === 'writing' && text.trim() !== '';
  return (
    <View style={styles.comment}>
      <View style={styles.row}>
        <TextInput
          multiline
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor={Colors.greyInk}
          value={text}
          onChangeText={next => change({text: next, about})}
          editable={state === 'writing'}
          style={[fieldText, styles.field]}
        />
        <IconButton
          icon="send"
          label={getString('Comment.send.action')}
          color={Colors.darkNavBar}
          disabled={!canSend}
          onPress={() => void send()}
        />
      </View>
      {page && (
        // Keeps its place while hidden, so that the first letter moves nothing.
        <View aria-hidden={text === ''} style={[styles.row, text === '' && styles.hidden]}>
          <TextDetail color={Colors.ink} moreStyle={styles.publish}>
            {page.text}
          </TextDetail>
          <SwitchControl
            label={page.text}
            checked={isPublished}
            onPress={next => change({isPublished: next})}
          />
        </View>
      )}
    </View>
  );
}

const day = {
  colors: [fade(Colors.day, 0.3), fade(Colors.day, 0.85), Colors.deepDay] as const,
  locations: [0, 0.45, 1] as const,
};

const styles = StyleSheet.create({
  card: {
    ...floating,
    alignItems: 'center',
    justifyContent: 'center',
    gap: MARGIN,
    padding: MARGIN,
    borderRadius: Corners.large,
    backgroundColor: Colors.day,
    overflow: 'hidden',
  },
  // Before the texts do.
  poster: {flexShrink: 100, aspectRatio: 2 / 3},
  whole: {flex: 1},
  picture: {width: '100%', height: '100%', borderRadius: Corners.medium},
  texts: {flexShrink: 1, alignItems: 'center', gap: 4, overflow: 'hidden'},
  comment: {alignSelf: 'stretch', gap: 8},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  field: {
    flex: 1,
    minHeight: 44,
    maxHeight: 100,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: Corners.medium,
    backgroundColor: Colors.white,
    color: Colors.ink,
  },
  publish: {flex: 1},
  hidden: {opacity: 0, pointerEvents: 'none'},
});
