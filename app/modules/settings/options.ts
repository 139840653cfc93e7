import {getString, Words} from '#/app/i18n';
import {confirm} from '#/app/services/confirm';
import {AppStore} from '#/app/store';
import {handle} from '#/app/store/handle';
import type {ProfileSwitch} from '#/app/store/slices/filters';

const isOn = (name: ProfileSwitch) => AppStore.getState().filters.profile[name];

const flip = (name: ProfileSwitch, on: boolean) =>
  AppStore.dispatch({type: on ? 'FILTER_PROFILE_ADD' : 'FILTER_PROFILE_REMOVE', payload: name});

/** Turns a setting on or off that only this device knows. */
export const toggleSetting = (name: ProfileSwitch) => flip(name, !isOn(name));

/** The service's names of the options that it keeps as well. */
const options = {
  FILTER_PROFILE_EPISODE_SPECIALS: ['specials'],
  FILTER_PROFILE_EPISODE_GLOBAL: ['global'],
  FILTER_PROFILE_OPTION_NOTATION: ['notation'],
  FILTER_PROFILE_NOTIF_NEWS: ['notification_news'],
  FILTER_PROFILE_NEWSLETTERS: ['mail_hebdo', 'mail_mois'],
} as const satisfies Partial<Record<ProfileSwitch, readonly string[]>>;

/** Turns a setting on or off that belongs to the member. */
export async function toggleOption(name: keyof typeof options) {
  const next = !isOn(name);
  if (name === 'FILTER_PROFILE_NEWSLETTERS' && !next && !(await confirmNoNewsletters())) return;
  for (const option of options[name]) {
    void handle('members').doUpdateOption({name: option, value: next ? 1 : 0});
  }
}

const confirmNoNewsletters = () =>
  confirm({
    title: getString('Register.cookies.disable'),
    no: getString('ActionSheet.cancel.action'),
    yes: getString(Words.confirm),
  });
