import {StyleSheet} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {sentenceCase} from '#/app/services/format';
import {Colors} from '#/app/theme/colors';

interface MoreButtonProps {
  title: string;
  onPress: () => void;
  submitting?: boolean;
}

/** Shows further comments. */
export const MoreButton = ({title, ...props}: MoreButtonProps) => (
  <ButtonStandard
    countsOnce
    title={sentenceCase(title)}
    icon="chevronDown"
    backgroundColor={Colors.raised}
    style={styles.more}
    {...props}
  />
);

const styles = StyleSheet.create({more: {marginBottom: 16}});
