import * as K from "./kit.mjs";

const { S, vol, mix, person, cast } = K;

/** Head and shoulders without a background, to stand on any colour. */
function draw(who, y, pose, look) {
  K.begin();
  const { kid } = who;
  const size = kid ? { sw: 74, hw: 88 } : { sw: 92, hw: 108 };
  const figure = person({
    ...who,
    s: 1.72,
    head: [200, y],
    chest: [198, y + (kid ? 98 : 102)],
    hip: [196, 560],
    turn: 0.32,
    mouth: "open",
    arms: [],
    ...size,
    ...pose,
    ...look,
  });
  return K.doc(400, 400, figure);
}

const seam = (c, kid) =>
  S(
    `M-${kid ? 46 : 60} 190Q-${kid ? 44 : 58} 110-${kid ? 50 : 64} 74M${kid ? 46 : 60} 190Q${kid ? 44 : 58} 110 ${kid ? 50 : 64} 74`,
    mix(c, "#2c1578", 0.35),
    4,
    'opacity=".32"',
  );

const strap = (side) =>
  vol(
    `M${side * 42} 12Q${side * 56} 60 ${side * 50} 200H${side * 74}Q${side * 78} 60 ${side * 62} 16Z`,
    "#ffc247",
    { s: 4 },
  );

export const teacher = draw(cast.marta, 192, { tilt: 3 }, { wear: () => seam("#6a5cf2") });
export const student = draw(
  cast.antoni,
  200,
  { tilt: -3 },
  { wear: () => seam("#22b3a6", true), over: () => K.hood("#22b3a6") + strap(-1) + strap(1) },
);
export const parent = draw(cast.mama, 188, { tilt: -4, left: 1 }, { wear: () => seam("#f07a68") });
export const director = draw(
  cast.director,
  186,
  { tilt: 0, left: 1 },
  { wear: () => seam("#1f8f93") },
);
