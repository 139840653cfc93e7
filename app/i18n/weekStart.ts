const sunday =
  'AG AS BD BR BS BT BW BZ CA CO DM DO ET GT GU HK HN ID IL IN IS JM JP KE KH KR LA MH MM MO MT MX MZ NI NP PA PE PH ' +
  'PK PR PT PY SA SG SV TH TT TW UM US VE VI WS YE ZA ZW';
const saturday = 'AF BH DJ DZ EG IQ IR JO KW LY OM QA SD SY';

/** The day that a country's calendars begin with: 0 Sunday, 1 Monday, 6 Saturday. */
export function weekStartOf(country: string) {
  if (sunday.includes(country)) return 0;
  return saturday.includes(country) ? 6 : 1;
}
