export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

const two = (value: number) => String(value).padStart(2, '0');

/** A moment's day in the service's own time zone: "2026-03-09". */
export function dateOf(moment: number): string {
  if (!moment) return '0000-00-00';
  const date = new Date(moment);
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

/** A moment in the service's own time zone: "2026-03-09 21:00:00". */
export function dateTimeOf(moment: number): string {
  if (!moment) return '0000-00-00 00:00:00';
  const date = new Date(moment);
  return `${dateOf(moment)} ${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())}`;
}

/** The given hour of the day that lies some days from a moment. */
export function atHour(moment: number, days: number, hour: number, minute = 0): number {
  const date = new Date(moment);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days, hour, minute).getTime();
}
