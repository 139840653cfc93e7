/*
 * Shows the theme's colours, corner sizes and the floating style as labelled boxes. Colours and
 * corners are read from the theme's own objects, so a new entry there appears here without a
 * change. That holds only while each value in `Colors` can be a background and each in `Corners` a
 * radius.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {Corners, floating} from '#/app/theme/surfaces';
import {TextDetail, TextLabel} from '#/app/theme/typography';
import {Section} from './Section';

export const Surfaces = () => (
  <>
    <Section title="Colors" file="theme/colors">
      <View style={styles.row}>
        {Object.entries(Colors).map(([name, color]) => (
          <View key={name} style={styles.color}>
            <View style={[styles.swatch, {backgroundColor: color}]} />
            <TextDetail noResize>{name}</TextDetail>
          </View>
        ))}
      </View>
    </Section>
    <Section title="Corners" file="theme/surfaces">
      <View style={styles.row}>
        {Object.entries(Corners).map(([name, borderRadius]) => (
          <View key={name} style={[styles.box, {borderRadius}]}>
            <TextLabel>{name}</TextLabel>
          </View>
        ))}
      </View>
    </Section>
    <Section title="floating: toasts, dialogs and all that lies over a page" file="theme/surfaces">
      <View style={[styles.box, styles.floating]}>
        <TextLabel>floating</TextLabel>
      </View>
    </Section>
  </>
);

/**
 * A swatch has a border, so that a colour like the page's own can still be seen. `box` leaves out
 * the radius, which each use adds. In `floating` the radius stands after the spread and so wins
 * over one that the spread may bring.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  color: {width: 108, gap: 4},
  swatch: {height: 40, borderRadius: Corners.small, borderWidth: 1, borderColor: Colors.line},
  box: {
    width: 108,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.darkGrey,
  },
  floating: {...floating, borderRadius: Corners.large},
});
