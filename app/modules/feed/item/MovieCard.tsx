import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ImageMoviePoster, ThumborImage} from '#/app/components/ui/picture';
import {fullDate, mediumDate} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {useWindow} from '#/app/theme/layout';
import {TextBody, useTextSize} from '#/app/theme/typography';
import {getMovie} from '#/sdk/movies/selectors';
import {Card, DateAndRating, excerptOf} from './Card';
import {POSTER, useCardHeight} from './cardHeight';

export function MovieCard({id, onPress}: {id: number; onPress: () => void}) {
  const {
    title = '',
    poster,
    synopsis,
    release_date,
    notes,
  } = useSelector(state => getMovie(state, {movieId: id}));
  const [hasPoster, setHasPoster] = useState(true);
  const isNarrow = useWindow().width <= 320;
  const isLarge = useTextSize() > 2;
  const minHeight = useCardHeight('movie');
  return (
    <Card label={title} onPress={onPress}>
      <View style={[styles.row, {minHeight}]}>
        {hasPoster && (
          <ThumborImage
            source={poster}
            fallback={
              <ImageMoviePoster id={id} fallback={null} onFail={() => setHasPoster(false)} {...POSTER} />
            }
            {...POSTER}
          />
        )}
        <View style={styles.texts}>
          <TextBody font="semibold" color={Colors.lightText} numberOfLines={1}>
            {title}
          </TextBody>
          <TextBody numberOfLines={isLarge ? 4 : 5}>{excerptOf(synopsis, isNarrow ? 130 : 150)}</TextBody>
          <DateAndRating date={(isNarrow ? mediumDate : fullDate)(release_date)} rating={notes?.mean} />
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  texts: {flex: 1, padding: 12, gap: 4},
});
