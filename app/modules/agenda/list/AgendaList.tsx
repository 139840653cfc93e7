/*
 * Restores the stored days first and mounts the actual list only then. From the timeline's days it
 * makes rows, and from the rows the place of each day, which serves both reading on and gliding to
 * a day. Scrolling reports the day at the top, which goes to the store for the calendar and may
 * ask for another page. The calendar leads the list the other way, through the handle.
 */
import {
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {StyleSheet} from 'react-native';
import {FadeIn} from 'react-native-reanimated';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {List, type ListHandle} from '#/app/components/ui/list';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {getString} from '#/app/i18n';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useOnAction} from '#/app/store/onAction';
import {Colors, fade} from '#/app/theme/colors';
import {getWindowHeight, MARGIN, readableColumn} from '#/app/theme/layout';
import type {ReleaseKind} from '#/sdk/planning/types';
import {monthName} from '../days';
import {restoreDays} from '../kept';
import {useAfterChanges} from '../useAfterChanges';
import {EmptyAgenda} from './EmptyAgenda';
import {Heading} from './Heading';
import {ReleaseRow, useReleaseHeight} from './ReleaseRow';
import {ReleaseSkeletons} from './ReleaseSkeletons';
import {type AgendaRow, gapOf, heightOf, keyOf, placesOf, rowsOf} from './rows';
import {useTimeline} from './useTimeline';
import {useTopDay} from './useTopDay';

export interface AgendaListHandle {
  /** Leads to a day, or begins the list anew there if it isn't in the list. */
  open(day: string): void;
}

interface AgendaListProps {
  today: string;
  kind: ReleaseKind;
  /** How much of the list may lie below the window. */
  hidden: number;
  ref: Ref<AgendaListHandle>;
}

/** What comes out, day by day. The last known days show from the first render. */
export function AgendaList(props: AgendaListProps) {
  const [isRestored, setIsRestored] = useState(false);
  const {kind} = props;
  // A layout effect, so that the restored list replaces the empty first render before anything is
  // painted.
  useLayoutEffect(() => {
    // It runs again whenever the tab is opened.
    if (isRestored) return;
    // Has to come before the state changes: the days must be in the store when the list first
    // renders.
    restoreDays(kind);
    setIsRestored(true);
  }, [isRestored, kind]);
  return isRestored && <Days {...props} />;
}

/**
 * A folded calendar takes its week from this day.
 */
const reach = (day: string) => void AppStore.dispatch({type: 'AGENDA_DAY_REACHED', payload: {day}});

function Days({today, kind, hidden, ref}: AgendaListProps) {
  const timeline = useTimeline(today, kind);
  const {days, openedAt, knownTo, isOpening, isComplete, state, again, refresh, next, open} = timeline;
  const release = useReleaseHeight();
  const rows = rowsOf(days, kind, openedAt);
  // Built with the same release height as the rows below. If the two differed, glides would end
  // beside their day.
  const places = placesOf(rows, release);

  /** Asks for the next page while the days that are known end less than two windows below. */
  function readOn(day: string) {
    // Relies on the days being in ascending order: the count of those up to `knownTo` gives the
    // index of the last. Days beyond it don't count as read.
    const last = places.days.filter(each => each <= knownTo).length - 1;
    // In a window 800 high, with the last known day at 3000 and this one at 1600, 1400 are left.
    // That is less than 1600, so the next page is asked for.
    const left = (places.tops[last] ?? 0) - (places.tops[places.days.indexOf(day)] ?? 0);
    if (left < 2 * getWindowHeight()) next();
  }

  const list = useRef<ListHandle>(null);
  const {onScroll, glideTo} = useTopDay(list, places, openedAt, day => {
    reach(day);
    readOn(day);
  });

  // Sees the latest places without being a dependency, so the effect runs again only when
  // `knownTo` moves. Short pages thus follow each other until there is enough below.
  const fill = useEffectEvent(() => readOn(AppStore.getState().agenda.day ?? today));
  // biome-ignore lint/correctness/useExhaustiveDependencies: one page may not be enough
  useEffect(() => fill(), [knownTo]);

  // Without dependencies the handle is renewed on each render, so it looks days up in the current
  // places.
  useImperativeHandle(ref, () => ({
    open(day) {
      // The inner `open` is the timeline's, not this method, which has no name of its own in
      // scope.
      if (!places.days.includes(day)) return void open(day);
      reach(day);
      glideTo(day);
      // What lies below it may be from an earlier time.
      void handle('planning').doFetchTimeline({date: day, selection: 'after', type: kind});
    },
  }));

  useOnAction('UPDATE_CURRENT_TAB', ({tab}, {router}) => {
    // Goes on only if the action names this tab and the router state has it as the current one.
    if (tab !== 'AgendaPage' || router.currentTab !== tab) return;
    // A list begun at another day starts anew at today. Otherwise it glides to its first day,
    // which may be later than today if nothing comes out now.
    if (openedAt !== today) return void open(today);
    reach(today);
    if (places.days[0]) glideTo(places.days[0]);
  });
  useAfterChanges(refresh);

  const drawRow = (row: AgendaRow, index: number) => {
    const gap = gapOf(row, index);
    return row.kind === 'month' ? (
      <Heading gap={gap}>{monthName(row.month)}</Heading>
    ) : (
      <ReleaseRow {...row} gap={gap} height={release} isToday={row.date === today} />
    );
  };
  // The bottom padding lets the last rows scroll up from below the window's edge while the
  // calendar is open. The spinner lies over the old rows instead of replacing them.
  return (
    <>
      <List
        ref={list}
        data={rows}
        renderItem={drawRow}
        keyOf={keyOf}
        rowHeight={(row, index) => heightOf(row, index, release)}
        load={{state, again}}
        loading={<ReleaseSkeletons />}
        empty={<EmptyAgenda />}
        onRefresh={refresh}
        onEndReached={isComplete ? undefined : next}
        footer={
          isComplete &&
          rows.length > 0 && <Heading gap={MARGIN / 2}>{getString('Agenda.agenda.noMoreItems')}</Heading>
        }
        onScroll={onScroll}
        contentStyle={[readableColumn, {paddingBottom: hidden}]}
        testID="AgendaList"
      />
      {isOpening && (
        // Only a slow answer lets it be seen.
        <AnimatedEntryView entering={FadeIn.duration(150).delay(200)} style={styles.veil}>
          <ActivitySpinner big />
        </AnimatedEntryView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    paddingTop: 5 * MARGIN,
    backgroundColor: fade(Colors.darkBackground, 0.7),
  },
});
