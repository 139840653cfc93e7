/*
 * Opens the onboarding with the step for shows, reports its start and refreshes the stored
 * pictures for the pages that follow.
 */
import {useEffect, useState} from 'react';
import {getString} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import type {ScreenProps} from '#/app/services/routes';
import {choosePicture, keepPopularPictures} from './popularPictures';
import {WelcomeStep} from './WelcomeStep';

/** The page on which the onboarding begins. */
export function WelcomeShowsPage({navigation}: ScreenProps<'WelcomeShowsPage'>) {
  // The choice is random, so it is made once in the initializer; in the body it would change with
  // each render.
  const [picture, setPicture] = useState(() => choosePicture('shows'));
  // Runs once per mount. The new pictures fill the page only if it had none, so a picture already
  // in view isn't swapped.
  useEffect(() => {
    AnalyticsService.trackEvent('onboarding', 'started', {event: 'started onboarding'});
    // The next page offers these shows.
    void keepPopularPictures().then(() => setPicture(shown => shown ?? choosePicture('shows')));
  }, []);
  return (
    <WelcomeStep
      part="shows"
      title={getString('Onboarding.add.shows')}
      description={getString('Onboarding.shows.description')}
      picture={picture}
      secondButtonText={getString('Onboarding.shows.title.sync')}
      nextText={getString('Onboarding.shows.title.continue')}
      onNext={() => navigation.navigate('OnboardingShowsPage')}
      testID="OnboardingView_landingShows"
      nextTestID="OnboardingView_landingShows_nextButton"
    />
  );
}
