/*
 * Draws a search field that can't be typed in: pressing it gives a haptic tick and navigates to
 * the search page with autofocus set, where the typing is done. The same text is shown as the hint
 * and used as the accessibility label.
 */
import {useNavigation} from '@react-navigation/native';
import {StyleSheet} from 'react-native';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody} from '#/app/theme/typography';

/** A card that looks like the search's own field, and opens it. */
export function SearchCard() {
  const navigation = useNavigation();
  const title = getString('Home.discover.search.title');
  function open() {
    HapticsHelper.runHapticImpact();
    navigation.navigate('SearchListPage', {autofocus: true});
  }
  return (
    <OpacityTouchable label={title} activeOpacity={0.85} onPress={open} style={styles.field}>
      <Icon name="search" size={18} color={Colors.greyInk} />
      <TextBody
        color={Colors.greyInk}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.75}
        moreStyle={styles.text}
      >
        {title}
      </TextBody>
    </OpacityTouchable>
  );
}

/**
 * The text's flex gives it the width left beside the icon, a bound that it needs for shrinking to
 * fit; it may go down to 75% of its size. A minimum height instead of a fixed one lets the field
 * grow with larger text.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    margin: MARGIN,
    marginBottom: 0,
    paddingHorizontal: 12,
    borderRadius: Corners.medium,
    backgroundColor: Colors.searchBar,
  },
  text: {flex: 1},
});
