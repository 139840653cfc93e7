/*
 * Draws a person's head and shoulders as layers of SVG paths, from the back hair to the glasses.
 * `drawPortrait` makes a canvas with a background and places one `bust` on it; scenes call `bust`
 * on a canvas of their own. Coordinates in `bust`, `clothes` and `beard` start from the middle of
 * the face, and the caller moves and scales them into place. Choices come from the one `Random`
 * that is handed along, so adding or reordering its calls can change how existing people look.
 */
import {createRandom, type Random} from '../world/random';
import {Canvas, r} from './canvas';
import {mix, moods} from './moods';

/**
 * `drawPortrait` makes its random from the id and the name, so both shape the looks. `bust` itself
 * reads the name, country and age, not the id.
 */
export interface Sitter {
  id: number;
  name: string;
  /** Two letters. */
  country?: string;
  /**
   * In years, fractions allowed. If missing, `bust` takes 38.
   */
  age?: number;
}

/** First names of those who may have a beard. */
const BEARDED = new Set(
  `Alistair Callum Corin Edmund Fergus Idris Jago Joss Magnus Osric Rafe Theo Abel August Carver Darnell Dwight Ezra
  Gideon Jonah Lamont Malik Otis Silas Tobias Wendell Anatole Bastien Blaise Célestin Corentin Edgar Gaspard Joachim
  Léopold Mahaut Octave Rémi Sylvain Ulysse Yann Albrecht Arvid Benno Emil Enno Friedrich Hanno Jasper Konrad Lorenz
  Mathis Quirin Rasmus Severin Till Aitor Baltasar Ciro Fermín Hernán Jacinto Lázaro Nicanor Quim Rodrigo Salvador
  Urbano Arturo Brando Cesare Dario Ettore Gaetano Ilario Livio Nello Quinto Renzo Tancredi Ubaldo Zeno Aksel Birger
  Eirik Halvard Iver Leif Nils Sigurd Stellan Tarjei Vidar Bartosz Cezary Eliasz Ignacy Kazimierz Ludwik Oskar Przemek
  Stefan Wacław Dae-won In-seo Min-jae Seo-jun Won-bin Daigo Fumiya Isamu Kohei Ren Ryota Takumi Arjun Eshan Farhan
  Harish Kabir Nikhil Omkar Rohan Uday Vikram Bayo Chidi Femi Gbenga Mandla Obinna Sizwe Uche Baran Ferit Hakan Kerem
  Mert Orhan Rıza Tarık Umut ben max tom root`.split(/\s+/),
);

/**
 * From light to dark. The order matters, because `bust` also calculates with the index: it limits
 * the hair colours and weakens the blush.
 */
const SKINS = ['#f8dac6', '#f0c6a6', '#e2ab84', '#cb9068', '#ac734d', '#8b573a', '#6d422c', '#54311f'];
/**
 * The two darkest come first, since `bust` chooses between indexes 0 and 1 for the darker skins.
 */
const HAIRS = ['#1a1416', '#2b1d18', '#4a2f20', '#6e4528', '#8e4a26', '#c0924f', '#dcb878'];

/** The usual indexes in `SKINS` and `HAIRS` by country. */
const COMMON: Record<string, {skins: readonly number[]; hairs: readonly number[]}> = {
  ng: {skins: [5, 6, 7, 6], hairs: [0, 0, 1]},
  za: {skins: [5, 6, 7, 3], hairs: [0, 0, 1]},
  in: {skins: [3, 4, 5], hairs: [0, 0, 1]},
  kr: {skins: [0, 1, 2], hairs: [0, 0, 1]},
  jp: {skins: [0, 1, 2], hairs: [0, 0, 1]},
  tr: {skins: [1, 2, 3], hairs: [0, 1, 2]},
  br: {skins: [1, 3, 4, 6], hairs: [0, 1, 2]},
  mx: {skins: [2, 3, 4], hairs: [0, 1]},
};
/**
 * Repeated indexes raise the odds: skins 0 and 1 each fill two of the seven places.
 */
