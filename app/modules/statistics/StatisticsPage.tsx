import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {FadeIn} from 'react-native-reanimated';
import {FailedState} from '#/app/components/ui/emptyState';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {PagedStrip} from '#/app/components/ui/pagedStrip';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {SectionLine, TitledSection} from '#/app/components/ui/titledSection';
import {formatString, getString} from '#/app/i18n';
import {titleOf} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextHeading} from '#/app/theme/typography';
import {getMember} from '#/sdk/members/selectors';
import {BadgeCarousel} from '../badges/lists';
import {MovieCharts, ShowCharts} from './Charts';
import {detailsOf, reviewOf} from './details';
import {monthBars, type Year, yearBars} from './figures';
import {Tiles} from './Tiles';
import {useYears} from './useYears';
import {withCounters} from './watched';

interface StatisticsProps {
  userId: number;
  isMainUser: boolean;
}

/** What a member has watched, in numbers and pictures. */
export function Statistics({userId, isMainUser}: StatisticsProps) {
  const member = useSelector(state => getMember(state, {memberId: userId}));
  const load = useLoad(async () => {
    // The statistics are kept in the member's record.
    if (!member) await handle('members').doFetchMember({memberId: userId});
    return handle('members').doFetchMemberStats({userId});
  }, [userId]);
  const years = useYears(userId, isMainUser);
  const [page, setPage] = useState(0);
  if (!member?.memberStats) {
    if (load.state !== 'failed') return <Waiting />;
    return (
      <View style={styles.failed}>
        <FailedState again={load.again} />
      </View>
    );
  }

  const stats = withCounters(member.memberStats, member.stats);
  const months = monthBars(stats.months);
  const charts = years?.length ? [months, yearBars(years, 'watchedEps', stats.year)] : [];
  const since = charts[page]?.[0]?.name;
  return (
    <ScrollView contentContainerStyle={styles.page} testID="StatisticsView">
      <Section place={1}>
        <TitledSection
          title={titleOf('Feed.show.type')}
          right={
            since && (
              <TextDetail textAlign="right" moreStyle={styles.since}>
                {formatString('Profile.stats.episodes.since', since)}
              </TextDetail>
            )
          }
        >
          <ShowCharts stats={stats} years={years} months={months} onPage={setPage} />
        </TitledSection>
      </Section>
      <Section place={2}>
        <TitledSection title={titleOf('Feed.movie.type')}>
          <MovieCharts stats={stats} years={years} />
        </TitledSection>
      </Section>
      <Section place={3}>
        <TitledSection title={getString('Profile.stat.details.section')}>
          <View style={styles.details}>
            <Tiles tiles={detailsOf(member.stats ?? {})} />
          </View>
        </TitledSection>
      </Section>
      {years ? (
        <>
          <Section place={4}>{years.length > 0 && <Review years={years} />}</Section>
          <Section place={5}>
            <BadgeCarousel userId={userId} />
          </Section>
        </>
      ) : (
        // The badges would be pushed down.
        <Waiting />
      )}
    </ScrollView>
  );
}

/** They come one after another. */
const Section = ({place, children}: {place: number; children: ReactNode}) => (
  <AnimatedEntryView entering={FadeIn.duration(250).delay(100 * place)}>{children}</AnimatedEntryView>
);

const Waiting = () => (
  <View style={styles.waiting}>
    <ActivitySpinner big />
  </View>
);

/** A card for each year. */
const Review = ({years}: {years: readonly Year[]}) => (
  <View style={styles.review}>
    <PagedStrip
      data={years}
      keyOf={({year}) => year}
      renderItem={year => (
        <View style={styles.year}>
          <TextHeading role="heading">{`${getString('Profile.stat.year.en')} ${year.year}`}</TextHeading>
          <Tiles tiles={reviewOf(year)} />
        </View>
      )}
    />
    <SectionLine />
  </View>
);

const styles = StyleSheet.create({
  page: {paddingBottom: 2 * MARGIN},
  // Wraps before the heading does.
  since: {flexShrink: 100},
  failed: {flex: 1, justifyContent: 'center'},
  details: {paddingHorizontal: MARGIN},
  waiting: {padding: 2 * MARGIN, alignItems: 'center'},
  review: {paddingTop: 1.5 * MARGIN},
  year: {
    flex: 1,
    gap: MARGIN,
    padding: MARGIN,
    borderRadius: Corners.large,
    backgroundColor: Colors.pictureVeil,
  },
});
