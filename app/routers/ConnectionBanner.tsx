import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {HeaderBanner} from './HeaderBanner';

/** Says that there is no connection. */
export const ConnectionBanner = ({onClose}: {onClose: () => void}) => (
  <HeaderBanner
    icon="offline"
    text={getString('Modal.connection.text')}
    color={Colors.tabBar}
    onPress={onClose}
    isClosing
  />
);
