import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {FailedState} from '#/app/components/ui/emptyState';
import {List} from '#/app/components/ui/list';
import {useTopOnTabPress} from '#/app/components/ui/topOnTabPress';
import {AnalyticsService} from '#/app/services/analytics';
import {AppStateTracker, useEnterActive} from '#/app/services/appState';
import {useEvent} from '#/app/services/events';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useOnAction} from '#/app/store/onAction';
import {type Load, useLoad} from '#/app/store/useLoad';
import {usePlayerSpace} from '../player/playerSpace';
import {useTimedQuestions} from '../questions/useTimedQuestions';
import {HomeBlock} from './HomeBlock';
import {fillGaps, loadHome} from './loadHome';
import {ownRows} from './ownRows';
import {BlockPlaceholders} from './PostsBlock';
import {sendPageView} from './pageViews';
import {type BlockRow, type HomeRow, keyOf, rowsOf} from './rows';
import {useHomeHeader} from './useHomeHeader';
import {useRadio} from './useRadio';

/** The first tab. It stands at once as it was left, and then fills anew. */
export function HomePage() {
  useHomeHeader();
  useRadio();
  useTimedQuestions('HomePage');
  useEffect(() => {
    AnalyticsService.trackView('HomePage', 'Home', {event: 'viewed home page', params: {}});
    const country = AppStore.getState().filters.profile.FILTER_PROFILE_COUNTRY;
    void handle('platforms').doFetchPlatformsList({country});
  }, []);
  const list = useTopOnTabPress();
  const {rows, load, onBeginning} = useRows();
  useEnterActive(() => {
    list.current?.scrollToTop();
    if (AppStateTracker.wasAwayLong()) void load.again();
  });
  useEvent('refreshHomeEvent', load.again);
  useOnAction('UPDATE_CURRENT_TAB', ({tab}, {router}) => {
    if (tab !== 'HomePage' || router.currentTab === tab) return;
    void sendPageView();
    void (load.state === 'failed' ? load.again() : fillGaps());
  });
  useEvent('hideConnectionBanner', () => {
    if (load.state === 'ready') void fillGaps();
  });

  return (
    <TLContainer testID="HomeView">
      <List
        ref={list}
        data={rows}
        keyOf={keyOf}
        firstRows={5}
        // A row that had failed may come late.
        keepsPlace
        hasFields
        onBeginning={onBeginning}
        renderItem={drawRow}
        footer={<End load={rows.some(isBlock) ? undefined : load} />}
      />
    </TLContainer>
  );
}

/** New rows wait until the member is at the top, so that nothing moves under their eyes. */
function useRows() {
  const [latest, setLatest] = useState(() => rowsOf(AppStore.getState()));
  const [rows, setRows] = useState(latest);
  const [isAtTop, setIsAtTop] = useState(true);
  if (isAtTop && rows !== latest) setRows(latest);

  const load = useLoad(async () => {
    const answer = await loadHome();
    if (answer) setLatest(previous => sameOr(previous, rowsOf(AppStore.getState(), true)));
    return answer;
  }, []);
  return {rows, load, onBeginning: setIsAtTop};
}
const sameOr = (previous: HomeRow[], next: HomeRow[]) =>
  JSON.stringify(previous) === JSON.stringify(next) ? previous : next;

const isBlock = (row: HomeRow): row is BlockRow => typeof row === 'object';

function drawRow(row: HomeRow) {
  if (isBlock(row)) return <HomeBlock {...row} />;
  const Own = ownRows[row];
  return <Own />;
}

/** Stands for a home that has never been loaded, and keeps free what the player covers. */
function End({load}: {load?: Load}) {
  const playerSpace = usePlayerSpace();
  return (
    <>
      {load?.state === 'loading' && <BlockPlaceholders />}
      {load?.state === 'failed' && <FailedState again={load.again} />}
      <View style={{height: playerSpace}} />
    </>
  );
}
