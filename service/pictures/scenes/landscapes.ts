/*
 * Paints landscapes on the given canvas, from far to near: sky and light first, then layers that
 * darken towards the viewer, and small details or a figure last. Each scene picks one `x` as a
 * share of the width and arranges its light, gaps and figures around it, so that it fits narrow
 * and wide pictures. Heights are fixed numbers, as pictures are 600 high. Random choices come from
 * `c.random`, so the order of its calls is part of how a picture looks.
 */
import {type Canvas, r} from '../canvas';
import {mix} from '../moods';
import {
  atDepth,
  birds,
  glitter,
  ground,
  heightAt,
  hills,
  outline,
  person,
  pine,
  ridge,
  sky,
  sun,
} from './pieces';

export function mountains(c: Canvas): void {
  // Between 0.3 and 0.7 of the width. The sun, the clearing in the trees and the person share it,
  // which sets the person before the light.
  const x = c.w * (0.3 + c.random.next() * 0.4);
  sky(c, x, 190);
  sun(c, x, 200, 46 + c.random.next() * 40);
  for (let layer = 0; layer < 5; layer++) {
    // Ends at 4 / 4.4 = 0.91, short of 1.
    const depth = layer / 4.4;
    const points = ridge(c, 330 + layer * 48, 210 - layer * 26, 0.58);
    const near = atDepth(c, depth ** 1.1);
    // The haze at the foot of a ridge shrinks from 0.55 for the farthest to 0.05 for the nearest.
    c.path(ground(c, points), c.linear([0, near], [0.5, mix(near, c.mood.haze, 0.55 * (1 - depth))]));
    // A lit edge on the three farthest ridges, at 0.28, 0.2 and 0.12. A fourth would be down to
    // 0.04.
    if (layer < 3) c.line(outline(points), c.mood.light, 1, 0.28 - layer * 0.08);
  }
  const slope = hills(c, 520, 60, 900);
  c.path(ground(c, slope), c.mood.dark);
  // One try for every 26 units of width: 1040 gives 40.
  const trees = Array.from({length: Math.round(c.w / 26)}, () => {
    const at = c.random.next() * c.w;
    const away = Math.abs(at - x) / c.w;
    // No tree within 12% of the width from the person. Beyond that the possible height grows with
    // the distance, so the trees frame the view.
    return away < 0.12 ? '' : pine(at, heightAt(slope, at) + 4, 20 + away * 110 * c.random.next());
  });
  c.path(trees.join(''), c.mood.dark);
  person(c, x, heightAt(slope, x) + 2, 42, c.mood.dark, 'pack');
  birds(c, x + 60, 150, 5);
}

