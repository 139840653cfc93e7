/*
 * Shows a tappable banner with a catchphrase and the logo, which opens WelcomePage as a modal.
 */
import {useNavigation} from '@react-navigation/native';
import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, View} from 'react-native';
import {Logo} from '#/app/components/ui/icon/Logo';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextDetail, TextName} from '#/app/theme/typography';

/** Invites visitors to sign in, across the width of a page. */
export function SignInCard() {
  const navigation = useNavigation();
  // Both texts are used twice, on the card and joined in its label, so that a screen reader reads
  // the card as one button.
  const title = getString('Incentive.catchphrase');
  const text = getString('Home.signIn.catchphrase');
  return (
    <OpacityTouchable
      label={`${title}. ${text}`}
      activeOpacity={0.85}
      onPress={() => navigation.navigate('WelcomePage', {modal: true})}
    >
      <LinearGradient colors={[Colors.darkNavBar, Colors.deepBlue]} style={styles.card}>
        <View style={styles.words}>
          <TextName>{title}</TextName>
          <TextDetail color={Colors.text}>{text}</TextDetail>
        </View>
        <Logo size={40} accent={Colors.text} />
      </LinearGradient>
    </OpacityTouchable>
  );
}

/**
 * The words take all the width the logo leaves, so long translations wrap instead of pushing it
 * out. The card has a minimum height and not a fixed one, so it grows with them.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: MARGIN,
    minHeight: 60,
    paddingHorizontal: MARGIN,
    paddingVertical: 10,
  },
  words: {flex: 1, gap: 2},
});
