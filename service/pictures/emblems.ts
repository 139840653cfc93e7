/*
 * Draws badges, platform logos, the radio's square and the avatars of members without a picture,
 * as SVG markup without a root element. Except for the radio, an id steers the look, through a
 * seeded random stream or as a remainder that wraps round a table. Badges and logos go through a
 * Canvas, which numbers its gradients from a1 in each drawing, while the other two are plain
 * strings without ids.
 */
import {createRandom} from '../world/random';
import {Canvas, r} from './canvas';
import {brightness, mix, moods} from './moods';
import {type FaceName, setLine} from './type';

/**
 * Lies around 0 0, so that a transform can place it. The share card uses it too, where a scale of
 * .42 makes it 36 wide.
 */
export const STAR = 'M0 -44L12 -15L43 -13L19 7L27 37L0 20L-27 37L-19 7L-43 -13L-12 -15Z';

/** The badges' symbols in the order of their ids, each 100 by 100 around 0. */
const SIGNS = [
  'M-32 -6H32L23 44H-23ZM-13 4L-10 34H-3V4ZM13 4L10 34H3V4ZM-34 -12A15 15 0 0 1 -17 -32A18 18 0 0 1 17 -32A15 15 0 0 1 34 -12Z', // popcorn
  'M-38 -44L-16 -32H16L38 -44V6A38 38 0 0 1 -38 6ZM-16 -22A14 14 0 1 0 -16 6A14 14 0 1 0 -16 -22ZM16 -22A14 14 0 1 0 16 6A14 14 0 1 0 16 -22ZM-16 -14A6 6 0 1 0 -16 -2A6 6 0 1 0 -16 -14ZM16 -14A6 6 0 1 0 16 -2A6 6 0 1 0 16 -14ZM-6 10H6L0 22Z', // owl
  'M-36 -38L18 0L-36 38ZM22 -38H36V38H22Z', // next
  'M-38 -18H38V38H-38ZM-42 -28L32 -46L35 -34L-39 -16Z', // clapperboard
  'M-30 -46H-20V46H-30ZM-14 -42H38L24 -21L38 0H-14Z', // flag
  STAR,
  'M0 -44A44 44 0 1 0 0 44A44 44 0 1 0 0 -44ZM-16 -18A6 6 0 1 0 -16 -6A6 6 0 1 0 -16 -18ZM16 -18A6 6 0 1 0 16 -6A6 6 0 1 0 16 -18ZM-22 26Q0 -2 22 26L15 29Q0 12 -15 29Z', // frown
  'M-44 -38H44V20H2L-20 44V20H-44ZM-28 -22V-14H28V-22ZM-28 -4V4H10V-4Z', // speech
  'M-16 -38A16 16 0 1 0 -16 -6A16 16 0 1 0 -16 -38ZM-46 36C-46 8 -32 0 -16 0S14 8 14 36ZM22 -30A12 12 0 1 0 22 -6A12 12 0 1 0 22 -30ZM20 36C20 18 16 6 10 2C14 -1 18 -2 22 -2C38 -2 46 12 46 36Z', // friends
  'M-44 -38H44V-16H-44ZM-38 -8H38V38H-38ZM-14 2V11H14V2Z', // box
  'M-46 -2L44 -42L18 42L-2 16L26 -22L-14 10Z', // paper plane
  'M-26 18A26 26 0 0 1 26 18ZM-46 26H46V35H-46ZM-5 -42H5V-18H-5ZM-38 -25L-31 -32L-15 -16L-22 -9ZM38 -25L31 -32L15 -16L22 -9Z', // sunrise
  'M6 -46C14 -20 36 -12 30 16C28 36 14 44 0 44C-16 44 -30 34 -30 14C-30 0 -20 -8 -16 -20C-8 -14 -6 -8 -6 -2C6 -12 8 -28 6 -46Z', // flame
  'M-46 -28H46V-10A10 10 0 0 0 46 10V28H-46V10A10 10 0 0 0 -46 -10ZM14 -20V-10H20V-20ZM14 -5V5H20V-5ZM14 10V20H20V10Z', // ticket
  'M0 -44A44 44 0 1 0 0 44A44 44 0 1 0 0 -44ZM0 -34A10 10 0 1 0 0 -14A10 10 0 1 0 0 -34ZM23 -17A10 10 0 1 0 23 3A10 10 0 1 0 23 -17ZM14 9A10 10 0 1 0 14 29A10 10 0 1 0 14 9ZM-14 9A10 10 0 1 0 -14 29A10 10 0 1 0 -14 9ZM-23 -17A10 10 0 1 0 -23 3A10 10 0 1 0 -23 -17ZM0 -4A4 4 0 1 0 0 4A4 4 0 1 0 0 -4Z', // reel
  'M-40 2H-18V38H-40ZM-11 -40H11V38H-11ZM18 -16H40V38H18Z', // chart
  'M-42 -20H-5V-4H-42ZM5 -20H42V-4H5ZM-36 3H-5V42H-36ZM5 3H36V42H5ZM-1 -24C-34 -24 -30 -50 -14 -45C-5 -41 0 -32 0 -24C0 -32 5 -41 14 -45C30 -50 34 -24 1 -24Z', // present
  'M-28 -40H28V-30H44C44 -8 36 4 22 6C16 14 10 18 6 20V32H20V42H-20V32H-6V20C-10 18 -16 14 -22 6C-36 4 -44 -8 -44 -30H-28Z', // cup
  'M-40 -40H-5V-5H-40ZM5 -40H40V-5H5ZM-40 5H-5V40H-40ZM5 5H40V40H5Z', // shelf
  'M-46 -34H46V34H-46ZM-32 6V13H4V6ZM12 6V13H32V6ZM-18 19V26H18V19Z', // subtitle
  'M-10 -42A32 32 0 1 0 -10 22A32 32 0 1 0 -10 -42ZM-10 -31A21 21 0 1 0 -10 11A21 21 0 1 0 -10 -31ZM11 19L19 11L44 36L36 44Z', // lens
  'M14 -42A44 44 0 1 0 40 20A36 36 0 0 1 14 -42Z', // moon
  'M0 40C-60 4 -44 -40 -18 -36C-8 -34 -2 -26 0 -18C2 -26 8 -34 18 -36C44 -40 60 4 0 40Z', // heart
  'M0 -44L36 -6H15V40H-15V-6H-36Z', // arrow up
];

