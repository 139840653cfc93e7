export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/**
 * The service lives by the clocks of Paris, wherever it runs. Sweden writes dates as it does: "2026-03-09 21:00:00".
 */
const clock = new Intl.DateTimeFormat('sv-SE', {
  timeZone: 'Europe/Paris',
  dateStyle: 'short',
  timeStyle: 'medium',
});

/** A moment as the service writes it: "2026-03-09 21:00:00". */
export function dateTimeOf(moment: number): string {
  return moment ? clock.format(moment) : '0000-00-00 00:00:00';
}

/** A moment's day: "2026-03-09". */
export function dateOf(moment: number): string {
  return dateTimeOf(moment).slice(0, 10);
}

/** A moment's year, and its day of the week from Sunday, 0, on. */
export const yearOf = (moment: number) => Number(clock.format(moment).slice(0, 4));
export const weekdayOf = (moment: number) => new Date(clock.format(moment).slice(0, 10)).getUTCDay();

/** The given hour of the day that lies some days from a moment. */
export function atHour(moment: number, days: number, hour: number, minute = 0): number {
  const shown = Date.parse(clock.format(moment).slice(0, 10)) + days * DAY + hour * HOUR + minute * MINUTE;
  // As if it were winter, when Paris is an hour ahead of UTC. In summer its clocks show another.
  const inWinter = shown - HOUR;
  return inWinter - (Date.parse(`${clock.format(inWinter)}Z`) - shown);
}
