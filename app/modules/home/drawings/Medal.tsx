import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet} from 'react-native';
import {Corners} from '#/app/theme/surfaces';
import {TextName} from '#/app/theme/typography';

const metals = [
  ['#FFE08A', '#E0A526'],
  ['#F1F4F7', '#A9B4BF'],
  ['#F2B98A', '#B36B35'],
] as const;

/** The medal of the first three: gold, silver and bronze. */
export const Medal = ({rank}: {rank: number}) => (
  <LinearGradient colors={metals[rank - 1] ?? metals[2]} style={styles.medal}>
    <TextName font="bold" noResize color="#2B2110">
      {rank}
    </TextName>
  </LinearGradient>
);

const styles = StyleSheet.create({
  medal: {width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: Corners.round},
});