export function forest(c: Canvas): void {
  const x = c.w * (0.35 + c.random.next() * 0.3);
  c.band(
    0,
    c.h,
    [0, c.mood.sky[0]],
    [0.5, c.mood.haze],
    [0.72, mix(c.mood.haze, c.mood.light, 0.4)],
    [1, c.mood.dark],
  );
  c.glow(x, 370, 330, c.mood.light, 0.9);
  for (let layer = 0; layer < 5; layer++) {
    const depth = (layer + 0.6) / 5;
    const fill = atDepth(c, depth ** 0.9);
    // Trunks thicken from 5 in the farthest layer to about 52 in the nearest.
    const width = 5 + layer ** 1.7 * 4.5;
    let d = '';
    // The step is never zero, so the loop ends. It runs from 17 to 51 in the farthest layer and
    // from 65 to 195 in the nearest.
    for (
      let at = -10 + c.random.next() * 30;
      at < c.w + 20;
      at += (34 + layer * 24) * (0.5 + c.random.next())
    ) {
      // From the third layer on, a gap stays open around the light and the person: 78 to each
      // side, then 102 and 126.
      if (layer > 1 && Math.abs(at - x) < 30 + layer * 24) continue;
      const lean = (c.random.next() - 0.5) * 22;
      const wide = width * (0.7 + c.random.next() * 0.6);
      const foot = 420 + layer * 38;
      d += `M${r(at + lean)} -5L${r(at + lean + wide * 0.6)} -5L${r(at + wide)} ${r(foot - 30)}L${r(at + wide * 1.7)} ${foot}L${r(at - wide * 0.7)} ${foot}L${r(at)} ${r(foot - 30)}Z`;
      for (let branch = 0; branch < 3; branch++) {
        const y = 30 + c.random.next() * 250;
        const way = c.random.chance(0.5) ? 1 : -1;
        const long = (18 + layer * 10) * (0.6 + c.random.next());
        // The branch has to start on the leaning trunk, whose shift is full at the top and gone at
        // the foot.
        const from = at + lean * (1 - y / foot) + wide * 0.4;
        d += `M${r(from)} ${r(y)}L${r(from + way * long)} ${r(y - long * 0.55)}L${r(from)} ${r(y + wide * 0.35)}Z`;
      }
    }
    c.path(d, fill);
    c.path(ground(c, hills(c, 432 + layer * 34, 22, 300)), c.fade(fill, c.mood.dark));
    // Mist over the three far layers only, painted before the next layer so that they fade behind
    // it.
    if (layer < 3) c.mist(430 + layer * 30, 150, mix(c.mood.haze, c.mood.light, 0.3), 0.5);
  }
  person(c, x, 478, 76, c.mood.dark, c.random.pick(['coat', 'dress']));
}

export function sea(c: Canvas): void {
  const x = c.w * (0.32 + c.random.next() * 0.36);
  const horizon = 352;
  sky(c, x, horizon - 30);
  clouds(c, horizon);
  // The centre lies 34 above the horizon. If 58 is its radius, the sun reaches 24 below it, and
  // the water painted next hides that part.
  sun(c, x, horizon - 34, 58);
  const [top, middle, low] = c.mood.sky;
  c.band(horizon, c.h - horizon, [0, mix(low, middle, 0.35)], [0.3, middle], [1, mix(top, c.mood.dark, 0.6)]);
  glitter(c, x, horizon, 130, c.mood.light);
  // The lighthouse stands on the side away from the sun, the boat just right of the sun's
  // reflection.
  if (c.random.chance(0.5)) lighthouse(c, x > c.w / 2 ? c.w * 0.16 : c.w * 0.84, horizon + 26);
  else boat(c, x + 34, horizon + 26);
  birds(c, c.w - x, 180, 6);
}

function clouds(c: Canvas, horizon: number): void {
  for (let each = 0; each < 8; each++) {
    // From 60 down to 50 above the horizon, so that clouds keep clear of it.
    const y = 60 + c.random.next() * (horizon - 110);
    const wide = 90 + c.random.next() * 190;
    const x = c.random.next() * c.w;
    // Clouds get thicker towards the horizon, from about 6 to 9.
    const thin = 5 + (y / horizon) * 5;
    const fill = c.linear([0, c.mood.light, 0.4], [1, c.mood.haze, 0.05]);
    c.path(
      `M${r(x - wide)} ${r(y)}C${r(x - wide / 2)} ${r(y - thin)} ${r(x - wide / 4)} ${r(y - thin * 3)} ${r(x)} ${r(y - thin * 2)}S${r(x + wide * 0.7)} ${r(y - thin)} ${r(x + wide)} ${r(y)}Z`,
      fill,
      0.7,
    );
  }
}

