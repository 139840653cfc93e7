import {StyleSheet, TextInput, useWindowDimensions, View} from 'react-native';
import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextName, useFieldText} from '#/app/theme/typography';
import {readBirthday} from './answers';

interface BirthdayRowProps {
  /** "24/12/1990", or its beginning. */
  value: string;
  onChange: (value: string) => void;
}

/** The member's birthday. It is typed, which is faster than to turn back thirty years. */
export function BirthdayRow({value, onChange}: BirthdayRowProps) {
  const title = getString('Onboarding.data.birthday');
  const fieldText = useFieldText();
  const letter = Number(fieldText.fontSize) * useWindowDimensions().fontScale;
  const isWrong = value.length === LENGTH && !readBirthday(value);
  return (
    <View style={styles.row}>
      <TextName font="regular" aria-hidden moreStyle={styles.title}>
        {title}
      </TextName>
      <TextInput
        aria-label={title}
        value={value}
        onChangeText={typed => onChange(withSlashes(typed))}
        placeholder={getString('Onboarding.data.birthday.example')}
        placeholderTextColor={Colors.greyText}
        selectionColor={Colors.text}
        keyboardType="number-pad"
        keyboardAppearance="dark"
        maxLength={LENGTH}
        style={[fieldText, styles.input, {flexBasis: WIDTH * letter + MARGIN}, isWrong && styles.wrong]}
        testID="userData_birthday"
      />
    </View>
  );
}

const LENGTH = 'DD/MM/YYYY'.length;
/** Of a date in any language, in heights of its letters. */
const WIDTH = 6.6;

function withSlashes(typed: string) {
  const digits = typed.replace(/\D/g, '');
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4, 8)].filter(Boolean).join('/');
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    // Large text needs a line for each.
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 12,
    minHeight: 56,
    paddingLeft: MARGIN,
    borderBottomWidth: 1,
    borderColor: Colors.tabBar,
  },
  title: {flexGrow: 1, flexShrink: 1, paddingVertical: 12},
  input: {
    flexGrow: 1,
    // Browsers give a field a width of its own.
    minWidth: 0,
    minHeight: 44,
    paddingRight: MARGIN,
    textAlign: 'right',
    color: Colors.text,
  },
  wrong: {color: Colors.lightRed},
});
