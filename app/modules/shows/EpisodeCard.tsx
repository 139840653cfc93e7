/*
 * Draws one episode as a picture with its name and date, and lays a check box over the corner of
 * the picture if the show is followed. The card keeps no state: whether the box is checked comes
 * with the episode, and a press on it goes to `watchEpisode`. Presses on the card itself go to the
 * owner.
 */
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {ScaleTouchable} from '#/app/components/ui/scaleTouchable';
import {WatchedCheckBox} from '#/app/components/ui/watchedCheckBox';
import {getString} from '#/app/i18n';
import {dashed, fullDate} from '#/app/services/format';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextLabel, useHasLargeText} from '#/app/theme/typography';
import type {Episode} from '#/sdk/shows/types';
import {EpisodePicture} from './EpisodePicture';
import {watchEpisode} from './marking';

interface EpisodeCardProps {
  episode: Episode;
  width: number;
  height: number;
  /** Only of shows that the member follows can episodes be marked. */
  isFollowed: boolean;
  /** Until the member has seen it, its picture gives nothing away. */
  isSecret: boolean;
  /**
   * Counts only along with `isFollowed`; the picture of a show that isn't followed gets no sign.
   */
  isHidden: boolean;
  onPress?: () => void;
  /**
   * Passed on only if the show is followed, so otherwise a long press has no handler.
   */
  onLongPress: () => void;
}

/** An episode among those of its season, side by side. */
export function EpisodeCard({
  episode,
  isFollowed,
  isSecret,
  isHidden,
  onPress,
  onLongPress,
  ...size
}: EpisodeCardProps) {
  const {id, code, title, date, special, user} = episode;
  // Serves as the visible name and as the label for screen readers, also within the label of the
  // check box.
  const name = dashed(code, title);
  // Large text needs more room, so a name may then take four lines instead of two before it is
  // cut.
  const lines = useHasLargeText() ? 4 : 2;
  return (
    <View style={{width: size.width}}>
      <ScaleTouchable label={name} onPress={onPress} onLongPress={isFollowed ? onLongPress : undefined}>
        <EpisodePicture episode={episode} isSecret={isSecret} isHidden={isFollowed && isHidden} {...size} />
        <View style={styles.name}>
          {special === 1 && <Icon name="sparkles" size={14} color={Colors.greyText} />}
          <TextLabel
            textAlign={special === 1 ? 'left' : 'center'}
            numberOfLines={lines}
            moreStyle={styles.words}
          >
            {name}
          </TextLabel>
        </View>
        <TextDetail textAlign="center">{fullDate(date)}</TextDetail>
      </ScaleTouchable>
      {isFollowed && (
        <View style={styles.mark}>
          <WatchedCheckBox
            label={`${getString('Episode.watched.action')}: ${name}`}
            of={id}
            isChecked={user?.seen}
            onPress={() => watchEpisode(episode)}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The check box lies beside the touchable and not inside it, so it has a press of its own. Its
 * place is counted from the outer view, which is as wide as the picture.
 */
const styles = StyleSheet.create({
  name: {flexDirection: 'row', justifyContent: 'center', gap: 4, marginTop: 8},
  words: {flexShrink: 1},
  mark: {
    position: 'absolute',
    top: 6,
    right: 6,
    borderRadius: Corners.medium,
    backgroundColor: Colors.pictureVeil,
  },
});
