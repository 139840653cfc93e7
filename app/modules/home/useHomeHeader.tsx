import {useIsFocused, useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {HeaderRight, useHeader} from '#/app/components/ui/headers';
import {Icon, Logo} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {NudgingView} from '#/app/components/ui/transition';
import {getString} from '#/app/i18n';
import {useSelector} from '#/app/store';
import {getUnreadNotificationsCount} from '#/app/store/selectors/notifications';
import {Colors} from '#/app/theme/colors';
import {APP_HEADER_BUTTON} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextHeading, TextSmall} from '#/app/theme/typography';

/** The app's name between what is new for the member and the search. */
export function useHomeHeader() {
  const navigation = useNavigation();
  const isVisitor = useSelector(({user}) => !user.token);
  const open = (screen: 'NotificationsPage' | 'SearchListPage') => () => {
    HapticsHelper.runHapticImpact();
    navigation.navigate(screen);
  };
  useHeader({
    headerTitle: () => <Name />,
    headerTitleAlign: 'center',
    headerLeft: isVisitor ? undefined : () => <Bell onPress={open('NotificationsPage')} />,
    headerRight: () => (
      <HeaderRight
        icon="search"
        title={getString('Search.placeholder.title')}
        onPress={open('SearchListPage')}
        testID="HomeView_searchButton"
      />
    ),
  });
}

const Name = () => (
  <View accessible role="heading" aria-label="Tellvantis" style={styles.name}>
    <Logo size={22} accent={Colors.text} />
    <TextHeading font="bold" noResize>
      tellvantis
    </TextHeading>
  </View>
);

function Bell({onPress}: {onPress: () => void}) {
  const count = useSelector(getUnreadNotificationsCount);
  const isInFront = useIsFocused();
  return (
    <OpacityTouchable
      label={getString('Router.notifications.title')}
      accessibilityValue={{text: count > 0 ? `${count}` : undefined}}
      onPress={onPress}
      style={styles.bell}
    >
      <NudgingView isOn={count > 0 && isInFront}>
        <Icon name="bell" />
        {count > 0 && (
          <View style={styles.badge}>
            <TextSmall font="bold" noResize color={Colors.text}>
              {count}
            </TextSmall>
          </View>
        )}
      </NudgingView>
    </OpacityTouchable>
  );
}

const styles = StyleSheet.create({
  name: {flexDirection: 'row', alignItems: 'center', gap: 8},
  bell: {
    width: APP_HEADER_BUTTON,
    height: APP_HEADER_BUTTON,
    marginLeft: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: {
    position: 'absolute',
    top: -6,
    left: 12,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.iosRed,
  },
});