const ELSEWHERE = {skins: [0, 1, 1, 2, 0, 5, 3], hairs: [1, 2, 3, 4, 5, 6, 0]};

const CLOTHES = [
  '#22303f',
  '#b6472f',
  '#2f5d50',
  '#d9a441',
  '#e9e2d4',
  '#5b3a5e',
  '#3c4a7a',
  '#1c1c22',
  '#8a9a83',
  '#c97b63',
];

/** Hair behind the shoulders and around the face, which is 184 wide. */
const STYLES: Record<string, {back?: string; front: string}> = {
  crop: {
    front:
      'M-93 -14C-108 -104 -70 -158 4 -158C78 -158 110 -100 93 -14C88 -20 86 -52 74 -74C44 -92 -34 -96 -66 -78C-82 -60 -88 -30 -93 -14Z',
  },
  parted: {
    front:
      'M-93 -10C-112 -96 -86 -150 -28 -158C50 -176 118 -128 94 -10C88 -26 86 -56 70 -78C30 -76 -14 -92 -34 -112C-44 -86 -84 -72 -93 -10Z',
  },
  quiff: {
    front:
      'M-92 -14C-104 -70 -94 -108 -66 -128C-40 -190 70 -194 90 -132C108 -100 102 -56 92 -14C86 -36 84 -60 70 -80C30 -104 -20 -100 -66 -84C-80 -64 -86 -40 -92 -14Z',
  },
  bob: {
    back: 'M-118 96C-134 -40 -120 -164 0 -164C120 -164 134 -40 118 96C80 116 -80 116 -118 96Z',
    front:
      'M-96 66C-120 -30 -112 -160 0 -162C112 -160 120 -30 96 66C94 10 92 -40 74 -74C30 -62 -40 -70 -74 -66C-92 -30 -94 10 -96 66Z',
  },
  long: {
    back: 'M-122 250C-160 120 -134 -166 0 -168C134 -166 160 120 122 250C60 262 -60 262 -122 250Z',
    front:
      'M-98 120C-126 0 -116 -164 0 -166C116 -164 126 0 98 120C98 40 96 -52 8 -122C-70 -70 -96 20 -98 120Z',
  },
  wavy: {
    back: 'M-130 230C-170 190 -120 150 -146 96C-164 50 -130 20 -136 -30C-140 -120 -80 -176 0 -174C80 -176 140 -120 136 -30C130 20 164 50 146 96C120 150 170 190 130 230C60 250 -60 250 -130 230Z',
    front:
      'M-98 60C-124 0 -122 -164 -10 -168C110 -170 126 -20 98 60C100 10 92 -40 70 -70C40 -76 -6 -92 -30 -118C-50 -80 -92 -40 -98 60Z',
  },
  bun: {
    back: 'M-46 -176A46 44 0 1 1 46 -176A46 44 0 1 1 -46 -176Z',
    front:
      'M-93 -8C-110 -104 -72 -160 0 -160C72 -160 110 -104 93 -8C88 -50 76 -86 0 -108C-76 -86 -88 -50 -93 -8Z',
  },
  fringe: {
    back: 'M-116 190C-146 60 -126 -164 0 -166C126 -164 146 60 116 190C60 204 -60 204 -116 190Z',
    front:
      'M-98 80C-122 -10 -116 -164 0 -166C116 -164 122 -10 98 80C96 30 94 -20 86 -44C40 -34 -40 -34 -86 -44C-94 -20 -96 30 -98 80Z',
  },
  afro: {
    back: 'M-128 10C-176 -40 -164 -120 -112 -148C-84 -208 84 -208 112 -148C164 -120 176 -40 128 10C112 40 -112 40 -128 10Z',
    front:
      'M-96 2C-150 -60 -120 -180 0 -182C120 -180 150 -60 96 2C92 -36 82 -62 62 -78C30 -90 -30 -90 -62 -78C-82 -62 -92 -36 -96 2Z',
  },
};