function lighthouse(c: Canvas, x: number, foot: number): void {
  // The beam points to the wider side of the picture. The gradient below turns with it, so that
  // the bright end stays at the lamp.
  const way = x < c.w / 2 ? 1 : -1;
  const beam = c.along(way > 0 ? [0, 0, 1, 0] : [1, 0, 0, 0], [0, c.mood.light, 0.75], [1, c.mood.light, 0]);
  c.path(
    `M${r(x)} ${foot - 171}L${r(x + way * 460)} ${foot - 250}L${r(x + way * 460)} ${foot - 130}Z`,
    beam,
    0.7,
  );
  c.glow(x, foot - 170, 46, c.mood.light);
  c.path(
    `M${r(x - 14)} ${foot}L${r(x - 9)} ${foot - 160}L${r(x + 9)} ${foot - 160}L${r(x + 14)} ${foot}ZM${r(x - 12)} ${foot - 160}h24v-5h-24ZM${r(x - 8)} ${foot - 178}L${r(x)} ${foot - 190}L${r(x + 8)} ${foot - 178}Z`,
    c.mood.dark,
  );
  c.rect(x - 5, foot - 178, 10, 13, c.mood.light);
  // `at % 7 === 0` holds for the first and the last of the eight points, which lie 34 down; those
  // between vary by up to 12.
  const rock = [-120, -80, -46, -20, 16, 44, 84, 124].map(
    (dx, at) => [x + dx, foot + (at % 7 === 0 ? 34 : c.random.next() * 12)] as const,
  );
  c.path(`${outline(rock)}L${r(x + 150)} ${foot + 46}L${r(x - 150)} ${foot + 46}Z`, c.mood.dark);
}

/**
 * `x` is the mast and `y` the waterline: the hull reaches from 6 above it to 8 below.
 */
function boat(c: Canvas, x: number, y: number): void {
  c.path(
    `M${r(x)} ${y - 84}C${r(x + 30)} ${y - 50} ${r(x + 36)} ${y - 24} ${r(x + 34)} ${y - 10}L${r(x)} ${y - 10}ZM${r(x - 4)} ${y - 72}C${r(x - 16)} ${y - 40} ${r(x - 24)} ${y - 22} ${r(x - 28)} ${y - 10}L${r(x - 4)} ${y - 10}ZM${r(x - 36)} ${y - 6}L${r(x + 42)} ${y - 6}L${r(x + 30)} ${y + 8}L${r(x - 24)} ${y + 8}Z`,
    c.mood.dark,
  );
}

export function dunes(c: Canvas): void {
  const x = c.w * (0.28 + c.random.next() * 0.44);
  sky(c, x, 170);
  sun(c, x, 172, 70);
  if (c.random.chance(0.4)) c.disc(x + 96, 120, 20, c.mood.light, 0.85);
  c.path(ground(c, ridge(c, 350, 70, 0.4)), mix(c.mood.haze, c.mood.sky[1], 0.4), 0.7);
  // A placeholder until the third dune sets it; the loop always gets that far.
  let crest = {x, y: 0};
  for (let layer = 0; layer < 4; layer++) {
    const y = 352 + layer * 58;
    const top = c.w * (0.2 + c.random.next() * 0.6);
    const lit = mix(mix(c.mood.sky[2], c.mood.haze, 0.5), c.mood.dark, layer * 0.2);
    const shade = mix(mix(c.mood.haze, c.mood.dark, 0.42), c.mood.dark, layer * 0.24);
    const rise = 46 + layer * 10;
    // The lit side up to the top of the dune. The curve down the right side occurs in both paths
    // below and must stay the same in both, or shade and dune come apart.
    const crestLine = `M-20 ${y + 30}C${r(top * 0.5)} ${y + 24} ${r(top * 0.75)} ${y - rise} ${r(top)} ${y - rise}`;
    c.path(
      `${crestLine}C${r(top + c.w * 0.2)} ${y - rise + 20} ${r(top + c.w * 0.3)} ${y + 30} ${c.w + 20} ${y + 16}L${c.w + 20} 620L-20 620Z`,
      c.fade(lit, mix(lit, c.mood.dark, 0.5)),
    );
    c.path(
      `M${r(top)} ${y - rise}C${r(top + c.w * 0.2)} ${y - rise + 20} ${r(top + c.w * 0.3)} ${y + 30} ${c.w + 20} ${y + 16}L${c.w + 20} 620L${r(top - 60)} 620C${r(top + 50)} ${y + 120} ${r(top - 46)} ${y + 30} ${r(top)} ${y - rise}Z`,
      c.fade(shade, mix(shade, c.mood.dark, 0.6)),
    );
    // For this layer y is 468 and the rise 66, so the crest lies at 402.
    if (layer === 2) crest = {x: top, y: y - rise};
  }
  person(c, crest.x, crest.y + 3, 58, c.mood.dark, 'coat');
}

