/*
 * Turns the counters of a cached member into figures to tap: a row of large ones, a line for the
 * time spent, and a grid of small ones that wraps. Both lists are built anew on every render, and
 * counts that are zero or missing drop out just before drawing. The large row shows at once, while
 * the small grid is laid out unseen until its late totals are in or patience runs out.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {formatString, getString} from '#/app/i18n';
import {accorde, plural, readableNumber, timeTv} from '#/app/services/format';
import {NavigationService, usePush} from '#/app/services/navigation';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {
  TextDetail,
  TextPart,
  TextTitle,
  textRoles,
  useHasLargeText,
  useLinesHeight,
} from '#/app/theme/typography';
import type {CachedMember} from '#/sdk/members/types';
import {useJump} from '../titles/TitlePage';

/**
 * One number and where it leads. Within a list the labels must differ, since they also serve as
 * the React keys.
 */
interface Figure {
  /** Without any, it doesn't show. */
  count?: number;
  label: string;
  onPress: () => void;
}

/** How much a member has watched, in three large figures, and more in small ones. Each leads to what it counts. */
export function Figures({member: {id, stats = {}, totals = {}}}: {member: CachedMember}) {
  const jump = useJump();
  const push = usePush();
  const toShows = () => jump('shows');
  const toMovies = () => jump('movies');
  const toEpisodes = () => NavigationService.navigate('EpisodesListPage');

  // The "?? 0" only helps to choose a singular or plural label. The count itself stays undefined
  // when it isn't known, so that isThere can drop the figure.
  const large: Figure[] = [
    {count: stats.shows, label: plural('Feed.show.type', stats.shows ?? 0), onPress: toShows},
    {count: stats.episodes, label: plural('Feed.episode.type', stats.episodes ?? 0), onPress: toEpisodes},
    {count: stats.movies, label: plural('Feed.movie.type', stats.movies ?? 0), onPress: toMovies},
  ];
  const spent = accorde(getString('Stats.spend.verb'), stats.time_on_tv ?? 0, 1440);
  // The order here is the order in the grid, read row by row when there are two columns.
  const small: Figure[] = [
    {
      count: stats.shows_current,
      label: `${plural('Feed.show.type', stats.shows_current ?? 0)} ${getString('Profile.stat.showsCurrent').toLowerCase()}`,
      onPress: toShows,
    },
    {
      count: totals.favoriteShows,
      label: plural('Profile.summary.shows', totals.favoriteShows ?? 0),
      onPress: toShows,
    },
    {
      count: stats.episodes_to_watch,
      label: plural('Router.episodesList.title', stats.episodes_to_watch ?? 0),
      onPress: toEpisodes,
    },
    {
      count: totals.favoriteMovies,
      label: plural('Profile.summary.movies', totals.favoriteMovies ?? 0),
      onPress: toMovies,
    },
    {
      count: stats.movies_to_watch,
      label: plural('Router.moviesList.title', stats.movies_to_watch ?? 0),
      onPress: toMovies,
    },
    {
      count: stats.badges,
      label: plural('Feed.badge.type', stats.badges ?? 0),
      // Badges lead to the statistics of this member, whose page in MemberWrapperPage names both
      // in its title.
      onPress: () => push('MemberWrapperPage', {userId: id, mediaType: 'stats'}),
    },
    {
      count: totals.comments,
      label: plural('Router.comments.title', totals.comments ?? 0),
      onPress: () => jump('comments'),
    },
  ];
  // A total of 0 counts as known, and only undefined is still awaited. With favoriteShows 4,
  // favoriteMovies 0 and comments undefined, one is awaited.
  const {shown, places, isWhole} = useOneStep(small, LATE.filter(name => totals[name] === undefined).length);
  // The height of one row of the grid: a line of small text with its padding above and below,
  // which adds 2 * 5 = 10. It must match the padding of styles.cell, or the room kept is wrong.
  const row = useLinesHeight([textRoles.detail]) + 2 * PADDING;
  // Seven places take Math.ceil(7 / 2) = 4 rows in two columns, but 7 rows when large text leaves
  // a single column.
  const columns = useHasLargeText() ? 1 : 2;
  // This return has to stay below all the hooks, because React needs the same hooks in the same
  // order on every render.
  if (![...large, ...small].some(isThere)) return null;
  return (
    <View style={styles.figures}>
      <View style={styles.large}>
        {large.filter(isThere).map(({count, label, onPress}) => (
          <OpacityTouchable
            key={label}
            label={`${readableNumber(count)} ${label}`}
            onPress={onPress}
            style={styles.column}
          >
            <TextTitle>{readableNumber(count)}</TextTitle>
            <TextDetail numberOfLines={1} adjustsFontSizeToFit>
              {label.toUpperCase()}
            </TextDetail>
          </OpacityTouchable>
        ))}
      </View>
      {Number(stats.time_on_tv) > 0 && (
        <Small
          figure={timeTv(stats.time_on_tv)}
          label={formatString('Profile.stat.timeOnTv', spent).trim()}
        />
      )}
      <View
        aria-hidden={!isWhole}
        style={[styles.small, {minHeight: Math.ceil(places / columns) * row}, !isWhole && styles.awaited]}
      >
        {shown.map(({count, label, onPress}) => (
          <OpacityTouchable
            key={label}
            label={`${readableNumber(count)} ${label}`}
            onPress={onPress}
            style={[styles.cell, {width: `${100 / columns}%`}]}
          >
            <Small figure={readableNumber(count)} label={label} />
          </OpacityTouchable>
        ))}
      </View>
    </View>
  );
}

