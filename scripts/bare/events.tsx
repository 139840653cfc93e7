/*
 * Draws 300 rows in a FlatList, each from nothing but its number: the query parameter `events`
 * gives the address to which every picture adds its `&id=`.
 */
import {FlatList, Image, Pressable, Text, TextInput, View} from 'react-native';

/** The simplest list of what friends did: who, a picture, some text and a field for a comment. */
const events = Array.from({length: 300}, (_, index) => index + 1);
const pictures = new URLSearchParams(globalThis.location?.search).get('events');

/**
 * A friend's picture is one of 60, so they repeat down the list: row 59 gets id 60 and row 60
 * starts again at 1.
 */
const drawEvent = ({item: id}: {item: number}) => (
  <View testID={`Event_${id}`} style={{gap: 12, padding: 16}}>
    <View style={{flexDirection: 'row', gap: 12}}>
      <Image source={{uri: `${pictures}&id=${(id % 60) + 1}`}} style={{width: 36, height: 36}} />
      <Text>{`Friend ${id} watched an episode.`}</Text>
    </View>
    <Pressable role="button">
      <Image source={{uri: `${pictures}&id=${id}`}} style={{height: 168}} />
      <Text>{`Show ${id}`}</Text>
      <Text>{`Episode ${id}`}</Text>
    </Pressable>
    <TextInput placeholder="Add a comment…" style={{height: 44}} />
  </View>
);

export const PlainEvents = () => <FlatList data={events} keyExtractor={String} renderItem={drawEvent} />;
