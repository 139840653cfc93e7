/*
 * Shows a member's history under two tabs, shows and movies, and hands the chosen kind and member
 * to HistoryList.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {useHeader} from '#/app/components/ui/headers';
import {Segments} from '#/app/components/ui/segments';
import {getString} from '#/app/i18n';
import {titleOf} from '#/app/services/format';
import type {ScreenProps} from '#/app/services/routes';
import {useMyId} from '#/app/store';
import {MARGIN} from '#/app/theme/layout';
import {HistoryList} from './HistoryList';

/**
 * The selected tab is an index into this list, so the titles of the segments have to keep the same
 * order.
 */
const types = ['shows', 'movies'] as const;

/** What a member watched last, the signed-in one when none is named. */
export function HistoryListPage({route: {params}}: ScreenProps<'HistoryListPage'>) {
  useHeader({title: getString('Member.history.list')});
  const me = useMyId();
  // With neither a named nor a signed-in member the id is 0. That does not equal the missing own
  // id, so the list then counts as another's and offers no rating.
  const userId = params?.userId ?? me ?? 0;
  const [tab, setTab] = useState(0);
  return (
    <TLContainer>
      <View style={styles.tabs}>
        <Segments
          titles={[titleOf('Feed.show.type'), titleOf('Feed.movie.type')]}
          selected={tab}
          onSelect={setTab}
        />
      </View>
      <HistoryList type={types[tab] ?? 'shows'} userId={userId} isMainUser={userId === me} />
    </TLContainer>
  );
}

const styles = StyleSheet.create({tabs: {paddingHorizontal: MARGIN, paddingTop: MARGIN / 2}});
