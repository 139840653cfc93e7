/*
 * Draws 415 rows of one fixed height, with pictures from the address in the query parameter
 * `releases`.
 */
import {FlatList, Image, Pressable, Text, View} from 'react-native';

/** The simplest list of a year's releases: a picture and some text. */
const releases = Array.from({length: 415}, (_, index) => index + 1);
const pictures = new URLSearchParams(globalThis.location?.search).get('releases');

/**
 * The height of 61 is the padding of 16 and the picture's 45, which leaves no space below it.
 */
const drawRow = ({item: id}: {item: number}) => (
  <Pressable role="button" style={{flexDirection: 'row', height: 61, paddingTop: 16, paddingLeft: 62}}>
    <Image source={{uri: `${pictures}&id=${id}`}} style={{width: 30, height: 45}} />
    <View>
      <Text>{`Show ${id}`}</Text>
      <Text>{`Episode ${id}`}</Text>
    </View>
  </Pressable>
);

export const PlainReleases = () => <FlatList data={releases} keyExtractor={String} renderItem={drawRow} />;
