/*
 * Lays out the kit's small signs and controls one below another, each group in a `Section` that
 * names its source. The parent holds the state: `Segments`, the first check box and the "Select"
 * one get their values from `useState` and hand changes back through their callbacks. The rest
 * have fixed values, so that they stay in the state they are there to show.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {Corners} from '#/app/theme/surfaces';
import {TextBody} from '#/app/theme/typography';
import {Avatars} from '../avatars';
import {CountBadge} from '../filterSection';
import {MascotBubble} from '../mascotBubble';
import {ProgressBar} from '../progressBar';
import {ScaleTouchable} from '../scaleTouchable';
import {Segments} from '../segments';
import {Stars} from '../stars';
import {WatchedCheckBox} from '../watchedCheckBox';
import {Section} from './Section';

/**
 * Made once, outside the component, so that `Avatars` gets the same array at each render. The
 * first is `{id: 1, login: 'member 1'}`.
 */
const friends = [1, 2, 3, 4, 5].map(id => ({id, login: `member ${id}`}));

export function Signs() {
  // The index of the open segment: 0 is "Episodes", 1 is "Movies".
  const [open, setOpen] = useState(0);
  // Goes up by one only 500 ms after a press, so that there is time to see the box between the
  // press and its next value.
  const [of, setOf] = useState(1);
  // Changes at once with each press, unlike `of`.
  const [isPicked, setIsPicked] = useState(false);
  return (
    <>
      <Section title="Segments" file="segments">
        <Segments titles={['Episodes', 'Movies']} selected={open} onSelect={setOpen} />
      </Section>
      <Section
        title="WatchedCheckBox: the next takes the place, watched, to select, refused"
        file="watchedCheckBox"
      >
        <View style={styles.row}>
          <WatchedCheckBox label="Watched" of={of} onPress={() => setTimeout(() => setOf(of + 1), 500)} />
          <WatchedCheckBox label="Watched already" of={1} isChecked onPress={() => {}} />
          <WatchedCheckBox
            label="Select"
            of={1}
            isToggle
            isChecked={isPicked}
            onPress={() => setIsPicked(!isPicked)}
          />
          <WatchedCheckBox label="Refused" of={1} onPress={async () => false} />
        </View>
      </Section>
      <Section title="ProgressBar" file="progressBar">
        {[0, 35, 100].map(progress => (
          <ProgressBar key={progress} progress={progress} label={`${progress} %`} />
        ))}
      </Section>
      <Section title="Stars, CountBadge, Avatars" file="stars, filterSection, avatars">
        <View style={styles.row}>
          <Stars rating={3.4} />
          <Stars rating={0} size={20} />
          <CountBadge count={3} />
          <CountBadge count={12} isInverted />
          <Avatars friends={friends} />
        </View>
      </Section>
      <Section title="MascotBubble" file="mascotBubble">
        <MascotBubble title="Which shows do you like?" />
      </Section>
      <Section title="ScaleTouchable" file="scaleTouchable">
        <ScaleTouchable label="A card" style={styles.card}>
          <TextBody>Gives way under the finger</TextBody>
        </ScaleTouchable>
      </Section>
    </>
  );
}

/**
 * `row` wraps, so that signs that don't fit beside each other on a narrow screen go on below.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 20, flexWrap: 'wrap'},
  card: {padding: 24, borderRadius: Corners.medium, backgroundColor: Colors.darkGrey},
});
