import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, View} from 'react-native';
import {Avatar} from '#/app/components/ui/avatars';
import {Stars} from '#/app/components/ui/stars';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {usePush} from '#/app/services/navigation';
import {useReadableDate} from '#/app/services/readableDate';
import {useMyId} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextDetail, TextPart} from '#/app/theme/typography';
import type {Subject} from '#/sdk/timelines/subjects';
import type {TimelineEvent} from '#/sdk/timelines/types';
import {useVisit} from '../../comments/useVisit';
import {sentenceOf} from './sentence';

interface EventHeaderProps {
  event: TimelineEvent;
  subject?: Subject;
  /** Its page is open already. */
  isSingle: boolean;
  onOpen: () => void;
}

const AVATAR = 36;

/** Who did what, what they thought of it, and when. */
export function EventHeader({event, subject, isSingle, onOpen}: EventHeaderProps) {
  const {id, user, user_id, date} = event;
  const push = usePush();
  const isOwn = useMyId() === user_id;
  const visit = useVisit();
  const time = useReadableDate(date);
  const {action, word, closing, rating} = sentenceOf(event, subject);
  const isAdmin = DeviceConfig.getIsAdmin(user_id);
  const texts = (
    <>
      <TextBody>
        <TextPart
          font="semibold"
          color={isAdmin ? Colors.adminText : Colors.lightText}
          onPress={visit && (() => visit(user, user_id))}
        >
          {user}
        </TextPart>
        {action}
        <TextPart font="semibold" color={Colors.lightText} onPress={onOpen}>
          {word}
        </TextPart>
        {closing}
        {rating && (
          <>
            {rating.before}
            <View style={styles.stars}>
              <Stars rating={rating.stars} color={isOwn ? Colors.navBar : undefined} />
            </View>
            {rating.after}
          </>
        )}
      </TextBody>
      <TextDetail>{time}</TextDetail>
    </>
  );
  return (
    <View style={styles.header}>
      <View style={styles.avatar}>
        {isAdmin && <LinearGradient colors={ring} style={styles.ring} />}
        <Avatar
          friend={{id: user_id, login: user}}
          size={AVATAR}
          onPress={visit && (() => visit(user, user_id))}
        />
      </View>
      {isSingle ? (
        <View style={styles.texts}>{texts}</View>
      ) : (
        <OpacityTouchable
          label={[user, action, word, closing, rating?.before, rating?.after.trimStart(), ' ', time].join('')}
          onPress={() => push('TimelineSinglePage', {eventId: id})}
          style={styles.texts}
        >
          {texts}
        </OpacityTouchable>
      )}
    </View>
  );
}

const ring = [Colors.lightBlue, Colors.admin] as const;

const styles = StyleSheet.create({
  header: {flexDirection: 'row', gap: 12},
  avatar: {alignSelf: 'flex-start'},
  ring: {position: 'absolute', inset: -2, borderRadius: Corners.round},
  texts: {flex: 1, gap: 2},
  // A text needs the size of what stands in it.
  stars: {width: 66, height: 12},
});
