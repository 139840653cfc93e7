import {type ReactElement, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {List, type ListProps, LoadSign} from '#/app/components/ui/list';
import {PosterPlaceholders, usePosterGrid} from '#/app/components/ui/poster';
import {TitledSection} from '#/app/components/ui/titledSection';
import {getString} from '#/app/i18n';
import {MARGIN} from '#/app/theme/layout';
import type {Movie} from '#/sdk/movies/types';

type Kind = 'upcoming' | 'popular';

interface MovieSectionsProps
  extends Record<Kind, readonly Movie[]>,
    Pick<ListProps<unknown>, 'load' | 'onRefresh' | 'ref' | 'empty' | 'footer'> {
  /** Opens all of them. */
  onMore: (kind: Kind) => void;
  renderMovie: (movie: Movie, index: number, kind: Kind) => ReactElement;
}

/** Some movies that are soon in theaters and some that are popular, with the way to all of them. */
export function MovieSections(props: MovieSectionsProps) {
  const {upcoming, popular, onMore, renderMovie, load, footer, ...list} = props;
  const {columns} = usePosterGrid();
  // Full rows.
  const count = columns * (columns === 3 ? 3 : 2);
  const sections = [
    {id: 'upcoming', title: getString('Movies.discover.theater'), movies: upcoming},
    {id: 'popular', title: getString('Movies.discover.popular'), movies: popular},
  ] as const;
  // The first would push the other down if it came later. What stands there stays while a failed one is tried again.
  const [isOpen, setIsOpen] = useState(false);
  if (!isOpen && load?.state !== 'loading') setIsOpen(true);
  const isWaiting = !isOpen && upcoming.length === 0;
  const shown = isWaiting ? [] : sections.filter(({movies}) => movies.length > 0);
  return (
    <List
      data={shown}
      keyOf={({id}) => id}
      load={load}
      loading={
        <TitledSection title={sections[0].title} isLast>
          <PosterPlaceholders />
        </TitledSection>
      }
      footer={
        <>
          {shown.length > 0 && load && <LoadSign {...load} />}
          {footer}
        </>
      }
      renderItem={({id, title, movies}) => (
        <TitledSection title={title} onMore={() => onMore(id)} isLast>
          <View style={styles.posters}>
            {movies.slice(0, count).map((movie, index) => renderMovie(movie, index, id))}
          </View>
        </TitledSection>
      )}
      {...list}
    />
  );
}

const styles = StyleSheet.create({
  posters: {flexDirection: 'row', flexWrap: 'wrap', marginBottom: -MARGIN / 2},
});
