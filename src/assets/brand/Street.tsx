/*
 * Draws a dashboard background as an SVG and holds the colours for it by edition. `streets` is
 * partial: editions such as wenlo and grovant have no entry, so a lookup can give undefined and
 * the caller must handle that before passing the tones to `Street` as props. `Street` paints from
 * back to front, first the sky gradient, then the far houses, the near houses and the windows, and
 * that order is what makes the near row cover the far one. All shapes use a 390 by 844 view box,
 * which is stretched separately in width and height, so the houses change proportions with the
 * parent.
 */
import Svg, { Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import type { Env } from '#/core/config';

/**
 * `top` and `bottom` are the ends of the sky gradient, and `bottom` also fills the windows, so
 * changing it recolours both. `far` and `near` fill the two rows of houses. In each palette below
 * `bottom` is the lightest tone and `near` the darkest, with `far` lighter than `top`. Keep that
 * order in a new palette, or the rows lose their depth and the windows stop standing out from the
 * walls.
 */
type Tones = { top: string; bottom: string; far: string; near: string };

/** Colours of the sky and the two rows of houses, for editions with a dashboard background. */
export const streets: Partial<Record<Env, Tones>> = {
  pelmora: { top: '#c5c9d5', bottom: '#e1e3e9', far: '#cfd2dc', near: '#babfcd' },
  qv: { top: '#c5c9d5', bottom: '#e1e3e9', far: '#cfd2dc', near: '#babfcd' },
  drenfal: { top: '#c0ccd6', bottom: '#dee4e9', far: '#cbd4dc', near: '#b4c2ce' },
  suvrel: { top: '#afd2e6', bottom: '#d5e7f2', far: '#bcd9ea', near: '#a0c9e1' },
  brostal: { top: '#b5cfe2', bottom: '#d8e6f0', far: '#c1d7e7', near: '#a7c6dd' },
  ambrevik: { top: '#edca64', bottom: '#f6e3ae', far: '#f0d37e', near: '#eac046' },
  ketorin: { top: '#abd2ec', bottom: '#d3e8f5', far: '#b9daef', near: '#9bcae9' },
  olsvane: { top: '#d4c1d8', bottom: '#e8dfeb', far: '#dbccde', near: '#ccb6d1' },
  zibb: { top: '#d0c7c3', bottom: '#e7e2e0', far: '#d8d0cd', near: '#c7bdb8' },
};

/**
 * Five houses, each a closed subpath: up the left wall, over the ridge, down the right wall to the
 * base at 844. The ridge sits midway between the walls: the first house runs from x -30 to 54, so
 * its ridge is at 12. Neighbours are 8 units apart, as from 54 to 62. The row starts at -30 and
 * ends at 418, beyond the 0 to 390 view box, so the outer houses are cut off at the edges and the
 * street seems to go on.
 */
const farRow =
  'M-30 844V668L12 622L54 668V844zM62 844V690L95 652L128 690V844zM136 844V652L184 600L232 652V844zM240 844V684L275 646L310 684V844zM318 844V660L368 610L418 660V844z';
/**
 * Four houses built the same way, but 16 units apart. Their walls end lower, at y 716 to 744
 * against 652 to 690 in the far row, so the far roofs show above them and through the gaps. This
 * row also runs past both edges, from -14 to 406. The positions in `windows` are fitted to these
 * walls, so moving a house means moving its windows too.
 */
const nearRow =
  'M-14 844V738L23 698L60 738V844zM76 844V716L128 662L180 716V844zM196 844V744L232 706L268 744V844zM284 844V722L345 660L406 722V844z';
/**
 * Top left corners of the windows, each 9 by 11 units, all on the near row. The first four form a
 * two by two block on the second house, whose walls span x 76 to 180 and start at y 716; the next
 * two are on the fourth house, and the last two on the first and third. For example, [20, 748]
 * covers x 20 to 29 and y 748 to 759, inside the first house's walls. Each pair must be unique,
 * because `Street` builds the React key from it. `as const` types each entry as a fixed pair.
 */
const windows = [
  [118, 728],
  [134, 728],
  [118, 746],
  [134, 746],
  [334, 730],
  [350, 730],
  [20, 748],
  [228, 754],
] as const;

/** Dashboard background: a street of houses, stretched to fill its parent. */
export const Street = ({ top, bottom, far, near }: Tones) => (
  <Svg width="100%" height="100%" viewBox="0 0 390 844" preserveAspectRatio="none">
    <Defs>
      <LinearGradient id="streetSky" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor={top} />
        <Stop offset="1" stopColor={bottom} />
      </LinearGradient>
    </Defs>
    <Rect width="390" height="844" fill="url(#streetSky)" />
    <Path d={farRow} fill={far} />
    <Path d={nearRow} fill={near} />
    {windows.map(([x, y]) => (
      <Rect key={`${x} ${y}`} x={x} y={y} width="9" height="11" rx="1.5" fill={bottom} />
    ))}
  </Svg>
);
