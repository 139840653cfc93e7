import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {APP_HEADER, tabBarSize} from '#/app/theme/layout';

interface TLContainerProps {
  /** A screen with a bar of its own sets `paddingTop`, which takes the place of the header's room. */
  style?: StyleProp<ViewStyle>;
  /** For screens that are shown without the tab bar. */
  hideTabBar?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** The root of a screen: its content stands between the header and the tab bar, which both lie over the screen. */
export const TLContainer = ({style, hideTabBar = false, testID, children}: TLContainerProps) => (
  <View
    testID={testID}
    style={[{flex: 1, paddingTop: APP_HEADER, paddingBottom: hideTabBar ? 0 : tabBarSize}, style]}
  >
    {children}
  </View>
);
