/*
 * Holds what a filter page needs to show settings and collect changes to them. useListSettings
 * reads the saved settings once, gathers changes in the page's state and dispatches them together
 * at unmounting. The switches, orders and tags keep no settings themselves: they draw what they
 * are given and report each choice to the page.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {type ChosenTags, TagChoices} from '#/app/components/ui/filterChoices';
import {FilterRow, RadioRows} from '#/app/components/ui/filterRow';
import {FilterSearchSection} from '#/app/components/ui/filterSection';
import {ThumborImage} from '#/app/components/ui/picture';
import {getString} from '#/app/i18n';
import {sentenceCase} from '#/app/services/format';
import {AppStore} from '#/app/store';
import type {ListSettings} from '#/app/store/slices/filters';
import {Colors} from '#/app/theme/colors';
import {useWindow} from '#/app/theme/layout';
import type {Member} from '#/sdk/members/types';
import type {Tag} from '#/sdk/shows/types';
import type {Section} from './sections';

// What the filters of shows and those of movies are made of.

/** The settings of such lists, and how to change some. They count once the page closes. */
export function useListSettings<Kind extends keyof ListSettings>(kind: Kind) {
  // Read once at mounting and without a subscription, so a change of the store does not alter the
  // page while it is open.
  const [saved] = useState(() => AppStore.getState().filters[kind] as ListSettings[Kind]);
  // Holds only what was touched here, so saving leaves all other settings as they are in the
  // store.
  const [changes, setChanges] = useState<Partial<ListSettings[Kind]>>({});
  // As an effect event it sees the latest changes. A plain function called from the cleanup below
  // would still see the empty ones of the first render.
  const save = useEffectEvent(() => {
    // Leaving the page untouched dispatches nothing. A switch turned off and on again still
    // counts, because its name stays among the changes.
    if (Object.keys(changes).length > 0) {
      void AppStore.dispatch({type: 'FILTER_LISTS', payload: {kind, changes}});
    }
  });
  // The empty list makes the cleanup run at unmounting and not after each change.
  useEffect(() => () => save(), []);
  // Settings that change together go in one call, as the included and excluded tags do, since each
  // call builds on the changes of the last render.
  const change = (more: Partial<ListSettings[Kind]>) => setChanges({...changes, ...more});
  return [{...saved, ...changes}, change] as const;
}

/** The picture of the member whose lists they are, behind the page. */
export const Background = ({user}: {user?: Pick<Member, 'avatar' | 'profile_banner'>}) => (
  <ThumborImage
    {...useWindow()}
    source={user?.profile_banner || user?.avatar}
    blurRadius={20}
    style={StyleSheet.absoluteFill}
  >
    <View style={styles.veil} />
  </ThumborImage>
);

interface SwitchesProps<Name extends string> {
  sections: readonly Section<Name>[];
  isOwn: boolean;
  settings: Record<Name, boolean>;
  onChange: (change: Record<Name, boolean>) => void;
}

/** The switches for the sections that a list has. */
export const Switches = <Name extends string>({sections, isOwn, settings, onChange}: SwitchesProps<Name>) =>
  sections.map(({title, own, others}, index) => {
    // The name of the switch is also the row's key and the setting reported. If
    // FILTER_SHOW_CURRENT is true, a press reports only that it is now false.
    const name = isOwn ? own : others;
    return (
      <FilterRow
        key={name}
        type="switch"
        title={getString(title)}
        selected={settings[name]}
        withSeparator={index < sections.length - 1}
        isClear
        onPress={() => onChange({[name]: !settings[name]} as Record<Name, boolean>)}
      />
    );
  });

interface OrdersProps<Order extends string> {
  /** With their titles. */
  orders: readonly (readonly [Order, string])[];
  selected: Order;
  startsOpen: boolean;
  onSelect: (order: Order) => void;
}

/**
 * The chosen order and onSelect pass through to RadioRows in the rest, so this adds just the
 * titled section around them.
 */
export const Orders = <Order extends string>({orders, startsOpen, ...rows}: OrdersProps<Order>) => (
  <FilterSearchSection
    title={sentenceCase(getString('Filters.sort.title'))}
    icon="sort"
    startsOpen={startsOpen}
  >
    <RadioRows choices={orders} {...rows} />
  </FilterSearchSection>
);

interface TagsProps {
  tags: Tag[];
  chosen: ChosenTags;
  onChange: (chosen: ChosenTags) => void;
  /** Asks the service for the member's tags. */
  fetch: () => void;
}

export function Tags({fetch, ...choices}: TagsProps) {
  const {tags, chosen} = choices;
  // Tags already in the store are not asked for again. As this runs at mounting only, an empty
  // answer does not lead to another request.
  const begin = useEffectEvent(() => {
    if (tags.length === 0) fetch();
  });
  useEffect(() => begin(), []);
  // Without tags there is no section, and it appears once they arrive. The return has to stay
  // below the hooks, which React needs in the same order at each render.
  if (tags.length === 0) return null;
  return (
    <FilterSearchSection
      title={getString('Filters.tags.title')}
      icon="tag"
      startsOpen={chosen.included.length + chosen.excluded.length > 0}
      testID="filters_tag_section"
    >
      <TagChoices {...choices} />
    </FilterSearchSection>
  );
}

// White letters can be read on any picture.
const styles = StyleSheet.create({
  veil: {position: 'absolute', inset: 0, backgroundColor: Colors.pictureVeil},
});
