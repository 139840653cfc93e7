import {type ReactNode, useEffect, useEffectEvent, useRef, useState} from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import {platformKind} from '#/app/platform/kind';
import {useTyped} from '#/app/services/typing';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextDetail, textRoles, useFieldText, useLinesHeight} from '#/app/theme/typography';
import {BUTTON_RADIUS, ButtonStandard} from './buttons';
import {Icon} from './icon';
import {OpacityTouchable} from './touchable';

const isIos = platformKind === 'ios';

/** Settings for the keyboard and the password manager. */
const kinds = {
  text: {autoCapitalize: 'none'},
  username: {autoCapitalize: 'none', autoComplete: 'username'},
  password: {autoCapitalize: 'none', autoComplete: 'current-password', secureTextEntry: true},
  newPassword: {
    autoCapitalize: 'none',
    autoComplete: 'new-password',
    secureTextEntry: true,
    // What the service asks for, so that iPhones propose nothing else.
    passwordRules: 'minlength: 8; required: lower; required: upper; required: digit; required: [!@#$%^&*];',
  },
  email: {autoCapitalize: 'none', autoComplete: 'email', keyboardType: 'email-address'},
  givenName: {autoCapitalize: 'words', autoComplete: 'given-name'},
  familyName: {autoCapitalize: 'words', autoComplete: 'family-name'},
  address: {autoCapitalize: 'none', autoComplete: 'street-address'},
  // Dutch and British ones have letters, too.
  postalCode: {autoCapitalize: 'none', autoComplete: 'postal-code', keyboardType: 'numbers-and-punctuation'},
  city: {autoCapitalize: 'words', autoComplete: 'postal-address-locality'},
} satisfies Record<string, TextInputProps>;

export interface FieldProps {
  label: string;
  kind?: keyof typeof kinds;
  /** The initial text. If it changes, it replaces what was typed. */
  defaultValue?: string;
  /** The service's error for this field. It disappears when the member types. */
  error?: string;
  autofocus?: boolean;
  /** For a value that is picked on another screen, which this opens. */
  withPicker?: () => void;
  /** Stands at the field's end. */
  end?: ReactNode;
  testID?: string;
}

interface FormProps<Name extends string> {
  /** In the order of the return key. All are required. */
  fields: Record<Name, FieldProps>;
  /** The form is disabled until this settles. */
  onSubmit: (values: Record<Name, string>) => Promise<unknown>;
  /** What stands on the button. */
  title: string;
  /** For a page that begins with what was typed when it was left. */
  onType?: (values: Record<Name, string>) => void;
  /** Checks the password when the member leaves its field, and returns there if it fails. */
  onCheckPassword?: (password: string) => boolean;
  /** The style of the settings. */
  isDark?: boolean;
  style?: StyleProp<ViewStyle>;
  submitTestID?: string;
  testID?: string;
}

/**
 * A form of text fields, all of which must be filled in:
 *
 *     <Form
 *       fields={{login: {label: 'Username', kind: 'username'}, password: {label: 'Password', kind: 'password'}}}
 *       title="Log in"
 *       onSubmit={({login, password}) => signIn(login, password)}
 *     />
 */
