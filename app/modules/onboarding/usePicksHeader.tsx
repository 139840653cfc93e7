/*
 * Fills the navigation bar of a page of picks with a title, a coloured ground and, if asked for, a
 * search button. The hook hands `useHeader` functions that draw these parts, and the title and the
 * ground each read the picks from the store's `welcome` slice by the name of the list. A press on
 * the number goes the other way: it dispatches `PICKS_NARROWED`, and the title and badge change
 * once `narrowedTo` in the store names this list.
 */
import {useNavigation} from '@react-navigation/native';
import {useDeferredValue} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {HeaderRight, HeaderTitle, useHeader} from '#/app/components/ui/headers';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {withCount} from '#/app/services/format';
import {AppStore, useSelector} from '#/app/store';
import type {TitleList} from '#/app/store/slices/welcome';
import {Colors} from '#/app/theme/colors';
import {useEdges} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextLabel} from '#/app/theme/typography';

/**
 * Each name is also a key of the `welcome` slice, whose value there must have a `length`.
 */
type Picks = TitleList | 'friends' | 'platforms';

interface PicksHeaderOptions {
  title: string;
  /** Instead, while the page shows the picks alone. */
  narrowedTitle?: (count: number) => string;
  /**
   * Without it the right side of the bar stays empty.
   */
  search?: {page: SearchPage; title: string; testID?: string};
}
type SearchPage =
  | 'DiscoverShowSearchPage'
  | 'MoviesSeenSearchPage'
  | 'MoviesNotSeenSearchPage'
  | 'MoviesUpcomingSearchPage'
  | 'FriendsSearchPage';

/**
 * The bar over a page on which the member picks: orange from the first pick on. Titles are counted in it, and a touch
 * on their number shows them alone.
 */
export function usePicksHeader(list: Picks, {title, narrowedTitle, search}: PicksHeaderOptions) {
  const navigation = useNavigation();
  // The parts follow the store by themselves, so that a pick doesn't draw the navigator again. They are drawn after the
  // touched poster, since that should answer at once.
  useHeader({
    headerTitle: () => <PicksTitle list={list} title={title} narrowedTitle={narrowedTitle} />,
    headerBackground: () => <Ground list={list} />,
    headerRight: () =>
      search && (
        <HeaderRight
          icon="search"
          title={search.title}
          onPress={() => navigation.navigate(search.page)}
          testID={search.testID}
        />
      ),
  });
}

function Ground({list}: {list: Picks}) {
  // The selector gives a boolean, so going from 3 picks to 4 changes nothing here; only the step
  // between none and one does.
  const hasPicks = useDeferredValue(useSelector(({welcome}) => welcome[list].length > 0));
  const {aboveApp} = useEdges();
  // With picks the ground also reaches up by `aboveApp`: a negative `top` stretches it, as its
  // other edges stay at 0.
  return <Animated.View style={[styles.ground, hasPicks && [styles.orange, {top: -aboveApp}], changing]} />;
}
/**
 * Only the colour fades. `top` isn't named, so it changes at once.
 */
const changing = {transitionProperty: 'backgroundColor', transitionDuration: 200} as const;

function PicksTitle({list, title, narrowedTitle}: {list: Picks} & PicksHeaderOptions) {
  const count = useDeferredValue(useSelector(({welcome}) => welcome[list].length));
  const isNarrowed = useSelector(({welcome}) => welcome.narrowedTo === list);
  // Falls back to the plain title if the page gives no `narrowedTitle`, or if that returns an
  // empty text.
  const shown = (isNarrowed && narrowedTitle?.(count)) || title;
  // Friends and platforms get no badge, and `narrow` would send null for them.
  const isOfTitles = list !== 'friends' && list !== 'platforms';
  // Works as a switch: while this list is narrowed, a press sends null, which shows everything
  // again.
  const narrow = () =>
    void AppStore.dispatch({type: 'PICKS_NARROWED', payload: isNarrowed || !isOfTitles ? null : list});
  return (
    <View style={styles.title}>
      <HeaderTitle
        title={shown}
        ground={count > 0 ? Colors.darkOrange : Colors.navBar}
        style={styles.words}
      />
      {isOfTitles && count > 0 && (
        <OpacityTouchable
          label={withCount(title, count)}
          aria-selected={isNarrowed}
          onPress={narrow}
          hitSlop={10}
          testID={`OnboardingView_navBar_${list}Count`}
          style={[styles.badge, isNarrowed && styles.filled]}
        >
          <TextLabel noResize color={isNarrowed ? Colors.darkOrange : Colors.text}>
            {count}
          </TextLabel>
        </OpacityTouchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {position: 'absolute', inset: 0, elevation: 3, backgroundColor: Colors.navBar},
  orange: {backgroundColor: Colors.darkOrange},
  title: {flexDirection: 'row', alignItems: 'center', gap: 8},
  words: {flexShrink: 1},
  badge: {
    minWidth: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: Corners.round,
    borderWidth: 1.5,
    borderColor: Colors.white,
  },
  filled: {backgroundColor: Colors.white},
});
