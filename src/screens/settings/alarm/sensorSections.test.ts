import { expect, test } from 'vitest';
import { catalogEntries } from '#/Devices/catalog';
import { sensorSections } from './sensorSections';

const [sensor] = catalogEntries().find(([, model]) => model.isConfigurableForAlarmMode)!;
const [other] = catalogEntries().find(([, model]) => !model.isConfigurableForAlarmMode)!;
const device = (locationId: string, modelId = sensor) => ({
  id: locationId,
  modelId,
  locationId,
  rootLocationId: 'home',
});
const unassigned = { floorName: 'No floor', roomName: 'No room' };

test('floors sort as text; other devices and sensors of unknown rooms are left out', () => {
  const children = ['2', '10', '-1', '3'].map((name) => ({
    id: `f${name}`,
    name,
    children: [{ id: name, name: 'Hall' }],
  }));
  const devices = [...['home', '2', '10', '-1', 'gone'].map((room) => device(room)), device('3', other)];
  const location = { id: 'home', name: 'Home' };
  const sections = sensorSections({ devices, location: { ...location, children } }, unassigned);
  expect(sections.map(({ data }) => data)).toEqual([['-1'], ['10'], ['2'], ['home']]);
  expect(sensorSections({ devices, location }, unassigned)).toEqual([]);
});
