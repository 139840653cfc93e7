import {getString} from '#/app/i18n';
import {WelcomeStep} from '#/app/modules/auth/WelcomeStep';
import {showAlert} from '#/app/platform/alert';
import {ConnectivityMonitor} from '#/app/services/connectivity';
import {NavigationService} from '#/app/services/navigation';
import type {ScreenProps} from '#/app/services/routes';

export const WelcomeMoviesSeenPage = ({navigation}: ScreenProps<'WelcomeMoviesSeenPage'>) => (
  <WelcomeStep
    part="moviesSeen"
    title={getString('Onboarding.add.movies')}
    description={getString('Onboarding.movies.description')}
    onNext={() => navigation.navigate('OnboardingMoviesSeenPage')}
    testID="OnboardingView_landingMoviesSeen"
    nextTestID="OnboardingView_landingMoviesSeen_nextButton"
  />
);

export const WelcomeMoviesNotSeenPage = ({navigation}: ScreenProps<'WelcomeMoviesNotSeenPage'>) => (
  <WelcomeStep
    part="moviesNotSeen"
    title={getString('Onboarding.add.wantedMovies')}
    description={getString('Onboarding.wantedMovies.description')}
    onNext={() => navigation.navigate('OnboardingMoviesNotSeenPage')}
    testID="OnboardingView_landingMoviesNotSeen"
    nextTestID="OnboardingView_landingMoviesNotSeen_nextButton"
  />
);

export const WelcomeCongratzPage = () => (
  <WelcomeStep
    part="congratulations"
    title={getString('Onboarding.end.title')}
    description={getString('Onboarding.end.description')}
    nextText={getString('Onboarding.end.button')}
    onNext={finish}
    testID="OnboardingView_landingCongratulations"
    nextTestID="OnboardingView_landingCongratulations_nextButton"
  />
);

/** There is no way back, so it needs a connection. */
function finish() {
  if (ConnectivityMonitor.hasNetwork()) NavigationService.resetAt('WelcomeLoadingPage');
  else showAlert({title: getString('Modal.connection.text')});
}
