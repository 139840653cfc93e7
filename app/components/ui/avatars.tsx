import {StyleSheet, View} from 'react-native';
import {getString} from '#/app/i18n';
import {useOpen} from '#/app/services/navigation';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextSmall} from '#/app/theme/typography';
import type {Friend} from '#/sdk/shows/types';
import {ImageMember} from './picture';
import {OpacityTouchable} from './touchable';

const AVATAR_SIZE = 27;
export const SMALL_AVATAR_SIZE = 22;
const OVERLAP = 10;
const GAP = 4;

interface AvatarsProps {
  friends: readonly Friend[];
  size?: number;
  /** How wide the whole may be. */
  room?: number;
  /** Opens the list of all, for a touch on the number of the others. */
  onMore?: () => void;
}

/** The first three of some friends, or fewer where there is no room, and how many more there are. */
export function Avatars({
  friends,
  size = AVATAR_SIZE,
  room = Number.POSITIVE_INFINITY,
  onMore,
}: AvatarsProps) {
  const open = useOpen();
  if (friends.length === 0) return null;
  const circle = size + 2;
  const fits = (count: number) =>
    circle + (count - 1) * (circle - OVERLAP) + (count < friends.length ? GAP + circle : 0) <= room;
  const shown = [3, 2, 1].find(count => count <= friends.length && fits(count)) ?? 0;
  const more = friends.length - shown;
  return (
    <View style={styles.row}>
      {friends.slice(0, shown).map((friend, index) => (
        <View key={friend.id} style={index > 0 && styles.overlapping}>
          <Avatar
            friend={friend}
            size={size}
            onPress={open && (() => open('MemberPage', {userId: friend.id, title: friend.login}))}
          />
        </View>
      ))}
      {more > 0 && (
        <OpacityTouchable
          label={onMore ? getString('See.more') : `+${more}`}
          disabled={!onMore}
          accessibilityRole={onMore ? 'button' : 'text'}
          onPress={onMore}
          hitSlop={{top: 9, bottom: 9}}
          style={[styles.round, styles.more, {width: circle, height: circle}]}
        >
          <TextSmall font="bold" noResize>
            {`+${more}`}
          </TextSmall>
        </OpacityTouchable>
      )}
    </View>
  );
}

export const Avatar = ({
  friend: {id, login},
  size = AVATAR_SIZE,
  onPress,
}: {
  friend: Friend;
  size?: number;
  onPress?: () => void;
}) => (
  <OpacityTouchable
    label={login}
    disabled={!onPress}
    onPress={onPress}
    activeOpacity={0.75}
    hitSlop={{top: 9, bottom: 9}}
    style={[styles.round, {width: size + 2, height: size + 2}]}
  >
    <TextDetail color={Colors.text} noResize>
      {login.charAt(0).toUpperCase()}
    </TextDetail>
    <ImageMember id={id} width={size} height={size} style={styles.picture} />
  </OpacityTouchable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  overlapping: {marginLeft: -OVERLAP},
  round: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    borderWidth: 1,
    borderColor: Colors.tabBar,
    backgroundColor: Colors.darkGrey,
  },
  picture: {position: 'absolute', borderRadius: Corners.round, backgroundColor: 'transparent'},
  more: {marginLeft: GAP},
});
