import { channels } from '#/components/theme/contrast';

const still = (k: unknown) => ({ a: 0, k });
const at = (point: number[]) => ({ p: still(point), a: still([0, 0, 0]), s: still([100, 100, 100]), o: still(100) });

/** A film of two seconds: an arc that runs round on a ring. */
export function turningRing(colour: string) {
  const [red, green, blue] = channels(colour);
  const ink = still([red / 255, green / 255, blue / 255, 1]);
  const ring = (name: string, opacity: number, length: number) => ({
    ty: 'gr',
    nm: name,
    it: [
      { ty: 'el', p: still([0, 0]), s: still([88, 88]) },
      { ty: 'tm', s: still(0), e: still(length), o: still(0), m: 1 },
      { ty: 'st', c: ink, o: still(opacity), w: still(4), lc: 2, lj: 2 },
      { ty: 'tr', ...at([0, 0]), r: still(0) },
    ],
  });
  const end = 60;
  const ease = { i: { x: [0.6], y: [1] }, o: { x: [0.4], y: [0] } };
  return {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: end,
    w: 100,
    h: 100,
    assets: [],
    layers: [
      {
        ty: 4,
        ind: 1,
        nm: 'ring',
        ip: 0,
        op: end,
        st: 0,
        ks: {
          ...at([50, 50, 0]),
          r: {
            a: 1,
            k: [
              { t: 0, s: [0], ...ease },
              { t: end, s: [360] },
            ],
          },
        },
        shapes: [ring('arc', 100, 28), ring('track', 20, 100)],
      },
    ],
  };
}
