/*
 * Composes whole scenes of cities, buildings and a stage from the shared pieces and its own paths.
 * Each scene takes a canvas, picks or fixes a centre x, and hangs its light, main subject and
 * figures on it. Painting goes from back to front: sky and light first, then distant layers mixed
 * towards haze, then dark foreground and people. Mist between layers separates them, so moving a
 * call changes what covers what. Sizes are mostly fixed numbers, while horizontal spread follows
 * c.w.
 */
import {type Canvas, r} from '../canvas';
import {mix} from '../moods';
import {atDepth, birds, glitter, ground, hills, moon, person, ridge, sky, stars, sun} from './pieces';

export function skyline(c: Canvas): void {
  // The light, its reflection and the figure share this x, which lies between 0.3 and 0.7 of the
  // width.
  const x = c.w * (0.3 + c.random.next() * 0.4);
  sky(c, x, 300);
  stars(c, Math.round(c.w / 8), 200);
  sun(c, x, 236, 74);
  for (let layer = 0; layer < 4; layer++) {
    // The four layers get depths of about 0.11, 0.39, 0.67 and 0.94, so the nearest is almost the
    // plain dark colour.
    const fill = atDepth(c, (layer + 0.4) / 3.6);
    const foot = 480 + layer * 14;
    let walls = '';
    let lamps = '';
    // The loop has no step of its own: the body moves at on by the width of the building, at least
    // 22, plus a small gap.
    for (let at = -20; at < c.w + 10; ) {
      const wide = 22 + layer * 7 + c.random.next() * (18 + layer * 8);
      // Distance from the light as a share of the width. It lowers buildings in front of the
      // light: the factor below is 0.62 at x itself and 1.07 half a width away. Back layers also
      // gain 34 per step, up to 102, so they rise above the nearer ones.
      const away = Math.abs(at + wide / 2 - x) / c.w;
      const tall = (90 + c.random.next() * 150) * (0.62 + away * 0.9) + (3 - layer) * 34;
      const top = foot - tall;
      // The walls reach 20 below foot, while the next layer stands just 14 lower, so no gap opens
      // between them. About a third of the roofs get a sloped cap, whose parts of 0.3, 0.4 and 0.3
      // add up to the full width.
      walls += `M${r(at)} ${foot + 20}V${r(top)}${c.random.chance(0.35) ? `l${r(wide * 0.3)} -12h${r(wide * 0.4)}l${r(wide * 0.3)} 12` : `h${r(wide)}`}V${foot + 20}Z`;
      if (c.random.chance(0.2)) walls += `M${r(at + wide / 2 - 0.8)} ${r(top)}v-34h1.6v34Z`;
      // The grid keeps 12 clear of the roof, 10 of the foot and 5 of the left side, and each spot
      // has a chance of 0.2 to be lit.
      for (let y = top + 12; y < foot - 10; y += 9 + layer * 2) {
        for (let wx = at + 5; wx < at + wide - 5; wx += 7 + layer) {
          if (c.random.chance(0.2))
            lamps += `M${r(wx)} ${r(y)}h${2 + layer * 0.5}v${3 + layer}h-${2 + layer * 0.5}Z`;
        }
      }
      at += wide + c.random.next() * 8;
    }
    c.path(walls, c.fade(fill, mix(fill, c.mood.haze, 0.5 * (1 - layer / 4))));
    c.path(lamps, mix(c.mood.accent, c.mood.light, 0.5), 0.25 + layer * 0.2);
    // Mist follows each layer but the front one, which stays clear.
    if (layer < 3) c.mist(foot - 10, 190, c.mood.haze, 0.45);
  }
  c.band(484, 116, [0, mix(c.mood.dark, c.mood.haze, 0.3)], [0.25, c.mood.dark]);
  // The scene ends in one of two ways: the light glitters on water, or a dark ledge carries a
  // figure. The early return keeps them apart.
  if (c.random.chance(0.5)) {
    glitter(c, x, 488, 110, c.mood.light, 0.7);
    return;
  }
  c.path(`M-10 506H${r(c.w + 10)}V610H-10Z`, c.mood.dark);
  person(c, x, 508, 84, c.mood.dark, 'coat');
}

