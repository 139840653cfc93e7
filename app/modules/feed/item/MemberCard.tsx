import {StyleSheet, View} from 'react-native';
import {ImageMember, ThumborImage} from '#/app/components/ui/picture';
import {getString} from '#/app/i18n';
import {readableNumber} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextName} from '#/app/theme/typography';
import {getMember} from '#/sdk/members/selectors';
import {Card, useCardWidth} from './Card';
import {MEMBER_BANNER} from './cardHeight';

const AVATAR = 64;

interface MemberCardProps {
  id: number;
  isSingle: boolean;
  onPress: () => void;
}

export function MemberCard({id, isSingle, onPress}: MemberCardProps) {
  const {
    login = '',
    profile_banner,
    avatar,
    xp,
  } = useSelector(state => getMember(state, {memberId: id})) ?? {};
  const width = useCardWidth(isSingle);
  return (
    <Card label={login} onPress={onPress}>
      <ThumborImage
        source={profile_banner || avatar}
        blurRadius={profile_banner ? undefined : 15}
        width={width}
        height={MEMBER_BANNER}
        style={styles.banner}
      />
      <View style={styles.row}>
        <View style={styles.ring}>
          <ImageMember id={id} width={AVATAR} height={AVATAR} style={styles.avatar} />
        </View>
        <View style={styles.texts}>
          <TextName color={Colors.lightText} numberOfLines={1}>
            {login}
          </TextName>
          <TextDetail noResize numberOfLines={1}>
            {`${readableNumber(xp ?? 0)} ${getString('Feed.user.XP')}`}
          </TextDetail>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12},
  banner: {backgroundColor: Colors.darkNavBar},
  // Half of it lies on the banner.
  ring: {
    marginTop: -AVATAR / 2 - 12,
    padding: 2,
    borderRadius: Corners.round,
    backgroundColor: Colors.darkBackground,
  },
  avatar: {borderRadius: Corners.round},
  texts: {flex: 1, gap: 2},
});