/**
 * Names in both lists must be keys of `STYLES`, as the cast in `bust` hides a missing one from the
 * type check. Doubles weigh the pick: crop fills two places of five.
 */
const SHORT = ['crop', 'parted', 'quiff', 'crop', 'afro'];
const LONG = ['bob', 'long', 'wavy', 'bun', 'fringe', 'long', 'afro', 'parted'];

/**
 * Returns markup without an `<svg>` element, for a picture 600 high and `width` wide in the same
 * units.
 */
export function drawPortrait(sitter: Sitter, width: number): string {
  const random = createRandom('portrait', sitter.id, sitter.name);
  const mood =
    moods[
      random.pick([
        'dawn',
        'lagoon',
        'gold',
        'ice',
        'moss',
        'candy',
        'summer',
        'ember',
        'desert',
        'citrus',
      ] as const)
    ];
  const c = new Canvas(width, mood, random);
  const x = c.w / 2;
  c.cover(
    c.along([0, 0, 1, 1], [0, mix(mood.sky[1], mood.haze, 0.4)], [1, mix(mood.sky[0], mood.dark, 0.25)]),
  );
  c.glow(x - 90, 210, 380, mix(mood.light, mood.sky[2], 0.35), 0.75);
  // At this scale the face is about 217 wide, and the clothes, which end at 330, reach 282 + 330 *
  // 1.18 = 671. That is below the lower edge at 600, so their cut end stays out of sight.
  c.moved(`translate(${r(x)} 282)scale(1.18)`, () => bust(c, sitter, random));
  return c.toString();
}

