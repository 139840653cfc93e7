/*
 * Reuses the frame of the sign-in page to show an envelope and a short notice after a password was
 * asked for. The route's parameters may be absent, in which case `modal` is passed on as
 * undefined.
 */
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {getString} from '#/app/i18n';
import type {ScreenProps} from '#/app/services/routes';
import {MARGIN} from '#/app/theme/layout';
import {TextHeading} from '#/app/theme/typography';
import {SignInPage} from './SignInPage';

/** Says that the mail is on its way. */
export const ConfirmPasswordPage = ({route}: ScreenProps<'ConfirmPasswordPage'>) => (
  <SignInPage title={getString('Login.lostPassword.title')} modal={route.params?.modal}>
    <View style={styles.sent}>
      <Icon name="envelope" size={48} />
      <TextHeading textAlign="center">{getString('LostPassword.confirm.disclaimer')}</TextHeading>
    </View>
  </SignInPage>
);

/**
 * The wide vertical padding sets the notice apart from the title above it.
 */
const styles = StyleSheet.create({sent: {alignItems: 'center', gap: MARGIN, paddingVertical: 3 * MARGIN}});
