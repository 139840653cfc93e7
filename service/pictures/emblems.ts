import {createRandom} from '../world/random';
import {Canvas, r} from './canvas';
import {brightness, mix, moods} from './moods';
import {type FaceName, setLine} from './type';

/** What stands in the middle of a badge, in a field of 100 by 100 around 0. */
const SIGNS = [
  'M0 -44L12 -15L43 -13L19 7L27 37L0 20L-27 37L-19 7L-43 -13L-12 -15Z',
  'M-34 -26H34V34H-34ZM-38 -34L30 -50L33 -40L-35 -24Z',
  'M0 40C-60 4 -44 -40 -18 -36C-8 -34 -2 -26 0 -18C2 -26 8 -34 18 -36C44 -40 60 4 0 40Z',
  'M6 -46C14 -20 36 -12 30 16C28 36 14 44 0 44C-16 44 -30 34 -30 14C-30 0 -20 -8 -16 -20C-8 -14 -6 -8 -6 -2C6 -12 8 -28 6 -46Z',
  'M14 -42A44 44 0 1 0 40 20A36 36 0 0 1 14 -42Z',
  'M-28 -40H28V-30H44C44 -8 36 4 22 6C16 14 10 18 6 20V32H20V42H-20V32H-6V20C-10 18 -16 14 -22 6C-36 4 -44 -8 -44 -30H-28Z',
  'M-46 0C-24 -34 24 -34 46 0C24 34 -24 34 -46 0ZM0 -18A18 18 0 1 0 0 18A18 18 0 1 0 0 -18Z',
  'M-24 -40L40 0L-24 40Z',
];

const METALS = [
  ['#f3c9a4', '#a9623a', '#5c2d1c'],
  ['#ffffff', '#a8b4c2', '#566173'],
  ['#fff1b8', '#e0a530', '#8a5312'],
  ['#e9fbff', '#67c3d6', '#1f5f86'],
] as const;

/** A medal whose metal tells its level, from 1. */
export function drawBadge({id, level}: {id: number; level: number}, width: number): string {
  const random = createRandom('badge', id);
  const mood =
    moods[random.pick(['ember', 'lagoon', 'cosmos', 'neon', 'moss', 'dawn', 'blood', 'gold'] as const)];
  const c = new Canvas(width, mood, random);
  const [shine, metal, shadow] = METALS[Math.min(Math.max(level, 1), METALS.length) - 1] ?? METALS[0];
  const corners = (radius: number) =>
    `M${Array.from({length: 6}, (_, at) => `${r(Math.sin((at * Math.PI) / 3) * radius)} ${r(-Math.cos((at * Math.PI) / 3) * radius)}`).join('L')}Z`;
  const hexagon = (radius: number, fill: string) =>
    c.add(
      `<path d="${corners(radius)}" fill="${fill}" stroke="${fill}" stroke-width="36" stroke-linejoin="round"/>`,
    );
  c.moved(`translate(${r(c.w / 2)} 300)`, () => {
    hexagon(
      258,
      c.linear(
        [
          [0, shine],
          [0.45, metal],
          [0.55, shadow],
          [1, metal],
        ],
        [0, 0, 1, 1],
      ),
    );
    hexagon(226, mix(shadow, mood.dark, 0.5));
    hexagon(
      212,
      c.linear(
        [
          [0, mood.sky[2]],
          [0.6, mood.sky[1]],
          [1, mood.sky[0]],
        ],
        [0.2, 0, 0.7, 1],
      ),
    );
    c.inside(corners(226), () => c.path('M-260 -280H120L-140 280H-260Z', '#ffffff', 0.1));
    c.moved('translate(0 8)scale(2.9)', () => c.path(SIGNS[id % SIGNS.length] ?? '', mood.dark, 0.3));
    c.moved('scale(2.9)', () =>
      c.add(`<path fill-rule="evenodd" d="${SIGNS[id % SIGNS.length]}" fill="${c.fade(shine, metal)}"/>`),
    );
  });
  return c.toString();
}

const MARKS: readonly FaceName[] = ['montserrat', 'abril', 'syncopate', 'fredoka', 'playfair', 'anton'];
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

/** The mark of a streaming service: its first letter in its own hand, on its own colour. */
export function drawPlatform({id, name}: {id: number; name: string}, width: number): string {
  const [from, to] = BRANDS[id % BRANDS.length] ?? BRANDS[0];
  const c = new Canvas(width, moods.noir, createRandom('platform', id));
  c.rect(
    0,
    0,
    c.w,
    c.h,
    c.linear(
      [
        [0, from],
        [1, to],
      ],
      [0, 0, 1, 1],
    ),
  );
  const ink = brightness(from) > 0.75 ? '#20242c' : '#ffffff';
  const isWide = c.w > 900;
  const line = setLine(isWide ? name : name.slice(0, 1), MARKS[id % MARKS.length] ?? 'montserrat');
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

/** The friendly face of a member who has no picture. It names no ids, so that it can stand inside a page. */
export function drawFace(id: string, colours: readonly string[]): string {
  const random = createRandom('face', id);
  const [back = '#5f5ca2', front = '#bdabeb'] = random.some(colours, 2);
  const ink = /^#[0-9a-f]{6}$/i.test(front) && brightness(front) < 0.5 ? '#ffffff' : '#15101f';
  const [dx, dy, turn] = [random.between(-70, 70), random.between(40, 120), random.between(-24, 24)];
  const smile = random.between(24, 52);
  return [
    `<rect width="600" height="600" fill="${back}"/>`,
    `<g transform="translate(${300 + dx} ${300 + dy})rotate(${turn})">`,
    `<rect x="-290" y="-290" width="580" height="700" rx="${random.pick([150, 290])}" fill="${front}"/>`,
    `<g transform="translate(${-dx / 2} -70)"><path d="M-70 -22v26M70 -22v26" stroke="${ink}" stroke-width="26" stroke-linecap="round"/>`,
    `<path d="M-58 66Q0 ${66 + smile * 2} 58 66" fill="none" stroke="${ink}" stroke-width="18" stroke-linecap="round"/></g></g>`,
  ].join('');
}
