import {FlatList, Image, ScrollView, StyleSheet, Text, View} from 'react-native';
import {getMemberPictureUrl, getShowPictureUrl} from '#/app/services/pictures';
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

/** The simplest page: a picture over the same blocks, without any effect. */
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

/** The simplest list with 500 pictures and texts. `npm run bench -- comments` compares a thread with it. */
export const PlainComments = () => (
  <FlatList
    data={Array.from({length: 500}, (_, index) => index + 1)}
    keyExtractor={String}
    renderItem={({item}) => (
      <View style={styles.comment}>
        <Image source={{uri: getMemberPictureUrl(101 + (item % 30), 30, 30)}} style={styles.avatar} />
        <View style={styles.words}>
          <Text style={styles.plain}>{`reader ${'Some words on this. '.repeat(1 + (item % 6))}`}</Text>
          <Text style={styles.plain}>6 days ago</Text>
        </View>
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  text: {margin: MARGIN, color: Colors.text},
  comment: {flexDirection: 'row', padding: MARGIN, gap: 10},
  avatar: {width: 30, height: 30},
  words: {flex: 1, gap: 4},
  plain: {color: Colors.text},
  blocks: {gap: MARGIN},
});
