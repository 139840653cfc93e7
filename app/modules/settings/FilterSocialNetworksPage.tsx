/*
 * Shows a switch each for Facebook and Twitter and, once the member has a Twitter login, another
 * for automatic sharing with an example tweet. The two link switches are flags of the profile
 * filters in the store. A press is tracked first and then handed to the toggle function of its
 * network, which talks to the service where needed and sets the flag through link as its last
 * step.
 */
import {FilterRow} from '#/app/components/ui/filterRow';
import {getString} from '#/app/i18n';
import {facebook} from '#/app/platform/facebook';
import {signInWithTwitter} from '#/app/platform/twitter';
import {AnalyticsService} from '#/app/services/analytics';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {explainRefusal} from '#/app/services/permissions';
import {AppStore, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {ProfileSwitch} from '#/app/store/slices/filters';
import {getUser} from '#/sdk/members/selectors';
import {alertFailure} from './alerts';
import {SettingsPage, SettingsSection} from './SettingsPage';
import {TweetExample} from './TweetExample';

/** The member's accounts elsewhere. */
export function FilterSocialNetworksPage() {
  const member = useSelector(getUser);
  const {FILTER_PROFILE_LINK_FB: hasFacebook, FILTER_PROFILE_LINK_TWITTER: hasTwitter} = useSelector(
    ({filters}) => filters.profile,
  );
  // Without a member, or without the option, sharing counts as off.
  const tweets = member?.options?.twitter_auto ?? false;
  return (
    <SettingsPage title={getString('Settings.socialNetwork.linked.title')}>
      <SettingsSection>
        <FilterRow
          type="switch"
          title="Facebook"
          leftIcon="facebook"
          selected={hasFacebook}
          withSeparator
          onPress={() => {
            // The event carries the state that is asked for, and is sent before the outcome is
            // known. A sign-in that is then cancelled has been tracked as "yes" all the same.
            track('enable_link_facebook', 'enabled facebook link', !hasFacebook);
            return toggleFacebook(hasFacebook);
          }}
        />
        <FilterRow
          type="switch"
          title="Twitter"
          leftIcon="comment"
          selected={hasTwitter || Boolean(member?.twitterLogin)}
          onPress={() => {
            track('enable_link_twitter', 'enabled twitter link', !hasTwitter);
            return toggleTwitter(hasTwitter);
          }}
        />
      </SettingsSection>
      {member?.twitterLogin && (
        <SettingsSection
          title={getString('Settings.socialNetwork.autoshare.title')}
          text={getString('Settings.socialNetwork.autoshare.desc')}
        >
          <FilterRow
            type="switch"
            title={getString('Settings.socialNetwork.autoshare.action')}
            selected={tweets}
            onPress={() => {
              track('enable_autoshare_twitter', 'enabled twitter auto sharing', !tweets);
              void handle('members').doUpdateOption({name: 'twitter_auto', value: tweets ? 0 : 1});
            }}
          />
          <TweetExample name={member.twitterLogin} />
        </SettingsSection>
      )}
    </SettingsPage>
  );
}

/**
 * Changes only the flag in the store. Callers that need the service to agree must await its answer
 * first.
 */
const link = (name: ProfileSwitch, isLinked: boolean) =>
  AppStore.dispatch({type: isLinked ? 'FILTER_PROFILE_ADD' : 'FILTER_PROFILE_REMOVE', payload: name});

/** The service keeps the link when the switch is turned off, so that it can be turned on again without a sign-in. */
async function toggleFacebook(isLinked: boolean) {
  if (isLinked) return link('FILTER_PROFILE_LINK_FB', false);
  // The member is read from the store at the time of the press. A known fb_id skips both the
  // sign-in and the request, and only the flag is set.
  if (!getUser(AppStore.getState())?.fb_id) {
    const fb_token = await facebook.logIn(() => explainRefusal('tracking'));
    // No token means that there is nothing to link: the flag stays off, and no alert is shown from
    // here.
    if (!fb_token) return;
    if (!(await handle('members').doLinkFacebook({fb_token}))) return alertFailure();
  }
  void link('FILTER_PROFILE_LINK_FB', true);
}

/**
 * Unlike Facebook, turning this off also unlinks the account at the service. The flag is cleared
 * only after that has succeeded, so a failure leaves it on and shows an alert.
 */
async function toggleTwitter(isLinked: boolean) {
  if (isLinked) {
    if (!(await handle('members').doUnlinkTwitter())) return alertFailure();
    return link('FILTER_PROFILE_LINK_TWITTER', false);
  }
  if (!getUser(AppStore.getState())?.twitterLogin) {
    const account = await AppStore.dispatch(() =>
      signInWithTwitter({key: DeviceConfig.getTwitterKey(), secret: DeviceConfig.getTwitterSecret()}),
    );
    if (!account) return;
    if (!(await handle('members').doLinkTwitter(account))) return alertFailure();
  }
  void link('FILTER_PROFILE_LINK_TWITTER', true);
}

/**
 * The state is sent twice, as the event's label and among its params: true gives "yes" in both
 * places.
 */
function track(name: string, event: string, isOn: boolean) {
  const enabled = isOn ? 'yes' : 'no';
  AnalyticsService.trackEvent(name, enabled, {event, params: {enabled}});
}
