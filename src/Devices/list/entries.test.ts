import { beforeAll, expect, test } from 'vitest';
import { formatMessage, setLocale } from '#/core/i18n';
import { DeviceModel } from '../catalog';
import { getNetworkStrengthIcon, listEntries, type Placement } from './entries';

beforeAll(() => setLocale('en'));

const floors = [
  { id: 'loft', name: 'Loft', children: [{ id: 'shop', name: 'Workshop' }] },
  { id: 'ground', name: '0', children: [{ id: 'hall', name: 'Hall' }] },
];
const at = (locationId: string, modelId: string = DeviceModel.DANALOCK) => ({
  id: `in ${locationId}`,
  modelId,
  locationId,
});
const listed = (...devices: Placement[]) =>
  listEntries(formatMessage, devices, floors).map((entry) => ('title' in entry ? entry.title : entry.key));

test('every device is listed, wherever it is', () => {
  const noFloor = formatMessage('screens.dashboard.widgets.shared.noFloor');
  const noRoom = formatMessage('screens.dashboard.widgets.shared.noRoom');
  const ground = formatMessage('floorLevelNumber', { floorNumber: 0 });
  expect(listed(at('villa'), at('shop'), at('a deleted room'), at('hall'), at('ground'))).toEqual([
    'overview',
    ...[`${ground} | ${noRoom}`, 'in ground'],
    ...[`${ground} | Hall`, 'in hall'],
    ...['Loft | Workshop', 'in shop'],
    ...[`${noFloor} | ${noRoom}`, 'in villa', 'in a deleted room'],
  ]);
});

test('a device of an unknown model is pending, and only a list without any device is empty', () => {
  expect(listed(at('hall', 'unheard-of'))).toEqual(['pendingTitle', 'in hall', 'overview']);
  expect(listed()).toEqual(['overview', 'empty']);
});

test('a strength must exceed a limit to get its bar', () => {
  const bars = [91, 90, 76, 75, 51, 50, 16, 15, 0, undefined].map((value) => getNetworkStrengthIcon(value)?.at(-1));
  expect(bars).toEqual(['5', '4', '4', '3', '3', '2', '2', '1', undefined, undefined]);
});
