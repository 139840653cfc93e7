/*
 * Draws a sample tweet on a card, with a translated caption below it. The given name appears
 * twice, once plain and once behind an @. The tweet's own text is fixed and stays the same in
 * whatever language the app has.
 */
import {StyleSheet, View} from 'react-native';
import {Logo} from '#/app/components/ui/icon';
import {getString} from '#/app/i18n';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextBody, TextDetail, TextName, TextSmall} from '#/app/theme/typography';

/** What followers see when an episode is marked as watched. */
export const TweetExample = ({name}: {name: string}) => (
  <View style={styles.example}>
    <View style={styles.tweet}>
      <View style={styles.author}>
        <Logo size={32} color={Colors.darkNavBar} />
        <View>
          <TextName color={Colors.ink}>{name}</TextName>
          <TextDetail color={Colors.greyInk}>{`@${name}`}</TextDetail>
        </View>
      </View>
      <TextBody color={Colors.ink}>The Tidewater Ledger S02E05 #Tellvantis</TextBody>
    </View>
    <TextSmall font="italic" textAlign="center">
      {getString('Settings.socialNetwork.autoshare.example')}
    </TextSmall>
  </View>
);

/**
 * The card brings its own white background, so the texts on it are given their colours one by one.
 * The caption lies outside the card and keeps its default colour.
 */
const styles = StyleSheet.create({
  example: {gap: MARGIN / 2, padding: MARGIN},
  tweet: {gap: 12, padding: MARGIN, borderRadius: Corners.medium, backgroundColor: Colors.white},
  author: {flexDirection: 'row', alignItems: 'center', gap: 12},
});
