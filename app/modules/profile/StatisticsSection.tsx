import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {PagedStrip} from '#/app/components/ui/pagedStrip';
import {TitledSection} from '#/app/components/ui/titledSection';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {usePush} from '#/app/services/navigation';
import {AppStorage} from '#/app/services/storage';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {getMember} from '#/sdk/members/selectors';
import {Figure, figureInWords} from '../statistics/Figure';
import {watchedOf, withCounters} from '../statistics/watched';
import {useSection} from '../titles/TitlePage';
import {useReturn} from './useReturn';

interface StatisticsSectionProps {
  userId: number;
  isMainUser: boolean;
}

/** What a member has watched and what is left, and the time that it took or will take. */
export function StatisticsSection({userId, isMainUser}: StatisticsSectionProps) {
  const {memberStats: fetched, stats: counters} =
    useSelector(state => getMember(state, {memberId: userId})) ?? {};
  const [kept] = useState(() => (isMainUser ? AppStorage.memberStatsPreview.get() : undefined));
  const push = usePush();
  const stats = fetched ?? kept;
  const load = useSection(stats?.global ? 1 : 0, [userId], async () => {
    const answer = await handle('members').doFetchMemberStats({userId});
    if (answer && isMainUser) AppStorage.memberStatsPreview.set(answer.payload.memberStats);
    return answer;
  });
  useReturn(load.again);
  if (!stats?.global) return null;

  const {global} = withCounters(stats, counters);
  const open = () => push('MemberWrapperPage', {userId, mediaType: 'stats'});
  const pages = (['episode', 'movie'] as const).flatMap(kind => Object.values(watchedOf(kind, global)));
  return (
    <TitledSection title={getString('Profile.summary.stats')} onMore={open}>
      <PagedStrip
        data={pages}
        keyOf={({title, subtitle}) => title + subtitle}
        renderItem={page => (
          <OpacityTouchable label={figureInWords(page)} onPress={open} style={styles.card}>
            <Figure {...page} />
          </OpacityTouchable>
        )}
      />
    </TitledSection>
  );
}

const styles = StyleSheet.create({
  // All are as high as the highest.
  card: {flexGrow: 1, padding: MARGIN, borderRadius: Corners.medium, backgroundColor: Colors.empty},
});
