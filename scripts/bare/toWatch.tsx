/*
 * Draws 400 rows to watch from the episodes in `localStorage`, and lends its icon and tab options
 * to other screens. `List` takes its rows from `readRows` when it renders; `Row` adds the ticks
 * counted in the store, which go out by `dispatch` and come back through its selector. A tick
 * changes no stored episode, only that count.
 */
import type {BottomTabNavigationOptions} from '@react-navigation/bottom-tabs';
import {createStackNavigator} from '@react-navigation/stack';
import type {ComponentType, SVGProps} from 'react';
import {type CellRendererProps, FlatList, Image, Pressable, StyleSheet, Text, View} from 'react-native';
import Animated, {LinearTransition} from 'react-native-reanimated';
import {useDispatch, useSelector} from 'react-redux';
import type {Episode} from '#/sdk/shows/types';

/*
 * Our to-watch list in its plainest form: what a member sees there, drawn with nothing but the packages' own parts, and
 * a tick that counts on.
 */

const service = new URLSearchParams(globalThis.location?.search).get('service');
const picture = (kind: string, id: number, width: number, height: number) =>
  `http://localhost:${service}/pictures/${kind}?id=${id}&width=${width}&height=${height}`;

/** Of each show the next episode, as our app keeps them. As long as a list of 400 shows, though fewer are kept. */
function readRows() {
  const {episodes, orderedShowIds} = JSON.parse(
    globalThis.localStorage.getItem('app/@TL_STORAGE_EPISODES_TO_SEE') ?? '',
  );
  // Keeps the order of `orderedShowIds` and takes the first episode found for each show.
  const next = orderedShowIds.map((id: number) => episodes.find(({show}: Episode) => show.id === id));
  // Starts over when the shows run out: with 150 kept, rows 1, 151 and 301 have the same episode.
  // The row number goes along to tell them apart.
  return Array.from({length: 400}, (_, row): [number, Episode] => [row + 1, next[row % next.length]]);
}

const Stack = createStackNavigator();
const right = () => <Icon />;
export const PlainToWatch = () => (
  <Stack.Navigator screenOptions={{headerLeft: right, headerRight: right}}>
    <Stack.Screen name="3,000 episodes to watch" component={List} />
  </Stack.Navigator>
);
/**
 * `PlainHome` and `PlainToWatch` have a stack header each, so that of the tabs would be a second
 * one.
 */
export const tabOptions: BottomTabNavigationOptions = {headerShown: false, tabBarIcon: () => <Icon />};

/** Rows that move to their new places need the package that draws all motion of ours. `start.ts` asks for them. */
const glides = /glides/.test(globalThis.location?.search);
/**
 * Takes the place of the list's own cell, so it has to pass on `style` and `onLayout`: the list
 * learns the sizes of its cells from the latter.
 */
const GlidingRow = ({children, style, onLayout}: CellRendererProps<unknown>) => (
  <Animated.View layout={LinearTransition} style={style} onLayout={onLayout}>
    {children}
  </Animated.View>
);

/**
 * Without `glides`, `undefined` leaves the list its default cell. The key is the row number, since
 * a show's id can occur several times.
 */
const List = () => (
  <FlatList
    CellRendererComponent={glides ? GlidingRow : undefined}
    data={readRows()}
    initialNumToRender={6}
    keyExtractor={([row]) => `${row}`}
    renderItem={({item: [row, episode]}) => <Row showId={row} episode={episode} />}
    style={styles.list}
  />
);

/** What `redraws.ts` counts as a row has a `showId`. */
function Row({showId: row, episode}: {showId: number; episode: Episode}) {
  // Counted by row and not by show, so a tick on one row leaves a later row with the same show as
  // it is.
  const watched = useSelector((state: Record<number, number>) => state[row] ?? 0);
  const dispatch = useDispatch();
  const {show, code, title, date, note, watched_by = []} = episode;
  // With 12 remaining and 2 ticks the row says 10 ep.; the minutes and the bar stay as they were
  // kept.
  const {remaining = 0, progress = 0, minutes_remaining} = show;
  return (
    <View style={styles.row}>
      <Pressable>
        <Image source={{uri: picture('shows', show.id, 72, 108)}} style={styles.poster} />
        <Icon />
      </Pressable>
      <View style={styles.texts}>
        <Text style={styles.show}>{show.title}</Text>
        <Text style={styles.title}>{`${code} - ${title}`}</Text>
        <View style={styles.line}>
          <Text style={styles.small}>{date}</Text>
          {[1, 2, 3, 4, 5].map(star => (
            <Icon key={star} size={10} />
          ))}
          <Text style={styles.small}>{`(${note?.mean.toFixed(1)})`}</Text>
        </View>
        <View style={styles.line}>
          <View style={styles.bar}>
            <View style={[styles.done, {width: `${progress}%`}]} />
          </View>
          <Text style={styles.small}>{`${minutes_remaining} min (${remaining - watched} ep.)`}</Text>
        </View>
        <View style={styles.line}>
          {watched_by.slice(0, 3).map(({id}) => (
            <Image key={id} source={{uri: picture('members', id, 27, 27)}} style={styles.friend} />
          ))}
          <Icon />
          <Pressable role="button" aria-label={`Options ${show.title}`}>
            <Icon />
          </Pressable>
        </View>
      </View>
      <Pressable
        role="checkbox"
        aria-label={`${show.title} ${watched}`}
        onPress={() => dispatch({type: 'watched', id: row})}
        style={styles.tick}
      />
    </View>
  );
}

/**
 * A string as component type makes React create the DOM element of that name, so these two are for
 * the web only; the cast just gives them typed props.
 */
const Svg = 'svg' as unknown as ComponentType<SVGProps<SVGSVGElement>>;
const Path = 'path' as unknown as ComponentType<SVGProps<SVGPathElement>>;
/**
 * The `viewBox` stays at 24 while `size` scales the drawing, so one path does for the stars of 10
 * and the icons of 20.
 */
export const Icon = ({size = 20}) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d="M12 2l3 7h7l-5 5 2 8-7-5-7 5 2-8-5-5h7z" fill="#98a2ab" />
  </Svg>
);

const styles = StyleSheet.create({
  list: {backgroundColor: '#171f26'},
  row: {flexDirection: 'row', height: 128, paddingHorizontal: 16, paddingVertical: 10},
  poster: {width: 72, height: 108, borderRadius: 8},
  texts: {flex: 1, marginHorizontal: 14, gap: 4},
  show: {fontSize: 16, fontWeight: '600', color: '#8cbfe8'},
  title: {fontSize: 14, color: 'white'},
  small: {fontSize: 12, color: '#98a2ab'},
  line: {flexDirection: 'row', alignItems: 'center', gap: 8},
  bar: {width: 100, height: 4, backgroundColor: '#39434c'},
  done: {height: 4, backgroundColor: '#3b8dd0'},
  friend: {width: 27, height: 27, borderRadius: 14},
  tick: {width: 30, height: 30, borderWidth: 2, borderRadius: 9, borderColor: '#8b939a'},
});
