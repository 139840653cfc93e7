import type {StyleProp, ViewStyle} from 'react-native';

/** What a sign-in with Apple brings. Only the first one of a device has the address and the name. */
export interface AppleCredential {
  user: string;
  identityToken: string | null;
  /** What the token was made for. */
  nonce: string;
  email: string | null;
  fullName: {givenName: string | null; familyName: string | null} | null;
}

export interface AppleButtonProps {
  /** "Sign in with Apple" instead of "Continue with Apple". */
  isSignIn?: boolean;
  isWhite?: boolean;
  cornerRadius?: number;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}
