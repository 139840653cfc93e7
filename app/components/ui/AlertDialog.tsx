import {useState} from 'react';
import {KeyboardAvoidingView, Modal, Pressable, StyleSheet, TextInput, View} from 'react-native';
import {type AlertButton, type DrawnAlert, useDrawnAlert} from '#/app/platform/alert';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {faceOf, TextBold, TextRegular, TextSemiBold} from '#/app/theme/typography';

/** Draws what `showAlert` asks for where the system has no such dialog. It stands once, at the root. */
export function AlertDialog() {
  const alert = useDrawnAlert();
  return alert && <Dialog key={alert.id} {...alert} />;
}

function Dialog({title, message, buttons, field, cancelable, close}: DrawnAlert) {
  const [typed, setTyped] = useState(field?.value ?? '');
  const press = ({onPress}: AlertButton) => {
    close();
    onPress?.(typed);
  };
  const confirm = buttons.findLast(({style}) => style !== 'cancel');
  const dismiss = cancelable ? close : undefined;

  return (
    <Modal transparent animationType="fade" onRequestClose={dismiss}>
      <KeyboardAvoidingView behavior="padding" style={styles.ground}>
        <Pressable accessible={false} focusable={false} onPress={dismiss} style={StyleSheet.absoluteFill} />
        <View role="alertdialog" aria-label={title || message} style={styles.box}>
          {!!title && (
            <TextBold fontSize={17} lineHeight={22} textAlign="center">
              {title}
            </TextBold>
          )}
          {!!message && (
            <TextRegular fontSize={14} lineHeight={20} textAlign="center" moreStyle={styles.message}>
              {message}
            </TextRegular>
          )}
          {field && (
            <TextInput
              autoFocus
              selectTextOnFocus
              aria-label={title}
              keyboardType={field.keyboardType}
              onChangeText={setTyped}
              onSubmitEditing={() => confirm && press(confirm)}
              style={[styles.field, faceOf('regular')]}
              value={typed}
            />
          )}
          <View style={[styles.buttons, buttons.length === 2 && styles.beside]}>
            {buttons.map(button => (
              <Pressable
                key={button.text}
                role="button"
                onPress={() => press(button)}
                style={({pressed}) => [
                  styles.button,
                  buttons.length === 2 && styles.half,
                  button.style === 'destructive' && styles.destructive,
                  pressed && styles.pressed,
                ]}
              >
                <TextSemiBold
                  fontSize={15}
                  color={button.style === 'cancel' ? Colors.lightText : Colors.text}
                >
                  {button.text}
                </TextSemiBold>
              </Pressable>
            ))}
          </View>
        </View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  ground: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)'},
  box: {
    width: '84%',
    maxWidth: 340,
    padding: MARGIN,
    paddingTop: MARGIN * 1.5,
    borderRadius: 18,
    backgroundColor: Colors.darkGrey,
  },
  message: {marginTop: MARGIN / 2},
  field: {
    marginTop: MARGIN,
    paddingHorizontal: MARGIN * 0.75,
    height: 44,
    borderRadius: 10,
    fontSize: 16,
    color: Colors.text,
    backgroundColor: Colors.darkDarkBackground,
  },
  buttons: {marginTop: MARGIN * 1.5, gap: MARGIN / 2},
  beside: {flexDirection: 'row'},
  button: {
    minHeight: 44,
    padding: MARGIN / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: 'rgba(255, 255, 255, 0.08)',
  },
  half: {flex: 1},
  destructive: {backgroundColor: Colors.iosRed},
  pressed: {opacity: 0.6},
});
