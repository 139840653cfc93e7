/*
 * Shows the countries and hands the picked one to one of three receivers: the event countryPicked
 * for a search, the service's option when updating, or else the store together with the first day
 * of the week. The tick is local state, and the page goes back shortly after it is set. The
 * route's modal parameter decides between a modal and a plain page.
 */
import {useState} from 'react';
import {ModalPage, TLContainer} from '#/app/components/ui/container';
import {FilterRow} from '#/app/components/ui/filterRow';
import {useHeader} from '#/app/components/ui/headers';
import {List} from '#/app/components/ui/list';
import {getString, setFirstWeekDayFromCountryCode} from '#/app/i18n';
import {events} from '#/app/services/events';
import type {ScreenProps} from '#/app/services/routes';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import {MARGIN, readableColumn, useEdges} from '#/app/theme/layout';
import {type Country, sortCountries} from './countries';

/** Chooses a country: the member's own, or one to search in. */
export function FilterCountryPage({
  route,
  navigation,
}: ScreenProps<'FilterCountryPage' | 'FilterCountryModalPage'>) {
  const {title = getString('Settings.lang.country'), modal, updating, isSearchFilter} = route.params ?? {};
  // Read once, so that the list keeps its order while the choice is being saved. It is compared
  // with the countries' keys, hence the lower case. A search has null here and starts without a
  // tick.
  const [own] = useState(() =>
    isSearchFilter ? null : AppStore.getState().filters.profile.FILTER_PROFILE_COUNTRY.toLowerCase(),
  );
  const [countries] = useState(() => sortCountries(own));
  const [ticked, setTicked] = useState(own);
  const {bottom} = useEdges();
  useHeader({title});

  // If the member leaves within the 100 milliseconds, isFocused is false and the timer doesn't
  // take a second page away.
  function choose(country: Country) {
    setTicked(country.key);
    if (isSearchFilter) events.emit('countryPicked', country);
    else if (updating) void handle('members').doUpdateOption({name: 'country', value: country.key});
    // A new member's country goes along with the registration.
    else live(country.key);
    // The tick is to be seen.
    setTimeout(() => navigation.isFocused() && navigation.goBack(), 100);
  }
  const list = (
    <List
      data={countries}
      keyOf={({key}) => key}
      contentStyle={{...readableColumn, paddingTop: MARGIN, paddingBottom: bottom + MARGIN}}
      renderItem={(country, index) => (
        <FilterRow
          title={country.text}
          selected={country.key === ticked}
          withSeparator={index < countries.length - 1}
          onPress={() => choose(country)}
        />
      )}
    />
  );
  return modal ? (
    <ModalPage title={title}>{list}</ModalPage>
  ) : (
    <TLContainer hideTabBar={!updating}>{list}</TLContainer>
  );
}
/**
 * A second name for the modal's route. The look still depends on the modal parameter, not on this
 * name.
 */
export const FilterCountryModalPage = FilterCountryPage;

/** Weeks begin as they do there. */
function live(country: string) {
  void AppStore.dispatch({type: 'FILTER_PROFILE_COUNTRY', payload: country});
  setFirstWeekDayFromCountryCode(country, true);
}
