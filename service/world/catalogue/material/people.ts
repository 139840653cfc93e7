/*
 * Makes up personal names that suit a country and supplies stock sentences for biographies. The
 * name lists are written as space-separated strings, cut into arrays once when the module loads,
 * and from then on only read. A request for a name turns the country code into the code of a list,
 * through the table of neighbours where needed, and then draws a first and a last name from that
 * list. Chance comes in only through the generator that the caller passes, so nothing here
 * remembers which names were already given out. The biography sentences are a separate list that
 * the naming code does not touch.
 */
import type {Random} from '../../random';

/** Names as people of a country bear them; two of a line make one. */
const NAMES: Record<string, {first: string; last: string}> = {
  gb: {
    first:
      'Agnes Alistair Beatrix Callum Clemency Corin Della Edmund Esme Fergus Gwen Harriet Idris Imogen Jago Joss Kit Leonie Lowri Magnus Maud Nerys Osric Pippa Rafe Rhiannon Rowan Sorrel Tamsin Theo Verity Winifred',
    last: 'Ashgrove Birkett Castleby Dunmarrow Fairlie Garroway Halsworth Hartnoll Inchcombe Jessamy Kellaway Larkrise Lorimer Marchbank Nancarrow Orrell Pellow Quennell Ravenhill Sallow Tennick Thripp Trevanion Underhay Wexcombe Wrenfield Yardley-Oke',
  },
  us: {
    first:
      'Abel August Bettina Carver Cassidy Clementine Darnell Delphine Dwight Eliza Ezra Faye Gideon Hollis Imani Ines Jonah June Keziah Lamont Leona Malik Marisol Nadine Otis Priya Quincy Rosalind Silas Talia Tobias Vera Wendell Yolanda',
    last: 'Abernethy-Cole Ballantyne Brightwater Calloway-Reese Delacroy Eastlake Fontaine Garrity Hollenbeck Ibarra-Lund Jessup Kowalczyk Lindqvist Marchetti Navarette Okafor-Bell Pennywell Quillen Rademaker Sandoval-Pryce Tillerman Underwood-Shaw Vasquez-Holt Westerberg Yarborough Zielinski',
  },
  fr: {
    first:
      'Adèle Anatole Apolline Bastien Blaise Capucine Célestin Clothilde Corentin Diane Edgar Éloïse Faustine Gaspard Honorine Isaure Joachim Léopold Lison Maëlle Mahaut Octave Ondine Perrine Quitterie Rémi Solène Sylvain Théodora Ulysse Violaine Yann',
    last: 'Aubrémont Beaurivage Brisebois Castaignède Chantelouve Delaruelle Estienvrot Fontanelle Garancier Hautecoeur Jolivard Kerléo Lanvoisin Maréchaux Montferrand Noirmoulin Orsenna Passerat Quéméneur Roussanne Sabatier Tourvelle Vauquelin Villedieu Yvetot',
  },
  de: {
    first:
      'Albrecht Anneliese Arvid Benno Carlotta Dietlind Edda Emil Enno Frieda Friedrich Gesa Hanno Ilse Jasper Jorinde Konrad Leni Lorenz Mathis Merle Nele Ottilie Paula Quirin Rasmus Romy Severin Thekla Till Undine Wiebke',
    last: 'Achtermann Birkenhauer Brandstetter Dornbusch Eichenlaub Falkenried Grünwedel Hagedorn Immenhof Jesteburg Kaltenbrunn Lindenthal Morgenroth Nachtweih Osterkamp Pfefferkorn Quandt Reinbeker Sonnleitner Tannhuber Uhlenhorst Vogelsang Wiesengrund Zwerenz',
  },
  es: {
    first:
      'Abril Aitor Alba Amparo Baltasar Candela Ciro Dolores Elvira Fermín Gadea Hernán Inés Jacinto Joaquina Lázaro Leocadia Mencía Nicanor Olalla Pilar Quim Remedios Rodrigo Salvador Triana Urbano Valeria Ximena Zoraida',
    last: 'Almenara Barrientos Caldevilla Doñaque Espinardo Figueral Garcilópez Hontanar Iturralde Jaramago Larrazábal Montesclaros Navalón Olivenza Peñarrubia Quintanar Riofrío Salvatierra Torrealba Urquijo Valdehierro Zarzalejo',
  },
  it: {
    first:
      'Adalgisa Arturo Bianca Brando Carmela Cesare Dario Delia Elettra Ettore Fiamma Gaetano Ginevra Ilario Isotta Lavinia Livio Marzia Nello Ornella Palmira Quinto Renzo Serafina Tancredi Ubaldo Viola Zeno',
    last: 'Acquaviva Bellomonte Casagrande Dellorto Fiordaliso Gambacorta Lamorgese Malaspada Montefalco Nardacci Olivastri Pietrasanta Quattrocchi Roccaforte Santacroce Tramontano Ungaretto Valdambrini Zuccherato',
  },
  no: {
    first:
      'Aksel Alva Birger Dagny Eirik Embla Fredrikke Gro Halvard Hedda Ingrid Iver Jorunn Kaisa Leif Liv Magnhild Nils Oddny Petra Ragna Runa Sigurd Solveig Stellan Svea Tarjei Tuva Ulrika Vidar Ylva',
    last: 'Aspelund Bergtorp Dalsgaard Ekholt Fjellanger Granlund Halvorne Isaksdal Jernberg Kvamsøy Lindgaarden Myrvold Nordahlen Oslund Rognstad Skarsvik Solbakken Stormoen Tveitane Ulvestad Vinterhage Ytterdal',
  },
  pl: {
    first:
      'Agnieszka Bartosz Bogna Cezary Danuta Dobrawa Eliasz Florentyna Gabriela Halina Ignacy Jadwiga Kazimierz Lidka Ludwik Malwina Nadzieja Oskar Przemek Roksana Stefan Tekla Urszula Wacław Zofia',
    last: 'Bielawski Czarnolas Dobrzycka Gołębiowski Jaworzyn Kwiatkowa Leśniak Malinowa Niedźwiedź Olszański Piaseczna Rybnicki Skowron Topolska Wierzbicki Zamojda',
  },
  kr: {
    first:
      'Ara Bo-ram Chan-mi Dae-won Eun-chae Ga-on Ha-neul In-seo Ji-woo Kyung-ah Min-jae Na-ri Ok-ja Seo-jun Soo-ah Tae-ri Won-bin Yeo-reum Yu-na',
    last: 'Ahn Bang Cha Do Eom Gil Heo Ji Ki Maeng Noh Ok Pyo Ryu Seok Tak Wi Yeon',
  },
  jp: {
    first:
      'Akane Asahi Chiyo Daigo Emiko Fumiya Haruka Isamu Kaoru Kohei Madoka Minato Natsuki Ren Ryota Sachi Shiori Takumi Tomoe Yuzuki',
    last: 'Akagawa Fujimori Hanazono Ikeshita Kawanabe Kurosaka Minazuki Nagaoka Okudera Sakuragi Shirakumo Takigawa Uemori Wakamiya Yukishiro',
  },
  in: {
    first:
      'Aarti Arjun Bhavna Chitra Devika Eshan Farhan Gauri Harish Ila Jaya Kabir Lakshmi Meera Nikhil Omkar Pallavi Rohan Sarita Tara Uday Vikram Yamini',
    last: 'Achrekar Bhaskaran Chettimala Dasgupta Elangovan Ghatge Iyerson Kadambari Menonath Nambiar Pattanaik Raghuvanshi Sethuram Tharakan Vellapally',
  },
  ng: {
    first:
      'Abeni Adaeze Bayo Chidi Damilola Ebele Femi Gbenga Halima Ifeoma Kelechi Lerato Mandla Nomsa Obinna Sizwe Temilade Uche Yetunde Zanele',
    last: 'Adeyinka-Cole Babangale Chukwuma Dlaminya Ekwensi Falodun Gumede Igwebuike Khumalwane Madueke Nwosu-Hart Ogunleye Okonjide Sithebe Umeh',
  },
  tr: {
    first:
      'Ayla Baran Ceyda Deniz Elif Ferit Gülay Hakan İpek Kerem Leyla Mert Nazlı Orhan Pelin Rıza Selin Tarık Umut Yasemin',
    last: 'Akçınar Bozdemir Çamlıbel Demirkaya Erguvan Gökdere Karaselvi Limoncu Narçiçek Sarıkaya Tuzcuoğlu Yıldızhan',
  },
};