export function Form<Name extends string>(props: FormProps<Name>) {
  const {fields, onSubmit, title, onCheckPassword, isDark = false, style, submitTestID, testID} = props;
  const names = Object.keys(fields) as Name[];
  const [values, setValues] = useState(() => mapOf(names, name => fields[name].defaultValue ?? ''));
  const [defaults, setDefaults] = useState(() => mapOf(names, name => fields[name].defaultValue));
  /** Errors that have disappeared, since the member typed on. */
  const [answered, setAnswered] = useState<Partial<Record<Name, string>>>({});
  const [focused, setFocused] = useState<Name>();
  const [isBusy, setIsBusy] = useState(false);
  const inputs = useRef<Partial<Record<Name, TextInput | null>>>({});

  const changed = names.filter(name => fields[name].defaultValue !== defaults[name]);
  if (changed.length > 0) {
    setDefaults(mapOf(names, name => fields[name].defaultValue));
    setValues({...values, ...mapOf(changed, name => fields[name].defaultValue || values[name])});
  }

  const isTyped = names.some(name => values[name] !== (fields[name].defaultValue ?? ''));
  useTyped(isTyped);
  /** What is typed and taken back is told as well. */
  const wasTyped = useRef(false);
  const report = useEffectEvent(() => {
    if (!isTyped && !wasTyped.current) return;
    wasTyped.current = true;
    props.onType?.(values);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each letter counts
  useEffect(() => report(), [values]);

  const first = names.find(name => fields[name].autofocus);
  useEffect(() => {
    if (!first) return;
    // After the transition of the screen, unless the member has begun elsewhere.
    const timer = setTimeout(() => {
      const hasBegun = Object.values<TextInput | null | undefined>(inputs.current).some(input =>
        input?.isFocused(),
      );
      if (!hasBegun) inputs.current[first]?.focus();
    }, 400);
    return () => clearTimeout(timer);
  }, [first]);

  const isSecret = (name: Name) => 'secureTextEntry' in kinds[fields[name].kind ?? 'text'];
  // Keyboards add a blank to a name that they suggest.
  const sent = mapOf(names, name => (isSecret(name) ? values[name] : values[name].trim()));
  const isComplete = names.every(name => sent[name]);
  async function submit() {
    if (!isComplete || isBusy) return;
    for (const name of names) inputs.current[name]?.blur();
    setAnswered({});
    setIsBusy(true);
    await onSubmit(sent).finally(() => setIsBusy(false));
  }

  function change(name: Name, value: string) {
    // Password managers fill several fields at once.
    setValues(state => ({...state, [name]: value}));
    setAnswered(state => ({...state, [name]: fields[name].error}));
  }

  function focus(name: Name) {
    setFocused(name);
    const password = names.find(isSecret);
    if (!password || name === password || !values[password] || !onCheckPassword) return;
    if (!onCheckPassword(values[password])) inputs.current[password]?.focus();
  }

  return (
    <View style={style} testID={testID}>
      {names.map((name, index) => {
        const next = names.slice(index + 1).find(other => !fields[other].withPicker);
        const {error, ...field} = fields[name];
        return (
          <Row
            key={name}
            {...field}
            ref={input => {
              inputs.current[name] = input;
            }}
            isDark={isDark}
            isFirst={index === 0}
            isLast={index === names.length - 1}
            value={values[name]}
            error={error === answered[name] ? undefined : error}
            isFocused={focused === name}
            onChange={value => change(name, value)}
            onFocus={() => focus(name)}
            onBlur={() => setFocused(current => (current === name ? undefined : current))}
            returnKeyType={next ? 'next' : 'done'}
            onReturn={() => (next ? inputs.current[next]?.focus() : void submit())}
          />
        );
      })}
      <ButtonStandard
        title={title}
        onPress={submit}
        disabled={!isComplete}
        submitting={isBusy}
        font="medium"
        height={48}
        backgroundColor={isDark ? Colors.darkNavBar : Colors.white}
        textColor={isDark ? Colors.text : undefined}
        style={styles.submit}
        testID={submitTestID}
      />
    </View>
  );
}

const mapOf = <Name extends string, T>(names: Name[], pick: (name: Name) => T) =>
  Object.fromEntries(names.map(name => [name, pick(name)])) as Record<Name, T>;

interface RowProps extends Omit<FieldProps, 'defaultValue' | 'autofocus'> {
  ref: (input: TextInput | null) => void;
  isDark: boolean;
  isFirst: boolean;
  isLast: boolean;
  isFocused: boolean;
  value: string;
  onChange: (value: string) => void;
  onFocus: () => void;
  onBlur: () => void;
  returnKeyType: 'next' | 'done';
  onReturn: () => void;
}

function Row({
  ref,
  label,
  kind = 'text',
  withPicker,
  end,
  testID,
  isDark,
  isFirst,
  isLast,
  isFocused,
  value,
  error,
  onChange,
  onFocus,
  onBlur,
  returnKeyType,
  onReturn,
}: RowProps) {
  const look = isDark ? looks.dark : looks.light;
  const text = useFieldText();
  // An empty field has its word in the middle, where the caption leaves room for what is typed.
  const raised = (useLinesHeight([textRoles.detail]) + CAPTION_GAP) / 2;
  const row = [styles.row, !isIos && !value && {transform: [{translateY: -raised}]}];
  const input = (
    <TextInput
      ref={ref}
      {...kinds[kind]}
      aria-label={label}
      placeholder={label}
      placeholderTextColor={look.faint}
      selectionColor={look.ink}
      keyboardAppearance="dark"
      autoCorrect={false}
      editable={!withPicker}
      tabIndex={withPicker && -1}
      value={value}
      onChangeText={onChange}
      onFocus={onFocus}
      onBlur={onBlur}
      returnKeyType={returnKeyType}
      submitBehavior="submit"
      onSubmitEditing={onReturn}
      testID={testID}
      style={[text, styles.input, {color: look.ink}]}
    />
  );
  const isGroup = isIos || isDark;
  const place = [
    styles.place,
    {backgroundColor: look.ground, borderBottomColor: look.line},
    isGroup && styles.inGroup,
    isGroup && isFirst && styles.first,
    isGroup && isLast && styles.last,
  ];
  const caption = !isIos && (
    <TextDetail
      aria-hidden
      color={look.faint}
      moreStyle={[isDark && styles.caption, !value && styles.unseen]}
    >
      {label}
    </TextDetail>
  );
  return (
    <>
      {withPicker ? (
        <OpacityTouchable label={label} accessibilityValue={{text: value}} onPress={withPicker} style={place}>
          {caption}
          <View style={row}>
            <View aria-hidden style={styles.untouchable}>
              {input}
            </View>
            <Icon name="chevronRight" size={18} color={look.ink} />
          </View>
        </OpacityTouchable>
      ) : (
        <View style={place}>
          {caption}
          <View style={row}>
            {input}
            {isFocused && !!value && (
              // A screen reader has its own way to empty a field.
              <Pressable aria-hidden hitSlop={13} onPress={() => onChange('')}>
                <Icon name="clear" size={18} color={look.faint} />
              </Pressable>
            )}
            {end}
          </View>
        </View>
      )}
      {!isGroup && (
        <View style={styles.error} role={error ? 'alert' : undefined} aria-live="polite">
          <TextDetail color={Colors.text} moreStyle={styles.errorText}>
            {error}
          </TextDetail>
          {error && <Icon name="warning" size={14} />}
        </View>
      )}
    </>
  );
}

const looks = {
  light: isIos
    ? {ground: Colors.white, ink: Colors.ink, faint: Colors.placeholderText, line: Colors.iosWhite}
    : {ground: 'transparent', ink: Colors.text, faint: Colors.searchBar, line: Colors.greyText},
  dark: {ground: Colors.darkGrey, ink: Colors.text, faint: Colors.greyText, line: Colors.tabBar},
};

/** Around the caption, which reaches into the line below. */
const CAPTION_GAP = 2;

const styles = StyleSheet.create({
  place: {borderBottomWidth: 1},
  caption: {marginTop: 8, marginBottom: CAPTION_GAP - 8},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44},
  inGroup: {paddingHorizontal: MARGIN},
  first: {borderTopLeftRadius: BUTTON_RADIUS, borderTopRightRadius: BUTTON_RADIUS},
  last: {
    borderBottomWidth: 0,
    borderBottomLeftRadius: BUTTON_RADIUS,
    borderBottomRightRadius: BUTTON_RADIUS,
  },
  input: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    padding: 0,
  },
  untouchable: {flex: 1, alignSelf: 'stretch', pointerEvents: 'none'},
  unseen: {opacity: 0},
  // Nearer to its own field than to the next.
  error: {flexDirection: 'row', alignItems: 'center', minHeight: 28, paddingTop: 3, paddingBottom: 8, gap: 8},
  errorText: {flex: 1},
  submit: {marginTop: 12},
});
