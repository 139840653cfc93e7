import {ButtonStandard} from '#/app/components/ui/buttons';
import {getString, Words} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';

interface NextButtonProps {
  title?: string;
  disabled?: boolean;
  /** It is busy until this settles. */
  onPress: () => unknown;
}

export const NextButton = ({title = getString(Words.next), ...props}: NextButtonProps) => (
  <ButtonStandard title={title} font="semibold" height={48} backgroundColor={Colors.darkNavBar} {...props} />
);
