/*
 * Builds a home screen out of what `localStorage` holds and draws it as one vertical list of
 * horizontal rows. `readRows` parses two storage entries into rows of articles and shows by turns;
 * `List` draws them, while `Top` reads the same rows again for its own few posters. Storage is
 * only read while these components render, so it has to be filled before the screen first shows.
 */
import {createStackNavigator} from '@react-navigation/stack';
import {FlatList, Image, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';
import type {Post} from '#/sdk/blog/types';
import type {Show} from '#/sdk/shows/types';
import {Icon} from './toWatch';

/*
 * Our home in its plainest form: the same articles and posters, out of the same entries of the storage, drawn with
 * nothing but the packages' own parts.
 */

const read = (key: string) => JSON.parse(globalThis.localStorage.getItem(key) ?? '{}');

/**
 * The four rows of shows start over when there are more rows of articles: a fifth one is followed
 * by `homeTop` again. Without articles no row comes out at all, whatever shows are kept.
 */
function readRows(): (Post[] | Show[])[] {
  const root = read('app/persist:root');
  const shows = ['homeTop', 'homeReco', 'homePopular', 'homeTrailers'].map(name => {
    // Each value in the root entry is itself a JSON string, hence the second parse. A missing one
    // becomes an empty row.
    const kept = JSON.parse(root[name] ?? '[]');
    // A list may be kept bare or under `shows`, and its entries may be shows or wrap one in
    // `show`; both end as bare shows, ten at most.
    return (kept.shows ?? kept).slice(0, 10).map((title: {show?: Show}) => title.show ?? title);
  });
  const posts = Object.values<Post[]>(read('app/@TL_STORAGE_HOME_POSTS')).map(row => row.slice(0, 3));
  // In turns, as there.
  return posts.flatMap((row, index) => [row, shows[index % shows.length] ?? []]);
}

const service = new URLSearchParams(globalThis.location?.search).get('service');
const posterOf = ({id}: Show) => `http://localhost:${service}/pictures/shows?id=${id}&width=101&height=152`;

const Stack = createStackNavigator();
const icon = () => <Icon />;
export const PlainHome = () => (
  <Stack.Navigator screenOptions={{headerLeft: icon, headerRight: icon}}>
    <Stack.Screen name="tellvantis" component={List} />
  </Stack.Navigator>
);

/**
 * A row carries no mark of its kind, so the key `excerpt` tells an article from a show.
 */
const List = () => (
  <FlatList
    data={readRows()}
    initialNumToRender={2}
    keyExtractor={(_, index) => `${index}`}
    ListHeaderComponent={<Top />}
    renderItem={({item}) => (
      <View style={styles.row}>
        <Text style={styles.title}>A block</Text>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {item.map(one =>
            'excerpt' in one ? <Article key={one.id} post={one} /> : <Poster key={one.id} show={one} />,
          )}
        </ScrollView>
      </View>
    )}
    style={styles.list}
  />
);

/**
 * Index 1 is the first row of shows, since index 0 holds articles; that is what makes the cast
 * hold.
 */
const Top = () => (
  <View style={styles.row}>
    <Pressable role="button" style={styles.search}>
      <Text>Search TV shows, movies, casting and articles</Text>
    </Pressable>
    <Pressable role="button" style={styles.welcome}>
      <View style={styles.cards}>
        {((readRows()[1] ?? []) as Show[]).slice(0, 5).map(show => (
          <Image key={show.id} source={{uri: posterOf(show)}} style={styles.poster} />
        ))}
      </View>
    </Pressable>
  </View>
);

const Article = ({post}: {post: Post}) => (
  <Pressable role="link" style={styles.article}>
    <Image source={{uri: post.jetpack_featured_media_url}} style={styles.picture} />
    <Text style={styles.title}>{post.title.rendered}</Text>
  </Pressable>
);

const Poster = ({show}: {show: Show}) => (
  <View>
    <Pressable role="button">
      <Image source={{uri: posterOf(show)}} style={styles.poster} />
    </Pressable>
    <Pressable role="button">
      <Icon />
      <Text style={styles.title}>Add</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  list: {backgroundColor: '#171f26'},
  row: {gap: 16, paddingVertical: 16},
  search: {height: 40, marginHorizontal: 16, backgroundColor: 'white'},
  welcome: {height: 200, marginHorizontal: 16, overflow: 'hidden', backgroundColor: '#296291'},
  cards: {flexDirection: 'row', gap: 16, paddingHorizontal: 16},
  article: {width: 262, height: 250, backgroundColor: '#212930'},
  picture: {width: 262, height: 147},
  poster: {width: 101, height: 152},
  title: {color: 'white'},
});