export function alley(c: Canvas): void {
  const x = c.w * 0.5;
  const horizon = 352;
  c.band(0, c.h, [0, c.mood.dark], [0.5, c.mood.sky[1]], [0.6, c.mood.sky[2]], [1, c.mood.dark]);
  c.glow(x, horizon - 30, 260, c.mood.light, 0.9);
  // Pictures wider than 420 stretch the alley sideways, for example by 2 at 840; narrower ones
  // keep a factor of 1.
  const wide = Math.max(1, c.w / 420);
  for (const way of [-1, 1]) {
    // Counts down from the far end, so that nearer walls cover farther ones. The scale near grows
    // by 1.62 a step: 0.09, 0.146, 0.236, 0.383, 0.62.
    for (let at = 5; at > 0; at--) {
      const near = 0.09 * 1.62 ** (5 - at);
      // The outer edge uses near * 1.62, which is where the next wall begins, plus 0.4, so each
      // wall runs on behind the nearer one and leaves no gap.
      const [inner, outer] = [x + way * near * 330 * wide, x + way * (near * 1.62 + 0.4) * 330 * wide];
      const top = horizon - near * 760 - 60 - c.random.next() * 40;
      const wall = mix(c.mood.sky[1], c.mood.dark, 0.25 + near * 0.95);
      c.path(
        `M${r(inner)} ${r(top + 20)}L${r(outer)} ${r(top - near * 300)}L${r(outer)} 640L${r(inner)} ${r(horizon + near * 130)}Z`,
        wall,
      );
      const tint = c.random.pick([c.mood.accent, c.mood.sky[2], c.mood.light]);
      // The sign hangs a little inside the inner edge, towards the middle of the alley, and its
      // size follows near, from about 40 to 98 high.
      const [sx, sy, tall] = [
        inner - way * near * 12,
        horizon - near * (190 + c.random.next() * 260),
        30 + near * 110,
      ];
      c.glow(sx, sy + tall / 2, tall * 1.15, tint, 0.55);
      c.rect(sx - near * 13 - 2, sy, near * 26 + 4, tall, tint, 0.95);
      // Four dark bars stand for writing. They begin at 0.1, 0.32, 0.54 and 0.76 of the height and
      // are 0.1 thick, so the last ends at 0.86, inside the sign.
      for (let letter = 0; letter < 4; letter++)
        c.rect(
          sx - near * 7 - 1,
          sy + tall * (0.1 + letter * 0.22),
          near * 14 + 2,
          tall * 0.1,
          c.mood.dark,
          0.75,
        );
      // Holds for 5, 3 and 1, so every second sign on a side is reflected.
      if (at % 2) glitter(c, sx, horizon + near * 150, 14 + near * 34, tint, 0.5);
    }
  }
  // The street comes after the walls to cover their lower ends, and before the middle glitter and
  // the figure, which must lie on it.
  c.path(
    `M${r(x - 20)} ${horizon}L${r(x + 20)} ${horizon}L${r(x + 300 * wide)} 610L${r(x - 300 * wide)} 610Z`,
    c.linear([0, c.mood.sky[2], 0.7], [0.4, c.mood.dark, 0.7], [1, c.mood.dark]),
  );
  glitter(c, x, horizon + 20, 70, c.mood.light, 0.8);
  const foot = 470;
  person(c, x, foot, 116, c.mood.dark, 'coat');
  // The umbrella follows the figure so that it covers the top of the head: the head ends at about
  // 354 and the rim lies at 358. Four shallow curves form the lower edge.
  c.path(
    `M${x - 44} ${foot - 112}C${x - 38} ${foot - 150} ${x + 38} ${foot - 150} ${x + 44} ${foot - 112}Q${x + 33} ${foot - 120} ${x + 22} ${foot - 112}Q${x + 11} ${foot - 120} ${x} ${foot - 112}Q${x - 11} ${foot - 120} ${x - 22} ${foot - 112}Q${x - 33} ${foot - 120} ${x - 44} ${foot - 112}Z`,
    mix(c.mood.dark, c.mood.accent, 0.75),
  );
}

