import {LinearGradient} from 'expo-linear-gradient';
import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {FadeInDown, FadeInUp} from 'react-native-reanimated';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {AnimatedEntryView} from '#/app/components/ui/entryView';
import {HeaderBackImage} from '#/app/components/ui/headers';
import {Logo} from '#/app/components/ui/icon/Logo';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {AppApiClient} from '#/app/services/api';
import type {ScreenProps} from '#/app/services/routes';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {startOnboarding} from '#/app/store/session';
import {Colors} from '#/app/theme/colors';
import {APP_HEADER, bottomInset, MARGIN} from '#/app/theme/layout';
import {TextBold, TextMedium, TextRegular, TextSemiBold, toUpperCase} from '#/app/theme/typography';
import {PosterWall} from './PosterWall';
import {keepPopularPictures} from './popularPictures';

/** What somebody without an account sees first, and whenever something needs one. */
export function WelcomePage({route, navigation}: ScreenProps<'WelcomePage'>) {
  const [isStarting, setIsStarting] = useState(false);
  useEffect(() => void prepare(), []);

  function start() {
    setIsStarting(true);
    AppStorage.setFromAddAccount(true);
    startOnboarding({step: 1, shows: AppStore.getState().incentive.addedShows});
  }

  return (
    <View style={styles.page} testID="IncentiveView">
      <PosterWall />
      {route.params?.modal && (
        <View style={styles.corner}>
          <HeaderBackImage modal />
        </View>
      )}
      <ScrollView style={styles.tint} contentContainerStyle={styles.end} bounces={false}>
        <LinearGradient colors={veil} locations={[0, 0.35, 0.65]} style={styles.content}>
          <AnimatedEntryView entering={FadeInUp.duration(350).delay(200)} style={styles.words}>
            <Logo size={56} accent={Colors.text} />
            <TextSemiBold fontSize={28} lineHeight={34} textAlign="center" role="heading">
              {getString('Onboarding.welcome.title')}
              <TextBold fontSize={28}>tellvantis</TextBold>
            </TextSemiBold>
            <TextRegular fontSize={17} lineHeight={24} textAlign="center">
              {getString('Onboarding.welcome.description')}
            </TextRegular>
          </AnimatedEntryView>
          <AnimatedEntryView entering={FadeInDown.duration(300).delay(300)} style={styles.ways}>
            <ButtonStandard
              title={toUpperCase(getString('Home.discover.welcome.title1'))}
              onPress={start}
              submitting={isStarting}
              font="semibold"
              backgroundColor="white"
              style={styles.start}
              testID="IncentiveView_onboardingButton"
            />
            <OpacityTouchable
              label={getString('Incentive.login.button')}
              onPress={() => navigation.navigate('LoginPage', {modal: true, fromAddAccount: true})}
              style={styles.login}
              testID="IncentiveView_loginButton"
            >
              <TextMedium fontSize={14} textAlign="center">
                {getString('Incentive.login.button').toUpperCase()}
              </TextMedium>
            </OpacityTouchable>
          </AnimatedEntryView>
        </LinearGradient>
      </ScrollView>
    </View>
  );
}

/** The posters come first; the pictures of the next pages can wait for them. */
async function prepare() {
  if (AppStore.getState().incentive.posters.length === 0) {
    await AppStore.dispatch({
      type: 'FETCH_INCENTIVE_POSTERS',
      payload: AppApiClient.fetchIncentivePosters(),
    });
  }
  if (AppStorage.getPopularPictures().length === 0) await keepPopularPictures();
}

/** The words stand on the full colour, wherever they begin. */
const veil = ['rgba(41, 98, 145, 0)', 'rgba(41, 98, 145, 0.92)', Colors.darkNavBar] as const;

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.darkNavBar},
  corner: {
    position: 'absolute',
    zIndex: 1,
    top: APP_HEADER - 44,
    left: 8,
    borderRadius: 22,
    backgroundColor: 'rgba(13, 21, 28, 0.55)',
  },
  tint: {backgroundColor: 'rgba(59, 141, 208, 0.25)'},
  end: {flexGrow: 1, justifyContent: 'flex-end'},
  content: {paddingHorizontal: 1.5 * MARGIN, paddingTop: 160, paddingBottom: bottomInset + MARGIN},
  words: {alignItems: 'center', gap: MARGIN / 2},
  ways: {width: '100%', maxWidth: 400, alignSelf: 'center', marginTop: 2 * MARGIN, gap: MARGIN / 2},
  start: {minHeight: 48},
  login: {minHeight: 44, justifyContent: 'center'},
});
