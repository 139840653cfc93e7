import {StyleSheet, View} from 'react-native';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {plural, readableNumber} from '#/app/services/format';
import {MARGIN} from '#/app/theme/layout';
import {TextBody, TextDetail, TextTitle} from '#/app/theme/typography';
import type {Person} from '#/sdk/persons/types';
import {Description} from '../titles/Description';
import {useJump} from '../titles/TitlePage';
import {titlesOf} from './titlesOf';

/** How many shows and movies somebody is in, which lead to them, and who they are. */
export function PersonFacts({person}: {person: Partial<Person>}) {
  const {showrunner, shows, movies} = titlesOf(person);
  const jump = useJump();
  if (!person.id) return null;
  const counts = [
    {name: 'shows', count: shows.length, label: plural('Feed.show.type', shows.length)},
    {name: 'movies', count: movies.length, label: plural('Feed.movie.type', movies.length)},
  ].filter(({count}) => count > 0);
  return (
    <View style={styles.facts}>
      {counts.length === 0 && showrunner.length === 0 && (
        <TextBody textAlign="center">{getString('Profile.stats.placeholder')}</TextBody>
      )}
      <View style={styles.counts}>
        {counts.map(({name, count, label}) => (
          <OpacityTouchable
            key={name}
            label={`${count} ${label}`}
            onPress={() => jump(name)}
            style={styles.count}
          >
            <TextTitle>{readableNumber(count)}</TextTitle>
            <TextDetail>{label.toUpperCase()}</TextDetail>
          </OpacityTouchable>
        ))}
      </View>
      <Description length={200}>{person.description}</Description>
    </View>
  );
}

const styles = StyleSheet.create({
  facts: {gap: MARGIN, paddingHorizontal: MARGIN},
  counts: {flexDirection: 'row', justifyContent: 'center', gap: 3 * MARGIN},
  count: {alignItems: 'center', minWidth: 44},
});
