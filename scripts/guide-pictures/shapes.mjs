// SVG primitives and the palette of the guide pictures. Parts are drawn around the origin and placed with `at`.

export const CANVAS = { width: 300, height: 200 };

/** Marks arrows and the part to touch. Not red, yellow or green: those are LED colours. */
export const ACCENT = '#1769e0';
export const INK = '#4a5661';
export const GREY = '#84929d';
export const PALE = '#b4c0c9';
export const WHITE = '#ffffff';
export const RED = '#e5322d';
export const YELLOW = '#f2b200';
export const GREEN = '#1f9d60';

const gradients = {
  wall: ['#e3e9ed', '#cfd8de'],
  body: ['#ffffff', '#e6ebee'],
  dark: ['#5a6671', '#2c353e'],
  hollow: ['#b4c0c9', '#dfe6ea'],
  lens: ['#f1f5f7', '#9fafba'],
  metal: ['#ffffff', '#c3cdd5'],
  led: ['#63d69e', '#1f9d60'],
};
export const BODY = 'url(#body)';
export const DARK = 'url(#dark)';
export const HOLLOW = 'url(#hollow)';
export const METAL = 'url(#metal)';

export const group = (...children) => children.flat().filter(Boolean).join('');
export const at = (x, y, scale, ...children) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${group(...children)}</g>`;
export const rotated = (degrees, ...children) => `<g transform="rotate(${degrees})">${group(...children)}</g>`;
export const faded = (opacity, ...children) => `<g opacity="${opacity}">${group(...children)}</g>`;

/** A rounded rectangle, given by its centre. */
export const box = (x, y, width, height, radius, fill) =>
  `<rect x="${x - width / 2}" y="${y - height / 2}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
export const disc = (x, y, radius, fill) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
export const area = (path, fill) => `<path d="${path}" fill="${fill}"/>`;
export const line = (path, colour, width = 6, dashes = 'none') =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-dasharray="${dashes}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** `shape` takes a fill; it is drawn over its own shadow. */
export const raised = (shape, fill = BODY) => group(faded(0.16, at(5, 7, 1, shape('#24313c'))), shape(fill));

/** The point at `degrees`, clockwise from three o'clock. */
export const polar = (radius, degrees) =>
  [Math.cos, Math.sin].map((axis) => Number((radius * axis((degrees * Math.PI) / 180)).toFixed(2)));

export const arc = (radius, from, to) =>
  `M${polar(radius, from)}A${radius} ${radius} 0 ${Number(Math.abs(to - from) > 180)} ${Number(to > from)} ${polar(radius, to)}`;

/** The SVG document of one picture. */
export function picture(content) {
  const { width, height } = CANVAS;
  const fills = Object.entries(gradients).map(
    ([id, [from, to]]) =>
      `<linearGradient id="${id}" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`,
  );
  const plate = (fill) => box(width / 2, height / 2, width, height, 24, fill);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">
<defs>${group(fills)}<clipPath id="plate">${plate(WHITE)}</clipPath></defs>
${plate('url(#wall)')}<g clip-path="url(#plate)">${content}</g></svg>`;
}
