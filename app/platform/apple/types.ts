import type {StyleProp, ViewStyle} from 'react-native';

/** The first sign-in of a device with Apple brings the address and the name; later ones leave them out. */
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
