/*
 * Shows the latest events of a member as a strip on the profile, with a way to the whole feed. The
 * ids come from the member's timeline in the store, not from the result of the load, so events
 * known from before show while new ones are fetched. The result matters only when there are no
 * ids: undefined shows the load sign, anything else the text for an empty feed.
 */
import {StyleSheet} from 'react-native';
import {LoadSign} from '#/app/components/ui/list';
import {PagedStrip} from '#/app/components/ui/pagedStrip';
import {TitledSection} from '#/app/components/ui/titledSection';
import {getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {usePush} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useWindow} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';
import {NO_RECORDS} from '#/sdk/core/records';
import {fetchMemberTimeline} from '../feed/pages';
import {TimelineItem} from '../feed/TimelineItem';
import {useSection} from '../titles/TitlePage';
import {useReturn} from './useReturn';

/**
 * Read once, when the module loads. The columns go by `isWide` instead, which is read at each
 * drawing.
 */
const isTablet = DeviceConfig.isTablet();
const MOST = 3;

/** What a member did last. */
export function ActivitySection({userId, isMainUser}: {userId: number; isMainUser: boolean}) {
  // A member without a timeline in the store gets the same shared constant each time; a new array
  // here would look like a change to the selector's users.
  const eventIds = useSelector(state => state.timelinesMembers[userId]) ?? NO_RECORDS;
  const push = usePush();
  const {isWide} = useWindow();
  const load = useSection(eventIds.length, [userId], () =>
    fetchMemberTimeline({memberId: userId, nbpp: isTablet ? 4 : MOST}),
  );
  useReturn(load.again);
  return (
    <TitledSection
      title={getString('Profile.summary.activities')}
      onMore={() => push('MemberWrapperPage', {userId, mediaType: 'feed'})}
    >
      {eventIds.length > 0 ? (
        <PagedStrip
          data={eventIds.slice(0, MOST)}
          keyOf={id => id}
          columns={isWide ? 2 : 1}
          renderItem={eventId => <TimelineItem eventId={eventId} isInRow />}
        />
      ) : load.result === undefined ? (
        <LoadSign {...load} />
      ) : (
        <TextBody color={Colors.greyText} moreStyle={styles.empty}>
          {getString(isMainUser ? 'Feed.emptyState' : 'Feed.emptyState.visited')}
        </TextBody>
      )}
    </TitledSection>
  );
}

const styles = StyleSheet.create({empty: {marginHorizontal: MARGIN}});
