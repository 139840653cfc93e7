import {StyleSheet, View} from 'react-native';
import {getString} from '#/app/i18n';
import {AppStorage} from '#/app/services/storage';
import {getPicks, saveProgress} from '#/app/session/onboardingProgress';
import {startOnboarding} from '#/app/session/session';
import {appleLogin, facebookLogin} from '#/app/session/signIn';
import {AppStore} from '#/app/store';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextLabel} from '#/app/theme/typography';
import type {Show} from '#/sdk/shows/types';
import {AppleAuthButton} from '../auth/AppleAuthButton';
import {FacebookButton} from '../auth/FacebookButton';
import {NextButton} from './NextButton';
import {track} from './track';

interface SignUpWaysProps {
  /** The new member follows these, too. */
  liked: readonly Show[];
  /** How many of what was recommended they have added. */
  count: number;
}

/** How a visitor becomes a member, and keeps what they found. */
export function SignUpWays({liked, count}: SignUpWaysProps) {
  function pickLiked() {
    for (const payload of liked) void AppStore.dispatch({type: 'WELCOME_ADD_SHOW', payload});
  }
  function start() {
    track('results', 'start_onboarding');
    pickLiked();
    AppStorage.fromAddAccount.set(true);
    void startOnboarding({step: 1, ...getPicks()});
  }
  /** What follows the login, or the registration that it may lead to, begins with the shows. */
  function keepShows() {
    pickLiked();
    saveProgress('WelcomePlatformsPage');
    AppStorage.fromAddAccount.set(true);
    // Not in the store, since the onboarding would take the place of this page.
    AppStorage.onboardingStarted.set(true);
    AppStorage.onboardingCompleted.set(false);
  }
  return (
    <>
      <TextBody textAlign="center">{getString('Recommendation.results.info.text')}</TextBody>
      <AppleAuthButton
        signIn
        isWhite
        onConnect={credential => {
          track('results', 'AppleConnect');
          keepShows();
          return appleLogin(credential, asNewRun);
        }}
      />
      <FacebookButton
        title={getString('Incentive.facebook.register')}
        onFacebookAction={token => {
          track('results', 'FBConnect');
          keepShows();
          return facebookLogin(token, asNewRun);
        }}
      />
      <View>
        <NextButton title={getString('Recommendation.results.button')} onPress={start} />
        {count > 0 && (
          <View style={styles.count}>
            <TextLabel noResize color={Colors.darkNavBar}>
              {count}
            </TextLabel>
          </View>
        )}
      </View>
    </>
  );
}

const asNewRun = {fromAddAccount: true, onboardingStarted: true};

const styles = StyleSheet.create({
  count: {
    position: 'absolute',
    top: -8,
    right: -8,
    minWidth: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: Corners.round,
    backgroundColor: Colors.white,
  },
});