/** A house on a hill with some lit windows. */
export function mansion(c: Canvas): void {
  const x = c.w * (0.42 + c.random.next() * 0.16);
  sky(c, x + 50, 210);
  stars(c, Math.round(c.w / 7), 260);
  moon(c, x + 54, 208, 104);
  c.path(ground(c, ridge(c, 440, 90)), atDepth(c, 0.3));
  c.mist(430, 170, c.mood.haze, 0.6);
  const foot = 408;
  c.path(
    `M-20 540C${r(x * 0.5)} 520 ${r(x - 110)} ${foot} ${r(x)} ${foot}S${r(x + (c.w - x) * 0.5)} 510 ${r(c.w + 20)} 530V610H-20Z`,
    c.linear([0, mix(c.mood.dark, c.mood.haze, 0.16)], [0.6, c.mood.dark]),
  );
  const wall = mix(c.mood.dark, c.mood.haze, 0.06);
  // House paths use their own coordinates, with 0 at the base line. That line lies 6 below the
  // crest of the hill, because the ground falls away on both sides.
  const house = (d: string) => c.moved(`translate(${r(x)} ${foot + 6})`, () => c.path(d, wall));
  house(
    'M-78 0V-66L-84 -66L-48 -104L-14 -68V-84L-20 -84L4 -150L28 -84H22V-72L52 -98L86 -62H80V0ZM2 -148h4v-18h-4ZM-60 -92h10v-26h-10ZM60 -82h9v-32h-9Z',
  );
  const lit = c.random.between(0, 5);
  const panes = [
    [-64, -52],
    [-40, -52],
    [-3, -118],
    [-3, -60],
    [38, -56],
    [58, -56],
  ] as const;
  c.moved(`translate(${r(x)} ${foot + 6})`, () => {
    panes.forEach(([px, py], at) => {
      // Two windows are lit, three places apart in the ring of six: a lit of 4 gives windows 4 and
      // 1. The 6 has to match the length of panes.
      const isLit = at === lit || at === (lit + 3) % 6;
      if (isLit) c.glow(px + 5, py + 9, 34, c.mood.accent, 0.7);
      c.path(`M${px} ${py + 18}v-12q5 -9 10 0v12Z`, isLit ? c.mood.accent : c.mood.dark);
    });
    c.path('M-3 0v-20q5 -8 10 0v20Z', c.mood.dark);
  });
  c.path(
    `M${r(x - 2)} ${foot + 6}C${r(x - 30)} 470 ${r(x + 60)} 500 ${r(x - 20)} 610L${r(x + 110)} 610C${r(x + 100)} 500 ${r(x - 10)} 470 ${r(x + 8)} ${foot + 6}Z`,
    c.linear([0, c.mood.accent, 0.35], [1, c.mood.haze, 0.08]),
  );
  // The tree takes the side that has more room, opposite to the house.
  bareTree(c, x < c.w * 0.5 ? c.w * 0.9 : c.w * 0.1, 560, 300);
  birds(c, x - 70, 190, 6);
}

/**
 * Builds a tree by recursion and gathers all branches in one path. Each branch splits into two
 * shorter, thinner ones. With the height of 300 used in mansion, the half width falls from 9.6 to
 * about 0.37 in seven levels, which makes 127 pieces.
 */
