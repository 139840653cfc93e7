/*
 * Composes the stranger scenes, with a planet, a portal, a head filled with a landscape, blurred
 * city lights and balloons. Each scene paints from back to front on the canvas it gets, taking
 * colours from c.mood and variation from c.random. Where a shape has parts behind and before
 * another, or stripes inside an outline, it relies on paint order and clipping. Shapes with many
 * parts are drawn in local coordinates, which a surrounding transform places and scales.
 */
import {type Canvas, r} from '../canvas';
import {mix} from '../moods';
import {atDepth, birds, glitter, ground, hills, person, ridge, sky, stars, sun} from './pieces';

export function planet(c: Canvas): void {
  const x = c.w * (0.34 + c.random.next() * 0.32);
  const y = 200 + c.random.next() * 30;
  const radius = 118 + c.random.next() * 30;
  c.band(0, c.h, [0, c.mood.sky[0]], [0.7, c.mood.sky[1]], [1, c.mood.sky[2]]);
  stars(c, Math.round(c.w / 2.4), 480);
  c.glow(x - radius * 0.5, y - radius * 0.5, radius * 2.6, c.mood.haze, 0.8);
  const tilt = -16 + c.random.next() * 10;
  // Draws half of the ring system. With a half of 1 the arcs run over the top, which is the far
  // side, and with 0 along the bottom, the near side. Calling it before and after the disc makes
  // the ring pass around the planet.
  const ring = (half: 0 | 1) =>
    c.moved(`translate(${r(x)} ${r(y)})rotate(${r(tilt)})`, () => {
      for (const [size, wide, strength] of [
        [1.5, 9, 0.75],
        [1.64, 4, 0.5],
        [1.78, 14, 0.35],
        [1.96, 2, 0.5],
      ] as const) {
        // The height is a fifth of the width, so the rings look like circles seen at a low angle.
        const [rx, ry] = [r(radius * size), r(radius * size * 0.2)];
        c.line(
          `M${-rx} 0A${rx} ${ry} 0 0 ${half} ${rx} 0`,
          mix(c.mood.light, c.mood.accent, 0.35),
          wide,
          strength,
        );
      }
    });
  // Drawn once and kept, because both halves must appear or stay away together.
  const hasRing = c.random.chance(0.65);
  if (hasRing) ring(1);
  const body = c.radialFrom(
    [0.28, 0.26, 0.86],
    [0, c.mood.light],
    [0.3, mix(c.mood.sky[2], c.mood.light, 0.4)],
    [0.62, c.mood.sky[1]],
    [0.95, c.mood.dark],
  );
  c.disc(x, y, radius, body);
  const bands = Array.from({length: 7}, (_, at) => {
    const dy = -radius * 0.8 + at * radius * 0.27;
    // Half the chord of the disc at this height, so a band ends on the edge: at -0.8 of the radius
    // it is 0.6 of it. The heights run from -0.8 to 0.82, which keeps the root real.
    const half = Math.sqrt(radius ** 2 - dy ** 2);
    return `M${r(-half)} ${r(dy)}Q0 ${r(dy + 20)} ${r(half)} ${r(dy)}Q0 ${r(dy + 24 + c.random.next() * 16)} ${r(-half)} ${r(dy)}Z`;
  });
  // The bands share the tilt of the ring, and they come before its near half, which has to cross
  // them.
  c.moved(`translate(${r(x)} ${r(y)})rotate(${r(tilt)})`, () => c.path(bands.join(''), c.mood.light, 0.1));
  if (hasRing) ring(0);
  const [mx, my] = [x + radius * 1.15, y - radius * 0.95];
  c.disc(mx, my, 15, c.radialFrom([0.25, 0.25, 0.9], [0, c.mood.light], [0.9, c.mood.dark]));
  for (let layer = 0; layer < 3; layer++) {
    // The three ranges darken towards the viewer with shares of 0.35, 0.67 and 0.99.
    const fill = mix(c.mood.haze, c.mood.dark, 0.35 + layer * 0.32);
    c.path(
      ground(c, ridge(c, 470 + layer * 42, 100 - layer * 26, 0.5)),
      c.linear([0, fill], [0.6, mix(fill, c.mood.dark, 0.5)]),
    );
  }
  const foot = 536;
  // This ground lies between 526 and 552 and the figure stands at 540, so its feet may sink in or
  // stand slightly clear.
  c.path(ground(c, hills(c, foot + 16, 26, 900)), c.mood.dark);
  person(c, x, foot + 4, 62, c.mood.dark, 'pack');
  c.glow(x + 3, foot - 52, 10, c.mood.accent, 0.9);
}

