import {getCurrentLang} from '#/app/i18n';
import {DeviceConfig} from '#/app/services/deviceConfig';
import {AppStorage} from '#/app/services/storage';

const spoken = ['fr', 'pt', 'pt-br', 'de', 'es', 'it'];

/** The language in which the blog and the home's own titles are written. */
export function getHomeLanguage(): string {
  const wanted = AppStorage.userPreferedLocale.get();
  return spoken.includes(wanted) ? wanted : 'en';
}

/** Whether editors make the home in this language. Elsewhere it is there to discover titles. */
export const isEditorial = () => DeviceConfig.getEditoLanguages().includes(getCurrentLang());
