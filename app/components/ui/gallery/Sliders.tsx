/*
 * Shows `Slider` in four forms: with steps and all callbacks, disabled, with a small range, and
 * with a thumb that has another size while dragged. Each slider that can be moved gets its value
 * from state and writes it back in `onChange`.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {Colors} from '#/app/theme/colors';
import {TextBody} from '#/app/theme/typography';
import {Slider} from '../slider';
import {Section} from './Section';

export function Sliders() {
  // Counted in hundredths of a season: 230 gives `Math.floor(2.3)`, so "Season 2", and a `leap` of
  // 100 is one whole season.
  const [season, setSeason] = useState(230);
  const [size, setSize] = useState(3);
  // Out of 1800, half an hour: 754 is 12 minutes and 34 seconds.
  const [seconds, setSeconds] = useState(754);
  // Tells which callback came last: "held" from `onStart`, then "let go at" with the value from
  // `onEnd`.
  const [last, setLast] = useState('not touched yet');
  return (
    <Section title="Slider" file="slider">
      <View style={{gap: 32}}>
        <TextBody>{`Season ${Math.floor(season / 100)}, ${last}`}</TextBody>
        <Slider
          label="Season"
          text={`Season ${Math.floor(season / 100)}`}
          value={season}
          max={500}
          leap={100}
          onStart={() => setLast('held')}
          onChange={setSeason}
          onEnd={value => setLast(`let go at ${value}`)}
        />
        <Slider label="Disabled" value={50} max={100} onChange={() => {}} disabled />
        <Slider label="Text size" value={size} max={6} onChange={setSize} thumbSize={24} trackHeight={4} />
        <Slider
          label="Position"
          value={seconds}
          max={1800}
          leap={15}
          onChange={setSeconds}
          thumbSize={6}
          draggedThumbSize={24}
          trackHeight={3}
          thumbColor={Colors.white}
          restColor={Colors.empty}
        />
      </View>
    </Section>
  );
}
