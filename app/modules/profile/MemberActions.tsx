/*
 * Lays out a row with a button for messages, which open on the website, and beside it either the
 * friend button or, on the own page, an edit button. The edit button opens a sheet of three
 * choices. Two hand over to the pictures object received from above, so that a picked picture is
 * known to whoever shares that object, and the third goes to the account settings.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomActionSheet} from '#/app/components/ui/actionSheet';
import {BUTTON_RADIUS, ButtonStandard} from '#/app/components/ui/buttons';
import {HapticsHelper} from '#/app/components/ui/haptics';
import {IconButton} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {LinkOpener} from '#/app/services/links';
import {usePush} from '#/app/services/navigation';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextLabel} from '#/app/theme/typography';
import type {CachedMember} from '#/sdk/members/types';
import {FriendButton} from './FriendButton';
import {nameOfChange, type Pictures} from './pictures';

interface MemberActionsProps {
  member: CachedMember;
  isMainUser: boolean;
  isBlocked: boolean;
  /**
   * Turns off the button for messages; the button beside it isn't affected.
   */
  isHidden: boolean;
  pictures: Pictures;
}

/** The actions below the banner, beside the member's face: write to them, and be friends or change the own page. */
export function MemberActions({member, isMainUser, isBlocked, isHidden, pictures}: MemberActionsProps) {
  function openMessages() {
    HapticsHelper.runHapticImpact();
    // The own page opens the list of messages, any other a new message to that member. Encoding
    // keeps a login such as "a&b" whole, as "a%26b", instead of ending the parameter at the "&".
    const path = isMainUser ? '' : `/nouveau?login=${encodeURIComponent(member.login)}`;
    void LinkOpener.openURL(`${DeviceConfig.getSiteHost()}/messages${path}`);
  }
  return (
    <View style={styles.row}>
      <IconButton
        icon="envelope"
        size={18}
        label={getString(isMainUser ? 'Member.messenger.list' : 'Member.send.message.action')}
        disabled={isHidden}
        onPress={openMessages}
        style={styles.message}
      />
      {isMainUser ? (
        <EditButton member={member} pictures={pictures} />
      ) : (
        <FriendButton member={member} isBlocked={isBlocked} />
      )}
    </View>
  );
}

/**
 * Keeps the open state of its sheet to itself, so opening it doesn't render the row again.
 */
function EditButton({member, pictures}: Pick<MemberActionsProps, 'member' | 'pictures'>) {
  const [isOpen, setIsOpen] = useState(false);
  const push = usePush();
  const title = getString('Profile.edit.action');
  function openAccount() {
    // The way back leads over the settings.
    push('FilterProfilePage');
    push('FilterAccountPage');
  }
  return (
    <>
      <ButtonStandard
        title={title}
        icon="edit"
        leftIcon
        Caption={TextLabel}
        font="medium"
        backgroundColor={Colors.white}
        onPress={() => setIsOpen(true)}
        style={styles.button}
      />
      <BottomActionSheet
        isOpen={isOpen}
        description={title}
        onClose={() => setIsOpen(false)}
        items={[
          {
            name: nameOfChange('avatar', member, pictures),
            icon: 'profile',
            // nameOfChange gets the member and the pictures for the entry's name, as it does for
            // the buttons in MemberHeader, so the same action reads the same in both places.
            onPress: () => pictures.choose('avatar'),
          },
          {
            name: nameOfChange('banner', member, pictures),
            icon: 'picture',
            onPress: () => pictures.choose('banner'),
          },
          {name: getString('Profile.edit.info.action'), icon: 'settings', onPress: openAccount},
        ]}
      />
    </>
  );
}

/**
 * The message button has a fixed size, while the button beside it may shrink, so a long title
 * gives way within the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    paddingRight: MARGIN,
    // Beside the face, which stands out over the banner.
    paddingLeft: '28%',
  },
  message: {
    width: 44,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON_RADIUS,
    backgroundColor: Colors.raised,
  },
  button: {flexShrink: 1},
});
