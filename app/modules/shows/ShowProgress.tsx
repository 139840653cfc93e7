/*
 * Lays out a sheet for telling how much of one show has been watched, at three levels. The button
 * at the top marks the whole show and closes the sheet, a box per season marks that season, and an
 * opened box lists its episodes. Seasons come from useSeasons and are fetched if none are there
 * when the sheet loads. The parent owns opening and closing: it hears through onShown that the
 * slide is over and through onClose that the sheet should go.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {Icon} from '#/app/components/ui/icon';
import {ImageSeasonPoster, ImageShowBanner, ImageShowPoster} from '#/app/components/ui/picture';
import {Sheet, useSheetWidth} from '#/app/components/ui/sheet';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {WatchedCheckBox} from '#/app/components/ui/watchedCheckBox';
import {getString} from '#/app/i18n';
import {capitalize, inSentence, plural} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useOnAction} from '#/app/store/onAction';
import {useLoad} from '#/app/store/useLoad';
import {Colors, fade} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextHeading, TextLabel, TextPart} from '#/app/theme/typography';
import {getShow, getShowEpisodesForSeason} from '#/sdk/shows/selectors';
import type {Season} from '#/sdk/shows/types';
import {MarkAllButton} from './MarkAllButton';
import {setSeasonWatched} from './marking';
import {SeasonEpisodes} from './season/SeasonEpisodes';
import {useSeasons} from './useSeasons';

interface ShowProgressProps {
  showId: number;
  /** Runs once it has slid in. */
  onShown: () => void;
  /**
   * Called from three places: the close button, the button that marks everything, and a refused
   * change to this show.
   */
  onClose: () => void;
}

/**
 * Shared by the banner and the header style, so that the picture fills the header exactly.
 */
const HEADER = 150;
/**
 * Milliseconds between mounting and the call to onShown.
 */
const SLIDE = 350;

/** How far the member is with a show that they have just added: all of it, whole seasons, or single episodes. */
export function ShowProgress({showId, onShown, onClose}: ShowProgressProps) {
  // The title falls back to an empty string, so the heading and the poster get a string even when
  // the show has none.
  const {title = ''} = useSelector(state => getShow(state, {showId}));
  const seasons = useSeasons(showId);
  // With seasons at hand this resolves to true without a request. The show's id is the only
  // dependency, so a change in the list of seasons doesn't ask for another load.
  useLoad(async () => seasons.length > 0 || handle('shows').doFetchShowSeasons({showId}), [showId]);
  // Also if it is closed before.
  useEffect(() => void setTimeout(onShown, SLIDE), [onShown]);
  // There is nothing to tell of a show that the service refused to add.
  useOnAction('CHANGE_ENDED', ({change: {now}, isTaken}) => {
    // Both conditions matter: a change that was taken leaves the sheet open, and so does a refused
    // change to some other show.
    if (!isTaken && now?.type === 'SHOW_CHANGED' && now.payload.showId === showId) onClose();
  });
  // The banner is given its width as a number, so it is measured here and not left to the layout.
  const width = useSheetWidth();
  return (
    <>
      <Sheet.Scroll>
        <View style={styles.header}>
          <ImageShowBanner id={showId} width={width} height={HEADER} style={StyleSheet.absoluteFill} />
          <LinearGradient {...shade} style={StyleSheet.absoluteFill} />
          <TextHeading font="regular" numberOfLines={3} moreStyle={styles.title}>
            {`${getString('Onboarding.progress.title')}\n`}
            <TextPart font="bold">{title}</TextPart>
          </TextHeading>
          <ImageShowPoster id={showId} title={title} width={80} height={120} style={styles.poster} />
        </View>
        <View style={styles.all}>
          <MarkAllButton showId={showId} onMarked={onClose} />
        </View>
        {seasons.map(season => (
          <SeasonBox key={season.number} showId={showId} title={title} season={season} />
        ))}
      </Sheet.Scroll>
      {/* In reach, however many seasons there are. */}
      <ButtonStandard
        title={getString('Unrated.end.close')}
        height={44}
        backgroundColor={Colors.white}
        onPress={() => onClose()}
        style={styles.close}
      />
    </>
  );
}

