import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {MoviePosterCell, ShowPosterCell, usePosterGrid} from '#/app/components/ui/poster';
import {MoreLink, TitledSection} from '#/app/components/ui/titledSection';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {titleOf} from '#/app/services/format';
import {usePush} from '#/app/services/navigation';
import {AppStorage} from '#/app/services/storage';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextBody, TextName} from '#/app/theme/typography';
import {NO_RECORDS} from '#/sdk/core/records';
import {getShow} from '#/sdk/shows/selectors';
import {useSection} from '../titles/TitlePage';
import {fetchAll, fetchFavorites, fetchLast, type Title, type TitlesOf} from './titles';
import {useReturn} from './useReturn';

/** What a member watched last, all that they follow, and what they love. */
export function TitlesSection(of: TitlesOf) {
  const {userId, isMainUser, type} = of;
  const isOfShows = type === 'shows';
  const last = useSelector(state => state.memberHistory[type][userId]) ?? NO_RECORDS;
  const favorites =
    useSelector(({memberFavorites: {memberFavoriteShows, memberFavoriteMovies}}) =>
      isOfShows ? memberFavoriteShows[userId] : memberFavoriteMovies[userId],
    ) ?? NO_RECORDS;
  const [all, setAll] = useState<readonly Title[]>(() =>
    isMainUser ? AppStorage.memberAllItems.get(type) : NO_RECORDS,
  );
  const count = last.length + favorites.length + all.length;
  const load = useSection(count, [userId], async () => {
    const [answer, ...others] = await Promise.all([fetchAll(of), fetchLast(of), fetchFavorites(of)]);
    if (answer) setAll(answer);
    return answer && others.every(Boolean) ? true : undefined;
  });
  useReturn(load.again);

  const {columns} = usePosterGrid();
  const push = usePush();
  const see = (mediaType: 'history' | 'all' | 'favorite') => () =>
    push('MemberWrapperPage', {userId, mediaType, type});
  const advice = getString(isOfShows ? 'Profile.shows.emptyState.new' : 'Profile.movies.emptyState');
  if (count === 0 && load.state !== 'ready') return null;
  return (
    <TitledSection title={titleOf(isOfShows ? 'Feed.show.type' : 'Feed.movie.type')}>
      <Row
        {...of}
        title={getString(isOfShows ? 'Profile.last.shows.section' : 'Profile.last.movies.section')}
        titles={last}
        onMore={last.length > columns ? see('history') : undefined}
      />
      <Row
        {...of}
        title={getString(isOfShows ? 'Profile.all.shows.section' : 'Profile.all.movies.section')}
        titles={all}
        onMore={see('all')}
        isFixed
        empty={
          isMainUser && (
            <OpacityTouchable label={advice} onPress={() => push('SearchListPage')} style={styles.advice}>
              <TextBody color={Colors.lightText}>{advice}</TextBody>
            </OpacityTouchable>
          )
        }
      />
      <Row
        {...of}
        title={getString(isOfShows ? 'Profile.summary.shows' : 'Profile.summary.movies')}
        titles={favorites}
        onMore={see('favorite')}
      />
    </TitledSection>
  );
}

interface RowProps extends TitlesOf {
  title: string;
  titles: readonly Title[];
  onMore?: () => void;
  /** Also there without titles. */
  isFixed?: boolean;
  /** Stands in their place then. */
  empty?: ReactNode;
}

function Row({title, titles, onMore, isFixed, empty, type, isMainUser}: RowProps): ReactNode {
  const {columns} = usePosterGrid();
  if (titles.length === 0 && !isFixed) return null;
  const Cell = type === 'shows' ? ShowCell : MovieCell;
  return (
    <View style={styles.row}>
      <View style={styles.head}>
        <TextName font="medium" role="heading" aria-level={2}>
          {title}
        </TextName>
        {onMore && <MoreLink of={title} onPress={onMore} />}
      </View>
      {titles.length === 0 && empty ? (
        empty
      ) : (
        <View style={styles.posters} testID={title}>
          {titles.slice(0, columns).map((record, index) => (
            <Cell key={record.id} record={record} index={index} isMainUser={isMainUser} />
          ))}
        </View>
      )}
    </View>
  );
}

interface CellProps {
  record: Title;
  index: number;
  isMainUser: boolean;
}

function ShowCell({record: {id, title, images, poster, user}, index, isMainUser}: CellProps) {
  const cached = useSelector(state => getShow(state, {showId: id}).user);
  return (
    <ShowPosterCell
      id={id}
      title={title}
      index={index}
      imageUrl={images?.poster ?? poster}
      progress={isMainUser ? (cached ?? user)?.status : 0}
    />
  );
}

const MovieCell = ({record: {id, title, poster}, index}: CellProps) => (
  <MoviePosterCell id={id} title={title} index={index} imageUrl={poster} />
);

const styles = StyleSheet.create({
  row: {paddingTop: MARGIN / 2},
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: MARGIN,
    paddingHorizontal: MARGIN,
    paddingBottom: 12,
  },
  posters: {flexDirection: 'row'},
  advice: {minHeight: 44, marginHorizontal: MARGIN},
});