/** What comes with the sections of the page. */
const LATE = ['favoriteShows', 'favoriteMovies', 'comments'] as const;
/** Nobody waits longer for it, in milliseconds. */
const PATIENCE = 3000;

/**
 * All figures show together when the last one is known. Their places are there before, so that nothing below moves, and
 * fewer figures share the room.
 */
function useOneStep(figures: readonly Figure[], awaited: number) {
  // Once true it stays so until the component mounts again.
  const [hasWaited, setHasWaited] = useState(false);
  // One timer for each mount. Clearing it keeps a page that was left early from setting state
  // later.
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  const shown = figures.filter(isThere);
  // useState keeps the value of the first render, so the room doesn't change when totals arrive.
  // Four figures shown and three awaited give 7 places for good. If one total then turns out to be
  // 0, six figures spread over the same height; it is a minimum, so more rows can still make the
  // grid grow.
  const [places] = useState(shown.length + awaited);
  // After the patience ends the grid shows with what is known, and a total that comes later joins
  // it then.
  return {shown, places, isWhole: hasWaited || awaited === 0};
}

/**
 * The blank before the label is part of a string, since JSX would drop one at the break of a line.
 */
const Small = ({figure, label}: {figure: string; label: string}) => (
  <TextDetail>
    <TextPart font="medium" color={Colors.text}>
      {figure.toUpperCase()}
    </TextPart>
    {` ${label.toUpperCase()}`}
  </TextDetail>
);

/** Above and below each of the small ones. */
const PADDING = 5;

/**
 * An undefined count becomes NaN, which isn't greater than 0, so missing and zero figures are
 * dropped alike.
 */
const isThere = ({count}: Figure) => Number(count) > 0;

const styles = StyleSheet.create({
  figures: {gap: 4, paddingHorizontal: MARGIN},
  large: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-around',
    columnGap: 8,
    rowGap: 12,
    marginBottom: 12,
  },
  column: {alignItems: 'center', minWidth: 72, flexShrink: 1},
  small: {flexDirection: 'row', flexWrap: 'wrap', alignContent: 'space-around'},
  awaited: {opacity: 0},
  cell: {paddingVertical: PADDING, paddingRight: 8},
});
