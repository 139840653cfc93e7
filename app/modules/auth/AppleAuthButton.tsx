import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {BUTTON_RADIUS} from '#/app/components/ui/buttons';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {AppleButton, type AppleCredential, signInWithApple} from '#/app/platform/apple';
import {platformKind} from '#/app/platform/kind';
import {AppStorage} from '#/app/services/storage';

interface AppleAuthButtonProps {
  /** The button is busy until this settles. */
  onConnect: (credential: AppleCredential) => Promise<unknown>;
  /** "Sign in with Apple" instead of "Continue with Apple". */
  signIn?: boolean;
  isWhite?: boolean;
}

/** Apple's own button, which only iPhones and iPads have. */
export function AppleAuthButton({onConnect, signIn, isWhite}: AppleAuthButtonProps) {
  const [isBusy, setIsBusy] = useState(false);
  if (platformKind !== 'ios') return null;

  async function press() {
    const credential = await signInWithApple();
    if (!credential) return;
    // Apple tells the address only once, so it is saved for a later registration.
    const {user, email} = credential;
    if (user && email) AppStorage.currentAAC.set({user, email});
    setIsBusy(true);
    await onConnect(credential);
    setIsBusy(false);
  }
  if (isBusy) {
    return (
      <View style={[styles.button, styles.busy]}>
        <ActivitySpinner />
      </View>
    );
  }
  return (
    <AppleButton
      isSignIn={signIn}
      isWhite={isWhite}
      cornerRadius={BUTTON_RADIUS}
      onPress={press}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({button: {height: 48}, busy: {justifyContent: 'center'}});
