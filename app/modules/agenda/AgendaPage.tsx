/*
 * Holds what the calendar and the list share: the release kind, the grid, the folded state and the
 * day taken for today. A touched day goes from the calendar through this page to the list's
 * handle. The way back runs through the store, where the list writes the day it has reached. The
 * kind is read from the stored filter, so a choice on the filter page arrives here without a
 * callback.
 */
import {useFocusEffect} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {HeaderRight, useHeader} from '#/app/components/ui/headers';
import {Icon} from '#/app/components/ui/icon';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {platformKind} from '#/app/platform/kind';
import {useEnterActive} from '#/app/services/appState';
import type {ScreenProps} from '#/app/services/routes';
import type {FilterSections} from '#/app/services/storage/filters';
import {AppStore, useSelector} from '#/app/store';
import {APP_HEADER_BUTTON, getWindowHeight} from '#/app/theme/layout';
import type {ReleaseKind} from '#/sdk/planning/types';
import {AgendaCalendar} from './calendar/AgendaCalendar';
import {useGrid} from './calendar/useGrid';
import {today} from './days';
import {keepFolded, wasFolded} from './kept';
import {AgendaList, type AgendaListHandle} from './list/AgendaList';
import {MonthTitle} from './MonthTitle';

const isIos = platformKind === 'ios';

const kinds: Record<FilterSections['agenda']['FILTER_AGENDA_ORDER'], ReleaseKind> = {
  FILTER_AGENDA_BOTH: 'all',
  FILTER_AGENDA_SHOWS: 'show',
  FILTER_AGENDA_MOVIES: 'film',
};

/** On lower windows, an open calendar would leave no room for the list. */
const LOWEST = 630;

/** An open calendar has up to so many more than a folded one. */
const MOST_WEEKS = 5;

/** The second tab: what comes out today, this week and later. Calendar and list lead each other. */
export function AgendaPage({navigation}: ScreenProps<'AgendaPage'>) {
  // A stored value that is not among the keys falls back to shows.
  const kind = useSelector(({filters}) => kinds[filters.agenda.FILTER_AGENDA_ORDER] ?? 'show');
  const grid = useGrid();
  const list = useRef<AgendaListHandle>(null);
  // A stored choice wins over the window's height. With none stored, a window 600 high starts
  // folded and one 800 high starts open.
  const [isFolded, setIsFolded] = useState(() => wasFolded() ?? getWindowHeight() <= LOWEST);
  function fold() {
    setIsFolded(!isFolded);
    keepFolded(!isFolded);
  }

  const [day, setDay] = useState(today);
  // The day stays as it was past midnight until this runs. A new day also changes the list's key,
  // and the dispatch moves the agenda's day in the store along.
  function renewDay() {
    if (today() === day) return;
    setDay(today());
    void AppStore.dispatch({type: 'AGENDA_DAY_REACHED', payload: {day: today()}});
  }
  useEnterActive(renewDay);
  // While the page has focus, a changed callback runs again, so the early return above also keeps
  // this from setting state without end.
  useFocusEffect(renewDay);

  const open = (screen: 'FilterAgendaPage' | 'SearchListPage') => () => {
    HapticsHelper.runHapticImpact();
    navigation.navigate(screen);
  };
  const filter = (
    <OpacityTouchable
      label={getString('Agenda.filter.title')}
      onPress={open('FilterAgendaPage')}
      style={styles.filter}
    >
      <Icon name="filter" size={22} />
    </OpacityTouchable>
  );
  useHeader({
    headerStyle: styles.header,
    // A component of its own, which follows the month in the store by itself.
    headerTitle: () => <MonthTitle />,
    headerLeft: isIos ? () => filter : undefined,
    headerRight: () => (
      <View style={styles.right}>
        {!isIos && filter}
        <HeaderRight
          icon="search"
          title={getString('Search.placeholder.title')}
          onPress={open('SearchListPage')}
        />
      </View>
    ),
  });

  // The list's handle is null until its days are restored, hence the optional call. A month has up
  // to six weeks and a folded calendar one, so with days of 48 the list gets 5 * 48 = 240 points
  // of room at its end.
  return (
    <TLContainer testID="AgendaView">
      <AgendaCalendar
        grid={grid}
        today={day}
        kind={kind}
        isFolded={isFolded}
        onFold={fold}
        onDay={day => list.current?.open(day)}
      >
        {/* Another day or filter begins the list anew. */}
        <AgendaList
          key={`${day} ${kind}`}
          ref={list}
          today={day}
          kind={kind}
          hidden={isFolded ? 0 : MOST_WEEKS * grid.day}
        />
      </AgendaCalendar>
    </TLContainer>
  );
}

const styles = StyleSheet.create({
  header: {backgroundColor: 'transparent', elevation: 0},
  right: {flexDirection: 'row'},
  filter: {
    width: APP_HEADER_BUTTON,
    height: APP_HEADER_BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
