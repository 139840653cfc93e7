import {setContentLanguage, setFirstWeekDayFromCountryCode} from '#/app/i18n';
import {AppStorage} from '#/app/services/storage';
import type {KeptChange} from '#/sdk/core/outbox';
import {AppStore} from '..';
import {onAction} from '../onAction';

const optionsIn = ({now}: KeptChange) =>
  now?.type === 'MEMBER_CHANGED' && now.payload.memberId === AppStore.getState().me
    ? (now.payload.options ?? {})
    : {};

/** Titles come in the language that the settings show. */
function speakAsShown() {
  const shown = AppStore.getState().filters.profile.FILTER_PROFILE_CONTENT_LANG ?? 'original';
  setContentLanguage(shown);
  AppStorage.userPreferedContentLanguage.set(shown);
}

export function OptionsSubscriber() {
  // Another phone or account may have had another one.
  onAction('FETCH_USER', speakAsShown);
  onAction('CHANGE_MADE', change => {
    if (optionsIn(change).language) speakAsShown();
  });
  onAction('CHANGE_ENDED', ({change, isTaken}) => {
    const {language, country} = optionsIn(change);
    if (language && !isTaken) speakAsShown();
    // Weeks begin as there. The member may have chosen another day before, which a refusal leaves as it is.
    if (country && isTaken) setFirstWeekDayFromCountryCode(country, true);
  });
}
