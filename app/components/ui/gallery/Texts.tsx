import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {TextBold, TextItalic, TextLight, TextMedium, TextRegular, TextSemiBold} from '#/app/theme/typography';
import {Section} from './Section';

const weights = {TextLight, TextRegular, TextItalic, TextMedium, TextSemiBold, TextBold};

/** What most screens make do with. */
const sizes = [
  [24, 30, 'A page’s own name'],
  [18, 24, 'A heading'],
  [15, 20, 'Rows and what is read'],
  [14, 20, 'Explanations, captions of buttons'],
  [12, 16, 'What stands below'],
  [11, 14, 'Counters'],
] as const;

export const Texts = () => (
  <>
    <Section title="Weights" file="theme/typography">
      {Object.entries(weights).map(([name, Weight]) => (
        <Weight key={name} fontSize={18} lineHeight={24}>
          {name}
        </Weight>
      ))}
    </Section>
    <Section title="fontSize, lineHeight" file="theme/typography">
      {sizes.map(([size, line, use]) => (
        <TextRegular key={size} fontSize={size} lineHeight={line}>
          {`${size}, ${line}: ${use}`}
        </TextRegular>
      ))}
      <TextRegular fontSize={14} lineHeight={20} noResize>
        noResize: the member’s text size is left aside
      </TextRegular>
    </Section>
    <Section title="Colors" file="theme/colors">
      <View style={styles.palette}>
        {Object.entries(Colors).map(([name, color]) => (
          <View key={name} style={styles.color}>
            <View style={[styles.swatch, {backgroundColor: color}]} />
            <TextRegular fontSize={12} noResize>
              {name}
            </TextRegular>
          </View>
        ))}
      </View>
    </Section>
  </>
);

const styles = StyleSheet.create({
  palette: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  color: {width: 108, gap: 4},
  swatch: {height: 40, borderRadius: 6, borderWidth: 1, borderColor: 'rgba(255, 255, 255, 0.15)'},
});
