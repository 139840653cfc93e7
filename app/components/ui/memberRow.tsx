import {StyleSheet} from 'react-native';
import {usePush} from '#/app/services/navigation';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextName} from '#/app/theme/typography';
import type {Member} from '#/sdk/members/types';
import {ImageMember} from './picture';
import {OpacityTouchable, type TouchableProps} from './touchable';

const AVATAR = 48;

interface MemberRowProps extends Omit<TouchableProps, 'label'> {
  member: Pick<Member, 'id' | 'login'>;
}

/** A member in a list. A touch opens their page if not told otherwise; `children` stand at the row's end. */
export function MemberRow({member: {id, login}, style, children, ...touch}: MemberRowProps) {
  const push = usePush();
  return (
    <OpacityTouchable
      label={login}
      onPress={() => push('MemberPage', {userId: id, title: login})}
      {...touch}
      style={[styles.row, style]}
    >
      <ImageMember id={id} width={AVATAR} height={AVATAR} style={styles.avatar} />
      <TextName font="regular" numberOfLines={1} moreStyle={styles.login}>
        {login}
      </TextName>
      {children}
    </OpacityTouchable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: MARGIN, minHeight: 72, paddingHorizontal: MARGIN},
  avatar: {borderRadius: Corners.round, backgroundColor: Colors.tabBar},
  login: {flex: 1},
});
