/*
 * Leads the member from an introduction to a list of picks, and from there to a search by name.
 * The pages share their state through welcome.friends in the store: FriendRow adds and drops picks
 * there, so whoever is picked in the search appears in the list without being passed along. A
 * touch on a row only changes this state. The requests to add friends go out when the member
 * presses the button of the list.
 */
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {TLContainer} from '#/app/components/ui/container';
import {EmptyState} from '#/app/components/ui/emptyState';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {Icon} from '#/app/components/ui/icon';
import {List} from '#/app/components/ui/list';
import {MemberRow} from '#/app/components/ui/memberRow';
import {getString} from '#/app/i18n';
import {FacebookButton} from '#/app/modules/auth/FacebookButton';
import {WelcomeStep} from '#/app/modules/auth/WelcomeStep';
import {NoResult} from '#/app/modules/search/NoResult';
import {SearchPage} from '#/app/modules/search/SearchPage';
import {useSearch} from '#/app/modules/search/useSearch';
import type {ScreenProps} from '#/app/services/routes';
import {saveProgress} from '#/app/session/onboardingProgress';
import {AppStore, useMyId, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn} from '#/app/theme/layout';
import {TextHeading} from '#/app/theme/typography';
import {getUser} from '#/sdk/members/selectors';
import type {Member} from '#/sdk/members/types';
import {NextButton, NextButtonRoom} from './NextButton';
import {usePicksHeader} from './usePicksHeader';

export function WelcomeFriendsPage({navigation}: ScreenProps<'WelcomeFriendsPage'>) {
  // Saved on arrival, whereas next() below saves the page that it leads to.
  useEffect(() => saveProgress('WelcomeFriendsPage'), []);
  return (
    <WelcomeStep
      part="friends"
      title={getString('Onboarding.add.friends')}
      description={getString('Onboarding.friends.description')}
      onNext={() => navigation.navigate('OnboardingFriendsPage')}
      testID="OnboardingView_landingFriends"
      nextTestID="OnboardingView_landingFriends_nextButton"
    />
  );
}

/** The member picks friends: those found by name, and those from Facebook. */
export function OnboardingFriendsPage({navigation}: ScreenProps<'OnboardingFriendsPage'>) {
  const searchTitle = getString('Onboarding.friends.search.placeholder');
  usePicksHeader('friends', {
    title: getString('Onboarding.add.friends'),
    search: {
      page: 'FriendsSearchPage',
      title: searchTitle,
      testID: 'OnboardingView_addFriends_searchButton',
    },
  });
  const picked = useSelector(({welcome}) => welcome.friends);
  // FriendRow stores with each pick where it was made. Those from the search have a row only
  // because they are picked, so dropping one takes its row away. Those from Facebook keep their
  // row and lose just the check mark.
  const found = picked.filter(({type}) => type === 'search');
  const facebookId = useSelector(state => getUser(state)?.fb_id);
  // Runs again when the id changes, as it may once an account is linked through the button below.
  // Without an id it asks nothing and gives null, which the next lines read as no members.
  const {result, ...load} = useLoad(
    async () => (facebookId ? handle('friends').doFindFriends({type: 'facebook'}) : null),
    [facebookId],
  );
  // The strict comparison also leaves out members for whom the service doesn't say whether they
  // are in the account.
  const fromFacebook = (result?.payload.members ?? []).filter(({in_account}) => in_account === false);
  // One flat list holds both sections, with the heading as a row of its own under id 0, by which
  // renderItem tells it from a member. Whoever was found both ways stands only at the top: with 7
  // found, and 7 and 9 from Facebook, the rows are 7, the heading, 9.
  const rows = [
    ...found,
    ...(fromFacebook.length > 0 ? [{id: 0, login: getString('Onboarding.friends.section.fb')}] : []),
    ...fromFacebook.filter(({id}) => !found.some(friend => friend.id === id)),
  ];

  function next() {
    // Both kinds of pick are sent, each in its own request, and the page moves on without waiting
    // for the answers. Without picks the loop does nothing and the button still leads on.
    for (const {id} of picked) void handle('friends').doAddFriend({memberId: id});
    saveProgress('WelcomeNotificationsPage');
    navigation.navigate('WelcomeNotificationsPage');
  }
  const search = () => navigation.navigate('FriendsSearchPage');
  // False once an account is linked, which draws nothing. The empty state shows it when there are
  // no rows and the footer when there are, so it never appears twice.
  const connect = !facebookId && (
    <FacebookButton
      title={getString('Incentive.facebook.button')}
      onFacebookAction={fb_token => handle('members').doLinkFacebook({fb_token})}
    />
  );
  // The includes() in renderItem compares references, which works because the rows carry the very
  // objects of fromFacebook.
  return (
    <TLContainer hideTabBar style={styles.page} testID="OnboardingView_addFriends">
      <List
        data={rows}
        load={facebookId ? load : undefined}
        contentStyle={readableColumn}
        renderItem={member =>
          member.id === 0 ? (
            <TextHeading role="heading" moreStyle={styles.heading}>
              {member.login}
            </TextHeading>
          ) : (
            <FriendRow member={member} type={fromFacebook.includes(member) ? 'facebook' : 'search'} />
          )
        }
        empty={
          <EmptyState
            icon="friends"
            title={getString(facebookId ? 'Onboarding.friends.emptyState' : 'Onboarding.friends.fb')}
          >
            {connect}
            <ButtonStandard title={searchTitle} onPress={search} icon="search" leftIcon height={48} />
          </EmptyState>
        }
        footer={
          <>
            <View style={styles.end}>{rows.length > 0 && connect}</View>
            <NextButtonRoom />
          </>
        }
      />
      <NextButton
        isShown
        hasPicks={picked.length > 0}
        onPress={next}
        testID="OnboardingView_addFriends_confirmButton"
      />
    </TLContainer>
  );
}

