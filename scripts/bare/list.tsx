/*
 * Draws 400 rows whose episode numbers come from the store's count of ticks: a tick goes out by
 * `dispatch` and comes back through the row's selector.
 */
import {FlatList, Image, Pressable, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

/** The simplest list of shows to watch: a picture, some text, and a tick that shows the next episode. */
const shows = Array.from({length: 400}, (_, index) => index + 1);
const pictures = new URLSearchParams(globalThis.location?.search).get('list');

function Row({showId: id}: {showId: number}) {
  // Selects its own count alone, so a tick draws one row again and not the list. After two ticks
  // the row shows episode 3 and 8 episodes to watch.
  const watched = useSelector((state: Record<number, number>) => state[id] ?? 0);
  const dispatch = useDispatch();
  return (
    <View style={{flexDirection: 'row', height: 138, padding: 10}}>
      <Image source={{uri: `${pictures}&id=${id}`}} style={{width: 72, height: 108}} />
      <View style={{flex: 1}}>
        <Text>{`Show ${id}`}</Text>
        <Text>{`Episode ${watched + 1}`}</Text>
        <Text>{`${10 - watched} episodes to watch`}</Text>
      </View>
      <Pressable
        role="checkbox"
        aria-label={`Show ${id} Episode ${watched + 1}`}
        onPress={() => dispatch({type: 'watched', id})}
        style={{width: 48, height: 48}}
      />
    </View>
  );
}

const drawRow = ({item}: {item: number}) => <Row showId={item} />;

export const PlainList = () => <FlatList data={shows} keyExtractor={String} renderItem={drawRow} />;
