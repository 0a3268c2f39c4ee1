import { featuresOf } from './devices';
import { type Device, type Group, type Home, now, type Scene } from './state';

/** The device feature that handles a group action. */
export const followed = (device: Device, action: string) =>
  Object.entries(featuresOf(device.type)).find(([, { actions }]) => actions.includes(action))?.[0];

const groupStates = ['onoff', 'level'];
/** A group's states are those of its first device that has them. */
export function newGroup(home: Home, id: string, name: string, devices: string[]): Group {
  const lastUpdated = now();
  const states = groupStates.flatMap((state) => {
    const device = devices.map((one) => home.devices[one]).find((one) => one && followed(one, state));
    const value = device?.features[followed(device, state) ?? '']?.states[state]?.value;
    return device ? [[state, { value, lastUpdated }]] : [];
  });
  return { id, name, devices, features: { generic: { states: Object.fromEntries(states) } } };
}

/** The current states of a group's devices. */
export const snapshot = (home: Home, { devices }: Group): Scene['state'] =>
  devices.flatMap((id) => {
    const device = home.devices[id];
    if (!device) return [];
    return groupStates.flatMap((state) => {
      const feature = followed(device, state);
      return feature ? [{ id, feature, state, value: device.features[feature]?.states[state]?.value }] : [];
    });
  });

/** Deletes a group with its scenes. */
export function deleteGroup(home: Home, id: string) {
  delete home.groups[id];
  for (const scene of Object.values(home.scenes)) if (scene.groupId === id) delete home.scenes[scene.id];
}