function bareTree(c: Canvas, x: number, foot: number, tall: number): void {
  let twigs = '';
  const grow = (fx: number, fy: number, angle: number, long: number, wide: number) => {
    const [tx, ty] = [fx + Math.cos(angle) * long, fy + Math.sin(angle) * long];
    // A vector across the branch, wide long, so wide is half the thickness. The far end narrows to
    // 0.6, close to the 0.58 with which the children start.
    const [nx, ny] = [-Math.sin(angle) * wide, Math.cos(angle) * wide];
    twigs += `M${r(fx - nx)} ${r(fy - ny)}L${r(tx - nx * 0.6)} ${r(ty - ny * 0.6)}L${r(tx + nx * 0.6)} ${r(ty + ny * 0.6)}L${r(fx + nx)} ${r(fy + ny)}Z`;
    // The test comes after the piece is added, so the thinnest twigs are still drawn. It also ends
    // the recursion.
    if (wide < 0.5) return;
    for (const way of [-1, 1])
      grow(
        tx,
        ty,
        angle + way * (0.25 + c.random.next() * 0.5),
        long * (0.66 + c.random.next() * 0.16),
        wide * 0.58,
      );
  };
  // Minus a quarter turn points up, because y grows downwards. The small lean goes towards the
  // middle of the picture from either side.
  grow(x, foot, -Math.PI / 2 + (x < c.w / 2 ? 0.14 : -0.14), tall * 0.3, tall * 0.032);
  c.path(twigs, c.mood.dark);
}

export function castle(c: Canvas): void {
  const x = c.w * (0.36 + c.random.next() * 0.28);
  // The light mirrors the castle about the middle: with x at 0.4 of the width it stands at 0.6.
  // They meet when x is near the centre.
  sky(c, c.w - x, 180);
  sun(c, c.w - x, 170, 48);
  for (let layer = 0; layer < 3; layer++) {
    const fill = atDepth(c, 0.05 + layer * 0.2);
    c.path(
      ground(c, ridge(c, 400 + layer * 50, 150 - layer * 20)),
      c.linear([0, fill], [0.5, mix(fill, c.mood.haze, 0.6)]),
    );
    c.mist(430 + layer * 40, 150, mix(c.mood.haze, c.mood.light, 0.3), 0.4);
  }
  const wall = mix(c.mood.dark, c.mood.haze, 0.2);
  let towers = '';
  let roofs = '';
  let panes = '';
  // Each entry is the offset from x, the width and the height before a change of up to 15 percent.
  // The offsets keep the towers between -70 and 75, on the flat top of the rock.
  for (const [dx, wide, tall] of [
    [-62, 16, 70],
    [-42, 22, 118],
    [-16, 18, 96],
    [0, 28, 176],
    [26, 18, 132],
    [46, 24, 88],
    [68, 14, 60],
  ] as const) {
    const top = 372 - tall * (0.85 + c.random.next() * 0.3);
    // Towers run down to 410, but the rock painted later has its top at 384 and hides their lower
    // ends.
    towers += `M${r(x + dx - wide / 2)} 410V${r(top)}h${wide}V410Z`;
    roofs += `M${r(x + dx - wide / 2 - 3)} ${r(top)}L${r(x + dx)} ${r(top - wide * 2)}L${r(x + dx + wide / 2 + 3)} ${r(top)}Z`;
    for (let y = top + 14; y < 360; y += 26)
      if (c.random.chance(0.5)) panes += `M${r(x + dx - 1.5)} ${r(y)}h3v7h-3Z`;
  }
  c.path(towers, c.fade(wall, c.mood.dark));
  c.path(roofs, c.mood.dark);
  c.path(panes, c.mood.accent);
  // Offsets and heights are paired by position, so both lists need the same length. The two
  // entries of 384 form the flat top from -70 to 84.
  const rock = [-170, -120, -96, -70, 84, 104, 130, 176].map(
    (dx, at) => `${r(x + dx)} ${r([610, 520, 440, 384, 384, 450, 530, 610][at] ?? 0)}`,
  );
  c.path(`M${rock.join('L')}Z`, c.linear([0, wall], [0.7, c.mood.dark]));
  c.path(ground(c, ridge(c, 566, 50)), c.mood.dark);
  birds(c, x + 90, 190, 7);
}