export function portal(c: Canvas): void {
  const x = c.w / 2;
  const y = 262;
  const radius = 132;
  c.band(
    0,
    c.h,
    [0, c.mood.dark],
    [0.5, c.mood.sky[0]],
    [0.73, mix(c.mood.sky[1], c.mood.dark, 0.3)],
    [1, c.mood.dark],
  );
  stars(c, Math.round(c.w / 5), 380);
  c.glow(x, y, 330, c.mood.sky[2], 0.75);
  c.disc(
    x,
    y,
    radius,
    c.radial([0, c.mood.dark], [0.72, mix(c.mood.dark, c.mood.sky[1], 0.7)], [1, c.mood.sky[2]]),
  );
  // Four strokes on the same circle, from wide and faint to narrow and solid, build up a glowing
  // rim. The order keeps the bright line of 5 on top.
  for (const [wide, strength] of [
    [34, 0.1],
    [20, 0.2],
    [11, 0.45],
    [5, 1],
  ] as const) {
    c.add(
      `<circle cx="${r(x)}" cy="${y}" r="${radius}" fill="none" stroke="${wide < 9 ? c.mood.light : c.mood.accent}" stroke-width="${wide}" opacity="${strength}"/>`,
    );
  }
  for (let each = 0; each < 26; each++) {
    const angle = c.random.next() * Math.PI * 2;
    // Sparks start 14 outside the rim and reach up to 124. The square gathers them near it: a draw
    // of 0.5 adds just 27.5 of the possible 110.
    const far = radius + 14 + c.random.next() ** 2 * 110;
    c.disc(
      x + Math.cos(angle) * far,
      y + Math.sin(angle) * far,
      0.8 + c.random.next() * 2,
      c.mood.light,
      0.8,
    );
  }
  const floor = 420;
  // The floor follows the sparks and the glow, so it cuts off whatever falls below 420. The rim
  // itself ends higher, at 394.
  c.rect(0, floor, c.w, c.h - floor, c.fade(mix(c.mood.dark, c.mood.sky[1], 0.55), c.mood.dark));
  c.add(
    `<ellipse cx="${r(x)}" cy="${floor + 34}" rx="210" ry="36" fill="${c.radial([0, c.mood.light, 0.8], [0.4, c.mood.sky[2], 0.5], [1, c.mood.sky[2], 0])}"/>`,
  );
  glitter(c, x, floor + 8, 120, c.mood.light, 0.6);
  // The shadow begins 2 above the feet and fades to nothing towards the viewer, as the light comes
  // from behind.
  c.path(
    `M${r(x - 9)} ${floor + 32}h18L${r(x + 34)} 600H${r(x - 34)}Z`,
    c.linear([0, c.mood.dark, 0.9], [1, c.mood.dark, 0]),
  );
  person(c, x, floor + 34, 118, c.mood.dark, c.random.pick(['coat', 'pack', 'dress']));
}

/** A head in profile, with shoulders. */
const FACE =
  'M-460 470C-430 370 -236 330 -128 292C-88 276 -74 240 -84 196C-128 164 -150 104 -140 40C-132 -44 -62 -96 24 -92C92 -90 134 -50 138 4C139 24 132 36 137 52C142 74 160 98 166 114C168 124 158 131 150 134C148 142 155 148 152 156C150 163 145 165 144 169C150 175 149 184 143 188C143 204 142 220 122 226C98 230 76 226 62 234C54 256 66 282 104 298C190 330 400 364 440 470Z';

/** A head in profile that is filled with a landscape. */
export function profile(c: Canvas): void {
  // The head looks right for 1 and left for -1. The same sign flips the scale and shifts the sun
  // and birds, so the whole composition turns with it.
  const way = c.random.pick([1, -1]);
  const x = c.w / 2 - way * 14;
  c.band(
    0,
    c.h,
    [0, mix(c.mood.light, c.mood.haze, 0.25)],
    [0.7, mix(c.mood.light, c.mood.sky[2], 0.5)],
    [1, c.mood.haze],
  );
  sun(c, x + way * 40, 200, 172);
  // Opens a group that the add after the clipped part closes, so the two must stay paired.
  // Everything between them uses the coordinates of FACE.
  c.add(`<g transform="translate(${r(x)} 150)scale(${way * 1.12} 1.12)">`);
  c.inside(FACE, () => {
    // This sky covers the head but not the full width of the shoulders, which the dark rectangle
    // at the end of the clip fills from 290 down.
    c.rect(-160, -110, 360, 460, c.linear([0, c.mood.sky[0]], [0.5, c.mood.sky[1]], [0.8, c.mood.sky[2]]));
    for (let each = 0; each < 60; each++)
      c.disc(
        -130 + c.random.next() * 270,
        -76 + c.random.next() * 170,
        0.5 + c.random.next() ** 4 * 1.6,
        c.mood.light,
        0.8,
      );
    c.disc(26, 62, 34, c.mood.light);
    c.glow(26, 62, 120, c.mood.light, 0.6);
    for (let layer = 0; layer < 4; layer++) {
      let d = 'M-170 400';
      // Each range has 31 points, 12 apart. Subtracting the absolute sine gives round tops with
      // sharp clefts between them, and later ranges are lower, flatter and darker.
      for (let at = -170; at <= 190; at += 12)
        d += `L${at} ${r(150 + layer * 34 - Math.abs(Math.sin(at / (31 - layer * 4) + layer * 2)) * (58 - layer * 10) - c.random.next() * 9)}`;
      c.path(`${d}L190 400Z`, atDepth(c, 0.2 + layer * 0.25));
    }
    c.rect(-470, 290, 920, 200, atDepth(c, 0.95));
  });
  c.add('</g>');
  // These hills fade in from clear to dark, which lets the shoulders sink into the ground without
  // a hard edge.
  c.path(ground(c, hills(c, 520, 30, 700)), c.linear([0, c.mood.dark, 0.0], [0.35, c.mood.dark]));
  birds(c, x + way * 150, 130, 6);
}

