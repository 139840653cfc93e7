import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Avatars} from '#/app/components/ui/avatars';
import {Icon} from '#/app/components/ui/icon';
import {Picture} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import {AppStorage} from '#/app/services/storage';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextSmall} from '#/app/theme/typography';
import {NO_RECORDS} from '#/sdk/core/records';
import {getFriends} from '#/sdk/friends/selectors';
import {getPlatformsServices} from '#/sdk/platforms/selectors';
import {useReturn} from './useReturn';

interface StripProps {
  userId: number;
  isMainUser: boolean;
}

/** In other tabs, these show what the store has. */
const isOnOwnTab = () => AppStore.getState().router.currentTab === 'ProfilePage';

/** Who a member's friends are, and the way to all of them. On their own page, members also find new ones there. */
export function FriendsStrip({userId, isMainUser}: StripProps) {
  const friends = useSelector(state => getFriends(state, {memberId: userId})) ?? NO_RECORDS;
  const push = usePush();
  useState(() => isMainUser && restoreFriends(userId));
  const {again} = useLoad(
    async () => !isOnOwnTab() || handle('friends').doFetchFriends({memberId: userId}),
    [userId],
  );
  useReturn(again);
  if (friends.length === 0 && !isMainUser) return null;
  const openAll = () => push('MemberWrapperPage', {userId, mediaType: 'friends'});
  return (
    <Strip
      label={getString('Show.friends')}
      sign={friends.length === 0 && <Icon name="addFriend" />}
      onPress={openAll}
    >
      <Avatars friends={friends} onMore={openAll} />
    </Strip>
  );
}

/** The services on which a member watches. */
export function ServicesStrip({userId, isMainUser}: StripProps) {
  const services = useSelector(state => getPlatformsServices(state, {userId}));
  const push = usePush();
  const {again} = useLoad(
    async () =>
      !isOnOwnTab() ||
      services.length > 0 ||
      handle('platforms').doFetchPlatformsServices(isMainUser ? {} : {id: userId}),
    [userId],
  );
  useReturn(again);
  const own = services.filter(({subscribed}) => subscribed);
  if (own.length === 0) return null;
  const more = own.length - MOST;
  return (
    <Strip
      label={getString('Settings.services.subscription.title')}
      sign={
        <View style={styles.logos}>
          {own.slice(0, MOST).map(({id, name, logo}, index) => (
            <View key={id} style={[styles.logo, index > 0 && styles.overlapping]}>
              <Picture
                source={logo}
                width={LOGO}
                height={LOGO}
                fallback={<TextSmall textAlign="center">{name.charAt(0).toUpperCase()}</TextSmall>}
              />
            </View>
          ))}
          {more > 0 && (
            <View style={[styles.logo, styles.more]}>
              <TextSmall font="bold" noResize>{`+${more}`}</TextSmall>
            </View>
          )}
        </View>
      }
      onPress={() => push('FilterServicesPage', {userId: isMainUser ? undefined : userId, isMainUser})}
    />
  );
}

interface StripWayProps {
  label: string;
  /** Before the label, and as much a way as that. */
  sign: ReactNode;
  onPress: () => void;
  /** Pictures that lead elsewhere. */
  children?: ReactNode;
}

const Strip = ({label, sign, onPress, children}: StripWayProps) => (
  <View style={styles.strip}>
    {children}
    <OpacityTouchable label={label} onPress={onPress} style={styles.way}>
      {sign}
      <TextBody font="medium" moreStyle={styles.label}>
        {label}
      </TextBody>
      <Icon name="chevronRight" size={16} color={Colors.greyText} />
    </OpacityTouchable>
  </View>
);

/** Those of the last run, until the service has answered. */
function restoreFriends(userId: number) {
  const kept = AppStorage.friendsList.get();
  const isKnown = getFriends(AppStore.getState()) !== undefined;
  if (isKnown || kept.userId !== userId || !kept.friends) return;
  void AppStore.dispatch({type: 'FETCH_FRIENDS', payload: {memberId: userId, members: kept.friends}});
}

const MOST = 3;
const LOGO = 27;

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: MARGIN,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.line,
  },
  way: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52},
  label: {flex: 1},
  logos: {flexDirection: 'row', alignItems: 'center'},
  logo: {
    width: LOGO + 2,
    height: LOGO + 2,
    borderRadius: Corners.round,
    borderWidth: 1,
    borderColor: Colors.tabBar,
    backgroundColor: Colors.darkGrey,
    overflow: 'hidden',
  },
  overlapping: {marginLeft: -10},
  more: {marginLeft: 4, alignItems: 'center', justifyContent: 'center'},
});
