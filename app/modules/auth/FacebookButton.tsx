import {setStatusBarStyle} from 'expo-status-bar';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {facebook} from '#/app/platform/facebook';
import {explainRefusal} from '#/app/services/permissions';
import {Colors} from '#/app/theme/colors';

interface FacebookButtonProps {
  title: string;
  /** Is given Facebook's token. */
  onFacebookAction: (token: string) => Promise<unknown>;
  testID?: string;
}

/** The button to sign in with Facebook, in the colours that it asks for. */
export function FacebookButton({onFacebookAction, ...props}: FacebookButtonProps) {
  async function press() {
    const token = await logIn();
    if (token) await onFacebookAction(token);
  }
  return (
    <ButtonStandard
      {...props}
      onPress={press}
      font="semibold"
      icon="facebook"
      leftIcon
      backgroundColor={Colors.facebook}
      height={48}
    />
  );
}

/** Facebook's pages are white, so the status bar turns dark. Null when the member cancels. */
async function logIn() {
  setStatusBarStyle('dark', true);
  try {
    return await facebook.logIn(() => explainRefusal('tracking'));
  } catch {
    return null;
  } finally {
    setStatusBarStyle('light', true);
  }
}
