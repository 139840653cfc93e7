/*
 * Draws a table of the logo, the drawings and the icons, taking the names from the keys of
 * `drawings` and `shapes`, so that a new entry there shows up without a change here.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {TextSmall} from '#/app/theme/typography';
import {Drawing, type DrawingName, drawings} from '../drawing';
import {Icon, type IconName, Logo} from '../icon';
import {shapes} from '../icon/shapes';

export function Icons() {
  // Drawings and icons come from two separate arrays, so a name that is in both causes no clash of
  // keys. Only shapes with `filled` get a fifth icon.
  return (
    <View style={styles.table}>
      <View style={styles.cell}>
        <View style={styles.sizes}>
          <Logo size={48} />
          <Logo size={24} />
          <Logo size={24} color={Colors.lightText} />
        </View>
      </View>
      {(Object.keys(drawings) as DrawingName[]).map(name => (
        <View key={name} style={styles.cell}>
          <Drawing name={name} />
          <TextSmall noResize>{name}</TextSmall>
        </View>
      ))}
      {(Object.keys(shapes) as IconName[]).map(name => (
        <View key={name} style={styles.cell}>
          <View style={styles.sizes}>
            {[48, 24, 20, 16].map(size => (
              <Icon key={size} name={name} size={size} />
            ))}
            {shapes[name].filled && <Icon name={name} size={24} color={Colors.navBar} isFilled />}
          </View>
          <TextSmall noResize>{name}</TextSmall>
        </View>
      ))}
    </View>
  );
}

/**
 * The cell width has to hold the widest row of icons: 48 + 24 + 20 + 16 + 24 and four gaps of 8
 * make 164 of 168.
 */
const styles = StyleSheet.create({
  table: {flexDirection: 'row', flexWrap: 'wrap', gap: 16},
  cell: {width: 168, gap: 4},
  sizes: {flexDirection: 'row', alignItems: 'flex-end', gap: 8},
});
