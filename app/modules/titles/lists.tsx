/*
 * Holds the full-length lists behind the sections of a title's page. Friends and videos come in as
 * props, while cast, photos and similar titles are read from the store by the title's id.
 * PhotosList is the one that fetches, page by page as its end is reached. Each list leaves room
 * for the bar above and the tabs below, since these lie over it.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {List} from '#/app/components/ui/list';
import {ImageMember} from '#/app/components/ui/picture';
import {MoviePosterCell, PosterGrid, ShowPosterCell, useNamedGrid} from '#/app/components/ui/poster';
import {Stars} from '#/app/components/ui/stars';
import {OpacityTouchable} from '#/app/components/ui/touchable';
import {usePush} from '#/app/services/navigation';
import {useSelector} from '#/app/store';
import {MARGIN, useEdges, useWindow} from '#/app/theme/layout';
import {Corners} from '#/app/theme/surfaces';
import {TextLabel} from '#/app/theme/typography';
import {NO_RECORDS} from '#/sdk/core/records';
import {getPhotos} from '#/sdk/shows/selectors';
import type {Friend, Video} from '#/sdk/shows/types';
import {getCast, Portrait} from './CastSection';
import {Photo} from './Photo';
import {fetchPhotos, PHOTOS_PER_PAGE} from './PhotosSection';
import {useSimilars} from './SimilarsSection';
import type {TitleRef} from './titleRef';
import {VideoCard} from './VideoCard';

/** The style of a list between the bar and the tabs, which lie over it. */
function useBetween() {
  const {header, tabBar} = useEdges();
  return {paddingTop: header + MARGIN, paddingBottom: tabBar + MARGIN};
}

interface FriendsListProps {
  friends: readonly Friend[];
  /** They have no rating yet. */
  wantToWatchAction?: boolean;
}

/**
 * A friend without a note gets 0 stars, and with wantToWatchAction the stars are left out
 * altogether.
 */
export function FriendsList({friends, wantToWatchAction}: FriendsListProps) {
  const {columns, width} = useNamedGrid();
  const push = usePush();
  return (
    <List
      data={friends}
      columns={columns}
      contentStyle={useBetween()}
      renderItem={({id, login, note = 0}) => (
        <OpacityTouchable
          label={login}
          onPress={() => push('MemberPage', {userId: Number(id), title: login})}
          style={[styles.cell, {width}]}
        >
          <ImageMember id={id} width={width} height={width} style={styles.round} />
          <TextLabel textAlign="center" numberOfLines={1}>
            {login}
          </TextLabel>
          {!wantToWatchAction && <Stars rating={note} />}
        </OpacityTouchable>
      )}
    />
  );
}

export function CastList({of}: {of: TitleRef}) {
  const cast = useSelector(state => getCast(state, of));
  const {columns, width} = useNamedGrid();
  return (
    <List
      data={cast}
      columns={columns}
      contentStyle={useBetween()}
      renderItem={character => (
        <View style={[styles.cell, {width}]}>
          <Portrait character={character} kind={of.kind} isInList />
        </View>
      )}
    />
  );
}

export function VideosList({videos}: {videos: readonly Video[]}) {
  // Three margins: left, between and right. A window of 390 with a margin of 20 would give (390 -
  // 60) / 2 = 165.
  const width = (useWindow().width - 3 * MARGIN) / 2;
  return (
    <List
      data={videos}
      columns={2}
      contentStyle={useBetween()}
      renderItem={video => (
        <View style={styles.cell}>
          <VideoCard video={video} width={width} isSmall />
        </View>
      )}
    />
  );
}

export function PhotosList({showId}: {showId: number}) {
  const cached = useSelector(state => getPhotos(state, {showId})) ?? NO_RECORDS;
  // Photos without a size are dropped. The filter also makes a new array, so sorting in place
  // leaves the store's own untouched. The newest come first.
  const photos = cached
    .filter(({width, height}) => width > 0 && height > 0)
    .sort((one, other) => other.date.localeCompare(one.date));
  const between = useBetween();
  const window = useWindow();
  const columns = window.isWide ? 4 : 3;
  // Whole points, with room for the thin gaps: a window of 390 in 3 columns gives 388 / 3, cut to
  // 129. The row height adds the 1 of the photo's lower margin and must change along with it.
  const size = Math.trunc((window.width - 2) / columns);
  // The offset last asked for. It stops the list from asking for the same page twice when its end
  // is reached again.
  const [asked, setAsked] = useState(0);
  async function loadMore() {
    // Counts what is cached, not what is shown: dropped photos still take up places in the
    // service's pages. If a page held 20, 40 cached photos would ask from 40 on, and 45 would mean
    // that the end is reached. With none cached, start equals the initial 0 and nothing is asked.
    const start = cached.length;
    // Only the last page is shorter.
    if (start % PHOTOS_PER_PAGE > 0 || asked === start) return;
    setAsked(start);
    // Without a result the offset is reset, so that reaching the end again retries.
    if (!(await fetchPhotos(showId, start))) setAsked(0);
  }
  return (
    <List
      data={photos}
      columns={columns}
      rowHeight={size + 1}
      contentStyle={{...between, paddingTop: between.paddingTop - MARGIN}}
      endReachedAt={0.5}
      onEndReached={loadMore}
      renderItem={photo => (
        <Photo photo={photo} all={photos} width={size} height={size} style={styles.photo} />
      )}
    />
  );
}

/**
 * Reads what the store already has and sends no request. Spacer views at both ends do here what
 * padding does in the other lists.
 */
export function SimilarsList({of}: {of: {kind: 'show' | 'movie'; id: number}}) {
  const similars = useSimilars(of);
  const {header, tabBar} = useEdges();
  const Cell = of.kind === 'show' ? ShowPosterCell : MoviePosterCell;
  return (
    <PosterGrid
      data={similars}
      header={<View style={{height: header}} />}
      footer={<View style={{height: tabBar}} />}
      renderItem={({titleId, title, poster}, index) => (
        <Cell id={titleId} title={title} imageUrl={poster} index={index} />
      )}
    />
  );
}

/**
 * Each cell brings its own left margin, which the width in VideosList counts on.
 */
const styles = StyleSheet.create({
  cell: {alignItems: 'center', gap: 4, marginLeft: MARGIN, marginBottom: 1.5 * MARGIN},
  round: {marginBottom: 4, borderRadius: Corners.round},
  photo: {marginRight: 1, marginBottom: 1},
});
