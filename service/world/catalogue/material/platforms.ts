/*
 * Fixed tables for where things are watched and how they are classed: streaming and rental
 * platforms with the countries they serve, broadcasters by country code, and genres with their
 * labels. Nothing is computed here beyond building these values at load. Platforms and
 * broadcasters are tied to countries by the same lower-case two-letter codes, while genres stand
 * apart and also give rise to a type.
 */
import type {StoredPlatform} from '../../types';

/**
 * Despite the name this is ten countries, so a code such as 'jp' matches no platform at all. The
 * entries that use it hold the same array, not copies; changing the list through one of them would
 * change it for the others.
 */
const EVERYWHERE = ['fr', 'us', 'gb', 'de', 'es', 'it', 'be', 'ch', 'ca', 'br'];

/**
 * Leaves out the logo, so an entry below is not yet a full StoredPlatform and whoever needs one
 * has to add it. The other fields keep the types declared there, and a wrong one fails to compile.
 */
type Offer = Omit<StoredPlatform, 'logo'>;

/** The platforms where things can be watched. */
export const PLATFORMS: Offer[] = [
  {id: 1, name: 'Lanterna', kind: 'svod', countries: EVERYWHERE},
  {id: 2, name: 'Kitewave', kind: 'svod', countries: EVERYWHERE},
  {id: 3, name: 'Ondelune', kind: 'svod', countries: ['fr', 'be', 'ch', 'ca']},
  {id: 4, name: 'Nordvik Play', kind: 'svod', countries: ['de', 'gb', 'fr', 'us']},
  {id: 5, name: 'Brightreel', kind: 'svod', countries: ['us', 'gb', 'ca', 'fr', 'de']},
  {id: 6, name: 'Serenata', kind: 'svod', countries: ['es', 'it', 'br', 'fr']},
  {id: 7, name: 'Tidepool', kind: 'svod', countries: EVERYWHERE},
  {id: 8, name: 'Mochi Stream', kind: 'svod', countries: ['us', 'fr', 'gb', 'de']},
  {id: 9, name: 'Velvet Room', kind: 'svod', countries: ['fr', 'us', 'gb']},
  {id: 10, name: 'Guckloch', kind: 'svod', countries: ['de', 'ch']},
  {id: 246, name: 'Sundial', kind: 'svod', countries: EVERYWHERE},
  {id: 11, name: 'Popcorn Kiosk', kind: 'vod', countries: EVERYWHERE},
  {id: 12, name: 'Séance Privée', kind: 'vod', countries: ['fr', 'be', 'ch']},
  {id: 13, name: 'Rewind & Co', kind: 'vod', countries: ['us', 'gb', 'ca']},
  {id: 14, name: 'Leihbar', kind: 'vod', countries: ['de', 'ch']},
];

/** The broadcasters of a country. */
export const NETWORKS: Record<string, string[]> = {
  gb: ['Kestrel Four', 'Meridian One', 'Thistle TV'],
  ie: ['Radharc 1', 'Kestrel Four'],
  us: ['Harborlight', 'Prairie Public', 'KLX', 'Union Nine', 'Cottonwood'],
  ca: ['Maple Street', 'True North 6'],
  au: ['Southern Eight', 'Wattle TV'],
  nz: ['Wattle TV', 'Long Cloud'],
  fr: ['Télé Rivage', 'Hexa 7', 'Canopée'],
  be: ['Canopée', 'Zeven'],
  de: ['Elbsender', 'RheinLicht', 'Vier Plus'],
  at: ['Alpenglanz', 'Elbsender'],
  ch: ['Alpenglanz', 'Télé Rivage'],
  es: ['Ventana 5', 'Marea TV'],
  pt: ['Farol TV'],
  it: ['Rete Aurora', 'Telemare'],
  no: ['Nordhavn 2', 'Fjordkanalen'],
  se: ['Kanal Björk'],
  dk: ['Kanal Björk', 'Øresund 1'],
  fi: ['Revontuli'],
  is: ['Revontuli'],
  pl: ['Telewizja Bałtyk'],
  cz: ['Vltava 3'],
  kr: ['Hanul TV', 'Moonjar'],
  jp: ['Asagao', 'Tanuki TV'],
  in: ['Kaveri', 'Diya One'],
  tr: ['Boğaz TV'],
  br: ['Rede Jacarandá'],
  mx: ['Agave 4'],
  ar: ['Pampa TV'],
  za: ['Veld One'],
  ng: ['Palmwine TV'],
  nl: ['Zeven'],
};

/**
 * The keys are the words used in the genre column of SHOWS, the values the labels: 'scifi' there
 * stands for 'Science fiction' here. SHOWS is plain text that the compiler does not check, so
 * renaming a key means changing those lines too.
 */
export const GENRES = {
  action: 'Action',
  adventure: 'Adventure',
  animation: 'Animation',
  comedy: 'Comedy',
  crime: 'Crime',
  documentary: 'Documentary',
  drama: 'Drama',
  family: 'Family',
  fantasy: 'Fantasy',
  history: 'History',
  horror: 'Horror',
  medical: 'Medical',
  music: 'Music',
  mystery: 'Mystery',
  romance: 'Romance',
  scifi: 'Science fiction',
  sport: 'Sport',
  thriller: 'Thriller',
  western: 'Western',
} as const;

/**
 * Derived from the keys, so a genre added above joins the type by itself. 'scifi' is a valid
 * Genre, the label 'Science fiction' is not.
 */
export type Genre = keyof typeof GENRES;
