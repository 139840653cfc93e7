import {setContentLanguage, setFirstWeekDayFromCountryCode} from '#/app/i18n';
import {AppStorage} from '#/app/services/storage';
import type {KeptChange} from '#/sdk/core/outbox';
import {AppStore} from '..';
import {onAction} from '../onAction';

/** Titles come in the language that the member chose, and weeks begin as in their country: the former ones after a refusal. */
function follow({now}: KeptChange) {
  if (now?.type !== 'MEMBER_CHANGED' || now.payload.memberId !== AppStore.getState().me) return;
  const {language, country} = now.payload.options ?? {};
  const {profile} = AppStore.getState().filters;
  if (language) {
    const shown = profile.FILTER_PROFILE_CONTENT_LANG ?? 'original';
    setContentLanguage(shown);
    AppStorage.userPreferedContentLanguage.set(shown);
  }
  if (country) setFirstWeekDayFromCountryCode(profile.FILTER_PROFILE_COUNTRY, true);
}

export function OptionsSubscriber() {
  onAction('CHANGE_MADE', follow);
  onAction('CHANGE_ENDED', ({change, isTaken}) => isTaken || follow(change));
}