/** Head and shoulders around the middle of the face. */
export function bust(c: Canvas, {name, country = '', age = 38}: Sitter, random: Random): void {
  const common = COMMON[country] ?? ELSEWHERE;
  const tone = random.pick(common.skins);
  const skin = SKINS[tone] ?? '#e2ab84';
  // No grey up to 46, half at 59 (13 / 26), and 0.95 at most, from about 71.
  const grey = age > 46 ? Math.min(0.95, (age - 46) / 26) : 0;
  // Skins from index 4 on take one of the two darkest hair colours, whatever the country's list
  // says.
  const hair = mix(
    HAIRS[tone > 3 ? random.between(0, 1) : random.pick(common.hairs)] ?? '#2b1d18',
    '#d8d5d2',
    grey,
  );
  // Only the first word of the name counts, in its exact spelling. Besides the beard it decides
  // the hair styles, the jaw, the brows and the lips.
  const isBearded = BEARDED.has(name.split(' ')[0] ?? '');
  const style = random.pick(isBearded ? SHORT : LONG);
  // For names outside `BEARDED` the `&&` stops early, so no chance is drawn at all.
  const isBald = isBearded && (age > 50 ? random.chance(0.3) : random.chance(0.08));
  const {back, front} = STYLES[style] as {back?: string; front: string};
  const shade = mix(mix(skin, '#7a2f2a', 0.24), c.mood.dark, 0.14);
  // Runs from 0.26 for skin 0 down to 0.05 for skin 7. It is used as an opacity, and an index of 9
  // would make it negative.
  const blush = 0.26 - tone * 0.03;
  const ink = mix('#241615', hair, 0.15);
  const cloth = random.pick(CLOTHES);
  // Widens the lower face on both sides, with 8 more for those who may have a beard.
  const jaw = random.between(0, 12) + (isBearded ? 8 : 0);

  // Must come before the clothes and the face, which lie over it. A bald head drops this part and
  // the front hair alike.
  if (back && !isBald) c.path(back, c.fade(mix(hair, '#000000', 0.12), mix(hair, '#000000', 0.4)));
  clothes(c, cloth, skin, shade, random);

  c.path(
    'M-96 -22C-112 -30 -116 4 -104 24C-100 32 -92 32 -88 26ZM96 -22C112 -30 116 4 104 24C100 32 92 32 88 26Z',
    mix(skin, shade, 0.5),
  );
  // The jaw moves mirrored points outwards: 10 puts them at 89 and 64 from the middle instead of
  // 84 and 54.
  const face = `M-91 -30C-94 24 ${-84 - jaw / 2} 64 ${-54 - jaw} 98C-30 124 -16 130 0 130C16 130 30 124 ${54 + jaw} 98C${84 + jaw / 2} 64 94 24 91 -30C88 -112 54 -140 0 -140C-54 -140 -88 -112 -91 -30Z`;
  c.path(
    face,
    c.along([0.1, 0, 0.95, 0.7], [0, mix(skin, '#ffffff', 0.14)], [0.55, skin], [1, mix(skin, shade, 0.75)]),
  );
  // Shade and beard are drawn larger than the face and rely on being cut at its outline. The eyes,
  // nose and mouth come later, so that they lie over the beard.
  c.inside(face, () => {
    c.path('M40 -150C52 -60 60 -20 50 20C46 70 40 100 10 140L110 140V-150Z', shade, 0.3);
    c.disc(-52, 40, 26, c.radial([0, '#e8664f', blush], [1, '#e8664f', 0]));
    c.disc(50, 40, 26, c.radial([0, '#e8664f', blush], [1, '#e8664f', 0]));
    if (isBearded && random.chance(0.55)) beard(c, hair, random);
  });

  // Drawn once, before the loop, so that the outer corners of both eyes tilt alike.
  const lid = random.between(-2, 2);
  // -1 is the left eye in the picture, 1 the right. The sign also swaps the ends of lid and brow,
  // which keeps the two sides mirrored.
  for (const way of [-1, 1]) {
    const eye = way * 36;
    c.path(
      `M${eye - 18} ${1 + (way > 0 ? 0 : lid)}Q${eye} -15 ${eye + 18} ${1 + (way > 0 ? lid : 0)}Q${eye} 11 ${eye - 18} 1Z`,
      '#fbf5ef',
    );
    c.disc(eye, -1.5, 7.4, mix('#3b2416', random.pick(['#4f7a8c', '#5c7a4a', '#2a1a12', '#6b4423']), 0.6));
    c.disc(eye, -1.5, 3.6, '#120c0c');
    // The glint is not mirrored: it sits to the left in both eyes, the side on which
    // `drawPortrait` puts its glow.
    c.disc(eye - 2.4, -4, 1.8, '#ffffff');
    c.line(`M${eye - 19} 1Q${eye} -17 ${eye + 19} 1`, ink, 3.2);
    c.line(
      `M${eye - 20} ${way < 0 ? -25 : -30}Q${eye} -39 ${eye + 20} ${way < 0 ? -30 : -25}`,
      mix(hair, ink, 0.5),
      isBearded ? 7 : 4.6,
      0.92,
    );
  }
  c.path('M4 -16C6 8 18 26 19 38C19 48 8 50 0 48C6 44 8 40 6 32C4 16 0 0 4 -16Z', shade, 0.55);
  c.line('M-13 44Q-8 50 0 48Q8 50 13 44', shade, 2.6, 0.8);
  // A wider smile lifts the corners and lowers the middle: 6 puts the corners at 77 and the
  // curve's control point at 87.
  const smile = random.between(3, 9);
  const lips = mix(skin, isBearded ? '#8f3f35' : '#b03a40', 0.55);
  c.path(
    `M-27 ${80 - smile / 2}Q-10 72 0 75Q10 72 27 ${80 - smile / 2}Q0 ${84 + smile / 2} -27 ${80 - smile / 2}Z`,
    mix(lips, ink, 0.22),
  );
  c.path(
    `M-23 ${81 - smile / 3}Q0 ${84 + smile / 2} 23 ${81 - smile / 3}Q0 ${101 + smile / 2} -23 ${81 - smile / 3}Z`,
    lips,
  );

  // After the face, because the front hair overlaps the forehead.
  if (!isBald) {
    c.path(
      front,
      c.along(
        [0.1, 0, 0.9, 0.9],
        [0, mix(hair, '#ffffff', 0.2)],
        [0.35, hair],
        [1, mix(hair, '#000000', 0.3)],
      ),
    );
    c.line('M-62 -112Q-30 -142 14 -142M-74 -92Q-56 -118 -34 -128', mix(hair, '#ffffff', 0.45), 3, 0.4);
  }
  // Last of all, so that the frame lies over hair and brows. The lenses are nearly clear, which
  // keeps the eyes visible.
  if (random.chance(age > 50 ? 0.4 : 0.16)) {
    const frame = random.pick(['#1d1a1f', '#6b3f22', '#b08a4a']);
    for (const way of [-1, 1])
      c.add(
        `<rect x="${way * 36 - 27}" y="-22" width="54" height="44" rx="${random.pick([14, 21])}" fill="#ffffff" fill-opacity=".08" stroke="${frame}" stroke-width="4.5"/>`,
      );
    c.line('M-9 -4Q0 -10 9 -4M-63 -6L-92 -12M63 -6L92 -12', frame, 4.5);
  }
}

