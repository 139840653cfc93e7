/*
 * Shows switches for the kinds of messages and, on iOS, for the badge with its source. Their
 * positions come from the profile in the store, and the page keeps no copy of its own. News and
 * newsletters change through toggleOption, while push messages and the badge also need the push
 * service and have their own functions here.
 */
import {FilterRow} from '#/app/components/ui/filterRow';
import {getString} from '#/app/i18n';
import {platformKind} from '#/app/platform/kind';
import {push} from '#/app/platform/push';
import type {ScreenProps} from '#/app/services/routes';
import {endPush, filterEnabledPush, PushService} from '#/app/session/push';
import {AppStore, useSelector} from '#/app/store';
import {alertFailure} from './alerts';
import {nameOfBadgeSource} from './FilterBadgePage';
import {toggleOption} from './options';
import {SettingsPage, SettingsSection} from './SettingsPage';

const isIos = platformKind === 'ios';

/** What the member wants to hear of, and how. */
export function FilterNotificationsPage({navigation}: ScreenProps<'FilterNotificationsPage'>) {
  const profile = useSelector(({filters}) => filters.profile);
  // Decides over the switch, the line below it and the row for the source, which shows only while
  // there is a badge.
  const hasBadge = profile.FILTER_PROFILE_OPTION_PUSH_BADGE;
  return (
    <SettingsPage title={getString('Router.notifications.title')}>
      <SettingsSection>
        <FilterRow
          type="switch"
          title={getString('Settings.notifications.title')}
          selected={profile.FILTER_PROFILE_OPTION_PUSH_NOTIF}
          withSeparator
          onPress={() => togglePush(profile.FILTER_PROFILE_OPTION_PUSH_NOTIF)}
        />
        <FilterRow
          type="switch"
          title={getString('Settings.notification.news')}
          selected={profile.FILTER_PROFILE_NOTIF_NEWS}
          withSeparator
          onPress={() => toggleOption('FILTER_PROFILE_NOTIF_NEWS')}
        />
        <FilterRow
          type="switch"
          title={getString('Settings.newsletters')}
          selected={profile.FILTER_PROFILE_NEWSLETTERS}
          withSeparator={isIos}
          onPress={() => toggleOption('FILTER_PROFILE_NEWSLETTERS')}
        />
        {isIos && (
          <FilterRow
            type="switch"
            title={getString('Settings.badge.display')}
            selected={hasBadge}
            withSeparator={hasBadge}
            onPress={() => void toggleBadge(hasBadge)}
          />
        )}
        {isIos && hasBadge && (
          <FilterRow
            type="arrow"
            title={getString('Settings.badgeType.title')}
            subTitle={nameOfBadgeSource(profile.FILTER_BADGE_ORDER)}
            onPress={() => navigation.navigate('FilterBadgePage')}
          />
        )}
      </SettingsSection>
    </SettingsPage>
  );
}

/** The switch follows the service's answer. */
async function togglePush(isOn: boolean) {
  // isOn is the position before the press, so false means that push is being turned on. The
  // permission and the setup come first and are awaited in turn, and the service hears of it after
  // them. Turning off needs neither.
  if (!isOn) {
    await PushService.requestPermissions();
    await PushService.configure();
  }
  const answer = await (isOn ? endPush('notifications') : filterEnabledPush('notifications'));
  // No switch has to be set back here, as none was moved ahead of the answer.
  if (!answer) alertFailure();
}

async function toggleBadge(isOn: boolean) {
  const type = isOn ? 'FILTER_PROFILE_DISABLED_BADGE' : 'FILTER_PROFILE_ENABLED_BADGE';
  await AppStore.dispatch({type});
  // Turning on enables the stored source alone: with unseen in FILTER_BADGE_ORDER, unseen is the
  // one enabled.
  if (!isOn) return filterEnabledPush(AppStore.getState().filters.profile.FILTER_BADGE_ORDER);
  // The number goes at once, without waiting for the service.
  push.setBadge(0);
  // Both sources are ended, whichever was chosen, so that neither goes on counting.
  await Promise.all([endPush('unseen'), endPush('unread')]);
}
