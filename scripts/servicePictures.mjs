// Placeholder logos and illustrations of the services, made of Material glyphs.
import { readFileSync } from 'node:fs';

const icons = `${import.meta.dirname}/../node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons`;
const font = readFileSync(`${icons}/Fonts/MaterialCommunityIcons.ttf`).toString('base64');
const codePoints = JSON.parse(readFileSync(`${icons}/glyphmaps/MaterialCommunityIcons.json`, 'utf8'));

/** The font's baseline lies at 7/8 of a glyph's box. */
const glyph = (name, colour, x, y, side) =>
  `<text x="${x}" y="${y + side * 0.875}" font-family="icons" font-size="${side}" fill="${colour}">&#${codePoints[name]};</text>`;
const picture = (name, width, height, content) => ({
  name,
  width,
  height,
  markup: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">
<style>@font-face{font-family:icons;src:url(data:font/ttf;base64,${font})}</style>${content}</svg>`,
});

const mark = (name, icon, colour, side = 48) =>
  picture(name, side, side, glyph(icon, colour, side * 0.1, side * 0.1, side * 0.8));
const tile = (name, icon, colour) =>
  picture(name, 50, 50, `<rect width="50" height="50" fill="${colour}"/>${glyph(icon, '#fff', 10, 10, 30)}`);

/** An operator between two houses. Shown cropped, so what matters is in the middle. */
const alarmCentre = (name, withLogo) =>
  picture(
    name,
    320,
    180,
    `<rect width="320" height="180" fill="#e3edf3"/>
    ${glyph('home', '#c3d5e0', -6, 84, 116)}${glyph('home', '#c3d5e0', 218, 96, 102)}
    <circle cx="160" cy="90" r="54" fill="#fff"/>${glyph('face-agent', '#27506b', 122, 52, 76)}
    ${withLogo ? `<circle cx="202" cy="126" r="19" fill="#27506b"/>${glyph('shield-home', '#fff', 190, 114, 24)}` : ''}`,
  );

const BROSTAL = '#27506b';
export const servicePictures = [
  alarmCentre('arc', true),
  alarmCentre('arc-without-logo', false),
  mark('alarm-centre', 'shield-home', '#27506b'),
  mark('alarm-centre-ustrel', 'shield-home', '#3f6775'),
  mark('alarm-centre-zibb', 'shield-home', '#212121'),
  mark('access', 'key-variant', '#8a6116'),
  mark('cameras', 'cctv', '#37474f', 100),
  mark('shop', 'cart', '#2e6b4f'),
  mark('retailer', 'storefront', '#9c3d2e'),
  mark('aubrel', 'hand-heart', '#a23b63'),
  tile('online-store', 'cart', BROSTAL),
  tile('remote-connection', 'access-point', BROSTAL),
  tile('live-monitoring', 'headset', BROSTAL),
  mark('remote-connection-on-white', 'access-point', BROSTAL, 100),
  mark('live-monitoring-on-white', 'headset', BROSTAL, 100),
];
