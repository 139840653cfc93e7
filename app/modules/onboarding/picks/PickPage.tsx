import {type ReactElement, useDeferredValue} from 'react';
import {StyleSheet} from 'react-native';
import {TLContainer} from '#/app/components/ui/container';
import {EmptyState} from '#/app/components/ui/emptyState';
import {PosterGrid, type PosterGridProps} from '#/app/components/ui/poster';
import {getString} from '#/app/i18n';
import {AppStore, useSelector} from '#/app/store';
import type {TitleList} from '#/app/store/slices/welcome';
import type {Load} from '#/app/store/useLoad';
import {Colors} from '#/app/theme/colors';
import {byFollowers} from '#/sdk/movies/selectors';
import type {Movie} from '#/sdk/movies/types';
import type {Show} from '#/sdk/shows/types';
import {NextButton, NextButtonRoom} from '../NextButton';
import {PickPoster} from './PickPoster';

interface PickPageProps {
  list: TitleList;
  /** There is a way on as soon as something is picked. */
  onNext?: () => void;
  /** There is nothing to pick from, and the way on is there without. */
  isEmpty?: boolean;
  testID?: string;
  /** What can be picked. */
  children: ReactElement;
}

/** A page of titles to pick from. The number in its bar shows the picks alone. */
export function PickPage({list, onNext, isEmpty = false, testID, children}: PickPageProps) {
  const hasPicks = useDeferredValue(useSelector(({welcome}) => welcome[list].length > 0));
  const picks = useSelector(({welcome}) => (welcome.narrowedTo === list ? welcome[list] : null));
  function next() {
    onNext?.();
    // Behind the next page, where nobody sees it.
    setTimeout(() => void AppStore.dispatch({type: 'PICKS_NARROWED', payload: null}), 1000);
  }
  return (
    <TLContainer hideTabBar style={styles.page} testID={testID}>
      {picks ? <PickGrid list={list} data={[...picks].sort(byFollowers)} /> : children}
      {onNext && (
        <NextButton
          isShown={hasPicks || isEmpty}
          hasPicks={hasPicks}
          onPress={next}
          testID={`${testID}_confirmButton`}
        />
      )}
    </TLContainer>
  );
}

interface PickGridProps extends Omit<PosterGridProps<Show | Movie>, 'renderItem'> {
  list: TitleList;
  /** Of the posters, before their place. */
  posterTestID?: string;
}

const posterTestIDs = {shows: 'show_', moviesSeen: 'movieSeen_', moviesNotSeen: 'movieNotSeen_'};

/** The service has answered, but with nothing. */
export const NothingToPick = ({again}: Pick<Load, 'again'>) => (
  <EmptyState
    drawing="failed"
    title={getString('Search.noResult.title')}
    action={{title: getString('Modal.error.retry.button'), onPress: again}}
  />
);

export const PickGrid = ({list, posterTestID = posterTestIDs[list], ...grid}: PickGridProps) => (
  <PosterGrid
    footer={<NextButtonRoom />}
    empty={grid.load && <NothingToPick {...grid.load} />}
    renderItem={(title, index) => (
      <PickPoster list={list} title={title} index={index} testID={`${posterTestID}${index}`} />
    )}
    {...grid}
  />
);

const styles = StyleSheet.create({
  page: {backgroundColor: Colors.darkBackground},
});
