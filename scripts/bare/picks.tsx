/*
 * Draws 300 posters in rows of three, each with its own state for being picked.
 */
import {useState} from 'react';
import {FlatList, Image, Pressable, StyleSheet, View} from 'react-native';

/** The simplest grid of posters that can be picked. */
const posters = Array.from({length: 300}, (_, index) => index + 1);
const pictures = new URLSearchParams(globalThis.location?.search).get('picks');
/**
 * A cell's height of 171 and its bottom margin of 16. With several columns `getItemLayout` counts
 * rows, not posters, so row 2 starts at 374. A change of `styles.cell` has to be followed here.
 */
const HEIGHT = 187;

export const PlainPicks = () => (
  <FlatList
    data={posters}
    numColumns={3}
    keyExtractor={String}
    getItemLayout={(_, index) => ({index, length: HEIGHT, offset: index * HEIGHT})}
    renderItem={({item}) => <Poster id={item} />}
  />
);

/**
 * The state lives in the cell, so a tap draws one poster again, but a pick is lost once the list
 * unmounts a cell far out of view.
 */
function Poster({id}: {id: number}) {
  const [isPicked, setIsPicked] = useState(false);
  return (
    <Pressable
      role="checkbox"
      aria-label={`Show ${id}`}
      aria-checked={isPicked}
      onPress={() => setIsPicked(!isPicked)}
      style={styles.cell}
    >
      <Image source={{uri: `${pictures}&id=${id}`}} style={styles.poster} />
      {isPicked && <View style={styles.veil} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: {width: 114, height: 171, marginLeft: 12, marginBottom: 16},
  poster: {width: 114, height: 171},
  veil: {position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.5)'},
});
