import type {BottomTabBarProps} from '@react-navigation/bottom-tabs';
import {Pressable, StyleSheet, View} from 'react-native';
import {Icon, type IconName} from '#/app/components/ui/icon';
import {Colors} from '#/app/theme/colors';
import {bottomInset, tabBarSize} from '#/app/theme/layout';
import type {TabName} from '../screens';

const icons: Record<TabName, IconName> = {
  home: 'home',
  agenda: 'agenda',
  toWatch: 'toWatch',
  feed: 'feed',
  profile: 'profile',
};

export function TabBar({state, navigation}: BottomTabBarProps) {
  return (
    <View style={styles.bar} role="tablist">
      {state.routes.map(({key, name}, index) => {
        const isOpen = index === state.index;
        return (
          <Pressable
            key={key}
            role="tab"
            aria-label={name}
            aria-selected={isOpen}
            style={styles.tab}
            onPress={() => navigation.navigate(name)}
          >
            <Icon
              name={icons[name as TabName]}
              color={isOpen ? 'white' : Colors.greyText}
              isFilled={isOpen}
            />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: tabBarSize,
    paddingBottom: bottomInset,
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: Colors.darkGrey,
    backgroundColor: Colors.tabBar,
  },
  tab: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
