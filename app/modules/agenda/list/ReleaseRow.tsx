/*
 * Draws one release of the agenda as a touchable row: the day's name if it is the first of its
 * day, a poster, two texts and a check if it was seen. The kind of release decides the texts, the
 * poster and the page that a press opens, each in a helper of its own. Nothing is measured: gap
 * and height come in as props, and the margins and line added here must sum up to what `heightOf`
 * returns, since scroll positions are reckoned from that.
 */
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {ImageMoviePoster, ImageShowPoster} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {formatString, getString} from '#/app/i18n';
import {dashed} from '#/app/services/format';
import {usePush} from '#/app/services/navigation';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextLabel, textRoles, useHasLargeText, useLinesHeight} from '#/app/theme/typography';
import type {Release} from '#/sdk/planning/types';
import {lengthAndGenres} from '../../titles/lengthAndGenres';
import {dayName} from '../days';
import {type AgendaRow, LINE} from './rows';

/**
 * Used both for drawing the picture and as the least height of a release, so the two can't drift
 * apart.
 */
const POSTER = {width: 30, height: 45};
const DAY = 34;
const GAP = 3;

/** A large name may need a second line. */
const useNameLines = () => (useHasLargeText() ? 2 : 1);

/** The height of a release: of its poster, or of the texts beside it where the member wants them large. */
export function useReleaseHeight() {
  // One entry for each line of text that the row may draw: label and detail, or label, label and
  // detail when the text is large.
  const names = Array(useNameLines()).fill(textRoles.label);
  const texts = useLinesHeight([...names, textRoles.detail]);
  // GAP counts once, between name and detail. Texts of 30 give 33, so the poster's 45 wins; texts
  // of 52.4 give 55.4, rounded up to 56.
  return Math.max(POSTER.height, Math.ceil(texts + GAP));
}

/**
 * Keyed by the type of release, so a new type needs its own text here.
 */
const seenTexts = {
  episode_release: 'Episode.watched.action',
  new_season: 'Season.watched',
  film_release: 'Movie.add.seen',
} as const;

/**
 * Takes over the fields of a release row from `AgendaRow`, so a row can be spread into the props.
 */
type ReleaseRowProps = Extract<AgendaRow, {kind: 'release'}> & {
  isToday: boolean;
  /** Above it. */
  gap: number;
  /**
   * Has to be the number that `heightOf` is given as `release`, or the list's positions no longer
   * fit what is drawn.
   */
  height: number;
};

export function ReleaseRow({date, release, isFirst, isLast, hasLine, isToday, gap, height}: ReleaseRowProps) {
  const {seen} = release.payload;
  const {name, detail, isSpecial} = textsOf(release);
  const lines = useNameLines();
  const open = useWayTo(release);
  // Stays falsy for an unseen release, and the filter in the label below then drops it without
  // leaving a stray comma.
  const watched = seen && getString(seenTexts[release.type]);
  // Built once because it is placed either alone or beside the sparkles of a special episode. It
  // may shrink, so a long text is cut off instead of pushing past the icon's row.
  const details = (
    <TextDetail color={Colors.text} numberOfLines={1} moreStyle={styles.words}>
      {detail}
    </TextDetail>
  );
  return (
    <>
      <OpacityTouchable
        label={[dayName(date), name, detail, watched].filter(Boolean).join(', ')}
        onPress={open}
        style={[styles.row, !isFirst && styles.further, isLast && styles.last, {marginTop: gap, height}]}
      >
        {isFirst && (
          <TextLabel
            noResize
            numberOfLines={2}
            textAlign="center"
            color={isToday ? Colors.lightText : undefined}
            moreStyle={styles.day}
          >
            {dayName(date).replace(' ', '\n')}
          </TextLabel>
        )}
        <Poster of={release} />
        <View style={styles.texts}>
          <TextLabel color={Colors.lightText} numberOfLines={lines}>
            {name}
          </TextLabel>
          {isSpecial ? (
            <View style={styles.special}>
              <Icon name="sparkles" size={14} color={Colors.orange} />
              {details}
            </View>
          ) : (
            details
          )}
        </View>
        {seen && <Icon name="check" size={20} color={Colors.navBar} />}
      </OpacityTouchable>
      {hasLine && <View style={[styles.line, isToday && styles.todaysLine]} />}
    </>
  );
}

/**
 * Shared by both kinds of poster, so every row has a picture of the same size.
 */
const look = {...POSTER, style: {borderRadius: Corners.small}};

function Poster({of: {type, payload}}: {of: Release}) {
  if (type === 'film_release') {
    return <ImageMoviePoster id={Number(payload.id)} title={payload.title} {...look} />;
  }
  // Episodes and new seasons both show the poster of their show, hence `show_id` and not the
  // release's own id.
  return <ImageShowPoster id={Number(payload.show_id)} title={payload.show_title} {...look} />;
}

/** Opens the page of the episode, of the show with the new season, or of the movie. */
function useWayTo({type, payload}: Release) {
  // Hooks must run while rendering, so `push` is fetched here and only the returned function waits
  // for the press.
  const push = usePush();
  return () => {
    if (type === 'episode_release') push('EpisodePagePage', {id: Number(payload.id), title: payload.title});
    else if (type === 'film_release')
      push('MoviePagePage', {movieId: Number(payload.id), title: payload.title});
    else push('ShowPagePage', {showId: Number(payload.show_id), title: payload.show_title});
  };
}

/**
 * Covers just the three known types. `rowsOf` has filtered out others before; for one of those
 * nothing would be returned, and taking the result apart in `ReleaseRow` would throw.
 */
function textsOf({type, payload}: Release) {
  switch (type) {
    case 'episode_release':
      // Compared as a number, since the string "0" would otherwise count as true. The other kinds
      // set no `isSpecial` and so get the plain detail.
      return {
        name: payload.show_title,
        detail: dashed(payload.code, payload.title),
        isSpecial: Number(payload.special) !== 0,
      };
    case 'new_season':
      return {
        name: payload.show_title,
        detail: formatString('Agenda.agenda.season', payload.season, payload.episode_count),
      };
    case 'film_release':
      return {name: payload.title, detail: lengthAndGenres(payload)};
  }
}

const BETWEEN = 12;

/**
 * Rows without a day's name are indented by what it would take up: with a margin of 16 that is 16
 * + 34 + 12 = 62, so all posters stand in one column.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: BETWEEN, paddingHorizontal: MARGIN},
  further: {paddingLeft: MARGIN + DAY + BETWEEN},
  last: {marginBottom: MARGIN / 2},
  day: {width: DAY, alignSelf: 'flex-start'},
  texts: {flex: 1, gap: GAP},
  special: {flexDirection: 'row', alignItems: 'center', gap: 4},
  words: {flexShrink: 1},
  line: {height: LINE, marginHorizontal: MARGIN, backgroundColor: Colors.line},
  todaysLine: {backgroundColor: Colors.navBar},
});
