const prefixes = ['', 'k', 'M', 'G'];

/** A reading in W or Wh, scaled by thousands and rounded to one decimal. */
export function scalePower(reading: unknown, unit: 'W' | 'Wh') {
  if (typeof reading !== 'number' || !Number.isFinite(reading)) return { text: '--', unit };
  let step = 0;
  while (reading >= 1000 ** (step + 1) && step < prefixes.length - 1) step += 1;
  return { text: (reading / 1000 ** step).toFixed(1), unit: `${prefixes[step]}${unit}` };
}