/** Finds members by name. */
export function FriendsSearchPage() {
  // Needed to leave the member's own account out of the results, as nobody adds themselves.
  const me = useMyId();
  const {text, type, results, load} = useSearch(async wanted => {
    const answer = await handle('friends').doFindMembers({text: wanted.trim()});
    return answer?.payload.members;
  });
  // Blank text, even a few spaces, gives an empty list without a message, so NoResult appears only
  // for a real search. Results that aren't there yet go to the list as undefined, not as an empty
  // list.
  return (
    <SearchPage
      hideTabBar
      testID="OnboardingView_addFriends_search"
      text={text}
      onType={type}
      placeholder={getString('Onboarding.friends.search.placeholder')}
      autofocus
    >
      <List
        data={text.trim() ? results?.filter(({id}) => id !== me) : []}
        load={load}
        contentStyle={readableColumn}
        renderItem={(member, index) => (
          <FriendRow member={member} type="search" testID={`search_friend_${index}`} />
        )}
        empty={text.trim() ? <NoResult text={text} /> : undefined}
      />
    </SearchPage>
  );
}

interface FriendRowProps {
  member: Pick<Member, 'id' | 'login'>;
  /**
   * Stored with the pick. It decides whether OnboardingFriendsPage lists the member among those
   * found.
   */
  type: 'search' | 'facebook';
  testID?: string;
}

/** A touch picks the member, or drops them again. */
function FriendRow({member, type, testID}: FriendRowProps) {
  const {id} = member;
  // Compared by id, since the same member can come as different objects from the search and from
  // Facebook. Picked in one list, they are checked in the other too.
  const isPicked = useSelector(({welcome}) => welcome.friends.some(friend => friend.id === id));
  function press() {
    HapticsHelper.runHapticImpact();
    // Dropping needs the id alone, so a pick can be undone from either list.
    if (isPicked) void AppStore.dispatch({type: 'DROP_FRIEND', payload: id});
    else void AppStore.dispatch({type: 'PICK_FRIEND', payload: {friend: member as Member, type}});
  }
  return (
    <MemberRow
      member={member}
      accessibilityRole="checkbox"
      aria-checked={isPicked}
      onPress={press}
      testID={testID}
    >
      {isPicked && <Icon name="checkCircle" isFilled color={Colors.orange} />}
    </MemberRow>
  );
}

const styles = StyleSheet.create({
  page: {backgroundColor: Colors.darkBackground},
  heading: {padding: MARGIN, paddingBottom: 8},
  end: {padding: MARGIN, paddingBottom: 0},
});