/**
 * The same shape serves for a full beard and, at an opacity of 0.26, for stubble. Its square lower
 * end at 150 lies below the chin at 130, so it has to be called inside the clip of the face.
 */
function beard(c: Canvas, hair: string, random: Random): void {
  const isFull = random.chance(0.6);
  c.path(
    'M-100 10C-78 30 -66 58 -44 64C-24 58 -12 56 0 58C12 56 24 58 44 64C66 58 78 30 100 10V150H-100Z',
    hair,
    isFull ? 0.94 : 0.26,
  );
}

/**
 * Neck first, then the shadow of the chin, then the cloth, whose neckline covers the lower end of
 * both.
 */
function clothes(c: Canvas, cloth: string, skin: string, shade: string, random: Random): void {
  c.path('M-46 70L-48 176C-20 214 20 214 48 176L46 70Z', mix(skin, shade, 0.45));
  c.path('M-47 92C-20 150 30 150 47 100L48 150C20 172 -20 168 -48 140Z', shade, 0.55);
  const body = 'M-300 330C-290 226 -190 196 -52 166C-30 196 30 196 52 166C190 196 290 226 300 330Z';
  const fill = c.along(
    [0, 0, 1, 0.8],
    [0, mix(cloth, '#ffffff', 0.14)],
    [0.6, cloth],
    [1, mix(cloth, '#000000', 0.35)],
  );
  // Four cuts, the last under `default`. The body is painted first in each, and collars and seams
  // go over it.
  switch (random.between(0, 3)) {
    case 0:
      c.path(body, fill);
      c.line('M-55 166C-32 202 32 202 55 166', mix(cloth, '#000000', 0.28), 7);
      break;
    case 1:
      c.path(body, fill);
      c.path('M-56 136C-24 160 24 160 56 136L64 184C30 208 -30 208 -64 184Z', mix(cloth, '#ffffff', 0.08));
      break;
    case 2:
      c.path(body, '#f1ece4');
      // Two halves of cloth leave a gap in the middle, through which the light shirt below shows.
      c.path('M-300 330C-290 226 -190 196 -58 160L-10 330ZM300 330C290 226 190 196 58 160L10 330Z', fill);
      c.path('M-58 160L-92 214L-56 232L-16 318ZM58 160L92 214L56 232L16 318Z', mix(cloth, '#000000', 0.25));
      break;
    default:
      c.path(body, fill);
      c.path('M-54 158L-80 196L-26 230L0 200L26 230L80 196L54 158L0 200Z', mix(cloth, '#ffffff', 0.22));
      c.line('M0 204V330', mix(cloth, '#000000', 0.3), 3);
  }
}
