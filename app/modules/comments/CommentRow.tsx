import {LinearGradient} from 'expo-linear-gradient';
import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Avatar} from '#/app/components/ui/avatars';
import {Stars} from '#/app/components/ui/stars';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {showAlert} from '#/app/platform/alert';
import {platformKind} from '#/app/platform/kind';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {counted, isEmoji, labelOf} from '#/app/services/format';
import {usePush} from '#/app/services/navigation';
import {useReadableDate} from '#/app/services/readableDate';
import {useMyId, useSelector} from '#/app/store';
import {attempt} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextPart} from '#/app/theme/typography';
import type {Comment} from '#/sdk/comments/types';
import {getUser} from '#/sdk/members/selectors';
import {alertRefusal} from '../settings/alerts';
import {CommentText} from './CommentText';
import {answerMember, dropEdit, editComment, type Field, useSentDraft} from './drafts';
import {reportComment} from './report';
import {useVisit} from './useVisit';

interface CommentRowProps {
  comment: Comment;
  /** Where the member changes it, or answers. */
  field: Field;
  /** In a list of comments: opens it with its answers. */
  onOpen?: () => void;
  /** Under something in a timeline: long texts are folded, and answers stand in the same line of comments. */
  isShort?: boolean;
  /** It can't be answered any more. */
  isClosed?: boolean;
  hidesSpoiler?: boolean;
}

/** A comment, and what the member can do with it. */
export function CommentRow({
  comment,
  field,
  onOpen,
  isShort = false,
  isClosed,
  hidesSpoiler,
}: CommentRowProps) {
  const {id, user_id, login, text, date, replies, user_note = 0} = comment;
  const time = useReadableDate(date);
  const [isRemoved, setIsRemoved] = useState(false);
  const myId = useMyId();
  const push = usePush();
  const hasAnswers = replies > 0 && onOpen !== undefined;

  function answer() {
    if (myId === null) push('WelcomePage', {modal: true});
    else answerMember(field, login);
  }
  function edit() {
    if (onOpen) {
      editComment(field, comment);
      onOpen();
    } else confirm('edit', () => editComment(field, comment));
  }
  async function remove() {
    setIsRemoved(true);
    const {answer, refusal} = await attempt('comments').doRemoveComment({commentId: id});
    if (answer) return dropEdit(field, comment);
    setIsRemoved(false);
    alertRefusal(refusal, 'Caption.change.refused');
  }

  if (isRemoved) return null;
  return (
    <Frame
      id={user_id}
      login={login}
      text={text}
      isShort={isShort}
      hidesSpoiler={hidesSpoiler}
      onPress={onOpen}
    >
      {(hasAnswers || ((onOpen || isShort) && !isClosed)) && (
        <Action
          title={hasAnswers ? counted('Comments.answer.count', replies) : getString('Feed.answer.comment')}
          of={login}
          isMain
          onPress={onOpen ?? answer}
        />
      )}
      <TextDetail>{time}</TextDetail>
      {user_note > 0 && !isShort && (
        <Stars rating={user_note} size={10} color={user_id === myId ? Colors.navBar : undefined} />
      )}
      {user_id === myId ? (
        <>
          <Action title={getString('Feed.edit.comment')} of={login} onPress={edit} />
          <Action
            title={getString('Feed.remove.comment')}
            of={login}
            onPress={() => confirm('remove', remove)}
          />
        </>
      ) : (
        <Action
          title={labelOf(getString('Modal.profile.report.title'))}
          of={login}
          onPress={() => reportComment(id)}
        />
      )}
    </Frame>
  );
}

/** What the member has just written, until the service has it. */
export function SentComment({field}: {field: Field}) {
  const draft = useSentDraft(field);
  const me = useSelector(state => getUser(state));
  if (!draft || !me) return null;
  return (
    <View style={styles.sent}>
      <Frame id={me.id} login={me.login} text={draft.text} hidesSpoiler={false}>
        <TextDetail>{getString('Date.now')}</TextDetail>
      </Frame>
    </View>
  );
}

interface FrameProps {
  /** Of the author. */
  id: number;
  login: string;
  text: string;
  isShort?: boolean;
  hidesSpoiler?: boolean;
  onPress?: () => void;
  /** Stands below the text. */
  children: ReactNode;
}

function Frame({id, login, children, ...text}: FrameProps) {
  const visit = useVisit();
  const isAdmin = DeviceConfig.getIsAdmin(id);
  // iPhones would cut the upper edge of an emoji.
  const hasTallLines = platformKind === 'ios' && isEmoji(text.text) !== null;
  const avatar = <Avatar friend={{id, login}} size={AVATAR} onPress={visit && (() => visit(login, id))} />;
  const author = (
    <TextPart
      font="medium"
      color={isAdmin ? Colors.adminText : Colors.lightText}
      role="link"
      onPress={visit && (() => visit(login, id))}
    >
      {login}
    </TextPart>
  );
  return (
    <View style={styles.row}>
      {isAdmin ? (
        <LinearGradient colors={[Colors.lightBlue, Colors.admin]} style={styles.ring}>
          {avatar}
        </LinearGradient>
      ) : (
        avatar
      )}
      <View style={styles.column}>
        <CommentText author={author} hasTallLines={hasTallLines} {...text} />
        <View style={[styles.actions, hasTallLines && styles.lower]}>{children}</View>
      </View>
    </View>
  );
}

interface ActionProps {
  title: string;
  /** Whose comment it is about. */
  of: string;
  /** The others are quieter. */
  isMain?: boolean;
  onPress: () => void;
}

const Action = ({title, of, isMain, onPress}: ActionProps) => (
  <OpacityTouchable label={`${title}: ${of}`} onPress={onPress} hitSlop={hitSlop}>
    <TextDetail font="medium" color={isMain ? Colors.lightText : undefined}>
      {title}
    </TextDetail>
  </OpacityTouchable>
);

/** Asks before a comment is changed or removed. */
const confirm = (what: 'edit' | 'remove', onPress: () => void) =>
  showAlert({
    title: getString(`Modal.${what}.comment.title`),
    message: getString(`Modal.${what}.comment.message`),
    buttons: [
      {text: getString('Modal.no.action'), style: 'cancel'},
      {text: getString('Modal.yes.action'), style: what === 'remove' ? 'destructive' : 'default', onPress},
    ],
  });

const AVATAR = 30;
const hitSlop = {top: 8, bottom: 14, left: 7, right: 7};

const styles = StyleSheet.create({
  // The gap to the next one is part of the row, and goes with it.
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: 10, paddingBottom: 16},
  ring: {margin: -2, padding: 2, borderRadius: Corners.round},
  column: {flex: 1, gap: 4},
  actions: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 14, rowGap: 6},
  lower: {marginTop: 3},
  sent: {opacity: 0.5},
});
