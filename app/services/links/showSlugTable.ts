import type {ShowAddress} from './showAddresses';

/** The shows that are linked most, until the web site's list has loaded. */
export const ShowSlugTable: ShowAddress[] = [
  {id: 1, url: 'the-tidewater-ledger', title: 'The Tidewater Ledger'},
  {id: 2, url: 'night-ferry-to-oslund', title: 'Night Ferry to Oslund'},
  {id: 3, url: 'second-breakfast-club', title: 'Second Breakfast Club'},
  {id: 4, url: 'halfway-to-halloran', title: 'Halfway to Halloran'},
  {id: 5, url: 'la-maison-des-marees', title: 'La Maison des Marées'},
  {id: 6, url: 'glass-orchard', title: 'Glass Orchard'},
  {id: 8, url: 'kaltwassertal', title: 'Kaltwassertal'},
  {id: 10, url: 'saint-corvin', title: 'Saint Corvin'},
  {id: 11, url: 'am-fliederplatz', title: 'Am Fliederplatz'},
  {id: 12, url: 'the-lanternmakers', title: 'The Lanternmakers'},
  {id: 22, url: 'low-orbit', title: 'Low Orbit'},
  {id: 24, url: '100-cotton', title: '100% Cotton'},
];
