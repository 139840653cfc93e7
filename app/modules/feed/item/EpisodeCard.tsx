import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {ImageEpisodeBanner, Picture} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {dashed, fullDate, sentenceCase} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextBody, TextLabel, TextPart} from '#/app/theme/typography';
import {getEpisode} from '#/sdk/shows/selectors';
import type {Episode} from '#/sdk/shows/types';
import {getPreviewImageUrl} from '../../player/videoAddresses';
import {cardStyle, DateAndRating, useBannerSize} from './Card';

interface EpisodeCardProps {
  id: number;
  eventId: number;
  /** The picture could tell what happens. */
  isSpoiler: boolean;
  isSingle: boolean;
  onPress: () => void;
}

/** The events whose picture the member wanted to see. A row that scrolls far away is forgotten, and this isn't. */
const uncovered = new Set<number>();

export function EpisodeCard({id, eventId, isSpoiler, isSingle, onPress}: EpisodeCardProps) {
  const episode = useSelector(state => getEpisode(state, {episodeId: id}));
  const [isUncovered, setIsUncovered] = useState(() => uncovered.has(eventId));
  const [hasPicture, setHasPicture] = useState(true);
  const size = useBannerSize(isSingle);
  useEffect(() => {
    if (episode) reportReach(episode);
  }, [episode]);
  if (!episode) return null;

  const {show, code, title, youtube_id, date, note} = episode;
  const isCovered = isSpoiler && !isUncovered;
  function uncover() {
    uncovered.add(eventId);
    setIsUncovered(true);
  }
  const picture = {...size, blurRadius: isCovered ? 30 : undefined};
  return (
    <View style={cardStyle}>
      {hasPicture && (
        <View>
          <OpacityTouchable label={title} onPress={onPress} disabled={isCovered}>
            {youtube_id ? (
              <Picture source={getPreviewImageUrl(youtube_id)} {...picture} />
            ) : (
              <ImageEpisodeBanner id={id} onFail={() => setHasPicture(false)} {...picture} />
            )}
          </OpacityTouchable>
          {isCovered && (
            <View style={styles.cover}>
              <TextLabel textAlign="center">{getString('Feed.spoiler.title')}</TextLabel>
              <ButtonStandard
                title={sentenceCase(getString('Feed.spoiler.button'))}
                backgroundColor={Colors.raised}
                onPress={uncover}
              />
            </View>
          )}
        </View>
      )}
      <OpacityTouchable label={dashed(`${show.title} ${code}`, title)} onPress={onPress} style={styles.texts}>
        <TextBody numberOfLines={2}>
          <TextPart font="semibold" color={Colors.lightText}>{`${show.title} ${code}`}</TextPart>
          {title && `\u00a0- ${title}`}
        </TextBody>
        <DateAndRating date={fullDate(date)} rating={note?.mean} />
      </OpacityTouchable>
    </View>
  );
}

/** The records that the service was told of. Rows come and go while scrolling. */
const reported = new WeakSet<Episode>();

/** The service counts how many members a show reaches. */
function reportReach(episode: Episode) {
  if (reported.has(episode)) return;
  reported.add(episode);
  const {id, show} = episode;
  void handle('shows').doAddShowReach({id: show.id, source: 'timeline', source_id: String(id)});
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: MARGIN,
    backgroundColor: Colors.pictureVeil,
  },
  texts: {padding: 12, gap: 4},
});
