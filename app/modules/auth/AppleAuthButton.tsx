import {useEffect, useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {BUTTON_RADIUS} from '#/app/components/ui/buttons';
import {
  AppleButton,
  type AppleCredential,
  isAppleSignInAvailable,
  signInWithApple,
} from '#/app/platform/apple';
import {AppStorage} from '#/app/services/storage';

interface AppleAuthButtonProps {
  onConnect: (credential: AppleCredential) => void;
  /** "Sign in with Apple" instead of "Continue with Apple". */
  signIn?: boolean;
  isWhite?: boolean;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
}

/** Apple's own button, where the device knows it. */
export function AppleAuthButton({
  onConnect,
  signIn,
  isWhite,
  borderRadius = BUTTON_RADIUS,
  style,
}: AppleAuthButtonProps) {
  const [isAvailable, setIsAvailable] = useState(false);
  useEffect(() => void isAppleSignInAvailable().then(setIsAvailable), []);
  if (!isAvailable) return null;

  async function press() {
    const credential = await signInWithApple();
    if (!credential) return;
    // Apple tells the address only once, and a registration may come much later.
    if (credential.user && credential.email) AppStorage.setCurrentAAC(credential);
    onConnect(credential);
  }
  return (
    <AppleButton
      isSignIn={signIn}
      isWhite={isWhite}
      cornerRadius={borderRadius}
      onPress={press}
      style={[{height: 48}, style]}
    />
  );
}
