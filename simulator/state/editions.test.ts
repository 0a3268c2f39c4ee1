import { expect, test } from 'vitest';
import { Env, editionConfig } from '#/core/config';
import { assembleCatalog } from '#/Devices/catalog';
import { editionOf, offeredIn } from './editions';
import { freshState } from './fresh';

test.each(Object.values(Env))('%s gets every demo device that it offers, and no other', (env) => {
  const config = editionConfig(env, 'ios');
  const catalog = assembleCatalog(config);
  for (const home of Object.values(freshState().homes)) {
    const { devices, groups, scenes, rules } = offeredIn(editionOf(config.COMPANY_ID), home);
    expect(Object.values(devices).filter(({ modelId }) => !catalog[modelId])).toEqual([]);
    const automation = JSON.stringify([groups, scenes, rules]);
    for (const device of Object.values(home.devices)) {
      if (catalog[device.modelId]) expect(devices[device.id]).toBe(device);
      if (!devices[device.id]) expect(automation).not.toContain(`"${device.id}"`);
    }
  }
});
