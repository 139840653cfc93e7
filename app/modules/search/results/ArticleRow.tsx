/*
 * Draws one found article as a touchable row: a square picture, the title on up to two lines and a
 * readable date. A press hands the whole article to `useOpenResult`, which reports it and opens
 * its page. The overview and the full list of articles share this row.
 */
import {StyleSheet, View} from 'react-native';
import {ThumborImage} from '#/app/components/ui/picture';
import {PlaySign} from '#/app/components/ui/playSign';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {useReadableDate} from '#/app/services/readableDate';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextName} from '#/app/theme/typography';
import type {FoundArticle} from '../engine/documents';
import {useOpenResult} from './useOpenResult';

const SIZE = 64;

export function ArticleRow({article}: {article: FoundArticle}) {
  // An article in the category 'la-radio' gets a play sign over its picture; the others show the
  // bare picture.
  const {title, picture, date, categories} = article;
  const time = useReadableDate(date);
  const open = useOpenResult();
  return (
    <OpacityTouchable label={title} onPress={() => open.article(article)} style={styles.row}>
      <ThumborImage source={picture} width={SIZE} height={SIZE} style={styles.picture}>
        {categories.includes('la-radio') && <PlaySign />}
      </ThumborImage>
      <View style={styles.words}>
        <TextName font="medium" numberOfLines={2}>
          {title}
        </TextName>
        <TextDetail>{time}</TextDetail>
      </View>
    </OpacityTouchable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: MARGIN, paddingHorizontal: MARGIN, paddingVertical: MARGIN / 2},
  picture: {borderRadius: Corners.medium},
  words: {flex: 1, gap: 4},
});
