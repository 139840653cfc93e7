import {StyleSheet} from 'react-native';
import {MoviePosterCell, PosterGrid, ShowPosterCell} from '#/app/components/ui/poster';
import {useSelector} from '#/app/store';
import {MARGIN} from '#/app/theme/layout';
import {AdBanner} from '../../ads';
import {SignInCard} from '../../auth/SignInCard';
import type {FoundTitle} from '../engine/documents';
import {FiltersBar} from '../filters/FiltersBar';
import {getFilterCount} from '../filters/params';
import {useOpenResult} from './useOpenResult';

/** All shows or movies that were found. */
export function TitlesGrid({kind, titles}: {kind: 'show' | 'movie'; titles: FoundTitle[]}) {
  const open = useOpenResult();
  return (
    <PosterGrid
      data={titles}
      header={<Header />}
      renderItem={(found, index) => {
        const cell = {id: found.id, index, imageUrl: found.poster, onPress: () => open[kind](found)};
        return kind === 'show' ? (
          <ShowPosterCell {...cell} title={found.title} platform={found.platform} />
        ) : (
          <MoviePosterCell {...cell} title={found.name} />
        );
      }}
    />
  );
}

function Header() {
  const isVisitor = useSelector(({user}) => !user.token);
  const hasFilters = useSelector(state => getFilterCount(state) > 0);
  return (
    <>
      {hasFilters && <FiltersBar />}
      {isVisitor && <SignInCard />}
      <AdBanner view="annuaire" target="Mobile_Pos3" style={styles.ad} />
    </>
  );
}

const styles = StyleSheet.create({ad: {marginBottom: MARGIN}});
