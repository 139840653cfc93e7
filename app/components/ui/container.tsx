import type {ReactElement, ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useEdges} from '#/app/theme/layout';
import {HeaderModal} from './headers';

interface TLContainerProps {
  /** Screens with their own bar set `paddingTop`, which replaces the space for the header. */
  style?: StyleProp<ViewStyle>;
  /** For screens that are shown without the tab bar. */
  hideTabBar?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** The root of a screen: keeps its content between the header and the tab bar, which lie over it. */
export function TLContainer({style, hideTabBar = false, testID, children}: TLContainerProps) {
  const {header, tabBar} = useEdges();
  return (
    <View
      testID={testID}
      style={[{flex: 1, paddingTop: header, paddingBottom: hideTabBar ? 0 : tabBar}, style]}
    >
      {children}
    </View>
  );
}

export interface ModalPageProps {
  title: string;
  /** An action at the bar's right end. */
  rightTitle?: string;
  onRight?: () => void;
  /** What the cross does. It goes back one screen if not told otherwise. */
  onClose?: () => void;
  /** Fills the window behind the content. The bar is transparent then. */
  picture?: ReactElement | false;
  testID?: string;
  children: ReactNode;
}

/** The root of a modal screen, with a bar that closes it. */
export const ModalPage = ({
  title,
  rightTitle,
  onRight,
  onClose,
  picture,
  testID,
  children,
}: ModalPageProps) => (
  <View testID={testID} style={styles.page}>
    {picture}
    <HeaderModal
      title={title}
      onPress={onClose}
      rightTitle={rightTitle}
      onRight={onRight}
      style={picture && styles.clear}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1},
  clear: {backgroundColor: 'transparent'},
});
