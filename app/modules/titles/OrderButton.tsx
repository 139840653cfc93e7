/*
 * Puts a sort button on the page that opens a sheet with two choices, descending and ascending.
 * One component serves seasons and episodes: `type` selects the texts, the stored order that is
 * shown and the action that is dispatched. The order lives in the store's filters, and only the
 * open state of the sheet is local.
 */
import {useState} from 'react';
import {RadioRows} from '#/app/components/ui/filterRow';
import {FilterSearchSection} from '#/app/components/ui/filterSection';
import {Sheet} from '#/app/components/ui/sheet';
import {IconButton} from '#/app/components/ui/touchable';
import {getString} from '#/app/i18n';
import {sentenceCase} from '#/app/services/format';
import {AppStore, useSelector} from '#/app/store';

/** Changes the order of a show's seasons, or of a season's episodes. */
export function OrderButton({type}: {type: 'seasons' | 'episodes'}) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // Both orders are read whatever the type, since hooks can't be called conditionally.
  const seasons = useSelector(({filters}) => filters.seasons.FILTER_SEASON_ORDER);
  const episodes = useSelector(({filters}) => filters.episodes.FILTER_EPISODES_SORT_ORDER);
  const isForSeasons = type === 'seasons';
  const title = getString(isForSeasons ? 'Filters.season.title' : 'Filters.episodes.carousel.title');
  // The stored values carry the direction at their end. Anything that doesn't end in `DESC` shows
  // as ascending.
  const isDescending = (isForSeasons ? seasons : episodes).endsWith('DESC');

  function choose(order: 'ASC' | 'DESC') {
    // The payloads must keep the endings that `isDescending` looks for: `DESC` for episodes
    // becomes `FILTER_EPISODES_SORT_DESC`.
    if (isForSeasons)
      void AppStore.dispatch({type: 'FILTER_SEASON_ORDER', payload: `FILTER_SEASON_${order}`});
    else
      void AppStore.dispatch({type: 'FILTER_EPISODES_SORT_ORDER', payload: `FILTER_EPISODES_SORT_${order}`});
    close();
  }
  return (
    <>
      <IconButton icon="sort" label={title} onPress={() => setIsOpen(true)} />
      <Sheet isOpen={isOpen} onClose={close} label={title}>
        <Sheet.Header title={title} />
        <FilterSearchSection title={sentenceCase(getString('Filters.sort.title'))} icon="sort" startsOpen>
          <RadioRows
            choices={[
              ['DESC', getString(isForSeasons ? 'Filters.season.desc' : 'Filters.episodes.carousel.desc')],
              ['ASC', getString(isForSeasons ? 'Filters.season.asc' : 'Filters.episodes.carousel.asc')],
            ]}
            selected={isDescending ? 'DESC' : 'ASC'}
            onSelect={choose}
          />
        </FilterSearchSection>
      </Sheet>
    </>
  );
}