interface SeasonBoxProps {
  showId: number;
  title: string;
  season: Season;
}

/**
 * One season as a row with two separate touch targets: the poster and texts open or fold the list
 * of episodes, while the check box marks the season. The check box passes true whatever its state,
 * so from here a season can be marked but not unmarked.
 */
function SeasonBox({showId, title, season: {number: season, episodes, seen}}: SeasonBoxProps) {
  /** A season that is finished folds by itself. */
  const [openedAs, setOpenedAs] = useState<'seen' | 'unseen'>();
  // Opening is remembered together with the state the season had at that moment. A box opened as
  // 'unseen' no longer matches once the season turns 'seen', so it folds without an effect. Opened
  // again it is stored as 'seen' and stays open. If it was left folded and the season becomes
  // unseen again, the old 'unseen' matches and it reopens.
  const now = seen ? 'seen' : 'unseen';
  const isOpen = openedAs === now;
  // Holds just the episodes that the store knows, which can be fewer than the season has.
  const known = useSelector(state => getShowEpisodesForSeason(state, {showId, season}));
  const count = Number(episodes);
  // A finished season counts in full even if its episodes were never loaded. Otherwise the known
  // episodes are counted: with 10 in the season and 3 known as seen it reads 3 / 10, and with none
  // known 0 / 10.
  const watched = seen ? count : known.filter(({user}) => user?.seen).length;
  // The no-break space keeps the number on the same line as the word before it.
  const name = `${capitalize(getString('Feed.season.type'))}\u00a0${season}`;
  // Shared by the season's poster and the show's poster that stands in for it, so the row keeps
  // its size whichever is drawn.
  const place = {id: showId, title, width: 44, height: 66, style: styles.picture};
  return (
    <View style={styles.season}>
      <View style={styles.row}>
        <OpacityTouchable
          label={name}
          aria-expanded={isOpen}
          onPress={() => setOpenedAs(isOpen ? undefined : now)}
          style={styles.opener}
        >
          <ImageSeasonPoster {...place} season={season} fallback={<ImageShowPoster {...place} />} />
          <View style={styles.texts}>
            <TextLabel>{name}</TextLabel>
            <TextDetail>
              {`${watched} / ${count} ${inSentence(plural('Onboarding.episodes.episode', count))}`}
            </TextDetail>
          </View>
          <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={20} color={Colors.greyText} />
        </OpacityTouchable>
        <WatchedCheckBox
          label={`${getString('Season.watched')}: ${name}`}
          of={season}
          isChecked={seen}
          withoutBox
          onPress={() => setSeasonWatched({showId, season}, true)}
        />
      </View>
      {isOpen && <SeasonEpisodes showId={showId} season={season} isInSheet />}
    </View>
  );
}

/**
 * Runs from top to bottom, the default direction. The banner shows through at the top and is fully
 * covered at the bottom edge, where the header aligns its title and poster.
 */
const shade = {
  colors: [fade(Colors.darkBackground, 0.2), Colors.darkBackground] as const,
  locations: [0, 1] as const,
};

/**
 * The opener and its texts take the free width, which pushes the chevron and the check box to the
 * right edge.
 */
const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'flex-end', gap: MARGIN, height: HEADER, padding: MARGIN},
  title: {flex: 1},
  poster: {borderRadius: Corners.medium},
  all: {paddingVertical: MARGIN},
  season: {borderTopWidth: StyleSheet.hairlineWidth, borderColor: Colors.line},
  row: {flexDirection: 'row', alignItems: 'center', gap: MARGIN, padding: MARGIN},
  opener: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12},
  picture: {borderRadius: Corners.small},
  texts: {flex: 1, gap: 4},
  close: {margin: MARGIN},
});
