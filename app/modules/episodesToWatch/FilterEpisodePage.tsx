/*
 * Lets the member choose how many episodes a show may list and how the shows are ordered. Choices
 * stay in local state while the page is open, so the lists behind it don't change with every tap.
 * When the page unmounts, each value that differs from the one it opened with goes to the store in
 * an action of its own.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {RadioRows} from '#/app/components/ui/filterRow';
import {FilterPage, FilterSearchSection} from '#/app/components/ui/filterSection';
import {getString, type TranslationKey} from '#/app/i18n';
import {sentenceCase} from '#/app/services/format';
import type {FilterSections} from '#/app/services/storage/filters';
import {AppStore} from '#/app/store';

type Limit = FilterSections['episodes']['FILTER_EPISODES_LIMIT'];
type Order = FilterSections['episodes']['FILTER_EPISODES_ORDER'];

/**
 * The name is what gets saved; the number is only for the row's text, where 1 takes the singular.
 */
const limits: [Limit, count: number, TranslationKey][] = [
  ['FILTER_EPISODES_LIMIT_ONE', 1, 'Filters.limit.text'],
  ['FILTER_EPISODES_LIMIT_THREE', 3, 'Filters.limit.text.plural'],
  ['FILTER_EPISODES_LIMIT_FIVE', 5, 'Filters.limit.text.plural'],
];

/**
 * The rows appear in this order.
 */
const orders: [Order, TranslationKey][] = [
  ['FILTER_EPISODES_SMART', 'Filters.episodes.smart'],
  ['FILTER_EPISODES_ACCOUNT', 'Filters.episodes.account'],
  ['FILTER_EPISODES_PREFERED_ONES', 'Filters.episodes.rating'],
  ['FILTER_EPISODES_SVOD', 'Filters.episodes.svod'],
  ['FILTER_EPISODES_ALPHA', 'Filters.episodes.alpha'],
  ['FILTER_EPISODES_REVERSED_ALPHA', 'Filters.episodes.alpha-'],
  ['FILTER_EPISODES_RECENT_DATE', 'Filters.episodes.date'],
  ['FILTER_EPISODES_OLD_DATE', 'Filters.episodes.date-'],
  ['FILTER_EPISODES_MORE_PROGRESS', 'Filters.episodes.progress'],
  ['FILTER_EPISODES_LESS_PROGRESS', 'Filters.episodes.progress-'],
  ['FILTER_EPISODES_MORE_EPISODES', 'Filters.episodes.episodesCount'],
  ['FILTER_EPISODES_LESS_EPISODES', 'Filters.episodes.episodesCount-'],
];

/** The number of episodes per show, and their order. Changes are saved when the page closes. */
export function FilterEpisodePage() {
  // A snapshot from the first render, not a subscription: it gives the starting choices and is
  // what they are compared with at the end.
  const [{episodes: saved, profile}] = useState(() => AppStore.getState().filters);
  const [limit, setLimit] = useState(saved.FILTER_EPISODES_LIMIT);
  const [order, setOrder] = useState(saved.FILTER_EPISODES_ORDER);
  // Only the offer depends on the country. A saved order that isn't offered has no row to mark,
  // but it stays saved until another is chosen.
  const offered = orders.filter(
    ([name]) => name !== 'FILTER_EPISODES_SVOD' || profile.FILTER_PROFILE_COUNTRY === 'fr',
  );

  // An effect event sees the latest choices. A plain function caught by the effect below would
  // hold those of the first render, find no difference and save nothing.
  const save = useEffectEvent(() => {
    // Going from three to five and back to three dispatches nothing, since only the last choice
    // counts.
    if (limit !== saved.FILTER_EPISODES_LIMIT) {
      void AppStore.dispatch({type: 'FILTER_EPISODES_LIMIT', payload: limit});
    }
    if (order !== saved.FILTER_EPISODES_ORDER) {
      void AppStore.dispatch({type: 'FILTER_EPISODES_ORDER', payload: order});
    }
  });
  // The effect itself does nothing; its cleanup saves, and the empty dependencies keep that from
  // running after each choice.
  useEffect(() => () => save(), []);

  return (
    <FilterPage title={getString('Shows.filter.anyUser.title')} testID="EpisodesToSeeFiltersView">
      <FilterSearchSection title={sentenceCase(getString('Filters.limit.title'))} icon="list" startsOpen>
        <RadioRows
          choices={limits.map(([name, count, text]) => [name, `${count} ${getString(text)}`])}
          selected={limit}
          onSelect={setLimit}
        />
      </FilterSearchSection>
      <FilterSearchSection title={sentenceCase(getString('Filters.sort.title'))} icon="sort" startsOpen>
        <RadioRows
          choices={offered.map(([name, text]) => [name, getString(text)])}
          selected={order}
          onSelect={setOrder}
        />
      </FilterSearchSection>
    </FilterPage>
  );
}
