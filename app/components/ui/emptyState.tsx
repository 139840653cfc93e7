import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {getString} from '#/app/i18n';
import type {Load} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextHeading} from '#/app/theme/typography';
import {ButtonStandard} from './buttons';
import {Drawing, type DrawingName} from './drawing';
import {Icon, type IconName} from './icon';
import {ActivitySpinner} from './spinner';

interface EmptyStateProps {
  icon?: IconName;
  /** Instead of an icon. */
  drawing?: DrawingName;
  title: string;
  text?: string;
  /** The one way on. */
  action?: {title: string; onPress: () => void};
  children?: ReactNode;
}

/** Stands in a list or on a page that has no content. */
export const EmptyState = ({icon, drawing, title, text, action, children}: EmptyStateProps) => (
  <View style={styles.state}>
    {drawing && <Drawing name={drawing} />}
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
    <View style={styles.actions}>
      {action && <ButtonStandard {...action} backgroundColor={Colors.darkNavBar} />}
      {children}
    </View>
  </View>
);

/** Stands in place of what couldn't be loaded. What is gone won't come by asking again. */
export const FailedState = ({again, isGone}: {again: () => void; isGone?: boolean}) => (
  <EmptyState
    drawing="failed"
    title={getString(isGone ? 'Modal.gone.title' : 'Modal.error.oups.title')}
    action={isGone ? undefined : {title: getString('Modal.error.retry.button'), onPress: again}}
  />
);

/** Fills a page while its record is on its way, and when that can't be had. */
export const WaitingState = (load: Load) => (
  <View style={styles.waiting}>
    {load.state === 'loading' && <ActivitySpinner big />}
    {load.state === 'failed' && <FailedState {...load} />}
  </View>
);

const styles = StyleSheet.create({
  waiting: {flex: 1, alignItems: 'center', justifyContent: 'center'},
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
  // As wide as the widest.
  actions: {marginTop: MARGIN, minWidth: 160, gap: MARGIN / 2},
});
