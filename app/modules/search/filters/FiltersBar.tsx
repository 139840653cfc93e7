/*
 * Shows one row that tells whether filters are set and leads to the page where they are changed. A
 * single count from the store decides the title, the wording of the action and whether the badge
 * appears, so the three agree.
 */
import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {CountBadge} from '#/app/components/ui/filterSection';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextLabel, TextName} from '#/app/theme/typography';
import {getFilterCount} from './params';

/** How many filters narrow the search, and the way to them. */
export function FiltersBar() {
  const navigation = useNavigation();
  // Comes through a selector, so the row renders again when the number changes and its parents
  // need not pass it in.
  const count = useSelector(getFilterCount);
  const title = getString(count > 0 ? 'Search.filters.selected.title' : 'Search.filters.title');
  const action = getString(count > 0 ? 'Search.filters.action.modify' : 'Search.filters.action.add');
  return (
    <View style={styles.bar}>
      <Icon name="filter" size={20} />
      <TextName font="medium" numberOfLines={1} moreStyle={styles.title}>
        {title}
      </TextName>
      {count > 0 && <CountBadge count={count} />}
      <OpacityTouchable
        label={`${title}: ${action}`}
        onPress={() => navigation.navigate('FilterSearchPage')}
        hitSlop={12}
        style={styles.action}
      >
        <TextLabel color={Colors.lightText}>{action}</TextLabel>
      </OpacityTouchable>
    </View>
  );
}

/**
 * The automatic margin pushes the action to the right edge, and a long title shrinks to leave it
 * room.
 */
const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', gap: 10, padding: MARGIN},
  title: {flexShrink: 1},
  action: {marginLeft: 'auto'},
});
