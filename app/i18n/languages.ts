import type {Table} from './tables/en';

/** The languages of the interface. What belongs to one is evaluated when it is chosen, and nothing of the others. */
export const languages = {
  en: {
    texts: (): Table => require('./tables/en').en,
    countries: (): Record<string, string> => require('./countries/en.json'),
    dates: () => require('dayjs/locale/en-gb'),
  },
  fr: {
    texts: (): Table => require('./tables/fr').fr,
    countries: (): Record<string, string> => require('./countries/fr.json'),
    dates: () => require('dayjs/locale/fr'),
  },
  de: {
    texts: (): Table => require('./tables/de').de,
    countries: (): Record<string, string> => require('./countries/de.json'),
    dates: () => require('dayjs/locale/de'),
  },
};

export type LanguageName = 'en' | 'fr' | 'de' | 'es' | 'pt' | 'ptBr' | 'it' | 'nl' | 'pl';
