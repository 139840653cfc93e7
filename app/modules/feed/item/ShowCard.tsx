import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ImageShowBanner, ThumborImage} from '#/app/components/ui/picture';
import {getString} from '#/app/i18n';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {TextBody, TextPart} from '#/app/theme/typography';
import {getShow} from '#/sdk/shows/selectors';
import {Card, DateAndRating, excerptOf, useBannerSize} from './Card';

interface ShowCardProps {
  id: number;
  /** The one that was watched. */
  season?: number;
  isSingle: boolean;
  onPress: () => void;
}

export function ShowCard({id, season, isSingle, onPress}: ShowCardProps) {
  const {
    title = '',
    images,
    creation,
    notes,
    description,
  } = useSelector(state => getShow(state, {showId: id}));
  const [hasPicture, setHasPicture] = useState(true);
  const size = useBannerSize(isSingle);
  const year = Number(creation) > 0 ? String(creation) : '';
  const text = excerptOf(description);
  return (
    <Card label={title} onPress={onPress}>
      {hasPicture && (
        <ThumborImage
          source={images?.show}
          fallback={<ImageShowBanner id={id} onFail={() => setHasPicture(false)} {...size} />}
          {...size}
        />
      )}
      <View style={styles.texts}>
        <TextBody numberOfLines={1}>
          <TextPart font="semibold" color={Colors.lightText}>
            {title}
          </TextPart>
          {season && ` - ${getString('Onboarding.episodes.season')} ${season}`}
        </TextBody>
        <DateAndRating date={year} rating={notes?.mean} />
        {text !== '' && <TextBody numberOfLines={3}>{text}</TextBody>}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({texts: {padding: 12, gap: 4}});
