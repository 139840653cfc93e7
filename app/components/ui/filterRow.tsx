import {type ReactNode, useRef, useState} from 'react';
import {type StyleProp, StyleSheet, Switch, View, type ViewStyle} from 'react-native';
import {platformKind} from '#/app/platform/kind';
import {isSecondTap} from '#/app/services/secondTap';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextName} from '#/app/theme/typography';
import {Icon, type IconName} from './icon';
import {OpacityTouchable} from './touchable';

interface SwitchControlProps {
  /** What a screen reader calls it. */
  label: string;
  /** Controlled: the switch always shows this value, or else what was asked for last. */
  checked: boolean;
  disabled?: boolean;
  /** While a promise that it returns is pending, the switch stands as it was pressed, and can't be pressed again. */
  onPress: (checked: boolean) => unknown;
}

export function SwitchControl({label, checked, disabled, onPress}: SwitchControlProps) {
  const [asked, setAsked] = useState<boolean>();
  /** The touch tells it, since a change knows no place. Screen readers change it without a touch. */
  const isSecond = useRef(false);
  async function press(next: boolean) {
    const isIgnored = isSecond.current || asked !== undefined;
    isSecond.current = false;
    if (isIgnored) return;
    const outcome = onPress(next);
    if (!(outcome instanceof Promise)) return;
    setAsked(next);
    await outcome.finally(() => setAsked(undefined));
  }
  return (
    <Switch
      // Its phones' form doesn't know `aria-label`.
      accessibilityLabel={label}
      value={asked ?? checked}
      disabled={disabled}
      onStartShouldSetResponderCapture={event => {
        isSecond.current = isSecondTap(event);
        return false;
      }}
      onValueChange={press}
      trackColor={{false: Colors.disabledThumb, true: Colors.navBar}}
      thumbColor={platformKind === 'android' ? Colors.white : undefined}
      {...browserThumb}
    />
  );
}
// Workaround until react-native-web takes `thumbColor` for a switch that is on.
const browserThumb = {activeThumbColor: Colors.white};

interface FilterRowProps {
  title: string;
  /** Without it, the row can only be read. A switch follows what it returns, as `SwitchControl` says. */
  onPress?: () => unknown;
  /**
   * - check: one of several choices, ticked while selected
   * - tick: one of several that can be ticked together
   * - switch: on or off
   * - arrow: leads to another page
   * - plain: does what it says
   */
  type?: 'check' | 'tick' | 'switch' | 'arrow' | 'plain';
  selected?: boolean;
  /** The present choice on the page that the row opens. */
  subTitle?: string;
  subTitleColor?: string;
  leftIcon?: IconName;
  /** Instead of an icon, such as a platform's logo. */
  picture?: ReactNode;
  titleColor?: string;
  disabled?: boolean;
  /** Where the largest type would leave no room for anything else. Screen readers say the whole title. */
  maxLines?: number;
  withSeparator?: boolean;
  /** Transparent, for sections and pictures behind it. */
  isClear?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The row of every settings and filter list. */
export function FilterRow({
  title,
  onPress,
  type = 'check',
  selected = false,
  subTitle,
  subTitleColor = Colors.greyText,
  leftIcon,
  picture,
  titleColor,
  disabled,
  maxLines,
  withSeparator,
  isClear,
  style,
  testID,
}: FilterRowProps) {
  const isChoice = type === 'check' || type === 'tick';
  const ink = disabled ? Colors.greyText : titleColor;
  const look = [styles.row, withSeparator && styles.separated, isClear && styles.clear, style];
  const start = (
    <>
      {leftIcon && <Icon name={leftIcon} size={20} color={ink} />}
      {picture}
      <TextName
        font="regular"
        color={ink}
        moreStyle={styles.title}
        numberOfLines={maxLines}
        // The switch says it too.
        aria-hidden={type === 'switch'}
      >
        {title}
      </TextName>
    </>
  );
  if (type === 'switch') {
    return (
      <View style={look} testID={testID}>
        {start}
        <SwitchControl
          label={title}
          checked={selected}
          disabled={disabled || !onPress}
          onPress={onPress ?? noop}
        />
      </View>
    );
  }
  return (
    <OpacityTouchable
      label={title}
      accessibilityRole={roles[type]}
      aria-checked={isChoice ? selected : undefined}
      accessibilityValue={{text: subTitle}}
      onPress={onPress}
      disabled={disabled || !onPress}
      style={look}
      testID={testID}
    >
      {start}
      {!!subTitle && (
        <TextName
          font="regular"
          color={subTitleColor}
          textAlign="right"
          numberOfLines={2}
          moreStyle={styles.value}
        >
          {subTitle}
        </TextName>
      )}
      {isChoice && selected && <Icon name="check" size={22} color={isClear ? Colors.white : Colors.navBar} />}
      {type === 'arrow' && <Icon name="chevronRight" size={16} color={Colors.greyText} />}
    </OpacityTouchable>
  );
}

const noop = () => undefined;

const roles = {check: 'radio', tick: 'checkbox', arrow: 'button', plain: 'button'} as const;

interface RadioRowsProps<T extends string> {
  choices: readonly (readonly [value: T, title: string])[];
  selected: T | null;
  onSelect: (value: T) => void;
  /** On a ground of its own, as in the settings. */
  isOpaque?: boolean;
}

/** Rows of which one is chosen. */
export const RadioRows = <T extends string>({
  choices,
  selected,
  onSelect,
  isOpaque = false,
}: RadioRowsProps<T>) => (
  <View role="radiogroup">
    {choices.map(([value, title], index) => (
      <FilterRow
        key={value}
        title={title}
        selected={value === selected}
        withSeparator={index < choices.length - 1}
        isClear={!isOpaque}
        onPress={() => onSelect(value)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: MARGIN,
    paddingVertical: 12,
    backgroundColor: Colors.darkGrey,
    borderColor: Colors.tabBar,
  },
  separated: {borderBottomWidth: 1},
  clear: {backgroundColor: 'transparent', borderColor: Colors.line},
  title: {flex: 1},
  value: {maxWidth: '55%'},
});
