/*
 * Draws the building blocks of the pictures as SVG shapes, with colours from c.mood and chance
 * from c.random. Some functions paint on the canvas at once, while ridge and hills return points,
 * and outline, ground and pine return path text for the caller to fill. A mountain line thus goes
 * from ridge through ground to c.path. SVG paints later shapes over earlier ones, so the order of
 * calls decides what stands in front.
 */
import {type Canvas, r} from '../canvas';
import {mix} from '../moods';

/** The sky, with a light at the given place. */
export function sky(c: Canvas, x: number, y: number, reach = 420): void {
  const [top, middle, low] = c.mood.sky;
  c.band(0, c.h, [0, top], [0.48, middle], [0.78, low]);
  c.glow(x, y, reach, c.mood.light, 0.55);
}

export function stars(c: Canvas, count: number, bottom: number): void {
  for (let each = 0; each < count; each++) {
    // The sixth power keeps most stars tiny: a draw of 0.5 gives about 0.016 and a radius of 0.53,
    // while the limit is 2.2. The milder power on the height below moves stars towards the top.
    const near = c.random.next() ** 6;
    c.disc(
      c.random.next() * c.w,
      c.random.next() ** 1.4 * bottom,
      0.5 + near * 1.7,
      c.mood.light,
      0.25 + c.random.next() * 0.65,
    );
  }
}

/** The colour of something at a distance: 0 is far, 1 near. */
export const atDepth = (c: Canvas, depth: number) => mix(c.mood.haze, c.mood.dark, depth);

/** A line of mountains, made by midpoint displacement. */
export function ridge(c: Canvas, base: number, height: number, roughness = 0.55): [number, number][] {
  let heights = [c.random.next(), c.random.next(), c.random.next(), c.random.next(), c.random.next()];
  let swing = 0.5;
  // Each pass puts a midpoint between neighbours, so the count goes 5, 9, 17, 33, 65 and ends at
  // 129. The swing shrinks before it is used: at a roughness of 0.55 the first shifts reach 0.1375
  // either way, and later ones less.
  while (heights.length < 100) {
    swing *= roughness;
    heights = heights.flatMap((here, at) => {
      // The last point has no neighbour and is passed on alone, so both ends keep their first
      // heights.
      const next = heights[at + 1];
      return next === undefined ? [here] : [here, (here + next) / 2 + (c.random.next() - 0.5) * swing];
    });
  }
  // The line runs from -20 to c.w + 20, so that neither end shows inside the picture.
  const step = (c.w + 40) / (heights.length - 1);
  return heights.map((share, at) => [at * step - 20, base - share * height]);
}

export const outline = (points: readonly (readonly [number, number])[]) =>
  `M${points.map(([x, y]) => `${r(x)} ${r(y)}`).join('L')}`;

/** Everything below a line of points. */
export const ground = (c: Canvas, points: readonly (readonly [number, number])[]) =>
  `${outline(points)}L${c.w + 20} ${c.h + 10}L-20 ${c.h + 10}Z`;

/** A soft line of hills. */
export function hills(c: Canvas, base: number, height: number, length = 500): [number, number][] {
  // Random phases for the two waves. Their weights 0.36 and 0.14 add up to 0.5, so the factor
  // below stays between 0 and 1 and the line between base - height and base.
  const [a, b] = [c.random.next() * 7, c.random.next() * 7];
  return Array.from({length: 41}, (_, at) => {
    const x = (at / 40) * (c.w + 40) - 20;
    return [
      x,
      base - height * (0.5 + 0.36 * Math.sin(x / (length / 6) + a) + 0.14 * Math.sin(x / (length / 15) + b)),
    ];
  });
}

/** The height of a line of points at one place. */
export function heightAt(points: readonly (readonly [number, number])[], x: number): number {
  // The points must run in rising x, as ridge and hills give them, because the first one at or
  // past x becomes the right end of the interpolation. An empty list gives 0 through the fallbacks
  // below.
  const next = points.findIndex(([px]) => px >= x);
  const [[x1, y1], [x2, y2]] = [points[Math.max(0, next - 1)] ?? [0, 0], points[Math.max(0, next)] ?? [1, 0]];
  return x2 === x1 ? y1 : y1 + ((x - x1) / (x2 - x1)) * (y2 - y1);
}

export function pine(x: number, foot: number, height: number): string {
  const steps = 7;
  // Way 1 walks down the right side and way -1 back up the left, so both join into one closed
  // outline. That is why the level is counted backwards and the inner and outer points swap on the
  // way up. For a height of 100 the half width grows from 3.4 to 20.6.
  const side = (way: number) =>
    Array.from({length: steps}, (_, at) => {
      const level = way > 0 ? at : steps - 1 - at;
      const half = (height * 0.2 * (level + 1.2)) / steps;
      const y = foot - height + (height * 0.95 * (level + 1)) / steps;
      const outer = `${r(x + way * half)} ${r(y)}`;
      const inner = `${r(x + way * half * 0.42)} ${r(y - height * 0.015)}`;
      return way > 0 ? `L${outer}L${inner}` : `L${inner}L${outer}`;
    }).join('');
  return `M${r(x)} ${r(foot - height)}${side(1)}L${r(x + height * 0.02)} ${r(foot + 4)}L${r(x - height * 0.02)} ${r(foot + 4)}${side(-1)}Z`;
}

