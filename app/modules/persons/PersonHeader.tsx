import dayjs from 'dayjs';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icon} from '#/app/components/ui/icon';
import {MarqueeText} from '#/app/components/ui/marquee';
import {useHeaderSize} from '#/app/components/ui/parallax';
import {Picture} from '#/app/components/ui/picture';
import {ZoomImageViewer} from '#/app/components/ui/zoom';
import {counted, isDateValid, mediumDate} from '#/app/services/format';
import {getPersonPictureUrl} from '#/app/services/pictures';
import {Colors} from '#/app/theme/colors';
import {MARGIN, useEdges, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextSmall, useHasLargeText} from '#/app/theme/typography';
import type {Person} from '#/sdk/persons/types';

interface PersonHeaderProps {
  personId: number;
  person: Partial<Person>;
  /** There is no picture of them. */
  onFaceless: () => void;
}

/** What stands on the picture of a person's page: their face, their name, and when they were born and died. */
export function PersonHeader({personId, person, onFaceless}: PersonHeaderProps) {
  const {name = '', birthday, deathday} = person;
  const {header} = useEdges();
  const isLarge = useHasLargeText();
  const facts = [
    [mediumDate(birthday), Colors.darkNavBar],
    [mediumDate(deathday), Colors.darkGrey],
    [ageOf(person), Colors.admin],
  ] as const;
  return (
    <View style={styles.header}>
      <Face personId={personId} name={name} onFaceless={onFaceless} />
      {/* Large words make the picture higher, instead of rising behind the bar. */}
      <View style={[styles.texts, isLarge && {paddingTop: header}]}>
        <MarqueeText grows textStyle={styles.name}>
          {name}
        </MarqueeText>
        <View style={styles.facts}>
          {facts
            .filter(([text]) => text)
            .map(([text, backgroundColor]) => (
              <View key={backgroundColor} style={[styles.fact, {backgroundColor}]}>
                <TextSmall font="medium" color={Colors.text}>
                  {text}
                </TextSmall>
              </View>
            ))}
        </View>
      </View>
    </View>
  );
}

/** "57 years old", now or when they died. */
function ageOf({birthday, deathday}: Partial<Person>): string {
  if (!isDateValid(birthday)) return '';
  const age = dayjs(isDateValid(deathday) ? deathday : undefined).diff(dayjs(birthday), 'year');
  return counted('Date.birthday', age);
}

function Face({personId, name, onFaceless}: Omit<PersonHeaderProps, 'person'> & {name: string}) {
  const {width: window} = useWindow();
  const {height} = useHeaderSize(true);
  const {header} = useEdges();
  const size = Math.round(Math.min(height / 2, height - header - 1.25 * MARGIN));
  const [isLost, setIsLost] = useState(false);
  function lose() {
    setIsLost(true);
    onFaceless();
  }
  if (isLost) {
    return (
      <View style={[styles.face, styles.nobody, {width: size, height: size}]}>
        <Icon name="profile" size={size / 2} color={Colors.greyText} />
      </View>
    );
  }
  return (
    <ZoomImageViewer
      label={name}
      id={`person_${personId}`}
      original={getPersonPictureUrl(personId, window, window)}
    >
      <Picture
        source={getPersonPictureUrl(personId, size, size)}
        width={size}
        height={size}
        onFail={lose}
        style={styles.face}
      />
    </ZoomImageViewer>
  );
}

const styles = StyleSheet.create({
  header: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: MARGIN,
    paddingHorizontal: MARGIN,
    paddingBottom: MARGIN,
  },
  face: {borderRadius: Corners.round, borderWidth: 1, borderColor: Colors.outline},
  nobody: {alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.darkGrey},
  texts: {flex: 1, gap: 8, paddingBottom: 6},
  name: {textAlign: 'left'},
  facts: {flexDirection: 'row', flexWrap: 'wrap', gap: 6},
  fact: {paddingHorizontal: 8, paddingVertical: 3, borderRadius: Corners.round},
});
