/*
 * Fills a grid with posters of the found shows or movies, below a header with the filters, the
 * sign-in card and an ad. One component serves both kinds, and `kind` picks the cell as well as
 * what a press opens.
 */
import {StyleSheet, View} from 'react-native';
import {MoviePosterCell, PosterGrid, ShowPosterCell} from '#/app/components/ui/poster';
import {MARGIN} from '#/app/theme/layout';
import {AdBanner} from '../../ads';
import type {FoundTitle} from '../engine/documents';
import {TitlesTop} from './TitlesTop';
import {useOpenResult} from './useOpenResult';

/** All shows or movies that were found. */
export function TitlesGrid({kind, titles}: {kind: 'show' | 'movie'; titles: FoundTitle[]}) {
  const open = useOpenResult();
  return (
    <PosterGrid
      data={titles}
      header={<Header />}
      renderItem={(found, index) => {
        // `kind` doubles as the name of a method of `useOpenResult`, so 'show' calls `open.show`.
        // Renaming either side breaks the other.
        const cell = {id: found.id, index, imageUrl: found.poster, onPress: () => open[kind](found)};
        // Shows are labelled by `title` and carry a platform; movies are labelled by `name`.
        return kind === 'show' ? (
          <ShowPosterCell {...cell} title={found.title} platform={found.platform} />
        ) : (
          <MoviePosterCell {...cell} title={found.name} />
        );
      }}
    />
  );
}

const Header = () => (
  <View style={styles.header}>
    <TitlesTop />
    <AdBanner view="annuaire" target="Mobile_Pos3" style={styles.ad} />
  </View>
);

const styles = StyleSheet.create({
  /** From edge to edge, where the grid keeps a gap around it. */
  header: {marginTop: -MARGIN, marginRight: -MARGIN, marginBottom: MARGIN},
  ad: {marginTop: MARGIN},
});
