import type {Table} from './tables/en';

interface Language {
  texts: () => Table;
  /** Country names by code. */
  countries: () => Record<string, string>;
  /** Names of languages by code. */
  names: () => Record<string, string>;
  /** Makes dayjs speak it. */
  dates: () => void;
}

export type LanguageName = 'en' | 'fr' | 'de' | 'es' | 'pt' | 'ptBr' | 'it' | 'nl' | 'pl';

/** The languages of the interface. Only the files of the chosen one are evaluated. */
export const languages: Record<LanguageName, Language> = {
  en: {
    texts: () => require('./tables/en').en,
    countries: () => require('./countries/en.json'),
    names: () => require('./languageNames/en.json'),
    dates: () => require('dayjs/locale/en-gb'),
  },
  fr: {
    texts: () => require('./tables/fr').fr,
    countries: () => require('./countries/fr.json'),
    names: () => require('./languageNames/fr.json'),
    dates: () => require('dayjs/locale/fr'),
  },
  de: {
    texts: () => require('./tables/de').de,
    countries: () => require('./countries/de.json'),
    names: () => require('./languageNames/de.json'),
    dates: () => require('dayjs/locale/de'),
  },
  es: {
    texts: () => require('./tables/es').es,
    countries: () => require('./countries/es.json'),
    names: () => require('./languageNames/es.json'),
    dates: () => require('dayjs/locale/es'),
  },
  pt: {
    texts: () => require('./tables/pt').pt,
    countries: () => require('./countries/pt.json'),
    names: () => require('./languageNames/pt.json'),
    dates: () => require('dayjs/locale/pt'),
  },
  ptBr: {
    texts: () => require('./tables/ptBr').ptBr,
    countries: () => require('./countries/ptBr.json'),
    names: () => require('./languageNames/ptBr.json'),
    dates: () => require('dayjs/locale/pt-br'),
  },
  it: {
    texts: () => require('./tables/it').it,
    countries: () => require('./countries/it.json'),
    names: () => require('./languageNames/it.json'),
    dates: () => require('dayjs/locale/it'),
  },
  nl: {
    texts: () => require('./tables/nl').nl,
    countries: () => require('./countries/nl.json'),
    names: () => require('./languageNames/nl.json'),
    dates: () => require('dayjs/locale/nl'),
  },
  pl: {
    texts: () => require('./tables/pl').pl,
    countries: () => require('./countries/pl.json'),
    names: () => require('./languageNames/pl.json'),
    dates: () => require('dayjs/locale/pl'),
  },
};
