/*
 * Lists a member's friends, and swaps them for matching members as soon as something other than
 * spaces is typed. The trimmed, lower-cased text decides this everywhere: which rows, which
 * loader, whether the heading shows and what an empty list says. Both lists are read from the
 * store, and the search hook's own results are not used here.
 */
import {useEffect, useEffectEvent} from 'react';
import {StyleSheet} from 'react-native';
import {EmptyState} from '#/app/components/ui/emptyState';
import {List} from '#/app/components/ui/list';
import {MemberRow} from '#/app/components/ui/memberRow';
import {getString} from '#/app/i18n';
import {platformKind} from '#/app/platform/kind';
import {AnalyticsService} from '#/app/services/analytics';
import {useMyId, useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {MARGIN, readableColumn} from '#/app/theme/layout';
import {TextHeading} from '#/app/theme/typography';
import {getFriends} from '#/sdk/friends/selectors';
import {NoResult} from './NoResult';
import {SearchPage} from './SearchPage';
import {useSearch} from './useSearch';

interface FriendSearchProps {
  /** The signed-in member when left out. */
  memberId?: number;
  /** Stands over a picture. */
  isClear?: boolean;
}

/** A member's friends and, while one types, everybody whose name has these letters. */
export function FriendSearch({memberId, isClear}: FriendSearchProps) {
  const friends = useSelector(state => getFriends(state, {memberId}));
  const loadFriends = useLoad(() => handle('friends').doFetchFriends({memberId}), [memberId]);
  const search = useSearch(text => handle('friends').doFindMembers({text: text.trim()}));
  const wanted = search.text.trim().toLowerCase();
  const me = useMyId();
  // No id and the member's own id both count as own. Only then does an empty list invite to find
  // friends; for somebody else it stays blank.
  const isOwn = !memberId || memberId === me;
  const members = useSelector(state => state.members);
  // Looks through every member in the store, so matches can show before the request has answered.
  // Typing " Ann " gives "ann", which finds the login "Joanna". Members without a login drop out
  // in the filter, so the sort can rely on one.
  const shown = wanted
    ? Object.values(members)
        .filter(({id, login}) => id !== me && login?.toLowerCase().includes(wanted))
        .sort((one, other) => (one.login < other.login ? -1 : 1))
    : friends;

  // Sees the text as it is on leaving, where a plain closure would keep that of the first render.
  const report = useEffectEvent(() => {
    // Without the text, which may be an e-mail address.
    if (search.text) AnalyticsService.trackEvent('searchFriend', null, {event: 'searched a user'});
  });
  useEffect(() => () => report(), []);
  return (
    <SearchPage
      text={search.text}
      onType={search.type}
      placeholder={getString('Onboarding.friends.search.placeholder')}
      autofocus={!isClear && platformKind === 'android'}
      isClear={isClear}
    >
      <List
        data={shown}
        load={wanted ? search.load : loadFriends}
        header={
          !wanted &&
          !!friends?.length && (
            <TextHeading moreStyle={styles.heading}>{getString('Show.friends')}</TextHeading>
          )
        }
        empty={
          wanted ? (
            <NoResult text={search.text} />
          ) : isOwn ? (
            <EmptyState icon="friends" title={getString('Onboarding.friends.emptyState')} />
          ) : undefined
        }
        contentStyle={readableColumn}
        renderItem={member => <MemberRow member={member} />}
      />
    </SearchPage>
  );
}

const styles = StyleSheet.create({
  heading: {padding: MARGIN, paddingBottom: 8},
});
