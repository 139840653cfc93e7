import {useEffect, useState} from 'react';
import {FilterRow} from '#/app/components/ui/filterRow';
import {Sheet} from '#/app/components/ui/sheet';
import {getString} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {sentenceCase} from '#/app/services/format';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {SettingsPage, SettingsSection} from './SettingsPage';
import {TVTimeSearch} from './TVTimeSearch';

/** Other services that know what the member has watched. */
export function FilterSynchronizationPage({route, navigation}: ScreenProps<'FilterSynchronizationPage'>) {
  const {fromOnboarding = false} = route.params ?? {};
  const {netflix, tvTimeUserId} = useSelector(({sync}) => sync);
  const [isImporting, setIsImporting] = useState(false);
  const tvTime = getString('Onboarding.welcome.tvtime.button');
  useEffect(() => {
    if (fromOnboarding) return;
    void handle('sync').doFetchNetflix();
    void handle('sync').doFetchTVTime();
  }, [fromOnboarding]);

  /** The link is made once there is an account. */
  async function register(id: number | string) {
    setIsImporting(false);
    navigation.navigate('RegisterPage', {tvTimeUserId: id});
  }
  function openTVTime() {
    if (fromOnboarding) {
      AnalyticsService.trackEvent('tvTimeSyncClicked', null, {
        event: 'clicked on TV Time sync button',
        params: {},
      });
      return setIsImporting(true);
    }
    navigation.navigate('FilterTVTimePage', {
      title: tvTimeUserId ? getString('TVTime.unsync.button') : tvTime,
      logout: Boolean(tvTimeUserId),
    });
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
              onPress={() =>
                navigation.navigate('FilterNetflixPage', {
                  title: getString(netflix?.enabled ? 'Netflix.router.title3' : 'Netflix.router.title1'),
                  logout: netflix?.enabled ?? false,
                })
              }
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
          <TVTimeSearch explanation={getString('Onboarding.tvtime.desc2')} onChoose={register} />
        </Sheet.Scroll>
      </Sheet>
    </>
  );
}
