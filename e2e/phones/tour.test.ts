// Opens every route in both phones' bundles, to catch what only fails there.
import { describe, expect, test } from 'vitest';
import type { Navigator } from '#/core/navigation/resolver';
import { batches, selected, stopsOf, tourFiles } from '../tour/stops';
import { visit } from '../tour/visit';
import { phoneDriver } from './driver';

const tables = await Promise.all(tourFiles().map(async (file) => stopsOf(file, await import(file))));

const stops = tables.flat();

/** Each screen as "Navigator.Screen" for the screens of nested navigators, else as its bare name. */
function screensOf({ routes }: Navigator, depth = 0): string[] {
  return Object.entries(routes).flatMap(([name, screen]) => {
    if (!('routes' in (screen as object))) return name;
    const inner = screensOf(screen as Navigator, depth + 1);
    // The top-level stacks and the bottom tabs have no rows of their own.
    return depth === 0 || name === 'BackdropNavigator' ? inner : inner.map((path) => `${name}.${path}`);
  });
}

// The types check each table against its route map, but not that every map has a table.
test('every screen of the tree has a row', async () => {
  const { driver, phone } = await phoneDriver('ios');
  await driver.start({ as: null });
  const { RootNavigator } = phone().exportsWith<typeof import('#/navigation/routes')>('RootNavigator')!;
  const rows = stops.map(({ path }) => path.join('.'));
  expect(screensOf(RootNavigator).filter((screen) => !rows.includes(screen))).toEqual([]);
});

describe.each(['android', 'ios'] as const)('%s', (os) => {
  for (const batch of batches(selected(stops), 40)) {
    test(`tour of ${batch.title}`, { timeout: 60_000 + batch.stops.length * 10_000 }, async () => {
      const { driver } = await phoneDriver(os);
      const faults = await visit(driver, batch.stops);
      expect(faults.length, `\n${faults.join('\n')}\n`).toBe(0);
    });
  }
});
