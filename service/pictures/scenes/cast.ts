import type {Canvas} from '../canvas';
import {mix} from '../moods';
import {bust} from '../people';
import {atDepth, ground, ridge, sky} from './pieces';

const PLACES = [
  [{x: 0, y: 268, size: 1.32}],
  [
    {x: -0.2, y: 236, size: 0.92},
    {x: 0.19, y: 300, size: 1.08},
  ],
  [
    {x: -0.27, y: 226, size: 0.72},
    {x: 0.28, y: 238, size: 0.74},
    {x: 0, y: 310, size: 1.06},
  ],
];

/** The people it is about, in the light of the story. */
export function cast(c: Canvas): void {
  const {sky: tones, dark, haze} = c.mood;
  sky(c, c.w * 0.35, 210);
  const wide = Math.min(c.w, 620);
  for (const {x, y, size} of c.random.pick(PLACES)) {
    const name = c.random.pick(['Otis', 'Ada', 'Kabir', 'Ines', 'Theo', 'Zora']);
    const country = c.random.pick(['', '', 'ng', 'kr', 'in', 'mx', 'tr']);
    const sitter = {id: 0, name, country, age: c.random.between(22, 60)};
    c.moved(`translate(${c.w / 2 + x * wide} ${y})scale(${size})`, () =>
      c.graded(() => bust(c, sitter, c.random)),
    );
    if (size < 1) c.mist(300, 700, mix(haze, tones[1], 0.5), 0.3);
  }
  c.rect(
    0,
    0,
    c.w,
    c.h,
    c.linear(
      [
        [0.35, dark, 0],
        [1, dark, 0.7],
      ],
      [0, 0, 1, 0.25],
    ),
  );
  c.mist(490, 190, haze, 0.75);
  c.path(ground(c, ridge(c, 500, 70)), atDepth(c, 0.55));
  c.path(ground(c, ridge(c, 540, 60)), dark);
}
