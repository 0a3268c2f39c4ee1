// "Villa": one device of every kind, and something of everything else that a home can have.
import { models } from './devices';
import { floors, install, member, newGateway, newHome, roomsOf } from './homes';
import type { Device } from './state';

const plan = {
  '-1': ['[default]basement', '[default]washingRoom', '[default]garage'],
  '0': ['[default]entrance', '[default]kitchen', '[default]livingRoom', '[default]bathroom'],
  '1': ['[default]bedroom', '[default]kidsRoom', "Grandmother's library with the green armchair"],
  Loft: ['Workshop'],
};
/** Names that people gave their things, and what is the matter with some of them. */
const own: Record<string, Partial<Device>> = {
  'villa-smartplug-1': { name: 'Coffee machine' },
  'villa-smartplug-2': { name: 'Christmas lights on the balcony towards the street, left side' },
  'villa-window-1': { name: 'Terrace door', settings: { doorAndWindowSensorsConnectedDeviceType: 'DOOR' } },
  'villa-danalock-1': { name: 'Front door' },
  'villa-smartplug-4': { online: false },
  'villa-motion-2': { online: false },
  'villa-yaledoorman-2': { online: false },
};
const emptyBatteries = ['villa-flood-1', 'villa-motion-1', 'villa-danalock-1'];

export function villa() {
  const home = newHome('villa', 'Villa', {
    gateway: newGateway('villa'),
    members: { owner: member('OWNER'), user: member('USER') },
  });
  home.location.children = floors('villa', plan);
  const rooms = roomsOf(home);
  for (const [at, model] of models.filter(({ kind }) => kind).entries()) {
    const device = install(home, model, rooms[at % rooms.length]?.id ?? 'villa');
    Object.assign(device, own[device.id]);
    device.manualName = own[device.id]?.name !== undefined;
    const low = device.features.battery?.states.low;
    if (low) low.value = emptyBatteries.includes(device.id);
  }
  return home;
}
