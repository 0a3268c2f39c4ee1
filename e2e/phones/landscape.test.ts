import { expect, test } from 'vitest';
import { phoneDriver } from './driver';
import { layOut } from './layout';
import { size } from './screen';

test('ios: the dashboard fits the screen, even if the return from a landscape screen is not reported', async () => {
  const { driver, phone } = await phoneDriver('ios');
  await driver.start({});
  const landscape = { width: size.height, height: size.width, scale: 3, fontScale: 1 };
  phone().emitNative('didUpdateDimensions', { window: landscape, screen: landscape });
  await driver.settle();
  const screen = phone().screen();
  expect(layOut(screen.roots(), size).get(screen.find('DashboardHeader').tag)?.width).toBe(size.width);
});