/** Two people before the blurred lights of a city. */
export function lights(c: Canvas): void {
  const x = c.w * (0.42 + c.random.next() * 0.16);
  c.band(0, c.h, [0, c.mood.dark], [0.42, c.mood.sky[0]], [0.7, c.mood.sky[1]], [1, c.mood.dark]);
  c.glow(x, 350, 340, c.mood.sky[2], 0.75);
  const tints = [c.mood.light, c.mood.accent, c.mood.sky[2], c.mood.haze];
  const count = Math.round(c.w / 7);
  for (let each = 0; each < count; each++) {
    // The square favours small lights: sizes run from 7 to 41, and a draw of 0.5 gives 15.5.
    const size = 7 + c.random.next() ** 2 * 34;
    const tint = c.random.pick(tints);
    // The sum of two draws gathers the lights around 290, with few near the limits of 120 and 460.
    const y = 120 + (c.random.next() + c.random.next()) * 170;
    const fill = 0.16 + c.random.next() * 0.34;
    const lx = c.random.next() * c.w;
    c.disc(lx, y, size, tint, fill);
    c.add(
      `<circle cx="${r(lx)}" cy="${r(y)}" r="${r(size)}" fill="none" stroke="${tint}" stroke-width="1.2" opacity="${r(fill, 100)}"/>`,
    );
  }
  const foot = 508;
  c.band(foot - 8, 120, [0, c.mood.dark, 0.7], [0.3, c.mood.dark]);
  glitter(c, x, foot, 120, c.mood.light, 0.5);
  // The two stand 54 apart, near enough for the coat and the dress to overlap and read as one
  // silhouette.
  person(c, x - 27, foot + 6, 176, c.mood.dark, 'dress');
  person(c, x + 27, foot + 6, 192, c.mood.dark, 'coat');
}

export function balloons(c: Canvas): void {
  const x = c.w * (0.38 + c.random.next() * 0.24);
  sky(c, c.w * 0.8, 330);
  for (let layer = 0; layer < 3; layer++) {
    const fill = atDepth(c, layer * 0.16);
    c.path(
      ground(c, hills(c, 470 + layer * 40, 90, 420 + layer * 90)),
      c.fade(fill, mix(fill, c.mood.dark, 0.4)),
    );
    c.mist(500 + layer * 34, 90, c.mood.light, 0.35);
  }
  const paints = [c.mood.accent, c.mood.light, c.mood.sky[0], mix(c.mood.accent, c.mood.dark, 0.3)];
  const balloon = (bx: number, by: number, size: number, first: number) =>
    c.moved(`translate(${r(bx)} ${r(by)})scale(${r(size, 100)})`, () => {
      const bag =
        'M0 -100C58 -100 92 -58 92 -12C92 40 40 78 20 108H-20C-40 78 -92 40 -92 -12C-92 -58 -58 -100 0 -100Z';
      c.inside(bag, () => {
        c.rect(-95, -105, 190, 220, paints[first % 4] ?? c.mood.accent);
        // The stripes go from wide to narrow, and each covers the middle of the one before. The
        // bag has paint first, then come first + 1, first and first + 1, so two paints alternate.
        // Another order would hide the narrow stripes.
        for (const [half, at] of [
          [70, 1],
          [42, 0],
          [15, 1],
        ] as const) {
          c.path(
            `M0 -100C${half * 1.3} -70 ${half * 1.3} 30 ${half * 0.3} 110H${-half * 0.3}C${-half * 1.3} 30 ${-half * 1.3} -70 0 -100Z`,
            paints[(first + at) % 4] ?? c.mood.light,
          );
        }
        // A sheen over all stripes, from light at the upper right through clear to dark at the
        // lower left, makes the flat bag look round.
        c.rect(
          -95,
          -105,
          190,
          220,
          c.along(
            [0.9, 0.1, 0.1, 0.9],
            [0, c.mood.light, 0.3],
            [0.45, c.mood.light, 0],
            [1, c.mood.dark, 0.45],
          ),
        );
      });
      // The lines and the basket hang below the bag, so they are drawn outside the clip that would
      // cut them away.
      c.line('M-18 108L-12 134M18 108L12 134', c.mood.dark, 1.5);
      c.path('M-14 134h28l-3 22h-22Z', c.mood.dark);
    });
  const first = c.random.between(0, 3);
  // The small balloons come first, so the large one covers them where they meet. Adding each moves
  // the pair of paints on by one, and the fifth repeats the first.
  for (let each = 0; each < 5; each++)
    balloon(c.random.next() * c.w, 90 + c.random.next() * 290, 0.12 + c.random.next() * 0.16, first + each);
  balloon(x, 220, 1.12, first);
}
