import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {FilterRow} from '#/app/components/ui/filterRow';
import {List} from '#/app/components/ui/list';
import {Picture} from '#/app/components/ui/picture';
import {getString} from '#/app/i18n';
import {WelcomeStep} from '#/app/modules/auth/WelcomeStep';
import {AnalyticsService} from '#/app/services/analytics';
import type {ScreenProps} from '#/app/services/routes';
import {AppStorage} from '#/app/services/storage';
import {saveProgress} from '#/app/session/onboardingProgress';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {readableColumn} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {getPlatformsServices} from '#/sdk/platforms/selectors';
import type {Service} from '#/sdk/platforms/types';
import {NextButton, NextButtonRoom} from './NextButton';
import {usePicksHeader} from './usePicksHeader';

/** The first page for somebody who has an account now. */
export function WelcomePlatformsPage({navigation}: ScreenProps<'WelcomePlatformsPage'>) {
  useEffect(() => {
    saveProgress('WelcomePlatformsPage');
    // For the next page.
    void loadServices();
  }, []);
  return (
    <WelcomeStep
      part="platforms"
      title={getString('Onboarding.add.data')}
      description={`${getString('Onboarding.platforms.description')}.`}
      onNext={() => navigation.navigate('OnboardingPlatformsPage')}
      testID="OnboardingView_landingPlatforms"
      nextTestID="OnboardingView_landingPlatforms_nextButton"
    />
  );
}

const pick = (service: Service) => void AppStore.dispatch({type: 'ADD_SERVICE', payload: {service}});
const drop = ({id}: Service) => void AppStore.dispatch({type: 'DELETE_SERVICE', payload: id});

/** What the member has unticked. The others without a tick may only not have got theirs yet. */
const unticked = new Set<number>();

async function fetchServices() {
  unticked.clear();
  const answer = await handle('platforms').doFetchPlatformsServices();
  // As they are with what the service has still to be told.
  if (answer)
    getPlatformsServices(AppStore.getState())
      .filter(({subscribed}) => subscribed)
      .forEach(pick);
  underWay = undefined;
  return answer;
}

/** Both pages may wait for it: a second answer would tick again what the member has unticked since the first. */
let underWay: ReturnType<typeof fetchServices> | undefined;
const loadServices = () => (underWay ??= fetchServices());

/** The member ticks the platforms that they subscribe to. Some are known from the apps on the phone. */
export function OnboardingPlatformsPage({navigation}: ScreenProps<'OnboardingPlatformsPage'>) {
  usePicksHeader('platforms', {title: getString('Onboarding.add.platforms')});
  const services = useSelector(getPlatformsServices);
  const picked = useSelector(({welcome}) => welcome.platforms);
  const isPicked = ({id}: Service) => picked.some(service => service.id === id);
  const load = useLoad(async () => services.length > 0 || loadServices(), []);

  function toggle(service: Service) {
    if (!isPicked(service)) return pick(service);
    drop(service);
    unticked.add(service.id);
  }
  function next() {
    for (const service of services) {
      if (isPicked(service) && !service.subscribed) void subscribe(service);
      if (!isPicked(service) && service.subscribed && unticked.has(service.id)) {
        void handle('platforms').doRemovePlatformsService({id: service.id});
      }
    }
    if (services.length > 0) {
      // They have just been asked, as the app does by itself once a month.
      AppStorage.platformsFeatureCheck.set();
      AppStorage.socioDemoModaleCheck.set();
    }
    navigation.navigate('OnboardingUserDataPage');
  }
  return (
    <TLContainer hideTabBar style={styles.page} testID="OnboardingView_addPlatforms">
      <List
        data={services}
        load={load}
        contentStyle={readableColumn}
        footer={<NextButtonRoom />}
        renderItem={(service, index) => (
          <FilterRow
            type="tick"
            title={service.name}
            picture={<Picture source={service.logo} width={32} height={32} style={styles.logo} />}
            selected={isPicked(service)}
            withSeparator={index < services.length - 1}
            onPress={() => toggle(service)}
          />
        )}
      />
      <NextButton
        isShown
        hasPicks={picked.length > 0}
        onPress={next}
        testID="OnboardingView_addPlatforms_confirmButton"
      />
    </TLContainer>
  );
}

async function subscribe({id, name}: Service) {
  const added = await handle('platforms').doAddPlatformsService({id});
  if (!added) return;
  AnalyticsService.trackEvent('platformAdded', `${id}-${name}`, {
    event: 'added a platform',
    params: {platformId: id, platformName: name},
  });
}

const styles = StyleSheet.create({
  page: {backgroundColor: Colors.darkBackground},
  logo: {borderRadius: Corners.small},
});