export function houses(c: Canvas): void {
  const x = c.w * (0.3 + c.random.next() * 0.4);
  sky(c, x, 170);
  sun(c, x, 170, 62);
  const paints = [
    c.mood.sky[0],
    c.mood.accent,
    c.mood.haze,
    c.mood.sky[1],
    mix(c.mood.accent, c.mood.dark, 0.4),
    c.mood.light,
  ];
  c.path(ground(c, hills(c, 380, 60, 500)), mix(c.mood.haze, c.mood.sky[0], 0.35));
  for (let row = 0; row < 2; row++) {
    const foot = 430 + row * 62;
    // The count starts at row, which shifts the paints of the front row against the back one. The
    // body moves at on by the exact width, so houses touch.
    for (let at = -20 - row * 26, count = row; at < c.w + 10; count++) {
      const wide = 52 + c.random.next() * 26 + row * 12;
      const tall = 82 + c.random.next() * 70 + row * 6;
      // Each house moves two entries on and the random 0 or 1 chooses within that pair, so
      // neighbours take different entries: 0 or 1, then 2 or 3. The back row is also mixed with
      // haze.
      const paint = mix(
        paints[(count * 2 + c.random.between(0, 1)) % paints.length] ?? c.mood.accent,
        c.mood.haze,
        row ? 0 : 0.42,
      );
      const roof = mix(paint, c.mood.dark, 0.55);
      // The extra 90 takes the front walls down to 582, below the street edge at 522. The back
      // walls end at 520, behind the front row.
      c.rect(at, foot - tall, wide, tall + 90, c.fade(paint, mix(paint, c.mood.dark, 0.35)));
      c.rect(at + wide * 0.8, foot - tall, wide * 0.2, tall + 90, c.mood.dark, 0.12);
      c.path(
        `M${r(at - 3)} ${r(foot - tall)}L${r(at + wide / 2)} ${r(foot - tall - 30 - c.random.next() * 16)}L${r(at + wide + 3)} ${r(foot - tall)}Z`,
        roof,
      );
      let panes = '';
      for (let y = foot - tall + 14; y < foot - 20; y += 30) {
        for (const wx of [0.2, 0.58])
          panes += `M${r(at + wide * wx)} ${r(y)}h${r(wide * 0.2)}v16h-${r(wide * 0.2)}Z`;
      }
      // One draw decides for the whole house, so its windows are all lit or all dark.
      c.path(panes, c.random.chance(0.5) ? c.mood.light : mix(c.mood.dark, c.mood.sky[0], 0.3), 0.85);
      at += wide;
    }
    if (!row) c.mist(430, 110, c.mood.light, 0.35);
  }
  c.rect(0, 522, c.w, 90, c.fade(mix(c.mood.dark, c.mood.haze, 0.25), c.mood.dark));
  person(c, x - 24, 540, 62, c.mood.dark, 'dress');
  person(c, x + 14, 540, 68, c.mood.dark, 'coat');
}

