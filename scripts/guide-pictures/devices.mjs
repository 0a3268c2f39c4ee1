// The devices of the guide pictures, 150 high at scale 1. Fronts come from the catalog's drawings.
import { readFileSync } from 'node:fs';
import { at, box, DARK, disc, group, HOLLOW, INK, line, PALE, raised } from './shapes.mjs';

const drawings = `${import.meta.dirname}/../../src/assets/devices/svg`;

const round = (fill) => disc(0, 0, 76, fill);
const rounded = (width, height, radius) => (fill) => box(0, 0, width, height, radius, fill);

/**
 * `casing` is the outline of the back and of the mounting plate. `scenery` matches the lines of the drawing that are
 * not the device; `offset` centres a drawing whose device is off centre.
 */
function device(name, { casing, scenery, offset = [0, 0] } = {}) {
  const lines = readFileSync(`${drawings}/${name}.svg`, 'utf8').split('\n').slice(1);
  const drawing = lines
    .filter((text) => !scenery?.test(text))
    .join('')
    .replace('</svg>', '')
    .replace(' clip-path="url(#edge)"', '');
  const [left, top] = [offset[0] - 100, offset[1] - 100];
  const [, x, y] = drawing.match(/cx="([\d.]+)" cy="([\d.]+)" r="[\d.]+" fill="url\(#led\)"/);
  return {
    // The LED is off, so that a picture shows a light only where its text names one.
    front: at(left, top, 1, drawing.replace('url(#led)', PALE)),
    led: [Number(x) + left, Number(y) + top],
    casing,
  };
}

export const back = ({ casing }, ...contents) => group(raised(casing), at(0, 0, 0.86, casing(HOLLOW)), ...contents);
export const screwHoles = group([-34, 34].map((y) => disc(0, y, 9, INK)));

export const airSensor = device('air-quality-sensor', { casing: rounded(144, 144, 44) });
export const humiditySensor = device('humidity-sensor', { casing: rounded(144, 144, 44) });
export const keypad = device('keypad', { casing: rounded(112, 152, 28) });
export const displayKeypad = device('keypad-display', { casing: rounded(144, 128, 26) });
export const motionSensor = device('motion-sensor', { casing: rounded(112, 152, 40) });
export const petSensor = device('motion-sensor-pet', { casing: rounded(112, 152, 40) });
export const cornerSensor = device('motion-sensor-corner', { casing: rounded(104, 152, 34), scenery: /M100 0h100/ });
export const leakSensor = device('leak-sensor', { casing: round, scenery: /M22 172/, offset: [0, 8] });
export const heatDetector = device('heat-detector', { casing: round });
export const smokeDetector = device('smoke-detector', { casing: round });
export const slottedDetector = device('smoke-detector-slots', { casing: round });
export const mainsDetector = device('smoke-detector-mains');
export const siren = device('siren', { casing: round });
export const strobeSiren = device('siren-strobe');
export const plug = device('plug-german');
export const britishPlug = device('plug-british');
export const guardedPlug = device('plug-guarded');
export const relay = device('relay', { scenery: /width="200"/ });
export const smartCable = device('smart-cable', { casing: rounded(72, 112, 26) });
export const meterReader = device('meter-reader');
export const panicButton = device('panic-button', { scenery: /M60 -12/, offset: [0, -12] });
export const ioModule = device('io-module');
export const thermostat = device('thermostat');
export const dimmer = device('dimmer');
export const heatingPanel = device('heating-panel');
export const extensionCord = device('extension-cord', { scenery: /M36 -14/ });
export const motorLock = device('lock-motor', { offset: [10, 0] });
export const knobLock = device('lock-knob', { offset: [30, 0], casing: rounded(100, 152, 32) });
export const wideLock = device('lock-wide', { offset: [5, 0] });
export const gateway = device('gateway');

/** The catalog's drawing shows it small, on a window; the guides need it on its own. */
export const windowSensor = {
  front: group(
    raised(rounded(96, 152, 26), DARK),
    disc(0, -6, 15, '#ffffff'),
    disc(0, 48, 8, PALE),
    line('M-22-52h44', PALE, 5),
  ),
  led: [0, 48],
  casing: rounded(96, 152, 26),
};
