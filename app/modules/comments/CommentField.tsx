import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {StyleSheet, TextInput, View} from 'react-native';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {Icon} from '#/app/components/ui/icon';
import {FieldFoot} from '#/app/components/ui/keyboard';
import {useOnChange} from '#/app/components/ui/onChange';
import {ImageMember} from '#/app/components/ui/picture';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {IconButton, OpacityTouchable} from '#/app/components/ui/touchable';
import {getString, Words} from '#/app/i18n';
import {useMyId, useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextDetail, TextPart, useFieldText} from '#/app/theme/typography';
import {
  canSend,
  changeDraft,
  endSent,
  type Field,
  getArrived,
  leaveDraft,
  leaveField,
  sendDraft,
  useFieldDraft,
} from './drafts';
import {spoilerHint} from './text';

interface CommentFieldProps {
  field: Field;
  /** Offers a thumbs-up while nothing is written. */
  canLike?: boolean;
  /** Nobody can write anything new. Members can still change what they wrote. */
  isClosed?: boolean;
}

/** The member's own comment: a new one, or one that is changed. Nobody else sees the field. */
export function CommentField({field, canLike = false, isClosed}: CommentFieldProps) {
  const draft = useFieldDraft(field);
  const {text, isSpoiler, edited, isSending = false, isCalled = false} = draft;
  const [isFocused, setIsFocused] = useState(false);
  const [openedAt] = useState(() => Date.now());
  const input = useRef<TextInput>(null);
  const fieldText = useFieldText();
  const myId = useMyId();

  // What is read in the list needn't be sent again.
  const hasArrived = useSelector(state => !isSending && getArrived(state, field, draft) !== undefined);
  useOnChange(hasArrived, () => hasArrived && endSent(field));

  /** Where to go on writing. A browser would begin before the text. */
  const [caret, setCaret] = useState<number>();
  const focus = useEffectEvent(() => {
    changeDraft(field, {isCalled: false});
    setCaret(text.length);
    input.current?.focus();
  });
  useEffect(() => {
    if (!isCalled) return;
    // After the transition of the screen.
    const timer = setTimeout(focus, openedAt + 400 - Date.now());
    return () => clearTimeout(timer);
  }, [isCalled, openedAt]);

  function blur() {
    setIsFocused(false);
    leaveField(field);
  }
  function send() {
    input.current?.blur();
    void sendDraft(field);
  }
  function like() {
    HapticsHelper.runHapticImpact();
    changeDraft(field, {text: '👍'});
    void sendDraft(field);
  }

  if (isClosed && !edited) {
    return <TextBody color={Colors.searchBar}>{getString('Comments.closed')}</TextBody>;
  }
  if (myId === null) return null;
  const placeholder = getString(placeholderOf(field, Boolean(edited)));
  const isLike = canLike && text === '' && !isFocused && !edited;
  return (
    <View testID="CommentField">
      <View style={styles.row}>
        {edited ? (
          <IconButton
            icon="cross"
            size={20}
            label={getString('ActionSheet.cancel.action')}
            disabled={isSending}
            onPress={() => leaveDraft(field)}
            style={[styles.start, styles.cancel]}
          />
        ) : (
          <ImageMember id={myId} width={AVATAR} height={AVATAR} style={[styles.start, styles.avatar]} />
        )}
        <View style={[styles.box, isSpoiler && styles.covered]}>
          <TextInput
            ref={input}
            multiline
            aria-label={placeholder}
            placeholder={placeholder}
            placeholderTextColor={isSpoiler ? Colors.searchBar : Colors.greyText}
            // A new comment stands among the others while it is sent.
            value={isSending && !edited ? '' : text}
            editable={!isSending}
            onChangeText={next => changeDraft(field, {text: next})}
            selection={caret === undefined ? undefined : {start: caret, end: caret}}
            onSelectionChange={() => setCaret(undefined)}
            onFocus={() => setIsFocused(true)}
            onBlur={blur}
            selectionColor={Colors.white}
            keyboardAppearance="dark"
            style={[fieldText, styles.input]}
          />
          {isSending ? (
            <View style={styles.button}>
              <ActivitySpinner />
            </View>
          ) : isLike ? (
            <IconButton countsOnce icon="thumbUp" size={20} label="👍" onPress={like} style={styles.button} />
          ) : (
            <IconButton
              // The keyboard goes, and the list comes down to where the button was.
              countsOnce
              icon="send"
              size={20}
              label={getString('Comment.send.action')}
              disabled={!canSend(draft)}
              onPress={send}
              style={styles.button}
            />
          )}
        </View>
      </View>
      {(isFocused || text !== '') && !isSending && (
        <FieldFoot>
          <SpoilerSwitch isOn={isSpoiler} onPress={() => changeDraft(field, {isSpoiler: !isSpoiler})} />
        </FieldFoot>
      )}
    </View>
  );
}

function placeholderOf({inReplyTo}: Field, isEdit: boolean) {
  if (isEdit) return 'Comment.edit.input.placeholder';
  return inReplyTo ? 'Comment.answer.input.placeholder' : 'Feed.comment.input.placeholder';
}

/** Covers the whole text. */
function SpoilerSwitch({isOn, onPress}: {isOn: boolean; onPress: () => void}) {
  const label = spoilerHint(isOn);
  return (
    <OpacityTouchable
      label={label}
      accessibilityRole="switch"
      aria-checked={isOn}
      onPress={onPress}
      hitSlop={6}
      style={styles.spoiler}
    >
      <Icon name="eyeOff" size={18} color={isOn ? Colors.lightText : Colors.greyText} />
      <TextDetail color={isOn ? Colors.text : undefined} moreStyle={styles.hint}>
        {isOn ? (
          label
        ) : (
          <>
            {getString('Comment.spoiler.text.button')}
            <TextPart style={styles.here}>{getString(Words.here)}</TextPart>.
          </>
        )}
      </TextDetail>
    </OpacityTouchable>
  );
}

const AVATAR = 32;
const HEIGHT = 38;

/** In a browser, fields don't grow by themselves. */
const growing = {fieldSizing: 'content'} as object;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-end', gap: 10},
  start: {width: AVATAR, height: AVATAR, marginBottom: (HEIGHT - AVATAR) / 2, borderRadius: Corners.round},
  avatar: {backgroundColor: Colors.darkGrey},
  cancel: {alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.raised},
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: HEIGHT,
    borderRadius: HEIGHT / 2,
    backgroundColor: Colors.raised,
  },
  covered: {backgroundColor: Colors.darkNavBar},
  input: {
    ...growing,
    flex: 1,
    minWidth: 0,
    maxHeight: 120,
    paddingLeft: 14,
    paddingTop: 9,
    paddingBottom: 9,
    color: Colors.text,
  },
  button: {width: 44, height: HEIGHT, alignItems: 'center', justifyContent: 'center'},
  spoiler: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 8,
    paddingLeft: 7,
    paddingRight: 8,
  },
  hint: {flex: 1},
  here: {textDecorationLine: 'underline'},
});
