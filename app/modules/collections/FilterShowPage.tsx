/*
 * Draws the page on which the sections, order and tags of a show list are chosen. useListSettings
 * hands over the saved settings merged with the changes made here. Each control reports its change
 * through the same function, and the store gets them when the page unmounts. Sections and the
 * names of their switches come from showSections, while order and tags appear only if the route
 * does not set sortOrder to false.
 */
import {Fragment} from 'react';
import {StyleSheet} from 'react-native';
import {FilterPage, FilterSearchSection} from '#/app/components/ui/filterSection';
import {formatString, getString, type TranslationKey} from '#/app/i18n';
import {sentenceCase} from '#/app/services/format';
import type {ScreenProps} from '#/app/services/routes';
import {useSelector} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {ListSettings} from '#/app/store/slices/filters';
import {Colors} from '#/app/theme/colors';
import {MARGIN} from '#/app/theme/layout';
import {TextLabel} from '#/app/theme/typography';
import {getTagsList} from '#/sdk/shows/selectors';
import {Background, Orders, Switches, Tags, useListSettings} from './listFilters';
import {showSections} from './sections';

/**
 * The rest pattern gathers whatever is not named here, at present archived,
 * archived_and_not_started and archived_and_completed. A section added to showSections lands in
 * the last group unless it is picked out here.
 */
const {current, not_started, active, completed, stopped, ...archived} = showSections;
const groups = [
  {title: 'Profile.shows.progress.title', sections: [current, not_started, active, completed]},
  {title: 'Profile.shows.status.title', sections: [stopped]},
  {title: 'Search.filters.type.options', sections: Object.values(archived)},
] as const;

/**
 * The rows come in this order. The type checks the spelling of each value but not that all are
 * listed, so a new order has to be added by hand.
 */
const orders: [ListSettings['shows']['FILTER_SHOW_ORDER'], TranslationKey][] = [
  ['FILTER_SHOW_LAST_SEEN', 'Filters.shows.last_seen'],
  ['FILTER_SHOW_LAST_ADDED', 'Filters.shows.last_added'],
  ['FILTER_SHOW_RATING', 'Filters.shows.rating'],
  ['FILTER_SHOW_ALPHA', 'Filters.shows.alpha'],
  ['FILTER_SHOW_PERCENT', 'Filters.shows.progress'],
  ['FILTER_SHOW_TIME', 'Filters.shows.time'],
  ['FILTER_SHOW_EPISODE', 'Filters.shows.episodes'],
  ['FILTER_SHOW_MEMBER_RATING', 'Filters.shows.member_rating'],
];

/** Which shows a member's list has, and their order. */
export function FilterShowPage({route}: ScreenProps<'FilterShowPage'>) {
  // Without params the page edits the signed-in member's settings. sortOrder does more than hide
  // the orders: when false it also makes Switches use the switches for others' lists.
  const {title = getString('Shows.filter.anyUser.title'), user, sortOrder: isOwn = true} = route.params ?? {};
  const [settings, change] = useListSettings('shows');
  const tags = useSelector(getTagsList);
  // This already includes an unsaved choice. FILTER_SHOW_LAST_SEEN leaves the section of orders
  // closed at first, and another order, such as FILTER_SHOW_ALPHA, has it start open.
  const {FILTER_SHOW_ORDER: order} = settings;
  return (
    <FilterPage title={title} picture={<Background user={user} />} testID="ShowFiltersView">
      <FilterSearchSection
        title={sentenceCase(getString('Filters.shows.display.title'))}
        icon="options"
        startsOpen
      >
        {groups.map(({title, sections}) => (
          <Fragment key={title}>
            <TextLabel role="heading" color={Colors.lightText} moreStyle={styles.group}>
              {getString(title).toUpperCase()}
            </TextLabel>
            <Switches sections={sections} isOwn={isOwn} settings={settings} onChange={change} />
          </Fragment>
        ))}
      </FilterSearchSection>
      {isOwn && (
        <>
          <Orders
            orders={orders.map(([name, text]) => [name, formatString(text, getString('Filters.default'))])}
            selected={order}
            startsOpen={order !== 'FILTER_SHOW_LAST_SEEN'}
            onSelect={chosen => change({FILTER_SHOW_ORDER: chosen})}
          />
          <Tags
            tags={tags}
            chosen={{
              included: settings.FILTER_SHOW_TAGS_INCLUDED,
              excluded: settings.FILTER_SHOW_TAGS_EXCLUDED,
            }}
            fetch={() => void handle('shows').doFetchTagsList()}
            onChange={({included, excluded}) =>
              change({FILTER_SHOW_TAGS_INCLUDED: included, FILTER_SHOW_TAGS_EXCLUDED: excluded})
            }
          />
        </>
      )}
    </FilterPage>
  );
}

const styles = StyleSheet.create({group: {paddingHorizontal: MARGIN, paddingTop: MARGIN}});
