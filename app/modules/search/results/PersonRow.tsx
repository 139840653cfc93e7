/*
 * Draws one found person as a touchable row with a portrait, the name, the age and the numbers of
 * works. The counts and the age are worked out first, then placed by text size: beside the name as
 * a rule, below it when the member uses large text. `Portrait` falls back step by step until there
 * is something to draw.
 */
import dayjs from 'dayjs';
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {ImagePerson, ThumborImage} from '#/app/components/ui/picture';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {counted, isDateValid, plural, readableNumber} from '#/app/services/format';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextDetail, TextName, TextPart, TextSmall, useHasLargeText} from '#/app/theme/typography';
import type {FoundPerson} from '../engine/documents';
import {useOpenResult} from './useOpenResult';

const SIZE = 48;

export function PersonRow({person}: {person: FoundPerson}) {
  const {name, last, showrunners, shows, movies} = person;
  const open = useOpenResult();
  const age = ageOf(person);
  // Roles with a count of 0 are dropped here, so somebody with 2 shows and nothing else gets one
  // line. The label also serves as the React key below and has to differ between the entries.
  const works = [
    {count: showrunners, label: getString('Show.showrunner.info.title')},
    {count: shows, label: plural('Feed.show.type', shows)},
    {count: movies, label: plural('Feed.movie.type', movies)},
  ].filter(({count}) => count > 0);
  const isLarge = useHasLargeText();
  // Built once and placed in one of two spots further down. Counts are padded to two digits, so 7
  // reads 07 while 12 stays as it is, and the no-break space keeps number and label on one line.
  const counts = (
    <View style={styles.works}>
      {works.map(({count, label}) => (
        <TextSmall key={label} textAlign={isLarge ? 'left' : 'right'}>
          <TextPart font="bold">{readableNumber(count).padStart(2, '0')}</TextPart>
          {`\u00a0${label.toUpperCase()}`}
        </TextSmall>
      ))}
    </View>
  );
  return (
    <OpacityTouchable label={name} onPress={() => open.person(person)} style={styles.row}>
      <Portrait person={person} />
      <View style={styles.words}>
        <View style={styles.name}>
          <TextName numberOfLines={isLarge ? 2 : 1} moreStyle={styles.shrinking}>
            {name}
          </TextName>
          {age !== undefined && (
            <TextDetail numberOfLines={1}>{`(${counted('Date.birthday', age)})`}</TextDetail>
          )}
        </View>
        {last && <TextDetail numberOfLines={1}>{last}</TextDetail>}
        {isLarge && counts}
      </View>
      {!isLarge && counts}
    </OpacityTouchable>
  );
}

/** In whole years, now or at death. */
function ageOf({birthday, deathday}: FoundPerson): number | undefined {
  // Without a valid birthday the row leaves out the age. An age of 0 is still shown, since the row
  // tests for undefined.
  if (!isDateValid(birthday)) return undefined;
  // `dayjs(undefined)` is the current moment, which serves the living. `diff` cuts off the
  // unfinished year: born on 10 June 1950 and dead on 9 June 2000 gives 49.
  return dayjs(isDateValid(deathday) ? deathday : undefined).diff(birthday, 'year');
}

function Portrait({person: {id, picture}}: {person: FoundPerson}) {
  const place = {width: SIZE, height: SIZE, style: styles.portrait};
  // Used alone when the person has no picture, and as the fallback when the picture can't be
  // shown. Behind it stands the plain icon, in the same size.
  const own = <ImagePerson id={id} fallback={<Nobody />} {...place} />;
  return picture ? <ThumborImage source={picture} fallback={own} {...place} /> : own;
}

const Nobody = () => (
  <View style={[styles.portrait, styles.nobody]}>
    <Icon name="profile" color={Colors.greyText} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: MARGIN,
    minHeight: 72,
    paddingHorizontal: MARGIN,
    paddingVertical: 8,
  },
  portrait: {borderRadius: Corners.round, backgroundColor: Colors.tabBar},
  nobody: {width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center'},
  words: {flex: 1, gap: 2},
  // On a narrow phone the age goes below.
  name: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6},
  shrinking: {flexShrink: 1},
  works: {gap: 2},
});
