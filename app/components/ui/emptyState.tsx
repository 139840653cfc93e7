import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextHeading} from '#/app/theme/typography';
import {ButtonStandard} from './buttons';
import {Icon, type IconName} from './icon';

interface EmptyStateProps {
  icon?: IconName;
  title: string;
  text?: string;
  /** The one way on. */
  action?: {title: string; onPress: () => void};
  children?: ReactNode;
}

/** For lists and pages without content. */
export const EmptyState = ({icon, title, text, action, children}: EmptyStateProps) => (
  <View style={styles.state}>
    {icon && (
      <View style={styles.icon}>
        <Icon name={icon} size={32} color={Colors.lightText} />
      </View>
    )}
    <TextHeading textAlign="center">{title}</TextHeading>
    {text && (
      <TextBody color={Colors.greyText} textAlign="center">
        {text}
      </TextBody>
    )}
    {action && <ButtonStandard {...action} style={styles.action} />}
    {children}
  </View>
);

export const FailedState = ({again}: {again: () => void}) => (
  <EmptyState
    icon="warning"
    title={getString('Modal.error.oups.title')}
    action={{title: getString('Modal.error.retry.button'), onPress: again}}
  />
);

const styles = StyleSheet.create({
  state: {alignItems: 'center', paddingHorizontal: 2 * MARGIN, paddingVertical: 3 * MARGIN, gap: MARGIN / 2},
  icon: {
    width: 72,
    height: 72,
    marginBottom: MARGIN / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Corners.round,
    backgroundColor: Colors.darkGrey,
  },
  action: {marginTop: MARGIN, minWidth: 160},
});
