// Opens every route in both phones' bundles, to catch what only fails there.
import { describe, expect, test } from 'vitest';
import { batches, selected, stopsOf, tourFiles } from '../tour/stops';
import { visit } from '../tour/visit';
import { phoneDriver } from './driver';

const tables = await Promise.all(tourFiles().map(async (file) => stopsOf(file, await import(file))));

describe.each(['android', 'ios'] as const)('%s', (os) => {
  for (const { title, stops } of batches(selected(tables.flat()), 40)) {
    test(`tour of ${title}`, { timeout: 60_000 + stops.length * 10_000 }, async () => {
      const { driver } = await phoneDriver(os);
      const faults = await visit(driver, stops);
      expect(faults.length, `\n${faults.join('\n')}\n`).toBe(0);
    });
  }
});
