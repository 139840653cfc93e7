import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {TextBody, TextPart} from '#/app/theme/typography';

/** A fact about a title: `[label, value, colour]`. */
export type InfoLine = readonly [label: string, value?: string | null, color?: string];

/** What there is to know about a title. Lines without a value don't show. */
export const InfoLines = ({lines}: {lines: readonly InfoLine[]}) => (
  <View style={styles.lines}>
    {lines
      .filter(([, value]) => value)
      .map(([label, value, color]) => (
        <TextBody key={label} color={Colors.greyText}>
          {label && `${label}\u2002`}
          <TextPart font={color ? 'medium' : 'regular'} color={color ?? Colors.text}>
            {value}
          </TextPart>
        </TextBody>
      ))}
  </View>
);

const styles = StyleSheet.create({lines: {gap: 4}});
