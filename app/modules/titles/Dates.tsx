import {StyleSheet, View} from 'react-native';
import {Icon, type IconName} from '#/app/components/ui/icon';
import {getCurrentLang, getString} from '#/app/i18n';
import {counted, inSentence, mediumDate, ownMediumDate} from '#/app/services/format';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextDetail} from '#/app/theme/typography';

interface DatesProps {
  /** When it came out. */
  date?: string;
  /** When the member watched it. */
  watched?: string | null;
  /** How many members have. */
  views?: number;
}

/** When a movie or an episode came out, when the member watched it, and how many others did. */
export function Dates({date, watched, views = 0}: DatesProps) {
  const watchedOn = ownMediumDate(watched);
  const facts: [IconName, string][] = [
    ['calendar', mediumDate(date)],
    ['check', watchedOn ? `${watchedWord()} ${watchedOn}` : ''],
    ['eye', Number(views) > 0 ? counted('Episode.viewCount', Number(views)) : ''],
  ];
  return (
    <View style={styles.facts}>
      {facts
        .filter(([, text]) => text)
        .map(([icon, text]) => (
          <View key={icon} style={styles.fact}>
            <Icon name={icon} size={16} color={Colors.greyText} />
            <TextDetail>{text}</TextDetail>
          </View>
        ))}
    </View>
  );
}

/** The words before the day on which a title was watched: "watched Sep 4, 2020", "vu le 4 sept. 2020". */
export function watchedWord(): string {
  const word = inSentence(getString('Episode.watched').trim());
  return getCurrentLang() === 'fr' ? `${word} le` : word;
}

const styles = StyleSheet.create({
  facts: {flexDirection: 'row', flexWrap: 'wrap', columnGap: MARGIN, rowGap: 6},
  fact: {flexDirection: 'row', alignItems: 'center', gap: 6},
});
