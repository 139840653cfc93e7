/*
 * Draws one child's number and a radio button for each age range. It keeps no state: the chosen
 * range comes in as `age`, and a press reports the next one through `onChange` to the page, which
 * holds the ages of all the children.
 */
import {StyleSheet, View} from 'react-native';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextLabel} from '#/app/theme/typography';
import {type Age, ages} from './answers';

/**
 * Labels of the buttons, by range. The text on a button is made from the range itself, so "6-12"
 * reads "6 – 12".
 */
const names = {
  '0-5': 'Onboarding.data.age.one',
  '6-12': 'Onboarding.data.age.two',
  '13-15': 'Onboarding.data.age.three',
  '16-18': 'Onboarding.data.age.four',
} as const;

interface ChildRowProps {
  /** The first is 1. */
  child: number;
  /**
   * Undefined as long as no range is chosen; then no button is checked.
   */
  age: Age | undefined;
  /**
   * Gets undefined when the chosen range is pressed again. With "6-12" chosen, "13-15" replaces it
   * and "6-12" clears it.
   */
  onChange: (age: Age | undefined) => void;
}

/** How old a child is, about. */
export const ChildRow = ({child, age, onChange}: ChildRowProps) => (
  <View role="radiogroup" aria-label={`${child}`} style={styles.row}>
    <View style={styles.number}>
      <TextLabel noResize>{child}</TextLabel>
    </View>
    {ages.map(each => {
      const isChosen = each === age;
      return (
        <OpacityTouchable
          key={each}
          label={getString(names[each])}
          accessibilityRole="radio"
          aria-checked={isChosen}
          onPress={() => onChange(isChosen ? undefined : each)}
          hitSlop={{top: 6, bottom: 6}}
          style={[styles.age, isChosen && styles.chosen]}
        >
          <TextLabel noResize color={isChosen ? Colors.ink : Colors.text}>
            {each.replace('-', ' – ')}
          </TextLabel>
        </OpacityTouchable>
      );
    })}
  </View>
);

/**
 * A button is 32 high, and its `hitSlop` adds 6 above and below, which gives 44 to touch. That
 * still fits in the row's 52, so neighbouring rows don't compete for a touch.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: MARGIN / 2,
    minHeight: 52,
    paddingHorizontal: MARGIN,
  },
  number: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.darkBackground,
  },
  age: {
    flex: 1,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: Corners.small,
    borderWidth: 1,
    borderColor: Colors.outline,
  },
  chosen: {borderColor: Colors.white, backgroundColor: Colors.white},
});
