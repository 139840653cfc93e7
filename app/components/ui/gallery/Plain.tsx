import {FlatList, Image, ScrollView, StyleSheet, View} from 'react-native';
import {getShowPictureUrl} from '#/app/services/pictures';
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

const styles = StyleSheet.create({blocks: {gap: MARGIN}});
