import {
  AppleAuthenticationButton,
  AppleAuthenticationButtonStyle,
  AppleAuthenticationButtonType,
  AppleAuthenticationScope,
  signInAsync,
} from 'expo-apple-authentication';
import {CryptoDigestAlgorithm, digestStringAsync, randomUUID} from 'expo-crypto';
import type {AppleButtonProps, AppleCredential} from './types';

export type * from './types';

/** Signs in with Apple. Gives null when the member cancels. */
export async function signInWithApple(): Promise<AppleCredential | null> {
  // Apple signs the digest; the service compares it with the original.
  const nonce = randomUUID();
  const digest = await digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce);
  try {
    const {user, identityToken, email, fullName} = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
      nonce: digest,
    });
    return {user, identityToken, nonce, email, fullName};
  } catch {
    return null;
  }
}

/** Apple's own button, on which it insists. */
export const AppleButton = ({isSignIn, isWhite, cornerRadius, style, onPress}: AppleButtonProps) => (
  <AppleAuthenticationButton
    buttonType={isSignIn ? AppleAuthenticationButtonType.SIGN_IN : AppleAuthenticationButtonType.CONTINUE}
    buttonStyle={isWhite ? AppleAuthenticationButtonStyle.WHITE : AppleAuthenticationButtonStyle.BLACK}
    cornerRadius={cornerRadius}
    style={style}
    onPress={onPress}
  />
);
