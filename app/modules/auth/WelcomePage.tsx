/*
 * Presents the app over the moving wall of posters and offers two ways on: starting the onboarding
 * or logging in. Welcome holds the whole content and needs no route, while WelcomePage only adds a
 * button for closing it when it is a modal. Pictures are loaded on mount and again on an event,
 * and what is already there is not fetched twice.
 */
import {useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {HeaderBackImage} from '#/app/components/ui/headers';
import {Logo} from '#/app/components/ui/icon/Logo';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {useEvent} from '#/app/services/events';
import type {ScreenProps} from '#/app/services/routes';
import {AppStorage} from '#/app/services/storage';
import {getPicks} from '#/app/session/onboardingProgress';
import {startOnboarding} from '#/app/session/session';
import {Colors} from '#/app/theme/colors';
import {APP_HEADER_BUTTON, useEdges} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextHeading, TextHero, TextPart, toUpperCase} from '#/app/theme/typography';
import {Landing} from './Landing';
import {PosterWall} from './PosterWall';
import {keepPopularPictures, loadPosters} from './popularPictures';

/** The page that opens when something needs an account. */
export function WelcomePage({route}: ScreenProps<'WelcomePage'>) {
  // The button is lifted by its own height from the lower edge of the header, so it sits where a
  // header button would.
  const {header} = useEdges();
  return (
    <>
      {route.params?.modal && (
        <View style={[styles.corner, {top: header - APP_HEADER_BUTTON}]}>
          <HeaderBackImage modal />
        </View>
      )}
      <Welcome />
    </>
  );
}

/** What the app is, and the ways in. */
export function Welcome() {
  const navigation = useNavigation();
  // Never set back: once pressed, the button stays in its submitting state until the page goes
  // away.
  const [isStarting, setIsStarting] = useState(false);
  useEffect(() => void prepare(), []);
  // Gives a load that failed before another try. Repeating it costs little, because prepare skips
  // the posters and pictures it finds.
  useEvent('hideConnectionBanner', () => void prepare());

  function start() {
    setIsStarting(true);
    AppStorage.fromAddAccount.set(true);
    // The picks are spread last, so a step among them would replace the 1, which is only the
    // starting value.
    void startOnboarding({step: 1, ...getPicks()});
  }

  return (
    <Landing
      testID="IncentiveView"
      backdrop={<PosterWall />}
      words={
        <>
          <Logo size={56} accent={Colors.text} />
          <TextHero textAlign="center" role="heading">
            {getString('Onboarding.welcome.title')}
            <TextPart font="bold">tellvantis</TextPart>
          </TextHero>
          <TextHeading font="regular" textAlign="center">
            {getString('Onboarding.welcome.description')}
          </TextHeading>
        </>
      }
    >
      <ButtonStandard
        title={toUpperCase(getString('Home.discover.welcome.title1'))}
        onPress={start}
        submitting={isStarting}
        font="semibold"
        backgroundColor={Colors.white}
        height={48}
        testID="IncentiveView_onboardingButton"
      />
      <OpacityTouchable
        label={getString('Incentive.login.button')}
        onPress={() => navigation.navigate('LoginPage', {modal: true, fromAddAccount: true})}
        style={styles.login}
        testID="IncentiveView_loginButton"
      >
        <TextBody font="medium" textAlign="center">
          {getString('Incentive.login.button').toUpperCase()}
        </TextBody>
      </OpacityTouchable>
    </Landing>
  );
}

/** Loads the posters first, then the pictures of the next pages. */
async function prepare() {
  await loadPosters();
  // Stored pictures are kept as they are here; WelcomeShowsPage is where they are fetched anew
  // each time it mounts.
  if (AppStorage.popularPictures.get().length === 0) await keepPopularPictures();
}

/**
 * The corner is rendered before Welcome and would lie beneath it without the zIndex.
 */
const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    zIndex: 1,
    left: 8,
    borderRadius: Corners.round,
    backgroundColor: Colors.pictureVeil,
  },
  login: {minHeight: 44, justifyContent: 'center'},
});
