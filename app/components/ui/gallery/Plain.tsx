import {FlatList, Image, ScrollView, StyleSheet, Text, View} from 'react-native';
import {getShowPictureUrl} from '#/app/services/pictures';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {useHeaderSize} from '../parallax';
import {usePosterGrid} from '../poster';
import {Blocks} from './Parallax';
import {shows} from './Posters';

/** The simplest list with the same posters. `npm run bench -- lists` compares ours with it. */
export function PlainPosters() {
  const {columns, width, height, gap} = usePosterGrid();
  return (
    <FlatList
      data={shows}
      numColumns={columns}
      keyExtractor={String}
      getItemLayout={(_, index) => ({index, length: height + gap, offset: index * (height + gap)})}
      renderItem={({item}) => (
        <Image
          source={{uri: getShowPictureUrl(item, width, height)}}
          style={{width, height, marginLeft: gap, marginBottom: gap}}
        />
      )}
    />
  );
}

/** A picture over the same blocks, without any effect. */
export function PlainPage() {
  const {width, height} = useHeaderSize();
  return (
    <ScrollView>
      <Image source={{uri: getShowPictureUrl(1, width, height)}} style={{width, height}} />
      <View style={styles.blocks}>
        <Blocks />
        <Blocks />
      </View>
    </ScrollView>
  );
}

/** The simplest list with as many words as a long article. `npm run bench -- articles` compares ours with it. */
export const PlainTexts = () => (
  <FlatList
    data={Array.from(
      {length: 600},
      (_, index) => `Paragraph ${index + 1}. ${'Some words of an author. '.repeat(7)}`,
    )}
    keyExtractor={text => text}
    renderItem={({item}) => <Text style={styles.text}>{item}</Text>}
  />
);

const styles = StyleSheet.create({
  text: {margin: MARGIN, color: Colors.text},
  blocks: {gap: MARGIN},
});
