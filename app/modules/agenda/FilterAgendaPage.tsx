/*
 * Keeps the choice in local state, so the radio row changes at once, and passes it to the store a
 * moment later. The store's value is read only at the start and again just before saving.
 */
import {useEffect, useState} from 'react';
import {RadioRows} from '#/app/components/ui/filterRow';
import {FilterPage, FilterSearchSection} from '#/app/components/ui/filterSection';
import {getString} from '#/app/i18n';
import {sentenceCase, titleOf} from '#/app/services/format';
import {AppStore} from '#/app/store';

/** What the agenda lists. A choice is saved at once, and the agenda behind the page follows it. */
export function FilterAgendaPage() {
  const [saved] = useState(() => AppStore.getState().filters.agenda.FILTER_AGENDA_ORDER);
  const [order, setOrder] = useState(saved);
  // Each choice clears the timer of the one before, so of two within 100 ms only the later is
  // dispatched.
  useEffect(() => {
    // The tick shows first.
    const timer = setTimeout(() => {
      // Nothing is dispatched on the first run, nor when the member has gone back to the stored
      // choice.
      if (order === AppStore.getState().filters.agenda.FILTER_AGENDA_ORDER) return;
      void AppStore.dispatch({type: 'FILTER_AGENDA_ORDER', payload: order});
    }, 100);
    return () => clearTimeout(timer);
  }, [order]);

  return (
    <FilterPage title={getString('Agenda.filter.title')} testID="AgendaFiltersView">
      <FilterSearchSection
        title={sentenceCase(getString('Filters.calendar.display.title'))}
        icon="calendar"
        startsOpen
      >
        <RadioRows
          choices={[
            ['FILTER_AGENDA_BOTH', getString('Agenda.filter.both')],
            ['FILTER_AGENDA_SHOWS', titleOf('Feed.show.type')],
            ['FILTER_AGENDA_MOVIES', titleOf('Feed.movie.type')],
          ]}
          selected={order}
          onSelect={setOrder}
        />
      </FilterSearchSection>
    </FilterPage>
  );
}
