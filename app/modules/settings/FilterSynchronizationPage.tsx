/*
 * Lists the services whose history can be linked, and serves both the settings and the onboarding.
 * In the settings, the rows lead to a page for each service, and their subtitles come from the
 * store after a fetch. In the onboarding only TV Time is offered, and its row opens a sheet with a
 * search instead. What is chosen there goes to bring, which either links it at once or passes it
 * on to the registration.
 */
import {useEffect, useState} from 'react';
import {FilterRow} from '#/app/components/ui/filterRow';
import {Sheet} from '#/app/components/ui/sheet';
import {getString} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {sentenceCase} from '#/app/services/format';
import {NavigationService} from '#/app/services/navigation';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {attempt, handle} from '#/app/store/handle';
import {alertRefusal} from './alerts';
import {SettingsPage, SettingsSection} from './SettingsPage';
import {TVTimeSearch} from './TVTimeSearch';

/** Other services that know what the member has watched. */
export function FilterSynchronizationPage({route, navigation}: ScreenProps<'FilterSynchronizationPage'>) {
  const {fromOnboarding = false} = route.params ?? {};
  const {netflix, tvTimeUserId} = useSelector(({sync}) => sync);
  // In the onboarding, there is an account already if the app was closed while it was created.
  const isMember = useSelector(({user}) => Boolean(user.token));
  const [isImporting, setIsImporting] = useState(false);
  const tvTime = getString('Onboarding.welcome.tvtime.button');
  // The answers aren't used here: the rows read the sync state through the selector above. The
  // onboarding skips both requests.
  useEffect(() => {
    if (fromOnboarding) return;
    void handle('sync').doFetchNetflix();
    void handle('sync').doFetchTVTime();
  }, [fromOnboarding]);

  /** The link is made once there is an account. */
  async function bring(id: number | string) {
    // A visitor has no account to link to, so no request is made for one.
    if (isMember) {
      const {answer, refusal} = await attempt('sync').doLinkTVTime({user_id: id});
      // Returning here leaves the sheet open after a refusal, so another choice can be made at
      // once.
      if (!answer) return alertRefusal(refusal, 'Modal.error.oups.title');
    }
    setIsImporting(false);
    // A member continues at the next step with the navigation reset. For a visitor the chosen id
    // goes along as a route param, because nothing has been stored for it yet.
    if (isMember) NavigationService.resetAt('WelcomePlatformsPage');
    else navigation.navigate('RegisterPage', {tvTimeUserId: id});
  }
  function openTVTime() {
    // Only the press in the onboarding is tracked, and it stays on this page.
    if (fromOnboarding) {
      AnalyticsService.trackEvent('tvTimeSyncClicked', null, {
        event: 'clicked on TV Time sync button',
        params: {},
      });
      return setIsImporting(true);
    }
    navigation.navigate('FilterTVTimePage');
  }
  return (
    <>
      <SettingsPage title={sentenceCase(getString('Netflix.settings.label'))}>
        <SettingsSection>
          {!fromOnboarding && (
            <FilterRow
              type="arrow"
              title="Netflix"
              leftIcon="play"
              subTitle={netflix?.profile}
              withSeparator
              onPress={() => navigation.navigate('FilterNetflixPage')}
            />
          )}
          <FilterRow
            type="arrow"
            title="TV Time"
            leftIcon="show"
            subTitle={tvTimeUserId ? `${tvTimeUserId}` : undefined}
            onPress={openTVTime}
          />
        </SettingsSection>
      </SettingsPage>
      <Sheet isOpen={isImporting} onClose={() => setIsImporting(false)} label={tvTime}>
        <Sheet.Scroll>
          <Sheet.Header title={tvTime} />
          <TVTimeSearch
            explanation={getString(isMember ? 'Onboarding.tvtime.desc3' : 'Onboarding.tvtime.desc2')}
            onChoose={bring}
          />
        </Sheet.Scroll>
      </Sheet>
    </>
  );
}
