import {getCountryNames} from '#/app/i18n';

export interface Country {
  /** The code, in lower case. */
  key: string;
  text: string;
}

/** Letters that are no plain one with an accent. */
const letters: Record<string, string> = {ł: 'l', ø: 'o', đ: 'd', æ: 'ae', œ: 'oe', ß: 'ss'};

const plain = (name: string) =>
  name
    .toLowerCase()
    .replace(/[łøđæœß]/g, letter => letters[letter] ?? letter)
    .normalize('NFD')
    .replace(/\p{M}/gu, '');

/** The countries by name, whatever the accents. `first` comes before all others. */
export function sortCountries(first: string | null): Country[] {
  const {compare} = new Intl.Collator('fr');
  const sorted = Object.entries(getCountryNames())
    .map(([code, text]) => ({key: code.toLowerCase(), text, name: plain(text)}))
    .sort((one, other) => compare(one.name, other.name));
  return [...sorted.filter(({key}) => key === first), ...sorted.filter(({key}) => key !== first)];
}