/** A tree on a hill. */
export function hill(c: Canvas): void {
  // The tree stands here and the sun at the mirrored place, so that the tree doesn't hide it.
  const x = c.w * (0.36 + c.random.next() * 0.28);
  sky(c, c.w - x, 300);
  clouds(c, 330);
  sun(c, c.w - x, 300, 44);
  for (let layer = 0; layer < 3; layer++) {
    const fill = atDepth(c, 0.15 + layer * 0.2);
    c.path(ground(c, hills(c, 400 + layer * 28, 70, 600)), c.fade(fill, c.mood.dark));
  }
  const top = 400;
  // The curve peaks exactly at `x`, where the tree's foot reaches 6 into the ground.
  c.path(
    `M-20 560C${r(x * 0.5)} 520 ${r(x * 0.7)} ${top} ${r(x)} ${top}S${r(x + (c.w - x) * 0.6)} 500 ${c.w + 20} 540L${c.w + 20} 620L-20 620Z`,
    c.linear([0, mix(c.mood.dark, c.mood.haze, 0.22)], [0.5, c.mood.dark]),
  );
  c.path(
    `M${r(x - 8)} ${top + 6}C${r(x - 3)} ${top - 50} ${r(x - 6)} ${top - 70} ${r(x - 30)} ${top - 104}L${r(x - 25)} ${top - 108}L${r(x - 2)} ${top - 78}L${r(x + 4)} ${top - 120}L${r(x + 9)} ${top - 120}L${r(x + 6)} ${top - 76}L${r(x + 34)} ${top - 100}L${r(x + 37)} ${top - 95}C${r(x + 10)} ${top - 66} ${r(x + 7)} ${top - 40} ${r(x + 12)} ${top + 6}Z`,
    c.mood.dark,
  );
  // Leaves in three rounds, so that the lit ones lie on top.
  const side = x < c.w / 2 ? 1 : -1;
  // Each round has fewer, smaller and brighter leaves than the one before, and drifts further
  // towards the sun and upwards.
  for (const [count, lit, drift] of [
    [70, 0, 0],
    [46, 0.28, 12],
    [34, 0.6, 24],
  ] as const) {
    const fill = mix(mix(c.mood.dark, c.mood.haze, lit * 1.3), c.mood.accent, lit * 0.8);
    let leaves = '';
    for (let each = 0; each < count; each++) {
      const angle = c.random.next() * Math.PI * 2;
      // The square root spreads leaves evenly over the crown; without it they would crowd in the
      // middle. The brightest round keeps to 0.7 of the radius.
      const far = Math.sqrt(c.random.next()) * (1 - lit * 0.5);
      const size = r(5 + c.random.next() * 10 * (1 - lit * 0.6));
      const lx = r(x + side * drift + Math.cos(angle) * far * 84);
      const ly = r(top - 140 - drift * 0.7 + Math.sin(angle) * far * 52 * (1 - lit * 0.2));
      leaves += `M${r(lx - size)} ${ly}a${size} ${size} 0 1 1 ${r(size * 2)} 0a${size} ${size} 0 1 1 ${r(-size * 2)} 0Z`;
    }
    c.path(leaves, fill);
  }
  c.line(
    `M${r(x + 44)} ${top - 110}L${r(x + 44)} ${top - 24}M${r(x + 58)} ${top - 108}L${r(x + 58)} ${top - 24}M${r(x + 40)} ${top - 24}h22`,
    c.mood.dark,
    1.6,
  );
  person(c, x - 32, top + 10, 46, c.mood.dark, 'dress');
}

