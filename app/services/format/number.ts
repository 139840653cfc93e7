import {formatString, getLanguage} from '#/app/i18n';

const isEnglish = () => getLanguage() === 'en';

/** 1234567 as "1,234,567", or with non-breaking spaces. */
export const readableNumber = (value?: number | string | null): string =>
  String(value ?? '').replace(/\d(?=(\d{3})+(?!\d))/g, digit => digit + (isEnglish() ? ',' : '\u00a0'));

/** 1999 as "1K". */
export const readableMediumNumber = (value: number): string =>
  value < 1000 ? readableNumber(value) : `${Math.floor(value / 1000)}K`;

export const readablePercent = (value?: number | null): string =>
  isEnglish() ? `${value ?? 0}%` : `${String(value ?? 0).replace('.', ',')} %`;

export function readableBytes(bytes: number): string {
  if (bytes < 1024) return formatString('Number.bytes', bytes);
  if (bytes < 1024 ** 2) return formatString('Number.kbytes', (bytes / 1024).toFixed(1));
  if (bytes < 1024 ** 3) return formatString('Number.mbytes', (bytes / 1024 ** 2).toFixed(1));
  return formatString('Number.gbytes', (bytes / 1024 ** 3).toFixed(1));
}