const METALS = [
  ['#f3c9a4', '#a9623a', '#5c2d1c'],
  ['#ffffff', '#a8b4c2', '#566173'],
  ['#fff1b8', '#e0a530', '#8a5312'],
  ['#e9fbff', '#67c3d6', '#1f5f86'],
] as const;

/** A badge. Its metal depends on the level, from 1. */
export function drawBadge({id, level}: {id: number; level: number}, width: number): string {
  // The level isn't part of the seed, so a badge keeps its mood when its level rises, and just the
  // metal changes.
  const random = createRandom('badge', id);
  const mood =
    moods[random.pick(['ember', 'lagoon', 'cosmos', 'neon', 'moss', 'dawn', 'blood', 'gold'] as const)];
  const c = new Canvas(width, mood, random);
  // Levels are held to the table: 0 counts as 1, and 7 as 4. A fraction such as 1.5 gives index
  // 0.5, which finds nothing, so the first metal steps in.
  const [shine, metal, shadow] = METALS[Math.min(Math.max(level, 1), METALS.length) - 1] ?? METALS[0];
  const corners = (radius: number) =>
    `M${Array.from({length: 6}, (_, at) => `${r(Math.sin((at * Math.PI) / 3) * radius)} ${r(-Math.cos((at * Math.PI) / 3) * radius)}`).join('L')}Z`;
  // The stroke has the same fill, rounds the corners and adds 18 around the shape. Radius 258 thus
  // reaches 276 from the middle, which leaves 24 free above and below.
  const hexagon = (radius: number, fill: string) =>
    c.add(
      `<path d="${corners(radius)}" fill="${fill}" stroke="${fill}" stroke-width="36" stroke-linejoin="round"/>`,
    );
  c.moved(`translate(${r(c.w / 2)} 300)`, () => {
    // Later shapes cover earlier ones, so the order matters: first the metal rim, then a dark
    // groove, then the coloured field.
    hexagon(258, c.along([0, 0, 1, 1], [0, shine], [0.45, metal], [0.55, shadow], [1, metal]));
    hexagon(226, mix(shadow, mood.dark, 0.5));
    hexagon(212, c.along([0.2, 0, 0.7, 1], [0, mood.sky[2]], [0.6, mood.sky[1]], [1, mood.sky[0]]));
    // The clip has no stroke, so at 226 its sides lie about 196 from the middle, within the 202
    // that the stroked hexagon of 212 reaches. The sheen stays off the rim.
    c.inside(corners(226), () => c.path('M-260 -280H120L-140 280H-260Z', '#ffffff', 0.1));
    // Ids count from 1: 6 is the star, and 25 wraps to the first of the 24 signs. The evenodd rule
    // turns inner outlines into holes. The tag is left open so that both uses below can add their
    // own fill.
    const sign = `<path fill-rule="evenodd" d="${SIGNS[(id - 1) % SIGNS.length]}"`;
    c.moved('translate(0 8)scale(2.7)', () => c.add(`${sign} fill="${mood.dark}" opacity=".3"/>`));
    // The call of fade() runs while this text is built, so its gradient enters the drawing before
    // the path that refers to it.
    c.moved('scale(2.7)', () => c.add(`${sign} fill="${c.fade(shine, metal)}"/>`));
  });
  return c.toString();
}

