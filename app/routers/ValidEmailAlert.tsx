import {createContext, type ReactNode, use, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {useAnnouncement} from '#/app/components/ui/screenReader';
import {getString} from '#/app/i18n';
import {ConnectivityMonitor} from '#/app/services/connectivity';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {useEvent} from '#/app/services/events';
import {NavigationService} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {useEdges} from '#/app/theme/layout';
import {getUser} from '#/sdk/members/selectors';
import {BANNER_HEIGHT, BannerRow} from './HeaderBanner';

const RequestContext = createContext<(() => void) | null>(null);

/**
 * Asks members whose e-mail address is not confirmed to do so. Those who came with Apple have no address to confirm.
 */
export function ValidEmailProvider({children}: {children: ReactNode}) {
  const isAsked = useSelector(state => {
    const member = getUser(state);
    return Boolean(state.user.token) && member?.valid_email === false && !member.apple_id;
  });
  const [isDue, setIsDue] = useState(!DeviceConfig.isNormalBuild());
  const [isPressed, setIsPressed] = useState(false);
  useEvent('emailNotSubmitted', () => setIsPressed(false));
  // Nobody can confirm it then, and below two banners the page's buttons would be covered by the second.
  const [isOffline, setIsOffline] = useState(() => ConnectivityMonitor.getConnectionType() === 'none');
  useEvent('showConnectionBanner', () => setIsOffline(true));
  useEvent('hideConnectionBanner', () => setIsOffline(false));
  useEffect(() => {
    if (!isAsked) return;
    const timer = setTimeout(() => setIsDue(true), 2000);
    return () => clearTimeout(timer);
  }, [isAsked]);

  const isShown = isAsked && isDue && !isPressed && !isOffline;
  useAnnouncement(isShown ? getString('Settings.validEmail.banner.title') : undefined);
  function answer() {
    setIsPressed(true);
    NavigationService.navigate('EmailUpdatePage', {validAlert: true});
  }
  return <RequestContext value={isShown ? answer : null}>{children}</RequestContext>;
}

/**
 * The reminder to confirm the address. It stands below the header of a tab's first page, which begins after it. A page
 * that draws its own header begins after it as a whole.
 */
export function ValidEmailAlert({isFirst = false}: {isFirst?: boolean}) {
  const answer = use(RequestContext);
  const [height, setHeight] = useState(BANNER_HEIGHT);
  const {header, statusBar} = useEdges();
  return (
    <Animated.View
      style={[
        styles.room,
        opening,
        !isFirst && {top: header},
        // A page's own header has room for the status bar already.
        answer ? {height, marginBottom: isFirst ? -statusBar : 0} : styles.closed,
      ]}
    >
      {answer && (
        <View
          style={[styles.banner, isFirst && {paddingTop: statusBar}]}
          onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
        >
          <BannerRow icon="envelope" text={getString('Settings.validEmail.banner.title')} onPress={answer} />
        </View>
      )}
    </Animated.View>
  );
}

const opening = {transitionProperty: ['height' as const, 'marginBottom' as const], transitionDuration: 230};

const styles = StyleSheet.create({
  room: {zIndex: 1, overflow: 'hidden'},
  closed: {height: 0, marginBottom: 0},
  banner: {position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: Colors.darkNavBar},
});
