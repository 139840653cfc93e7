import {StyleSheet, View} from 'react-native';
import {Icon, type IconName} from '#/app/components/ui/icon';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextPart, useHasLargeText} from '#/app/theme/typography';

export interface Tile {
  icon: IconName;
  /** What is said before the value, and after it. */
  before?: string;
  value: string;
  after?: string;
}

/** Facts about a member, side by side: "FAVORITE DAY FRIDAY", "12 SHOWS IN PROGRESS". */
export function Tiles({tiles}: {tiles: readonly Tile[]}) {
  const width = useHasLargeText() ? '100%' : '50%';
  return (
    <View style={styles.tiles}>
      {tiles.map(({icon, before = '', value, after = ''}) => (
        <View key={before + after} accessible style={[styles.tile, {width}]}>
          <View style={styles.icon}>
            <Icon name={icon} size={22} color={Colors.lightText} />
          </View>
          <TextDetail color={Colors.text} moreStyle={styles.text}>
            {before && `${before.toUpperCase()} `}
            <TextPart font="bold" color={Colors.lightText}>
              {value.toUpperCase()}
            </TextPart>
            {after && ` ${after.toUpperCase()}`}
          </TextDetail>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: {flexDirection: 'row', flexWrap: 'wrap', rowGap: MARGIN},
  tile: {flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: MARGIN / 2},
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.new,
  },
  // Long words break in browsers too.
  text: {flex: 1, minWidth: 0},
});
