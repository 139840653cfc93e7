/**
 * Whether something is out by a moment. The service's dates are in Paris time, some without a time of day; one that is
 * unknown hasn't come yet. In summer they are read an hour late, as episodes about to start count as released anyway.
 */
export function isOutAt(moment: number, date = ''): boolean {
  const [day, time = '00:00:00'] = date.split(' ');
  return Date.parse(`${day}T${time}+01:00`) <= moment;
}
