/*
 * Draws an icon above one centred sentence, both chosen by isBlocked alone: a block sign and a
 * text with the login, or else a lock and a text without it, so that login matters only for
 * blocked members.
 */
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {formatString, getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextHeading} from '#/app/theme/typography';

/** Stands in place of what a member doesn't show, or what one doesn't want to see. */
export const Hidden = ({login, isBlocked}: {login: string; isBlocked: boolean}) => (
  <View style={styles.notice}>
    <Icon name={isBlocked ? 'block' : 'lock'} size={40} color={Colors.greyText} />
    <TextHeading textAlign="center">
      {isBlocked ? formatString('Member.blocked.message', login) : getString('Member.private.message')}
    </TextHeading>
  </View>
);

const styles = StyleSheet.create({
  notice: {alignItems: 'center', gap: MARGIN, paddingHorizontal: 3 * MARGIN, paddingVertical: 4 * MARGIN},
});
