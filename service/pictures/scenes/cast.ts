/*
 * Paints people in front of a sky on the given canvas. Pictures up to 700 wide place one to three
 * sitters by `PLACES` and close with dark ground; wider ones go to `scene`, with ridges or spots
 * of light behind one or two larger sitters. `sitter` makes up a person and draws it with `bust`.
 */
import {type Canvas, r} from '../canvas';
import {mix} from '../moods';
import {bust} from '../people';
import {atDepth, ground, ridge, sky} from './pieces';

/**
 * `x` is a share of the width, counted from the middle. Smaller sitters come first, so that nearer
 * ones cover them.
 */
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

/** One to three people. In a wide picture, one or two. */
export function cast(c: Canvas): void {
  const {sky: tones, dark, haze} = c.mood;
  sky(c, c.w * 0.35, 210);
  if (c.w > 700) {
    scene(c);
    return;
  }
  for (const {x, y, size} of c.random.pick(PLACES)) {
    sitter(c, c.w / 2 + x * c.w, y, size, 0.16);
    // Mist falls on the far sitters before the next one is drawn, which leaves the nearer one
    // clear.
    if (size < 1) c.mist(300, 700, mix(haze, tones[1], 0.5), 0.3);
  }
  c.cover(c.along([0, 0, 1, 0.25], [0.35, dark, 0], [1, dark, 0.7]));
  c.mist(490, 190, haze, 0.75);
  c.path(ground(c, ridge(c, 500, 70)), atDepth(c, 0.55));
  c.path(ground(c, ridge(c, 540, 60)), dark);
}

function scene(c: Canvas): void {
  const {sky: tones, dark, haze, light, accent} = c.mood;
  if (c.random.chance(0.5)) {
    for (let layer = 0; layer < 3; layer++) {
      c.path(ground(c, ridge(c, 380 + layer * 60, 150)), mix(haze, tones[1], layer * 0.3), 0.8);
    }
  } else {
    for (let each = 0; each < 46; each++) {
      const size = 14 + c.random.next() ** 2 * 60;
      c.disc(
        c.random.next() * c.w,
        c.random.next() * 460,
        size,
        c.random.pick([light, accent, haze, tones[2]]),
        0.05 + c.random.next() * 0.2,
      );
    }
  }
  // The second sitter takes the mirrored place: 0.3 puts it at 0.7, moved 20 to the right.
  const first = c.random.pick([0.3, 0.36, 0.64]);
  if (c.random.chance(0.6)) {
    sitter(c, c.w * (1 - first) + 20, 262, 1.1, 0.55);
    c.cover(haze, 0.16);
  }
  sitter(c, c.w * first, 300, 1.5, 0.72);
  c.cover(c.along([0, 0, 1, 1], [0, light, 0.12], [0.4, dark, 0], [1, dark, 0.55]));
}

function sitter(c: Canvas, x: number, y: number, size: number, keep: number): void {
  const name = c.random.pick(['Otis', 'Ada', 'Kabir', 'Ines', 'Theo', 'Zora']);
  const country = c.random.pick(['', '', 'ng', 'kr', 'in', 'mx', 'tr']);
  const person = {id: 0, name, country, age: c.random.between(22, 60)};
  c.moved(`translate(${r(x)} ${y})scale(${size})`, () => c.graded(keep, () => bust(c, person, c.random)));
}
