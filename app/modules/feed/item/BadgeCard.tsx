import {StyleSheet, View} from 'react-native';
import {ImageBadge} from '#/app/components/ui/picture';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {TextBody, TextName} from '#/app/theme/typography';
import {getBadge} from '#/sdk/badges/selectors';
import {Card, excerptOf} from './Card';
import {useCardHeight} from './cardHeight';

export function BadgeCard({id, onPress}: {id: number; onPress: () => void}) {
  const badge = useSelector(state => getBadge(state, {badgeId: id}));
  const minHeight = useCardHeight('badge');
  if (!badge) return null;
  return (
    <Card label={badge.name} onPress={onPress}>
      <View style={[styles.row, {minHeight}]}>
        <View style={styles.picture}>
          <ImageBadge id={id} level={badge.level} width={48} height={48} />
        </View>
        <View style={styles.texts}>
          <TextName color={Colors.lightText} numberOfLines={1}>
            {badge.name}
          </TextName>
          <TextBody numberOfLines={2}>{excerptOf(badge.description)}</TextBody>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  picture: {width: 80, alignItems: 'center', justifyContent: 'center'},
  texts: {flex: 1, justifyContent: 'center', gap: 2, paddingVertical: 12, paddingRight: 12},
});
