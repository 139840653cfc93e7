import {getString} from '#/app/i18n';

export const languageNames: Record<string, string> = {
  en: 'English',
  fr: 'Français',
  de: 'Deutsch',
  es: 'Español',
  pt: 'Português',
  'pt-br': 'Brasileiro',
  it: 'Italiano',
  nl: 'Nederlands',
  pl: 'Polski',
};

/** The name of a language; "All" for the comments of every one. */
export function nameOfLanguage(code: string | null): string {
  if (code === 'original') return getString('Settings.lang.original');
  return languageNames[code ?? ''] ?? getString('Settings.lang.all').split(' ')[0] ?? '';
}
