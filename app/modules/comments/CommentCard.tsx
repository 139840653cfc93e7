import {StyleSheet, View} from 'react-native';
import {Avatar} from '#/app/components/ui/avatars';
import {Stars} from '#/app/components/ui/stars';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {capitalize} from '#/app/services/format';
import {useReadableDate} from '#/app/services/readableDate';
import {useMyId} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextDetail, TextName} from '#/app/theme/typography';
import type {Comment} from '#/sdk/comments/types';
import {isSpoiler, piecesOf, wordsOf} from './text';
import {useVisit} from './useVisit';

interface CommentCardProps {
  comment: Comment;
  /** Opens it with its replies. A touch on the notice of a spoiler asks to show that too. */
  onOpen?: (hideSpoiler: boolean) => void;
}

/** A comment among several in a row, as high as the longest. */
export function CommentCard({comment, onOpen}: CommentCardProps) {
  const {user_id, login, date, user_note = 0} = comment;
  const time = useReadableDate(date);
  const visit = useVisit();
  const myId = useMyId();
  const isCovered = isSpoiler(comment.text);
  const text = isCovered ? getString('Comment.spoiler.text') : paragraphOf(comment.text);
  return (
    <View style={styles.card}>
      <OpacityTouchable
        label={`${login}: ${text}`}
        disabled={!onOpen}
        onPress={() => onOpen?.(!isCovered)}
        style={styles.box}
      >
        <TextBody numberOfLines={7} color={isCovered ? Colors.greyText : undefined}>
          {text}
        </TextBody>
      </OpacityTouchable>
      <View style={styles.author}>
        <Avatar friend={{id: user_id, login}} size={40} onPress={visit && (() => visit(login, user_id))} />
        <View style={styles.texts}>
          <View style={styles.name}>
            <TextName numberOfLines={1} moreStyle={styles.login}>
              {login}
            </TextName>
            {user_note > 0 && (
              <Stars rating={user_note} color={user_id === myId ? Colors.navBar : undefined} />
            )}
          </View>
          <TextDetail>{capitalize(time)}</TextDetail>
        </View>
      </View>
    </View>
  );
}

const paragraphOf = (text: string) =>
  piecesOf(text.replace(/[\r\n]+/g, ' '))
    .map(wordsOf)
    .join('');

const styles = StyleSheet.create({
  card: {flexGrow: 1, gap: 12},
  box: {
    flexGrow: 1,
    padding: MARGIN,
    borderRadius: Corners.medium,
    backgroundColor: Colors.empty,
    overflow: 'hidden',
  },
  author: {flexDirection: 'row', alignItems: 'center', gap: 12},
  texts: {flex: 1, gap: 2},
  name: {flexDirection: 'row', alignItems: 'center', gap: 8},
  login: {flexShrink: 1},
});