const FIGURES = {
  /** Seen from behind, in a long coat. */
  coat: 'M-4 -85C-11 -83 -15 -80 -16 -73L-19 -47C-19.5 -43 -15.5 -42 -14.5 -46L-12 -60L-15 -22L-9 -21L-8 0L-1.5 0L-.5 -21L.5 -21L2 0L8.5 0L9 -21L15 -22L12 -60L14.5 -46C15.5 -42 19.5 -43 19 -47L16 -73C15 -80 11 -83 4 -85Z',
  dress:
    'M-3.5 -84C-9 -82 -12 -80 -12.5 -74L-16 -50C-16 -46 -13 -46 -12 -49L-9 -64L-8 -54L-17 -20L-5 -18L-5 0L-1 0L-.5 -18L.5 -18L2 0L5.5 0L5 -18L17 -20L8 -54L9 -64L12 -49C13 -46 16 -46 16 -50L12.5 -74C12 -80 9 -82 3.5 -84Z',
  pack: 'M-4 -85C-8 -85 -9 -86 -12 -82L-15 -60L-14 -47L-10 -46L-9 -38L-10 0L-3 0L-1 -34L1 -34L4 0L11 0L9 -38L10 -46L14 -47L15 -60L12 -82C9 -86 8 -85 4 -85ZM-9 -80L-11 -52L11 -52L9 -80Z',
};

/** A small figure. */
export function person(
  c: Canvas,
  x: number,
  foot: number,
  height: number,
  fill: string,
  kind: keyof typeof FIGURES = 'coat',
): void {
  // The shapes stand with their soles at 0 and the top of the head at about -100, so a height of
  // 84 gives a scale of 0.84.
  const size = r(height / 100, 1000);
  c.moved(`translate(${r(x)} ${r(foot)})scale(${size})`, () => {
    c.path(FIGURES[kind], fill);
    c.path('M-3 -88L3 -88L4 -83L-4 -83Z', fill);
    c.add(`<ellipse cy="-93" rx="6" ry="7.2" fill="${fill}"/>`);
    if (kind === 'dress') c.path('M-6 -95C-8 -86 -8 -80 -6 -77L6 -77C8 -80 8 -86 6 -95Z', fill);
  });
}

export function birds(c: Canvas, x: number, y: number, count: number): void {
  for (let each = 0; each < count; each++) {
    const [bx, by] = [x + (c.random.next() - 0.5) * 130, y + (c.random.next() - 0.5) * 60];
    // Half the wingspan: the path starts this far left of bx and ends as far right, with both tips
    // 0.4 spans above the middle.
    const span = 4 + c.random.next() * 6;
    c.line(
      `M${r(bx - span)} ${r(by - span * 0.4)}q${r(span * 0.6)} ${r(-span * 0.3)} ${r(span)} ${r(span * 0.4)}q${r(span * 0.4)} ${r(-span * 0.7)} ${r(span)} ${r(-span * 0.4)}`,
      c.mood.dark,
      1.4,
      0.8,
    );
  }
}

/** Light that is reflected by water or a wet street. */
export function glitter(
  c: Canvas,
  x: number,
  top: number,
  width: number,
  colour: string,
  strength = 0.9,
): void {
  let d = '';
  // Rows spread out with distance from the top: the gap is about 3.1 at first and 8.5 when 100
  // below. If top + 2 reaches c.h, no row is made.
  for (let y = top + 2; y < c.h; y += 3 + (y - top) * 0.055) {
    const depth = (y - top) / (c.h - top);
    for (let each = 0; each < 3; each++) {
      // Streaks widen downwards: at a width of 100 and a depth of 0.5, half is at most 45.
      const half = width * (0.1 + depth * 0.7) * c.random.next() ** 1.5;
      const middle = x + (c.random.next() - 0.5) * width * (0.35 + depth);
      const thick = 0.7 + depth * 3.4;
      d += `M${r(middle - half)} ${r(y)}q${r(half)} ${r(-thick)} ${r(half * 2)} 0q${r(-half)} ${r(thick)} ${r(-half * 2)} 0`;
    }
  }
  c.path(d, c.linear([0, colour, strength], [0.4, colour, strength * 0.6], [1, colour, 0.05]));
}

export function sun(c: Canvas, x: number, y: number, radius: number): void {
  c.glow(x, y, radius * 2.6, c.mood.light, 0.7);
  c.disc(
    x,
    y,
    radius,
    c.linear(
      [0, c.mood.light],
      [0.55, mix(c.mood.light, c.mood.sky[2], 0.25)],
      [1, mix(c.mood.light, c.mood.sky[2], 0.85)],
    ),
  );
}

export function moon(c: Canvas, x: number, y: number, radius: number): void {
  c.glow(x, y, radius * 2.1, c.mood.light, 0.5);
  const face = mix(c.mood.light, c.mood.haze, 0.16);
  c.disc(
    x,
    y,
    radius,
    c.radialFrom([0.42, 0.38, 0.62], [0, c.mood.light], [0.8, face], [1, mix(face, c.mood.haze, 0.45)]),
  );
  // Offsets and sizes are shares of the radius. The outermost spot reaches about 0.72 of it, so
  // the spots stay on the disc without clipping.
  for (const [dx, dy, size] of [
    [-0.3, -0.2, 0.26],
    [0.22, -0.42, 0.18],
    [0.3, 0.22, 0.3],
    [-0.22, 0.42, 0.16],
    [0.05, 0.02, 0.12],
    [-0.55, 0.2, 0.13],
  ] as const) {
    c.disc(x + dx * radius, y + dy * radius, size * radius, c.mood.haze, 0.13);
  }
}
