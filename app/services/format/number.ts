import {formatString, getLanguage} from '#/app/i18n';

const isEnglish = () => getLanguage() === 'en';
const withComma = (figure: string) => (isEnglish() ? figure : figure.replace('.', ','));

/** A number as the language writes it: 1234567 as "1,234,567", or with non-breaking spaces. */
export const readableNumber = (value?: number | string | null): string =>
  String(value ?? '').replace(/\d(?=(\d{3})+(?!\d))/g, digit => digit + (isEnglish() ? ',' : '\u00a0'));

/** A number with two digits: 7 as "07". */
export const twoDigits = (value: number): string => String(value).padStart(2, '0');

/** A large number in short: 1999 as "1K". */
export const readableMediumNumber = (value: number): string =>
  value < 1000 ? readableNumber(value) : `${Math.floor(value / 1000)}K`;

/** A mean or a size with one decimal: "3.7", in most languages "3,7". */
export const readableDecimal = (value?: number | null): string => withComma((value ?? 0).toFixed(1));

export const readablePercent = (value?: number | null): string =>
  `${withComma(String(value ?? 0))}${isEnglish() ? '' : '\u00a0'}%`;

export function readableBytes(bytes: number): string {
  if (bytes < 1024) return formatString('Number.bytes', bytes);
  if (bytes < 1024 ** 2) return formatString('Number.kbytes', readableDecimal(bytes / 1024));
  if (bytes < 1024 ** 3) return formatString('Number.mbytes', readableDecimal(bytes / 1024 ** 2));
  return formatString('Number.gbytes', readableDecimal(bytes / 1024 ** 3));
}
