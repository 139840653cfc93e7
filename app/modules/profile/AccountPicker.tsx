/*
 * Draws the name in a profile's header and the box of accounts that opens from it. Neither part
 * keeps any state: the owner decides whether the box is open, which account is current and what a
 * choice does. Accounts are told apart by their token, which is the key in `accounts`, marks the
 * current row and is what a touch hands back.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';
import {Icon} from '#/app/components/ui/icon';
import {MarqueeText} from '#/app/components/ui/marquee';
import {Overlay} from '#/app/components/ui/overlay';
import {ImageMember} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import type {AccountsState} from '#/app/store/slices/accounts';
import {Colors} from '#/app/theme/colors';
import {Corners, floating} from '#/app/theme/surfaces';
import {faceOf, TextBody, textRoles} from '#/app/theme/typography';

/**
 * The least height of a row; one with larger text may grow beyond it.
 */
const CELL_HEIGHT = 56;
/**
 * The space kept between the box and the edges of the screen, on narrow ones too.
 */
const PROFILE_MARGIN = 40;

interface ProfileTitleProps {
  login: string;
  /** Opens the account picker, if there are several accounts. */
  onPickerPressed?: () => void;
  /** On the page itself, and not in the bar. */
  isLarge?: boolean;
}

/** Whose page it is, in the page's header. */
export function ProfileTitle({login, onPickerPressed, isLarge}: ProfileTitleProps) {
  // Made once for both forms below, so the name looks the same with and without the arrow.
  const name = (
    <MarqueeText grows={isLarge} style={styles.name} textStyle={isLarge && styles.large}>
      {login}
    </MarqueeText>
  );
  // With nothing to pick, the name is a plain view: no arrow, and no button for screen readers.
  if (!onPickerPressed) return <View style={styles.title}>{name}</View>;
  return (
    <OpacityTouchable label={login} onPress={onPickerPressed} hitSlop={10} style={styles.title}>
      {name}
      <Icon name="chevronDown" size={16} />
    </OpacityTouchable>
  );
}

interface ProfileModalProps {
  isOpen: boolean;
  /**
   * The rows come in the order of this object's keys.
   */
  accounts: AccountsState;
  /** The token of whoever is signed in. */
  current: string | false | null;
  /**
   * The box can't close itself: after this call, as after a choice, it stays until `isOpen` is
   * false.
   */
  onClosePicker: () => void;
  /** Gets the token of the chosen account, which may be the current one. */
  onChangeAccount: (token: string) => void;
}

/** The accounts on this device, to change between them. */
export function ProfileModal({isOpen, accounts, current, onClosePicker, onChangeAccount}: ProfileModalProps) {
  // Closed, it is not mounted at all, so the fade runs at each opening.
  if (!isOpen) return null;
  return (
    <Overlay label={getString('Settings.account.section')} onBack={onClosePicker}>
      <Animated.View entering={FadeIn.duration(150)} style={styles.ground}>
        <ScrollView style={styles.box} bounces={false}>
          {Object.entries(accounts).map(([token, {id, login}]) => (
            <OpacityTouchable
              key={id}
              label={login}
              aria-selected={token === current}
              onPress={() => onChangeAccount(token)}
              style={styles.row}
            >
              <ImageMember id={id} width={40} height={40} style={styles.avatar} forceRefresh />
              <TextBody color={Colors.ink} moreStyle={styles.login}>
                {login}
              </TextBody>
              {token === current && <Icon name="check" size={20} color={Colors.ink} />}
            </OpacityTouchable>
          ))}
        </ScrollView>
      </Animated.View>
    </Overlay>
  );
}

/**
 * `font` is taken out because it goes through `faceOf`; the rest of the role is spread into the
 * style as it is.
 */
const {font, ...titleSize} = textRoles.title;

/**
 * `ground` takes no touches of its own, only the box in it does. A ScrollView would grow to fill
 * its parent, so `flexGrow: 0` keeps the box as high as its rows, and `ground` can centre it.
 */
const styles = StyleSheet.create({
  title: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {flexShrink: 1},
  large: {...faceOf(font), ...titleSize},
  ground: {
    flex: 1,
    justifyContent: 'center',
    pointerEvents: 'box-none',
    padding: PROFILE_MARGIN,
    backgroundColor: Colors.veil,
  },
  box: {
    ...floating,
    flexGrow: 0,
    width: '100%',
    maxWidth: 400,
    alignSelf: 'center',
    borderRadius: Corners.large,
    backgroundColor: Colors.white,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: 20, minHeight: CELL_HEIGHT, paddingHorizontal: 12},
  avatar: {borderRadius: Corners.round, backgroundColor: Colors.darkGrey},
  login: {flex: 1},
});
