import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {Icon} from '#/app/components/ui/icon';
import {getString, type TranslationKey} from '#/app/i18n';
import {NavigationService} from '#/app/services/navigation';
import {ask, type Question} from '#/app/services/questions';
import {AppStorage} from '#/app/services/storage';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {getUnratedCount} from '#/app/store/reloads';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextBody, TextTitle} from '#/app/theme/typography';

interface InvitationProps {
  to: 'welcome' | 'userData';
  onClose: (then?: () => void) => void;
}

const setVisited = (modal: 'RatingEpisodes' | 'SocioDemo') =>
  void AppStore.dispatch({type: 'VISITED_MODAL', payload: {modal}});

/** Whoever doesn't want to rate isn't asked again, from this moment on. */
function refuseToRate() {
  setVisited('RatingEpisodes');
  void AppStore.dispatch({type: 'FILTER_PROFILE_REMOVE', payload: 'FILTER_PROFILE_OPTION_NOTATION'});
  void handle('members').doUpdateOption({name: 'notation', value: 0});
}

/** Nobody is shown empty cards. If the episodes aren't counted yet, the cards themselves wait for the service. */
function askForRatings() {
  if (getUnratedCount() !== 0) ask({kind: 'episodes', isAll: false});
}

const askLater = () => AppStorage.socioDemoModaleCheck.set();

const invitations = {
  welcome: {
    icon: 'star',
    title: 'Episodes.rating.modal.title',
    text: () => getString('Episodes.rating.modal.description'),
    ids: ['Rating_OK_action', 'RatingEpisodesModale_laterButton', 'RatingEpisodesModale_neverButton'],
    accept: () => setVisited('RatingEpisodes'),
    next: askForRatings,
    later: () => {},
    refuse: refuseToRate,
  },
  userData: {
    icon: 'profile',
    title: 'Onboarding.add.data',
    text: () => `${getString('Onboarding.platforms.description')}.`,
    ids: [
      'SocioDemoWelcomeModale_OK_action',
      'SocioDemoWelcomeModale_laterButton',
      'SocioDemoWelcomeModale_neverButton',
    ],
    accept: askLater,
    next: () => NavigationService.navigate('OnboardingUserDataPage', {fromSettings: true}),
    later: askLater,
    refuse: () => setVisited('SocioDemo'),
  },
} as const satisfies Record<string, {title: TranslationKey; [rest: string]: unknown}>;

/** Whoever closes an invitation without a word has answered it as well. */
export function dismiss(kind: Question['kind']) {
  if (kind === 'welcome') setVisited('RatingEpisodes');
  if (kind === 'userData') askLater();
}

/** Invites the member to rate what they watch, or to tell something about themselves. It takes a no for an answer. */
export function Invitation({to, onClose}: InvitationProps) {
  const {icon, title, text, ids, accept, next, later, refuse} = invitations[to];
  function answer(note: () => void, after?: () => void) {
    note();
    onClose(after);
  }
  return (
    <View style={styles.content}>
      <Icon name={icon} size={64} color={Colors.navBar} isFilled />
      <TextTitle textAlign="center">{getString(title)}</TextTitle>
      <TextBody textAlign="center">{text()}</TextBody>
      <View style={styles.buttons}>
        <ButtonStandard
          title={getString('Episodes.rating.modal.button1')}
          height={44}
          backgroundColor={Colors.darkNavBar}
          testID={ids[0]}
          onPress={() => answer(accept, next)}
        />
        <ButtonStandard
          title={getString('Episodes.rating.modal.button2')}
          height={44}
          testID={ids[1]}
          onPress={() => answer(later)}
        />
        <ButtonStandard
          title={getString('Episodes.rating.modal.button3')}
          height={44}
          backgroundColor="transparent"
          testID={ids[2]}
          onPress={() => answer(refuse)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: MARGIN, padding: 1.5 * MARGIN},
  buttons: {alignSelf: 'stretch', gap: 10, marginTop: 8},
});
