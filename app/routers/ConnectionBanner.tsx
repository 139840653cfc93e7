import {getString} from '#/app/i18n';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {HeaderBanner} from './HeaderBanner';

/** Says that there is no connection. */
export function ConnectionBanner({onClose}: {onClose: () => void}) {
  const isSearching = useSelector(state => state.router.isSearchPage);
  return (
    <HeaderBanner
      icon="offline"
      text={getString('Modal.connection.text')}
      color={Colors.tabBar}
      onPress={onClose}
      isClosing
      isBelow={isSearching}
    />
  );
}
