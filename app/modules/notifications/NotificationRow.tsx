import {useEffect, useState} from 'react';
import {type AccessibilityActionEvent, StyleSheet, View} from 'react-native';
import {Avatar} from '#/app/components/ui/avatars';
import {Logo} from '#/app/components/ui/icon';
import {SwipeRow} from '#/app/components/ui/swipeRow';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {LinkOpener} from '#/app/services/links';
import {NavigationService} from '#/app/services/navigation';
import {useReadableDate} from '#/app/services/readableDate';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextDetail, TextPart} from '#/app/theme/typography';
import type {Notification} from '#/sdk/members/types';
import {getEvent} from '#/sdk/timelines/selectors';
import {read, type Target} from './kinds';
import {PICTURE, SubjectPicture} from './SubjectPicture';

interface NotificationRowProps {
  notification: Notification;
  /** Of its section. */
  isLast: boolean;
  onPress: (id: number) => void;
  /** It was swiped away. */
  onHide: (id: number) => void;
  /** Its place has closed. */
  onGone: (id: number) => void;
}

export function NotificationRow({notification, isLast, onPress, onHide, onGone}: NotificationRowProps) {
  const {id, date} = notification;
  const time = useReadableDate(date);
  const [isLost, setIsLost] = useState(false);
  const {words, opens, isInert, member, subject} = read(notification, useEventOf(notification));
  const sentence = words.join('');
  const hide = getString('Notifications.swipe.hide');
  function press() {
    onPress(id);
    if (opens) open(opens);
  }
  // Whoever left has stars for a name.
  const author = member?.login.startsWith('*') ? undefined : member;
  const visit =
    author && (() => NavigationService.push('MemberPage', {userId: author.id, title: author.login}));
  function act({nativeEvent}: AccessibilityActionEvent) {
    if (nativeEvent.actionName === 'visit') return visit?.();
    onHide(id);
    onGone(id);
  }
  return (
    <>
      <SwipeRow title={hide} onSwiped={() => onHide(id)} onGone={() => onGone(id)}>
        <View style={[styles.row, isLast && styles.last]}>
          <View aria-hidden>
            {member ? (
              <Avatar friend={member} size={PICTURE} onPress={visit} />
            ) : (
              <View style={styles.sender}>
                <Logo size={20} />
              </View>
            )}
          </View>
          <OpacityTouchable
            label={`${sentence} ${time}`}
            disabled={isInert}
            onPress={press}
            // Screen readers stop here alone.
            accessibilityActions={[
              {name: 'hide', label: hide},
              ...(author ? [{name: 'visit', label: author.login}] : []),
            ]}
            onAccessibilityAction={act}
            style={styles.texts}
          >
            <TextBody>
              {words.map((piece, index) =>
                index % 2 === 0 ? (
                  piece
                ) : (
                  // biome-ignore lint/suspicious/noArrayIndexKey: the sentence never changes its order
                  <TextPart key={index} color={Colors.lightText}>
                    {piece}
                  </TextPart>
                ),
              )}
            </TextBody>
            <TextDetail>{time}</TextDetail>
          </OpacityTouchable>
          {subject && !isLost && (
            <OpacityTouchable
              label={sentence}
              aria-hidden
              disabled={isInert}
              onPress={subject.opens ? () => open(subject.opens) : press}
            >
              <SubjectPicture {...subject} onFail={() => setIsLost(true)} />
            </OpacityTouchable>
          )}
        </View>
      </SwipeRow>
      {!isLast && <View style={styles.line} />}
    </>
  );
}

function open(target: Target | undefined) {
  if (!target || typeof target === 'string') return void LinkOpener.openURL(target);
  // A tab isn't a card to lay over this page.
  if (target[0] === 'ProfilePage') NavigationService.navigate(target[0]);
  else NavigationService.open(target);
}

/** What a comment is about may have to be loaded. */
function useEventOf({payload}: Notification) {
  const eventId = payload?.type === 'event' ? payload.type_id : undefined;
  const event = useSelector(state => getEvent(state, {eventId}));
  const isMissing = !event;
  useEffect(() => {
    if (eventId && isMissing) void handle('timelines').doFetchEvent({eventId});
  }, [eventId, isMissing]);
  return event;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: MARGIN,
    minHeight: 56,
    paddingHorizontal: MARGIN,
    backgroundColor: Colors.darkBackground,
  },
  last: {paddingBottom: MARGIN / 2},
  texts: {flex: 1, gap: 4, paddingVertical: MARGIN / 2},
  line: {height: 1, marginHorizontal: MARGIN, backgroundColor: Colors.darkGrey},
  sender: {
    width: PICTURE + 2,
    height: PICTURE + 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.darkGrey,
  },
});
