import {Pressable, Text} from 'react-native';
import {fakePhone} from '../fakePhone';
import type {AppleButtonProps, AppleCredential} from './types';

export type * from './types';

export const signInWithApple = async (): Promise<AppleCredential | null> => fakePhone.appleCredential;

export const AppleButton = ({isSignIn, isWhite, cornerRadius, style, onPress}: AppleButtonProps) => {
  const [ground, ink] = isWhite ? ['#fff', '#000'] : ['#000', '#fff'];
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[
        {alignItems: 'center', justifyContent: 'center', borderRadius: cornerRadius, backgroundColor: ground},
        style,
      ]}
    >
      <Text style={{color: ink, fontWeight: '600'}}>
        {isSignIn ? 'Sign in with Apple' : 'Continue with Apple'}
      </Text>
    </Pressable>
  );
};
