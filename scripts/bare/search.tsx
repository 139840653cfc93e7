/*
 * Sends what was typed to a search service on localhost and draws the hits as pictures and rows. A
 * key goes through `type`, which empties the results and starts a timer; when that runs out,
 * `find` asks for four collections in one request and its answer fills the state.
 */
import {useRef, useState} from 'react';
import {Image, ScrollView, Text, TextInput, View} from 'react-native';

/** The simplest search: asks the same engine half a second after a key, and draws some of each kind. */
const service = `http://localhost:${new URLSearchParams(globalThis.location?.search).get('search')}`;
const picture = (kind: string, {id}: Found, width: number, height: number) =>
  `${service}/pictures/${kind}?id=${id}&width=${width}&height=${height}`;

/**
 * Persons are searched and shown by `name`, the other kinds by `title`, so either may be absent.
 */
interface Found {
  id: string;
  title?: string;
  name?: string;
}

async function find(text: string): Promise<Found[][]> {
  // The results come back in the order of the searches, and `PlainSearch` takes them apart by
  // position, so a change of order here has to be made there too.
  const searches = Object.entries({shows: 'title', movies: 'title', persons: 'name', articles: 'title'}).map(
    ([collection, query_by]) => ({collection, query_by, q: text}),
  );
  const answer = await fetch(`${service}/multi_search?per_page=204&x-typesense-api-key=bare`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify({searches}),
  });
  const {results} = await answer.json();
  return results.map(({hits}: {hits: {document: Found}[]}) => hits.map(({document}) => document));
}

export function PlainSearch() {
  const [text, setText] = useState('');
  // Before an answer the array is empty, and the defaults make each kind an empty list.
  const [[shows = [], movies = [], persons = [], articles = []], setFound] = useState<Found[][]>([]);
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  function type(next: string) {
    setText(next);
    setFound([]);
    // Each key cancels the wait of the one before: keys at 0 and 300 ms give one search, at 800
    // ms.
    clearTimeout(waiting.current);
    waiting.current = setTimeout(async () => setFound(await find(next)), 500);
  }
  return (
    <ScrollView>
      <TextInput value={text} onChangeText={type} testID="searchField" />
      {Object.entries({shows, movies}).map(([kind, titles]) => (
        <ScrollView key={kind} horizontal>
          {titles.slice(0, 5).map(title => (
            <Image
              key={title.id}
              source={{uri: picture(kind, title, 100, 150)}}
              style={{width: 100, height: 150}}
            />
          ))}
        </ScrollView>
      ))}
      {Object.entries({persons, articles}).map(([kind, rows]) =>
        rows.slice(0, 3).map(row => (
          <View key={`${kind}${row.id}`} style={{flexDirection: 'row', height: 72}}>
            <Image source={{uri: picture(kind, row, 48, 48)}} style={{width: 48, height: 48}} />
            <Text>{row.title ?? row.name}</Text>
          </View>
        )),
      )}
    </ScrollView>
  );
}
