import {EmptyState} from '#/app/components/ui/emptyState';
import {PosterGrid, type PosterGridProps} from '#/app/components/ui/poster';
import {getString} from '#/app/i18n';
import type {Show} from '#/sdk/shows/types';
import {ShowCell} from '../titles/ShowCell';

interface ShowChoicesProps extends Pick<PosterGridProps<Show>, 'data' | 'load' | 'onEndReached'> {
  chosen: readonly Show[];
  onChoose: (show: Show) => void;
  /** Where there are none: other platforms may have some. */
  onBack: () => void;
}

/** Shows to choose from. */
export function ShowChoices({chosen, onChoose, onBack, ...shows}: ShowChoicesProps) {
  const [title = '', text] = getString('Recommendation.step2.error').split(/\n+/);
  return (
    <PosterGrid
      {...shows}
      onRefresh={undefined}
      empty={
        <EmptyState
          drawing="sadShows"
          title={title}
          text={text}
          action={{title: getString('Modal.back.button'), onPress: onBack}}
        />
      }
      renderItem={(show, index) => (
        <ShowCell
          show={show}
          index={index}
          isPicked={chosen.some(({id}) => id === show.id)}
          onPress={() => onChoose(show)}
        />
      )}
    />
  );
}
