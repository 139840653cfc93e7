import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {Icon} from '#/app/components/ui/icon';
import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextTitle} from '#/app/theme/typography';
import {useCardSize} from './Cards';

interface EndCardProps {
  of: 'episodes' | 'shows';
  /** Loads those of before. Missing when there are no more. */
  onMore?: () => Promise<unknown>;
  onClose: () => void;
}

/** The card after the last title: the way to earlier ones, or to the end. */
export function EndCard({of, onMore, onClose}: EndCardProps) {
  const {width, height} = useCardSize();
  return (
    <View style={[styles.card, {width, height}]}>
      <Icon name={onMore ? 'sparkles' : 'checkCircle'} size={72} color={Colors.darkNavBar} />
      <TextTitle color={Colors.ink} textAlign="center">
        {getString(onMore ? 'Unrated.end.title1' : 'Unrated.end.title2')}
      </TextTitle>
      <TextBody color={Colors.ink} textAlign="center">
        {getString(`Unrated.end.${of}.${onMore ? 'description1' : 'description2'}`)}
      </TextBody>
      {onMore && (
        <ButtonStandard
          title={getString('Episodes.rating.modal.button1')}
          height={44}
          backgroundColor={Colors.darkNavBar}
          onPress={onMore}
          style={styles.button}
        />
      )}
      <ButtonStandard
        title={getString('Unrated.end.close')}
        height={44}
        backgroundColor={Colors.white}
        onPress={onClose}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: MARGIN,
    padding: 1.5 * MARGIN,
    borderRadius: Corners.large,
    backgroundColor: Colors.day,
  },
  button: {alignSelf: 'stretch'},
});
