import {useNavigation, useRoute} from '@react-navigation/native';
import type {StackNavigationOptions} from '@react-navigation/stack';
import {useLayoutEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {getString, Words} from '#/app/i18n';
import {platformKind} from '#/app/platform/kind';
import {leaveOnboarding} from '#/app/session/session';
import {Colors} from '#/app/theme/colors';
import {APP_HEADER_BUTTON, APP_HEADER_EDGE, useEdges} from '#/app/theme/layout';
import {TextName} from '#/app/theme/typography';
import {Icon, type IconName} from './icon';
import {MarqueeText} from './marquee';
import {useReadingStart} from './screenReader';
import {OpacityTouchable} from './touchable';
import {useBack} from './useBack';

const isIos = platformKind === 'ios';

/** The ground under the cards of a stack. */
export const connectedCardStyle = {backgroundColor: Colors.darkBackground};

/** The header of most screens: a blue bar that floats over them. `TLContainer` keeps its room free. */
export function useHeaderOptions(): StackNavigationOptions {
  const {header, statusBar} = useEdges();
  return {
    headerMode: 'float',
    headerTransparent: true,
    headerStyle: {height: header, backgroundColor: Colors.navBar, elevation: 3},
    headerStatusBarHeight: statusBar,
    headerTintColor: Colors.text,
    title: '',
    headerTitle: ({children}) => <HeaderTitle title={children} />,
    headerTitleAlign: isIos ? 'center' : 'left',
    headerLeft: () => (
      <View style={styles.start}>
        <HeaderBackImage />
      </View>
    ),
    // On Android the title begins at the left where there is no way back.
    headerLeftContainerStyle: isIos && {paddingLeft: APP_HEADER_EDGE},
    headerRightContainerStyle: {paddingRight: APP_HEADER_EDGE},
  };
}

/**
 * Says what stands in the bar over the screen: `useHeader({title: getString('Settings.about.title')})`, and
 * `headerRight` for what can be done there.
 */
export function useHeader(options: StackNavigationOptions) {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions(options), [navigation, options]);
}

interface HeaderBackImageProps {
  /** A cross, on screens that came from below. */
  modal?: boolean;
  /** Goes back one screen if not told otherwise. */
  onPress?: () => void;
}

export function HeaderBackImage({modal = false, onPress}: HeaderBackImageProps) {
  const {key} = useRoute();
  const routes = useNavigation().getState()?.routes;
  const index = routes?.findIndex(route => route.key === key);
  return <WayOut icon={modal ? 'cross' : 'back'} onPress={onPress} testID={`NavBar_${index}_backButton`} />;
}

interface WayOutProps {
  icon: IconName;
  onPress?: () => void;
  testID?: string;
}

/** At the left end of every header. */
function WayOut({icon, onPress, testID}: WayOutProps) {
  const navigation = useNavigation();
  return (
    <OpacityTouchable
      ref={useReadingStart()}
      label={getString(icon === 'back' ? 'Modal.back.button' : Words.close)}
      testID={testID}
      // By a second tap, the page below may be there, with a way out of its own in the same place.
      countsOnce
      onPress={() => (onPress ? onPress() : navigation.goBack())}
      style={styles.square}
    >
      <Icon name={icon} />
    </OpacityTouchable>
  );
}

export function HeaderCloseOnboarding() {
  useBack(leaveOnboarding);
  return <HeaderBackImage modal onPress={leaveOnboarding} />;
}

interface HeaderRightProps {
  onPress?: () => void;
  /** Written on the button, or only said where there is an icon. */
  title: string;
  icon?: IconName;
  testID?: string;
}

/** An action at the header's right end. Without something to do it isn't there. */
export const HeaderRight = ({onPress, title, icon, testID}: HeaderRightProps) =>
  onPress && (
    <OpacityTouchable label={title} testID={testID} onPress={onPress} style={[styles.square, styles.right]}>
      {icon ? (
        <Icon name={icon} size={22} />
      ) : (
        <TextName font="regular" noResize>
          {title}
        </TextName>
      )}
    </OpacityTouchable>
  );

interface HeaderTitleProps {
  /** Missing where a message has opened the page without it. */
  title?: string;
  /** The name in the original language: a touch changes between the two. */
  otherTitle?: string;
  /** The colour behind it, if that is not the header's. Null over a picture. */
  ground?: `#${string}` | null;
  style?: StyleProp<ViewStyle>;
}

export function HeaderTitle({title = '', otherTitle, ground = Colors.navBar, style}: HeaderTitleProps) {
  const [isOther, setIsOther] = useState(false);
  const other = otherTitle?.toLowerCase() === title.toLowerCase() ? undefined : otherTitle;
  const shown = (isOther && other) || title;
  const text = (
    <MarqueeText ground={ground} textStyle={{textAlign: isIos ? 'center' : 'left'}}>
      {shown}
    </MarqueeText>
  );
  if (!other) {
    return (
      <View
        accessible
        role="heading"
        aria-label={shown}
        // Some titles come later.
        aria-hidden={!shown}
        style={[styles.title, style]}
      >
        {text}
      </View>
    );
  }
  return (
    <OpacityTouchable
      label={shown}
      activeOpacity={0.85}
      onPress={() => setIsOther(!isOther)}
      style={[styles.title, style]}
    >
      {text}
    </OpacityTouchable>
  );
}

interface HeaderModalProps {
  title: string;
  /** Goes back one screen if not told otherwise. */
  onPress?: () => void;
  leftIcon?: IconName;
  rightTitle?: string;
  onRight?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The bar that screens draw themselves when they rise over the tabs. `ModalPage` has it already. */
export function HeaderModal(props: HeaderModalProps) {
  const {title, onPress, leftIcon = 'cross', rightTitle, onRight, style} = props;
  const {header, statusBar} = useEdges();
  return (
    <View style={[styles.bar, {height: header, paddingTop: statusBar}, style]}>
      <WayOut icon={leftIcon} onPress={onPress} />
      <HeaderTitle title={title} ground={style ? null : undefined} style={styles.barTitle} />
      {rightTitle && onRight ? (
        <HeaderRight title={rightTitle} onPress={onRight} />
      ) : (
        isIos && <View style={styles.square} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: APP_HEADER_EDGE,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.navBar,
  },
  barTitle: {flex: 1, marginHorizontal: 8},
  square: {
    minWidth: APP_HEADER_BUTTON,
    minHeight: APP_HEADER_BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
  },
  start: isIos ? {} : {marginHorizontal: APP_HEADER_EDGE},
  right: {paddingHorizontal: 8},
  title: {minHeight: 44, justifyContent: 'center'},
});
