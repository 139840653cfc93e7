/*
 * Lists a member's events page by page. Each fetch is expected to leave its ids in the store, and
 * the component copies them into its own state when the page is taken, so the list changes only at
 * that point. A refresh starts from the newest, and the next page continues after the last id
 * held.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {List} from '#/app/components/ui/list';
import {getString} from '#/app/i18n';
import {AppStore} from '#/app/store';
import {usePages} from '#/app/store/usePages';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';
import {sentLength} from '#/sdk/core/schema';
import {EventSkeletons} from '../feed/EventSkeletons';
import {fetchMemberTimeline} from '../feed/pages';
import {TimelineItem} from '../feed/TimelineItem';

const EVENTS_PER_PAGE = 10;

/** All that a member did, from what the store has on. Others show once the titles that they are about have come. */
export function MemberTimeline({userId, isMainUser}: {userId: number; isMainUser: boolean}) {
  // Reads the store at the moment of the call, without subscribing to it, so that asking for a
  // page uses the latest ids.
  const readIds = () => AppStore.getState().timelinesMembers[userId];
  // Ids from an earlier visit show at once, while the first page is being fetched.
  const [eventIds, setEventIds] = useState(readIds);
  // With two columns, the items with an odd index stand on the right and get the margin between
  // the columns.
  const columns = useWindow().isWide ? 2 : 1;
  const [isComplete, setIsComplete] = useState(false);
  const {state, again, refresh, next} = usePages({
    ask: isFirst =>
      fetchMemberTimeline({
        memberId: userId,
        nbpp: EVENTS_PER_PAGE,
        since_id: isFirst ? undefined : readIds()?.at(-1),
      }),
    take(events) {
      setEventIds(readIds());
      // A page shorter than asked for is the last: 7 of 10 ends the list, while a full 10 leads to
      // one more request, even if that brings nothing.
      setIsComplete(sentLength(events) < EVENTS_PER_PAGE);
    },
    hasMore: () => !isComplete,
  });
  // Lets the effect below call the current refresh without depending on it. As a dependency, a new
  // function on a later render would start the fetch again.
  const begin = useEffectEvent(refresh);
  useEffect(() => void begin(), []);
  return (
    <List
      data={eventIds}
      columns={columns}
      hasFields
      load={{state, again}}
      onRefresh={refresh}
      onEndReached={isComplete ? undefined : next}
      loading={<EventSkeletons />}
      more={<EventSkeletons count={1} />}
      empty={
        <TextBody color={Colors.greyText} textAlign="center" moreStyle={styles.empty}>
          {getString(isMainUser ? 'Feed.emptyState' : 'Feed.emptyState.visited')}
        </TextBody>
      }
      contentStyle={styles.list}
      renderItem={(eventId, index) => (
        <View style={[styles.event, index % columns > 0 && styles.second]}>
          <TimelineItem eventId={eventId} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: {paddingTop: MARGIN},
  event: {flex: 1},
  second: {marginLeft: MARGIN},
  empty: {padding: MARGIN},
});
