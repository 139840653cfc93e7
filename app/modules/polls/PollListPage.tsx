/*
 * Lists up to 50 polls under two tabs, the open ones and those that are over. The selected tab is
 * kept in the store, and a change of it loads the list anew. The list only hands ids to its rows,
 * which read their polls from the store. Pulling to refresh loads the list first and then raises a
 * counter that makes the rows load their comments again.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {useHeader} from '#/app/components/ui/headers';
import {List} from '#/app/components/ui/list';
import {Segments} from '#/app/components/ui/segments';
import {getCurrentLang, getString} from '#/app/i18n';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {MARGIN, readableColumn} from '#/app/theme/layout';
import {NoPolls} from './NoPolls';
import {PollItem, useHasPolls} from './PollItem';

const openTab = (selectedTab: number) =>
  void AppStore.dispatch({type: 'POLL_LIST_SELECTED_TAB', payload: {selectedTab}});

/** The open polls, and those that are over. */
export function PollListPage() {
  useHeader({title: getString('Poll.router.title')});
  const hasPolls = useHasPolls();
  const tab = useSelector(({pollList}) => pollList.selectedTab);
  // It opens on the first one.
  useEffect(() => () => openTab(0), []);
  const {result, ...load} = useLoad(async () => {
    // Where there are no polls the service isn't asked, and the empty list leads to `NoPolls`.
    if (!hasPolls) return [];
    // The first tab asks for the open polls, the other for those that are over.
    const inactive = tab === 0 ? 0 : 1;
    const answer = await handle('polls').doFetchPolls({
      nbpp: 50,
      page: 1,
      inactive,
      locale: getCurrentLang(),
    });
    return answer?.payload.polls;
  }, [tab]);
  // Its number has no meaning of its own; each new value tells the rows to load again.
  const [refreshes, setRefreshes] = useState(0);
  async function refresh() {
    await load.again();
    // Raised after the list has been awaited, so the rows follow it and don't load their comments
    // beside it.
    setRefreshes(refreshes + 1);
  }
  return (
    <TLContainer testID="PollListView">
      <List
        data={result}
        renderItem={({id}) => (
          <View style={styles.poll}>
            <PollItem pollId={id} refresh={refreshes} />
          </View>
        )}
        firstRows={2}
        hasFields
        load={load}
        onRefresh={refresh}
        header={
          <View style={styles.tabs}>
            <Segments
              titles={[getString('Poll.open.tab'), getString('Poll.close.tab')]}
              selected={tab}
              onSelect={openTab}
            />
          </View>
        }
        contentStyle={readableColumn}
        empty={<NoPolls />}
      />
    </TLContainer>
  );
}

const styles = StyleSheet.create({tabs: {padding: MARGIN}, poll: {marginBottom: MARGIN}});
