/*
 * Lists the blocked members and lets each be unblocked or blocked again on the spot. The rows come
 * from the store, and the page fetches them when it opens and once more when it goes. In between,
 * a press on a button changes the member's `is_blocked`, and the row follows that flag.
 */
import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonStandard} from '#/app/components/ui/buttons';
import {TLContainer} from '#/app/components/ui/container';
import {EmptyState} from '#/app/components/ui/emptyState';
import {useHeader} from '#/app/components/ui/headers';
import {List} from '#/app/components/ui/list';
import {MemberRow} from '#/app/components/ui/memberRow';
import {getString} from '#/app/i18n';
import {labelOf} from '#/app/services/format';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import {useLoad} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {MARGIN, readableColumn} from '#/app/theme/layout';
import {getBlockedMembers} from '#/sdk/friends/selectors';
import type {CachedMember} from '#/sdk/members/types';
import {blockMember} from './blockMember';

/**
 * Kept outside the component so that the list gets the same function at every drawing.
 */
const drawRow = (member: CachedMember) => <BlockedRow member={member} />;

/** The members who are blocked. Whoever is unblocked here stays in the list, so that one can change one's mind. */
export function BlockedUsersListPage() {
  useHeader({title: getString('Settings.blocked.placeholder')});
  const members = useSelector(getBlockedMembers);
  // The empty dependency list makes this load once per visit. Its state goes to the list along
  // with the members.
  const load = useLoad(() => handle('friends').doFetchBlockedMembers(), []);
  useEffect(
    () => () => {
      // Runs when the page is left, not while it is open, because a fresh list in between could
      // take away a row whose button is still wanted. Nobody waits for the answer.
      void handle('friends').doFetchBlockedMembers();
    },
    [],
  );
  return (
    <TLContainer>
      <List
        data={members}
        renderItem={drawRow}
        load={load}
        empty={<EmptyState icon="block" title={getString('Settings.blocked.emptyState')} />}
        contentStyle={readableColumn}
      />
    </TLContainer>
  );
}

function BlockedRow({member}: {member: CachedMember}) {
  const {id, login, is_blocked} = member;
  const navigation = useNavigation();
  // A member without the flag counts as blocked, since being in this list implies it. An explicit
  // false is what turns the button to blocking.
  const isBlocked = is_blocked !== false;
  return (
    <View style={styles.row}>
      <MemberRow
        member={member}
        onPress={() => navigation.navigate('MemberPage', {userId: id, title: login, isBlocked})}
        style={styles.member}
      />
      <ButtonStandard
        title={labelOf(getString(isBlocked ? 'Modal.profile.unblock.title' : 'Modal.profile.block.title'))}
        textColor={isBlocked ? Colors.lightRed : Colors.text}
        onPress={() => (isBlocked ? handle('friends').doUnblockMember({memberId: id}) : blockMember(id))}
        style={isBlocked && styles.outlined}
      />
    </View>
  );
}

/**
 * The outline marks the button that unblocks; the one that blocks keeps the standard look.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingRight: MARGIN},
  member: {flex: 1},
  outlined: {borderWidth: 1, borderColor: Colors.lightRed, backgroundColor: 'transparent'},
});
