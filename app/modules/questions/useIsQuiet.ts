import {useNavigation} from '@react-navigation/native';
import {Keyboard} from 'react-native';
import {isAppCovered} from '#/app/components/ui/overlay';
import {isAsking} from '#/app/services/questions';

/**
 * Gives a function that says whether the member is still on this page and does nothing else, so that a question
 * disturbs nobody.
 */
export function useIsQuiet(): () => boolean {
  const navigation = useNavigation();
  return () => navigation.isFocused() && !isAppCovered() && !Keyboard.isVisible() && !isAsking();
}