export function road(c: Canvas): void {
  const x = c.w * (0.44 + c.random.next() * 0.12);
  const horizon = 336;
  sky(c, x, horizon - 16);
  clouds(c, horizon);
  sun(c, x, horizon - 18, 52);
  c.path(ground(c, ridge(c, horizon + 6, 52)), atDepth(c, 0.3));
  c.band(horizon, c.h - horizon, [0, atDepth(c, 0.35)], [0.5, c.mood.dark]);
  // The road is 6 wide at the horizon and 380 at the lower edge, which gives the depth.
  c.path(
    `M${r(x - 3)} ${horizon}L${r(x + 3)} ${horizon}L${r(x + 190)} 600L${r(x - 190)} 600Z`,
    c.linear(
      [0, mix(c.mood.haze, c.mood.light, 0.5)],
      [0.25, atDepth(c, 0.6)],
      [1, mix(c.mood.dark, c.mood.haze, 0.12)],
    ),
  );
  let marks = '';
  // `near` is 0 at the horizon and 1 at the lower edge, 264 below. Growing by a factor makes marks
  // and gaps longer towards the viewer. It must start above 0, or it would never grow.
  for (let near = 0.03; near < 1; near *= 1.62) {
    const [y, next] = [horizon + near * 264, horizon + near * 1.28 * 264];
    marks += `M${r(x - near * 5)} ${r(y)}L${r(x + near * 5)} ${r(y)}L${r(x + near * 6.4)} ${r(next)}L${r(x - near * 6.4)} ${r(next)}Z`;
  }
  c.path(marks, c.mood.light, 0.75);
  let wires = '';
  let before: {x: number; y: number; arm: number} | undefined;
  // Poles use the same kind of growth but run past 1, so that the wires lead on towards the
  // viewer.
  for (let near = 0.06; near < 2.2; near *= 1.75) {
    const [px, foot, tall] = [x + 26 + near * 330, horizon + near * 150, near * 420];
    const [y, arm] = [foot - tall * 0.92, tall * 0.1];
    c.line(
      `M${r(px)} ${r(foot)}V${r(foot - tall)}M${r(px - arm)} ${r(y)}h${r(arm * 2)}M${r(px - arm * 0.7)} ${r(y + arm * 0.8)}h${r(arm * 1.4)}`,
      c.mood.dark,
      0.8 + near * 5,
    );
    // The first pole has none before it and gets no wire. Later ones get two, one for each end of
    // the arm.
    for (const side of before ? [-1, 1] : []) {
      const [from, to] = [(before?.x ?? 0) + side * (before?.arm ?? 0), px + side * arm];
      // The control point lies one arm's length below the middle, which makes the wire sag, more
      // so for near poles.
      wires += `M${r(from)} ${r(before?.y ?? 0)}Q${r((from + to) / 2)} ${r(((before?.y ?? 0) + y) / 2 + arm)} ${r(to)} ${r(y)}`;
    }
    // Only after the wires are drawn, as they need the previous pole.
    before = {x: px, y, arm};
  }
  c.line(wires, c.mood.dark, 0.9, 0.7);
  const y = 452;
  // The glow goes under the car and the two small lamps over it, so the lamps stay sharp.
  c.glow(x - 58, y - 6, 26, c.mood.accent, 0.9);
  c.glow(x - 24, y - 6, 26, c.mood.accent, 0.9);
  c.path(`M${r(x - 68)} ${y + 8}v-18l6 -4l6 -15h32l6 15l5 4v18h-8v5h-8v-5h-22v5h-9v-5Z`, '#08070a');
  c.rect(x - 65, y - 8, 9, 4, c.mood.accent);
  c.rect(x - 27, y - 8, 9, 4, c.mood.accent);
}
