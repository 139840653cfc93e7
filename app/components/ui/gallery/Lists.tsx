/*
 * Shows `List` in its states, with a long paged list of shows as the page itself. `usePagedList`
 * asks for shows through the store's handler, and what it returns is spread into the outer `List`.
 * The short horizontal samples in `Strips` are that list's header and, apart from their pictures,
 * work on fixed data.
 */
import {StyleSheet, View} from 'react-native';
import {handle} from '#/app/store/handle';
import type {Load} from '#/app/store/useLoad';
import {usePagedList} from '#/app/store/usePages';
import {MARGIN} from '#/app/theme/layout';
import {TextBody} from '#/app/theme/typography';
import type {Show} from '#/sdk/shows/types';
import {EmptyState} from '../emptyState';
import {List} from '../list';
import {ImageShowPoster} from '../picture';
import {ShowPosterCell} from '../poster';
import {Section} from './Section';

export function Lists() {
  const shows = usePagedList<Show>(20, async (offset, limit) => {
    const answer = await handle('shows').doFetchDiscoverShowsPlatforms({offset, limit});
    // A missing answer gives undefined and not an empty array, so the hook can tell it from a page
    // without shows.
    return answer?.payload.shows;
  });
  // `rowHeight` has to equal the height in `styles.row`. The poster of 60 leaves 6 above and below
  // it in the 72.
  return <List {...shows} renderItem={drawRow} rowHeight={72} header={<Strips />} />;
}

const drawRow = ({id, title}: Show) => (
  <View style={styles.row}>
    <ImageShowPoster id={id} title={title} width={40} height={60} />
    <TextBody>{title}</TextBody>
  </View>
);

/**
 * The state is fixed and `again` does nothing, so the failed sample stays failed after another
 * try.
 */
const loadOf = (state: Load['state']): Load => ({state, again: async () => {}});

/**
 * `null` stands for data that isn't there yet, `[]` for an answer without entries; only the latter
 * sample, with the state 'ready', gets an `empty` element. The last section has no children, as it
 * is the caption of the long list that follows this header.
 */
const Strips = () => (
  <View style={styles.strips}>
    <Section title="List horizontal: ready, loading, failed, empty" file="list">
      <List
        horizontal
        data={[1, 2, 3, 4, 5]}
        renderItem={(id, index) => <ShowPosterCell id={id} title={`Show ${id}`} index={index} />}
      />
      <List horizontal data={null} renderItem={() => null} load={loadOf('loading')} />
      <List horizontal data={null} renderItem={() => null} load={loadOf('failed')} />
      <List
        horizontal
        data={[]}
        renderItem={() => null}
        load={loadOf('ready')}
        empty={<EmptyState title="Nothing yet" />}
      />
    </Section>
    <Section title="List, usePagedList" file="list, store/usePages" />
  </View>
);

const styles = StyleSheet.create({
  strips: {padding: MARGIN, gap: MARGIN},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 72, paddingHorizontal: MARGIN},
});
