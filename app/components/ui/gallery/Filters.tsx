/*
 * Shows the filter rows and the folding sections with made-up choices. What is chosen is kept here
 * and not in the sections, so it outlasts their folding, and the badges are counted from it. Each
 * control gets its present choice and a setter, and the next render brings the new choice back to
 * it.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {getPlatformPictureUrl} from '#/app/services/pictures';
import {Colors} from '#/app/theme/colors';
import {type Choice, type ChosenTags, FilterChoices, TagChoices} from '../filterChoices';
import {FilterRow} from '../filterRow';
import {FilterSearchSection} from '../filterSection';
import {PlatformChoices} from '../platforms';
import {Section} from './Section';

const nothing = () => {};
/**
 * The index serves as the id, so 2026 has 0 and 2023 has 3.
 */
const years = ['2026', '2025', '2024', '2023'].map((text, id) => ({id, text}));
/**
 * Every fourth id, from 0 to 44, is 'Science fiction': 12 of the 45, beside 33 of 'Drama'. The
 * texts repeat, so only the id tells two choices apart.
 */
const genres = Array.from({length: 45}, (_, id) => ({id, text: id % 4 ? 'Drama' : 'Science fiction'}));
const tags = ['cosy', 'with mum', 'again'].map(tag => ({tag}));
/**
 * These ids begin at 1, unlike those of the years and genres, and the same number picks the logo.
 */
const platforms = Array.from({length: 8}, (_, index) => ({
  id: index + 1,
  name: `Platform ${index + 1}`,
  logo: getPlatformPictureUrl(index + 1, 72, 72),
}));
/**
 * Stands once beside a long subtitle and once beside a switch, to show how a title shares a tight
 * row.
 */
const long = 'Benachrichtigen, wenn jemand auf meine Kommentare antwortet';

export function Filters() {
  // The row's `onPress` returns no promise, so the switch doesn't wait and simply follows this
  // value.
  const [isOn, setIsOn] = useState(true);
  // The listed years end at id 3, so this begins with a chosen year that is not among the choices.
  const [chosenYears, setYears] = useState<Choice[]>([{id: 4, text: '1999'}]);
  // Begins with the first platform chosen, so the badge shows 1 at once.
  const [chosenPlatforms, setPlatforms] = useState(platforms.slice(0, 1));
  const [chosenGenres, setGenres] = useState<Choice[]>([]);
  // A tag can be asked for or ruled out, hence two lists. Its section gets no badge.
  const [chosenTags, setTags] = useState<ChosenTags>({included: [], excluded: []});
  // The negative margin widens the folding sections by 16 on both sides, as they bring a padding
  // of their own. The runtime section is fixed: its badge stays at 12, whatever is pressed, to
  // show a number of two digits.
  return (
    <>
      <Section title="FilterRow" file="filterRow">
        <View>
          <FilterRow title="Selected" selected onPress={nothing} withSeparator />
          <FilterRow title="Not selected" onPress={nothing} withSeparator />
          <FilterRow
            title="Language"
            type="arrow"
            subTitle="English"
            leftIcon="globe"
            onPress={nothing}
            withSeparator
          />
          <FilterRow
            title={long}
            type="arrow"
            subTitle="Wöchentlich zusammengefasst"
            onPress={nothing}
            withSeparator
          />
          <FilterRow
            title={long}
            type="switch"
            selected={isOn}
            onPress={() => setIsOn(!isOn)}
            withSeparator
          />
          <FilterRow title="Disabled" type="switch" disabled onPress={nothing} withSeparator />
          <FilterRow
            title="Log out"
            type="plain"
            titleColor={Colors.lightRed}
            leftIcon="logout"
            onPress={nothing}
          />
        </View>
      </Section>
      <Section title="FilterSearchSection, PlatformChoices, FilterChoices, TagChoices" file="filterSection …">
        <View style={{marginHorizontal: -16}}>
          <FilterSearchSection title="Platforms" icon="show" badge={chosenPlatforms.length} startsOpen>
            <PlatformChoices platforms={platforms} chosen={chosenPlatforms} onChange={setPlatforms} />
          </FilterSearchSection>
          <FilterSearchSection title="Creation year" icon="calendar" badge={chosenYears.length} startsOpen>
            <FilterChoices choices={years} chosen={chosenYears} onChange={setYears} entry="year" />
          </FilterSearchSection>
          <FilterSearchSection title="Genre" icon="movie" badge={chosenGenres.length}>
            <FilterChoices choices={genres} chosen={chosenGenres} onChange={setGenres} isGrid />
          </FilterSearchSection>
          <FilterSearchSection title="Tags" icon="tag">
            <TagChoices tags={tags} chosen={chosenTags} onChange={setTags} />
          </FilterSearchSection>
          <FilterSearchSection title="Runtime" icon="clock" badge={12}>
            <FilterChoices choices={years} chosen={[]} onChange={nothing} />
          </FilterSearchSection>
        </View>
      </Section>
    </>
  );
}