const MARKS: readonly FaceName[] = ['montserrat', 'abril', 'syncopate', 'fredoka', 'playfair', 'anton'];
/**
 * Ten pairs of colours and six typefaces, both chosen by remainder, repeat together after 30 ids.
 * Id 13 gets the fourth pair and the second typeface.
 */
const BRANDS = [
  ['#ff5a3c', '#b3123f'],
  ['#2b6bff', '#12206e'],
  ['#12b886', '#055e5a'],
  ['#1d1d24', '#000000'],
  ['#ffb020', '#f2660f'],
  ['#8b3dff', '#3b0f8f'],
  ['#16b4e8', '#0a4fa3'],
  ['#ff5fa2', '#b51f7a'],
  ['#7a1230', '#2c0414'],
  ['#e9eef2', '#c2ccd6'],
] as const;

/** A platform's logo: its first letter, or its name if the picture is wide. */
export function drawPlatform({id, name}: {id: number; name: string}, width: number): string {
  const [from, to] = BRANDS[id % BRANDS.length] ?? BRANDS[0];
  const c = new Canvas(width, moods.noir, createRandom('platform', id));
  c.cover(c.along([0, 0, 1, 1], [0, from], [1, to]));
  const ink = brightness(from) > 0.75 ? '#20242c' : '#ffffff';
  const isWide = c.w > 900;
  const line = setLine(isWide ? name : name.slice(0, 1), MARKS[id % MARKS.length] ?? 'montserrat');
  // The width of the line is measured at size 1. A name of width 5 in a picture 1000 wide gets 800
  // / 5 = 160, below the limit of 210, and starts at x 100.
  const size = Math.min(isWide ? 210 : 470, (c.w * 0.8) / line.width);
  const x = (c.w - line.width * size) / 2;
  if (!isWide) {
    const shape = [
      `M${c.w} 0V600H0Z`,
      `M0 430C${c.w * 0.3} 330 ${c.w * 0.7} 530 ${c.w} 400V600H0Z`,
      `M${c.w / 2} 40A260 260 0 1 1 ${c.w / 2} 560A260 260 0 1 1 ${c.w / 2} 40Z`,
    ][id % 3];
    c.path(shape ?? '', ink, 0.1);
  }
  c.add(`<g fill="${ink}">`, line.draw(x, 300 + size * 0.35, size), '</g>');
  return c.toString();
}

/** The radio's square: the service's mark, sending. */
export const drawRadio = (): string =>
  [
    '<rect width="600" height="600" fill="#296291"/>',
    '<g fill="none" stroke="#ffffff" stroke-width="26" stroke-linecap="round" opacity=".35">',
    '<path d="M150 190A160 160 0 0 0 150 410M450 190A160 160 0 0 1 450 410M84 130A250 250 0 0 0 84 470M516 130A250 250 0 0 1 516 470"/></g>',
    '<g transform="translate(188 188)scale(.35)" fill="#ffffff" stroke="#ffffff" stroke-width="36" stroke-linejoin="round">',
    '<path d="M78 78h290v472l-50-46-50 46V182H78zM442 78h120v104H442z"/></g>',
  ].join('');

/** The avatar of a member without a picture. It has no ids, so that pages can contain several. */
export function drawFace(id: string, colours: readonly string[]): string {
  const random = createRandom('face', id);
  const [back = '#5f5ca2', front = '#bdabeb'] = random.some(colours, 2);
  // Brightness is asked only for colours of six hex digits; one written otherwise gets the dark
  // ink.
  const ink = /^#[0-9a-f]{6}$/i.test(front) && brightness(front) < 0.5 ? '#ffffff' : '#15101f';
  const [dx, dy, turn] = [random.between(-70, 70), random.between(40, 120), random.between(-24, 24)];
  // The depth of the mouth. A quadratic curve goes half as far as its control point, hence the
  // doubling below: 40 puts that point at 146 and the lowest part of the mouth at 106.
  const smile = random.between(24, 52);
  // Eyes and mouth move back by half of dx: in a head shifted 60 to the right they sit 30 left of
  // its middle, towards the centre of the picture.
  return [
    `<rect width="600" height="600" fill="${back}"/>`,
    `<g transform="translate(${300 + dx} ${300 + dy})rotate(${turn})">`,
    `<rect x="-290" y="-290" width="580" height="700" rx="${random.pick([150, 290])}" fill="${front}"/>`,
    `<g transform="translate(${-dx / 2} -70)"><path d="M-70 -22v26M70 -22v26" stroke="${ink}" stroke-width="26" stroke-linecap="round"/>`,
    `<path d="M-58 66Q0 ${66 + smile * 2} 58 66" fill="none" stroke="${ink}" stroke-width="18" stroke-linecap="round"/></g></g>`,
  ].join('');
}
