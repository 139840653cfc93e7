/*
 * Shows platforms as rows, in one of two forms. The member's own page lists all services as
 * switches, while another member's page lists just the subscribed ones as plain rows without a
 * press handler. Rows come from the store through the selector, and the load only triggers the
 * fetch for the same user. A press goes to toggle, which calls a store action and reports
 * additions to analytics.
 */
import {FailedState} from '#/app/components/ui/emptyState';
import {FilterRow} from '#/app/components/ui/filterRow';
import {Picture} from '#/app/components/ui/picture';
import {ActivitySpinner} from '#/app/components/ui/spinner';
import {getString} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Corners} from '#/app/theme/surfaces';
import {getPlatformsServices} from '#/sdk/platforms/selectors';
import type {Service} from '#/sdk/platforms/types';
import {SettingsPage, SettingsSection} from './SettingsPage';

/** The platforms that the member subscribes to, or those of another member, which can only be read. */
export function FilterServicesPage({route}: ScreenProps<'FilterServicesPage'>) {
  // Without route params the page is read-only, since isOwn falls back to false.
  const {isMainUser: isOwn = false, userId} = route.params ?? {};
  const services = useSelector(state => getPlatformsServices(state, {userId}));
  const {state, again} = useLoad(() => handle('platforms').doFetchPlatformsServices({id: userId}), [userId]);
  // The spinner and the failure state depend on the length of this filtered list, not on that of
  // services. Rows at hand therefore stay in view during a reload or after a failed one.
  const shown = isOwn ? services : services.filter(({subscribed}) => subscribed);
  return (
    <SettingsPage title={getString('Settings.services.subscription.title')}>
      {state === 'loading' && shown.length === 0 && <ActivitySpinner big />}
      {state === 'failed' && shown.length === 0 && <FailedState again={again} />}
      {shown.length > 0 && (
        <SettingsSection text={isOwn ? getString('Settings.services.subscription.desc') : undefined}>
          {shown.map((service, index) => (
            <FilterRow
              key={service.id}
              type={isOwn ? 'switch' : 'plain'}
              title={service.name}
              picture={<Logo {...service} />}
              selected={service.subscribed}
              withSeparator={index < shown.length - 1}
              onPress={isOwn ? () => toggle(service) : undefined}
            />
          ))}
        </SettingsSection>
      )}
    </SettingsPage>
  );
}

const Logo = ({logo}: Service) => (
  <Picture source={logo} width={24} height={24} style={{borderRadius: Corners.small}} />
);

/**
 * Here subscribed is the state before the press, so true means that this press removes the
 * platform.
 */
async function toggle({id, name, subscribed}: Service) {
  const {doAddPlatformsService, doRemovePlatformsService} = handle('platforms');
  const changed = await (subscribed ? doRemovePlatformsService({id}) : doAddPlatformsService({id}));
  // A failed change and a removal both end here, so only a successful addition is tracked.
  if (!changed || subscribed) return;
  AnalyticsService.trackEvent('platformAdded', `${id}-${name}`, {
    event: 'added a platform',
    params: {platformId: id, platformName: name},
  });
}
