import {StyleSheet, View} from 'react-native';
import {Path, Svg} from '#/app/platform/svg';
import {Corners} from '#/app/theme/surfaces';
import {TextLabel} from '#/app/theme/typography';

const medals = [
  {metal: '#f5b93c', edge: '#ffe49a'},
  {metal: '#9aa9b8', edge: '#e6edf3'},
  {metal: '#c07a43', edge: '#f0c19a'},
];
const other = {metal: '#296291', edge: '#8cc6f2'};
const ribbon = '#3b8dd0';

/** The medal for a place among the recommendations, from 1. The first three have metals of their own. */
export function Reward({place, size = 36}: {place: number; size?: number}) {
  const {metal, edge} = medals[place - 1] ?? other;
  const round = 0.76 * size;
  return (
    <View aria-hidden style={{width: size, height: size, alignItems: 'center'}}>
      <Svg width={size} height={size} viewBox="0 0 36 36" style={StyleSheet.absoluteFill}>
        <Path d="M9 20L5 33l6-2 4 4 4-12zM27 20l4 13-6-2-4 4-4-12z" fill={ribbon} />
      </Svg>
      <View style={[styles.medal, {width: round, height: round, backgroundColor: metal, borderColor: edge}]}>
        <TextLabel font="bold" noResize>
          {place}
        </TextLabel>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  medal: {alignItems: 'center', justifyContent: 'center', borderRadius: Corners.round, borderWidth: 2},
});