/** Somebody in an open door with light behind. */
export function doorway(c: Canvas): void {
  const x = c.w * (0.42 + c.random.next() * 0.16);
  const floor = 396;
  c.band(0, c.h, [0, c.mood.dark], [0.6, mix(c.mood.dark, c.mood.sky[1], 0.55)], [1, c.mood.dark]);
  c.glow(x, 270, 360, c.mood.sky[2], 0.7);
  const light = c.fade(mix(c.mood.light, c.mood.sky[2], 0.35), c.mood.light);
  c.rect(x - 56, 146, 112, floor - 146, light);
  c.path(
    `M${r(x - 56)} ${floor}h112L${r(x + 230)} 610H${r(x - 230)}Z`,
    c.linear([0, c.mood.light, 0.95], [0.35, c.mood.sky[2], 0.6], [1, c.mood.sky[1], 0.05]),
  );
  // The shadow starts 2 above the feet of the figure, which is drawn last and hides the join.
  c.path(
    `M${r(x - 10)} ${floor + 10}h20L${r(x + 60)} 610H${r(x - 60)}Z`,
    c.linear([0, c.mood.dark], [1, c.mood.dark, 0.15]),
  );
  // The open door is hinged at x + 56. Its free edge reaches 28 higher and 34 lower, so it seems
  // to swing towards the viewer.
  c.path(
    `M${r(x + 56)} 146L${r(x + 112)} 118V${floor + 34}L${r(x + 56)} ${floor}Z`,
    c.along([0, 0, 1, 0], [0, mix(c.mood.dark, c.mood.sky[2], 0.5)], [1, c.mood.dark]),
  );
  // The floor line leaves out the stretch from x - 56 to x + 112, where the doorway and the door
  // are.
  c.line(`M-10 ${floor}H${r(x - 56)}M${r(x + 112)} ${floor}H${r(c.w + 10)}`, c.mood.sky[2], 1, 0.25);
  person(c, x, floor + 12, 190, c.mood.dark, c.random.pick(['coat', 'dress']));
}

export function stage(c: Canvas): void {
  const x = c.w * 0.5;
  c.band(0, c.h, [0, c.mood.dark], [0.55, c.mood.sky[0]], [0.8, c.mood.sky[1]], [1, c.mood.dark]);
  const lamps = [c.mood.accent, c.mood.sky[2], c.mood.light, c.mood.sky[2], c.mood.accent];
  lamps.forEach((tint, at) => {
    const from = x + (at - 2) * c.w * 0.2;
    // The beams cross: the leftmost lamp aims 52 to the right of the middle and the rightmost 52
    // to the left, each up to 30 off.
    const to = x + (2 - at) * 26 + (c.random.next() - 0.5) * 60;
    c.path(
      `M${r(from - 7)} -10h14L${r(to + 92)} 470H${r(to - 92)}Z`,
      c.linear([0, tint, 0.85], [0.6, tint, 0.25], [1, tint, 0.05]),
    );
    c.glow(from, 0, 60, tint);
  });
  c.glow(x, 420, 190, c.mood.light, 0.55);
  c.add(`<ellipse cx="${r(x)}" cy="462" rx="150" ry="17" fill="${c.mood.light}" opacity=".75"/>`);
  person(c, x, 464, 178, c.mood.dark, c.random.pick(['coat', 'dress']));
  // The pole bends 12 to the left at the top and ends at x + 18, where the disc below sits as its
  // head.
  c.line(`M${r(x + 30)} 464V330l-12 -14M${r(x + 18)} 464h24`, c.mood.dark, 2.6);
  c.disc(x + 17, 314, 5.5, c.mood.dark);
  let crowd = '';
  for (let row = 0; row < 2; row++) {
    for (let at = -10; at < c.w + 20; at += 27 + row * 9) {
      const y = 540 + row * 34 + c.random.next() * 14;
      const size = 12 + row * 4;
      // A head on shoulders, four sizes wide at the bottom. In the first row that is 48 at a
      // spacing of 27, so neighbours merge into one dark mass.
      crowd += `M${r(at - size)} ${r(y)}a${size} ${size * 1.15} 0 0 1 ${size * 2} 0v14q${size} 6 ${size} 60h-${size * 4}q0 -54 ${size} -60Z`;
      if (c.random.chance(0.22)) crowd += `M${r(at + size)} ${r(y + 20)}l6 -52h7l2 58Z`;
    }
  }
  c.path(crowd, c.mood.dark);
}
