/*
 * Pins down the order and the filtering of the access point and device lists. The inputs are
 * deliberately out of order and include an entry that must be dropped, so each test covers both
 * sorting and filtering. Access points use their name or address as id, which lets the expected
 * order be read directly.
 */
import { expect, test } from 'vitest';
import type { AmsAccessPoint } from '#/core/api/records';
import { DeviceModel, deviceCatalog, isIOModule } from '#/Devices/catalog';
import { boundAccessPoints, freeAccessPoints, offeredDevices } from './lists';

const lock = (id: string) => ({ id, modelId: DeviceModel.DANALOCK });
const ids = (points: AmsAccessPoint[]) => points.map(({ amsId }) => amsId);

// Comparing character codes would put "attic" last, since capitals have lower codes than small
// letters.
test('bound access points are listed by name, whatever the case', () => {
  const points = ['Workshop', 'attic', 'Cellar'].map((name) => ({ amsId: name, name, device: lock(name) }));
  expect(ids(boundAccessPoints([...points, { amsId: 'free' }], 'en'))).toEqual(['attic', 'Cellar', 'Workshop']);
});

// "Main 10" precedes "Main 9" because "1" sorts before "9", and "Bay" precedes "alley" because a
// capital B has a lower code than a small a.
test("free access points on the home's street come first, and addresses compare as text", () => {
  const points = ['alley 1', 'Main 9', 'Bay 2', 'Main 10'].map((amsId) => {
    const [street, number] = amsId.split(' ');
    return { amsId, address: { street, number } };
  });
  const listed = freeAccessPoints([...points, { amsId: 'bound', device: lock('a') }], 'Main');
  expect(ids(listed)).toEqual(['Main 10', 'Main 9', 'Bay 2', 'alley 1']);
});

test('bound and uncatalogued devices are not offered, and IO modules are named after output 1', () => {
  // Taken from the catalog rather than written out, so the test needs at least one IO module there
  // but depends on no particular one.
  const modelId = Object.keys(deviceCatalog).find(isIOModule)!;
  const devices = [
    lock('bound'),
    lock('free'),
    { id: 'foreign', modelId: 'no-such-model' },
    { id: 'named', modelId, name: 'Module', settings: { iomodule: { outputName1: 'Gate' } } },
    { id: 'unnamed', modelId, name: 'Module' },
  ];
  // `toMatchObject` ignores extra fields, yet the arrays must have the same length, so a bound or
  // foreign device that slipped through would still fail the test.
  expect(offeredDevices(devices, [{ amsId: 'point', device: lock('bound') }], 'Output 1')).toMatchObject([
    { id: 'free' },
    { id: 'named', name: 'Gate', manualName: true },
    { id: 'unnamed', name: 'Output 1', manualName: true },
  ]);
});