/** Neighbours share their names. */
const SHARED: Record<string, string> = {
  ie: 'gb',
  au: 'gb',
  nz: 'gb',
  ca: 'us',
  be: 'fr',
  ch: 'de',
  at: 'de',
  nl: 'de',
  mx: 'es',
  ar: 'es',
  pt: 'es',
  br: 'es',
  se: 'no',
  dk: 'no',
  fi: 'no',
  is: 'no',
  cz: 'pl',
  za: 'ng',
};

/**
 * Splitting once at load spares every later call the work. The separator is a single space, which
 * sets the rule for editing the lists: a hyphenated name such as Yardley-Oke or Bo-ram stays
 * whole, a name with a space in it would become two entries, and a doubled space would add an
 * empty name. The kr lists, for example, become 19 first and 18 last names, so 342 combinations.
 * Only the keys of NAMES end up in this map; a country that borrows its names, such as ie, has no
 * entry and must be translated through SHARED before the lookup.
 */
const split = new Map(
  Object.entries(NAMES).map(([country, {first, last}]) => [
    country,
    {first: first.split(' '), last: last.split(' ')},
  ]),
);

/**
 * SHARED is followed one step only, so its values must be keys of NAMES: 'ie' becomes 'gb', 'fr'
 * is not listed there and stands for itself, and an unknown code such as 'xx' finds no list and
 * falls back to gb. Codes are matched in lower case, so 'FR' would also get a gb name. Each call
 * makes two picks, first name before last; with a generator that repeats its sequence, swapping
 * them or adding another would change the names that follow. The empty arrays only satisfy the
 * type of Map.get, since gb is always present. Two calls may return the same name.
 */
