import { channels } from '#/components/theme/contrast';
import { Env } from '#/core/config';

const constant = (k: number | number[]) => ({ a: 0, k });
function lottieColour(colour: string) {
  const [red, green, blue] = channels(colour);
  return constant([red / 255, green / 255, blue / 255, 1]);
}
/** A Lottie property with linear keyframes. */
const keyframes = (...keys: [frame: number, value: number[]][]) => ({
  a: 1,
  k: keys.map(([t, s]) => ({ t, s, i: { x: [1], y: [1] }, o: { x: [0], y: [0] } })),
});
const unmoved = { p: constant([0, 0]), a: constant([0, 0]), s: constant([100, 100]), r: constant(0), o: constant(100) };

/** Bézier handle length at which four curves approximate a circle. */
const bend = 0.5523;
const circle = (r: number) => ({
  c: true,
  v: [
    [0, -r],
    [r, 0],
    [0, r],
    [-r, 0],
  ],
  i: [
    [-r * bend, 0],
    [0, -r * bend],
    [r * bend, 0],
    [0, r * bend],
  ],
  o: [
    [r * bend, 0],
    [0, r * bend],
    [-r * bend, 0],
    [0, -r * bend],
  ],
});
const composition = (of: { w: number; h: number; fr: number; ip: number; op: number; nm: string }) => ({
  v: '5.1.3',
  ddd: 0,
  markers: [],
  ...of,
});

type Balls = { colour: string; rate?: number; end?: number };

/** A row of balls that travel from left to right, growing and shrinking on their way. */
function ballAnimation({ colour, rate = 29.97, end = 48 }: Balls) {
  const ball = {
    ty: 4,
    nm: 'Shape Layer 1',
    ddd: 0,
    ind: 1,
    ip: 0,
    op: 60,
    st: 0,
    ks: {
      ...unmoved,
      p: keyframes([0, [34, 84]], [60, [266, 84]]),
      s: keyframes([0, [0, 0]], [30, [100, 100]], [60, [0, 0]]),
    },
    shapes: [
      {
        ty: 'gr',
        nm: 'Ellipse 1',
        it: [
          { ty: 'sh', nm: 'Path 1', ks: constant(circle(32.75) as never) },
          { ty: 'fl', nm: 'Fill 1', c: lottieColour(colour), o: constant(100), r: 1 },
          { ty: 'tr', nm: 'Transform', ...unmoved },
        ],
      },
    ],
  };
  const layers = [36, 18, -18, 0].map((st, index) => ({
    ty: 0,
    nm: 'Balls',
    refId: 'comp_5',
    ddd: 0,
    ind: index + 1,
    w: 300,
    h: 169,
    st,
    ip: st,
    op: st + 900,
    ks: { ...unmoved, p: constant([150, 84.5]), a: constant([150, 84.5]) },
  }));
  return {
    ...composition({ w: 300, h: 169, fr: rate, ip: 30, op: end, nm: 'Final Loop' }),
    assets: [{ id: 'comp_5', layers: [ball] }],
    layers,
  };
}

/** One layer of shapes around the centre of a 300 × 300 canvas. */
const centredShapes = (nm: string, frames: number, shapes: object[], transform?: object) => ({
  ...composition({ w: 300, h: 300, fr: 30, ip: 0, op: frames, nm }),
  assets: [],
  layers: [
    {
      ty: 4,
      nm: 'Shape Layer 1',
      ddd: 0,
      ind: 1,
      ip: 0,
      op: frames,
      st: 0,
      ks: { ...unmoved, p: constant([150, 150]), ...transform },
      shapes,
    },
  ],
});

/** A spinning arc. */
export function loadingAnimation(colour: string, radius = 54) {
  const arc = [
    { ty: 'sh', ks: constant(circle(radius) as never) },
    { ty: 'tm', s: constant(0), e: constant(70), o: constant(0), m: 1 },
    { ty: 'st', c: lottieColour(colour), o: constant(100), w: constant(9), lc: 2, lj: 2 },
    { ty: 'tr', ...unmoved },
  ];
  return centredShapes('Loading', 36, [{ ty: 'gr', it: arc }], { r: keyframes([0, [0]], [36, [360]]) });
}

/** Rings that spread from a disc and fade. The first frame also works as a still. */
export function searchAnimation(colour: string) {
  const period = 45;
  const disc = (fillOpacity: number, transform: object) => ({
    ty: 'gr',
    it: [
      { ty: 'sh', ks: constant(circle(146) as never) },
      // The outline keeps a ring visible where the colour is close to the background's.
      { ty: 'st', c: lottieColour(colour), o: constant(100), w: constant(8), lc: 2, lj: 2 },
      { ty: 'fl', c: lottieColour(colour), o: constant(fillOpacity), r: 1 },
      { ty: 'tr', ...unmoved, ...transform },
    ],
  });
  // Each ring ends where the next one starts, so the loop has no seam.
  const stops = [
    [30, 100],
    [53, 100],
    [76, 75],
    [100, 0],
  ];
  const rings = stops.slice(1).map(([size, opacity], index) => {
    const [fromSize, fromOpacity] = stops[index];
    return disc(45, {
      s: keyframes([0, [fromSize, fromSize]], [period, [size, size]]),
      o: keyframes([0, [fromOpacity]], [period, [opacity]]),
    });
  });
  return centredShapes('Search', period, [disc(100, { s: constant([30, 30]) }), ...rings]);
}

const common: Balls = { colour: '#102E47' };
const balls: Record<Env, Balls> = {
  [Env.VARNIK]: common,
  [Env.WENLO]: common,
  [Env.AMBREVIK]: common,
  [Env.KETORIN]: common,
  [Env.OLSVANE]: common,
  [Env.USTREL]: common,
  [Env.DRENFAL]: { colour: '#003057' },
  [Env.PELMORA]: { colour: '#0D1F50' },
  [Env.QV]: { colour: '#0D1F50' },
  [Env.BROSTAL]: { colour: '#101820' },
  [Env.SUVREL]: { colour: '#2885BB' },
  [Env.ZIBB]: { colour: '#FA4C06', rate: 30 },
  [Env.GROVANT]: { colour: '#8D1626', rate: 30, end: 60 },
  [Env.HIVERD]: { colour: '#89C8FF' },
};
export const gatewayPendingAnimation = (edition: Env) => ballAnimation(balls[edition]);
