/*
 * Runs the demo homes through `offeredIn` for every environment and compares the result with the
 * catalog that the app itself assembles. Known devices must come back as the same object, no
 * unknown model may remain, and automation must not mention a removed device. Ids are searched
 * with their quotes, so that one ending in 1 does not match one ending in 10.
 */
import { expect, test } from 'vitest';
import { Env, editionConfig } from '#/core/config';
import { assembleCatalog } from '#/Devices/catalog';
import { modelOf } from './devices';
import { editionOf, offeredIn } from './editions';
import { freshState } from './fresh';

test.each(Object.values(Env))('%s gets every demo device and service that it offers, and no other', (env) => {
  const config = editionConfig(env, 'ios');
  const catalog = assembleCatalog(config);
  for (const home of Object.values(freshState().homes)) {
    const { devices, groups, scenes, rules, services } = offeredIn(editionOf(config.COMPANY_ID), home);
    if (home.services.AUBREL) expect('AUBREL' in services).toBe(config.aubrelEnabled);
    // The keys that `data/notOffered.json` lacks for this edition.
    const unknown = Object.values(devices).filter(({ modelId }) => !catalog[modelId]);
    expect(unknown.map(({ modelId }) => modelOf(modelId)?.key)).toEqual([]);
    const automation = JSON.stringify([groups, scenes, rules]);
    for (const device of Object.values(home.devices)) {
      if (catalog[device.modelId]) expect(devices[device.id]).toBe(device);
      if (!devices[device.id]) expect(automation).not.toContain(`"${device.id}"`);
    }
  }
});