export function nameOf(country: string, random: Random): string {
  const names = split.get(SHARED[country] ?? country) ?? split.get('gb');
  return `${random.pick(names?.first ?? [])} ${random.pick(names?.last ?? [])}`;
}

/** What a biography says after the birthplace. */
export const LIVES = [
  'Grew up above a bakery, left school for a travelling theatre and has hardly been home since.',
  'Studied law for six terms before a friend needed somebody to fall down a staircase on stage.',
  'Started on local radio, reading the tide tables, and still warms up with them before each take.',
  'Trained as a dancer until an injury led to a first small part, three lines long, two of them cut.',
  'Came to acting late, after eleven years as a nurse, and prefers night shoots for that reason.',
  'Known for long preparation: learned to shear sheep, to weld and to play the cello, each for one role.',
  'Wrote and directed two short films, both about the same dog.',
  'Discovered in a school play by a director who had come to see somebody else.',
  'Spent a decade on the stage before the camera, and says the difference is mostly the catering.',
  'Founded a small theatre company that plays in villages without a theatre.',
  'Speaks five languages and has been killed on screen in all of them.',
  'Won the critics’ prize for a performance without a single word.',
  'Divides the year between film sets and a garden that, by all accounts, comes first.',
  'Began as a stunt rider and still refuses to be doubled on horseback.',
  'Made a name in comedy, then surprised everyone with a villain nobody could quite dislike.',
  'Was a maths teacher for four years; former pupils tend to turn up at premieres.',
];
