/*
 * Draws a season as a poster with its name and number of episodes, and a check box in the corner
 * for members who can mark it. The check box is a sibling laid over the touchable poster, not a
 * child of it, so ticking and selecting stay separate touches. Selection is up to the parent: the
 * poster reports presses and draws what isSelected says, while a tick goes straight to
 * toggleSeason.
 */
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {ImageSeasonPoster, ImageShowPoster} from '#/app/components/ui/picture';
import {usePosterGrid} from '#/app/components/ui/poster';
import {ScaleTouchable} from '#/app/components/ui/scaleTouchable';
import {WatchedCheckBox} from '#/app/components/ui/watchedCheckBox';
import {getString} from '#/app/i18n';
import {capitalize, counted} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextLabel} from '#/app/theme/typography';
import type {Season, Show} from '#/sdk/shows/types';
import {canToggleSeason, toggleSeason} from '../marking';

interface SeasonPosterProps {
  /**
   * The id is required even of a partial show, since pictures and ticks both need it.
   */
  show: Partial<Show> & {id: number};
  season: Season;
  isSelected: boolean;
  onPress: () => void;
  /**
   * SeasonsSection leaves it out for those who don't follow the show, who then get no options from
   * a long press.
   */
  onLongPress?: () => void;
}

export function SeasonPoster({show, season, isSelected, onPress, onLongPress}: SeasonPosterProps) {
  const {id: showId, title, user} = show;
  const {number, episodes, seen, hidden} = season;
  // The state is passed in so that the check box comes or goes when the store changes, even if the
  // season prop stays the same.
  const canToggle = useSelector(state => canToggleSeason(showId, season, state));
  const size = usePosterGrid();
  // Shared by the season's picture and the show's poster that stands in for it, so both take up
  // the same space.
  const place = {id: showId, title, width: size.width, height: size.height};
  // The non-breaking space keeps the number on the same line as the word.
  const name = `${capitalize(getString('Feed.season.type'))}\u00a0${number}`;
  const length = counted('Feed.episode.type', Number(episodes));
  return (
    <View>
      <ScaleTouchable label={`${name}, ${length}`} onPress={onPress} onLongPress={onLongPress}>
        <View style={[styles.poster, isSelected && styles.selected]}>
          <ImageSeasonPoster
            {...place}
            season={number}
            fallback={<ImageShowPoster {...place} />}
            style={hidden && styles.dim}
          />
          {hidden && (
            <View style={styles.hidden}>
              <Icon name="eyeOff" size={32} />
            </View>
          )}
        </View>
        <TextLabel
          textAlign="center"
          color={isSelected ? Colors.text : Colors.greyText}
          moreStyle={styles.name}
        >
          {name}
        </TextLabel>
        <TextDetail textAlign="center">{length}</TextDetail>
      </ScaleTouchable>
      {user && canToggle && (
        <View style={styles.mark}>
          <WatchedCheckBox
            label={`${getString('Season.watched')}: ${name}`}
            of={number}
            isChecked={seen}
            onPress={() => toggleSeason(showId, season)}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The border is 2 wide at all times and merely changes colour on selection. If it were added with
 * the selection, the picture would shift and shrink by it.
 */
const styles = StyleSheet.create({
  poster: {
    borderRadius: Corners.medium,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: 'transparent',
  },
  selected: {borderColor: Colors.text},
  dim: {opacity: 0.4},
  hidden: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center'},
  name: {marginTop: 8},
  mark: {
    position: 'absolute',
    top: 8,
    right: 8,
    borderRadius: Corners.medium,
    backgroundColor: Colors.pictureVeil,
  },
});
