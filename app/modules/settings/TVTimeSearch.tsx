/*
 * Asks for a TV Time user name, lists the profiles that match, and hands the id of the chosen one
 * to its owner. One component draws both steps: the form stays until a search has found at least
 * one profile, and the list then takes its place. Pressing a row changes only the state in here.
 * Nothing leaves the component before the button confirms the choice, and what then happens to the
 * profile is up to `onChoose`.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonLarge} from '#/app/components/ui/buttons';
import {Form} from '#/app/components/ui/form';
import {Picture} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString, Words} from '#/app/i18n';
import {AnalyticsService} from '#/app/services/analytics';
import {handle} from '#/app/store/handle';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextName} from '#/app/theme/typography';
import type {TVTimeProfile} from '#/sdk/sync/types';
import {alertFailure} from './alerts';

interface TVTimeSearchProps {
  /** What happens with the profile. */
  explanation: string;
  /**
   * Called with the confirmed id. It is awaited, but what it resolves to isn't used.
   */
  onChoose: (id: TVTimeProfile['id']) => Promise<unknown>;
}

/** Finds a member's profile on TV Time by its name. */
export function TVTimeSearch({explanation, onChoose}: TVTimeSearchProps) {
  // Undefined until a search is answered, and an empty list if that found nobody. The form tells
  // the two apart: only the empty list brings up the notice above it.
  const [profiles, setProfiles] = useState<TVTimeProfile[]>();
  // At most one id. Pressing the chosen row again makes it undefined, which disables the button.
  const [chosen, setChosen] = useState<TVTimeProfile['id']>();

  async function find(username: string) {
    const found = await handle('sync').doFetchTVTimeProfiles({username});
    // A failed search leaves the former result alone, so the form stays in place for another try.
    if (found) setProfiles(found.payload.profiles);
    else alertFailure();
  }
  async function confirm() {
    if (chosen === undefined) return;
    // Tracked before `onChoose` runs, so the event stands for a confirmed choice and not for its
    // outcome.
    AnalyticsService.trackEvent('tvTimeSyncAdded', null, {event: 'added a TV Time account', params: {}});
    await onChoose(chosen);
  }

  // An empty list has length 0 and falls through to the form, as undefined does.
  if (profiles?.length) {
    return (
      <View style={styles.content}>
        <TextBody textAlign="center">{explanation}</TextBody>
        <View role="radiogroup" style={styles.profiles}>
          {profiles.map(profile => (
            <Profile
              key={profile.id}
              {...profile}
              isChosen={profile.id === chosen}
              onPress={() => setChosen(profile.id === chosen ? undefined : profile.id)}
            />
          ))}
        </View>
        <ButtonLarge
          title={getString(Words.confirm).toUpperCase()}
          onPress={confirm}
          disabled={chosen === undefined}
          backgroundColor={Colors.darkNavBar}
        />
      </View>
    );
  }
  return (
    <View style={styles.content}>
      <TextBody textAlign="center">{getString('Onboarding.tvtime.desc1')}</TextBody>
      {profiles && (
        <TextBody font="bold" textAlign="center" role="alert">
          {getString('Onboarding.tvtime.noprofiles')}
        </TextBody>
      )}
      <Form
        isDark
        testID="form_tvtime"
        fields={{
          login: {
            label: `${getString('Register.username.placeholder')} (TV Time)`,
            testID: 'TVTimeView_usernameField',
          },
        }}
        title={getString('Show.update.modal.confirm').toUpperCase()}
        onSubmit={({login}) => find(login)}
        submitTestID="TVTimeView_submitButton"
      />
    </View>
  );
}

const PICTURE = 48;

const Profile = ({
  name,
  image,
  isChosen,
  onPress,
}: TVTimeProfile & {isChosen: boolean; onPress: () => void}) => (
  <OpacityTouchable
    label={name}
    accessibilityRole="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.profile, isChosen && styles.chosen]}
  >
    <Picture source={image} width={PICTURE} height={PICTURE} style={styles.picture} />
    <TextName moreStyle={styles.name}>{name}</TextName>
  </OpacityTouchable>
);

/**
 * Chosen or not, a row has a border of the same width. Only the colours change, so the rows don't
 * move when one is pressed.
 */
const styles = StyleSheet.create({
  content: {padding: MARGIN, gap: 1.5 * MARGIN},
  profiles: {gap: MARGIN / 2},
  profile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: MARGIN,
    padding: MARGIN / 2,
    borderRadius: Corners.medium,
    borderWidth: 2,
    borderColor: Colors.line,
  },
  chosen: {borderColor: Colors.navBar, backgroundColor: Colors.new},
  picture: {borderRadius: Corners.small},
  name: {flex: 1},
});
