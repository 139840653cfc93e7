import {useState} from 'react';
import {StyleSheet, TextInput, View} from 'react-native';
import Animated, {css, FadeIn} from 'react-native-reanimated';
import {type AlertButton, type DrawnAlert, useDrawnAlert} from '#/app/platform/alert';
import {platformKind} from '#/app/platform/kind';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners, floating} from '#/app/theme/surfaces';
import {TextBody, TextHeading, TextName, useFieldText} from '#/app/theme/typography';
import {BUTTON_RADIUS} from './buttons';
import {KeyboardRoom} from './keyboard';
import {Overlay} from './overlay';
import {OpacityTouchable} from './touchable';

/** Draws the dialogs that the system lacks: all in a browser, those with a text field on Android. */
export function Dialog() {
  const alert = useDrawnAlert();
  return alert && <AlertBox key={alert.id} {...alert} />;
}

function AlertBox({title, message, buttons, field, leave, close}: DrawnAlert) {
  const fieldText = useFieldText();
  const [typed, setTyped] = useState(field?.value ?? '');
  /** Where to go on writing. A browser would begin before the text. */
  const [caret, setCaret] = useState(field?.isExtended && typed ? typed.length : undefined);
  function type(next: string) {
    setCaret(undefined);
    setTyped(next);
  }
  const press = ({onPress}: AlertButton) => {
    close();
    onPress?.(typed);
  };
  const main = buttons.length === 1 ? buttons[0] : buttons.findLast(({style}) => style !== 'cancel');
  return (
    <Overlay label={title || message || ''} onBack={leave}>
      <Animated.View entering={FadeIn.duration(150)} style={styles.ground}>
        <KeyboardRoom style={styles.place}>
          <Animated.View style={[styles.box, growing]}>
            {!!title && <TextHeading textAlign="center">{title}</TextHeading>}
            {!!message && (
              <TextBody textAlign="center" color={Colors.searchBar}>
                {message}
              </TextBody>
            )}
            {field && (
              <TextInput
                style={[fieldText, styles.field]}
                aria-label={title}
                value={typed}
                placeholder={field.value}
                placeholderTextColor={Colors.greyText}
                onChangeText={type}
                keyboardType={field.keyboardType}
                selectTextOnFocus={!field.isExtended}
                selection={caret === undefined ? undefined : {start: caret, end: caret}}
                onSelectionChange={() => setCaret(undefined)}
                autoFocus
                onSubmitEditing={() => main && press(main)}
              />
            )}
            <View style={[styles.buttons, buttons.length <= 2 && styles.line]}>
              {buttons.map(button => (
                <OpacityTouchable
                  key={button.text}
                  label={button.text}
                  onPress={() => press(button)}
                  style={[
                    styles.button,
                    button === main && styles.main,
                    button.style === 'destructive' && styles.destructive,
                  ]}
                >
                  <TextName font="medium" textAlign="center">
                    {button.text}
                  </TextName>
                </OpacityTouchable>
              ))}
            </View>
          </Animated.View>
        </KeyboardRoom>
      </Animated.View>
    </Overlay>
  );
}

/**
 * Workaround until Reanimated keeps the styles of `withInitialValues`: a browser that draws late would show nothing.
 */
const growing = {
  animationName: css.keyframes({from: {transform: [{scale: 0.92}]}}),
  animationDuration: 200,
  animationTimingFunction: 'ease-out',
} as const;

const styles = StyleSheet.create({
  ground: {flex: 1, pointerEvents: 'box-none', backgroundColor: Colors.veil},
  place: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20, pointerEvents: 'box-none'},
  box: {
    ...floating,
    width: '100%',
    maxWidth: 320,
    gap: 8,
    padding: 20,
    paddingTop: 24,
    borderRadius: platformKind === 'android' ? Corners.small : Corners.large,
    backgroundColor: Colors.darkGrey,
  },
  field: {
    height: 44,
    marginTop: 8,
    paddingHorizontal: 12,
    borderRadius: BUTTON_RADIUS,
    backgroundColor: Colors.tabBar,
    color: Colors.text,
  },
  buttons: {gap: 10, marginTop: MARGIN},
  // One below the other where a word would break.
  line: {flexDirection: 'row', flexWrap: 'wrap'},
  button: {
    flexGrow: 1,
    // Two are equally wide.
    minWidth: '47%',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: BUTTON_RADIUS,
    backgroundColor: Colors.raised,
  },
  main: {backgroundColor: Colors.darkNavBar},
  destructive: {backgroundColor: Colors.iosRed},
});
