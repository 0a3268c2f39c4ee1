// The demo homes hold models of all editions, but an app lists one that its edition lacks as an unknown device.
import buildSettings from '../../build-settings.json';
import notOffered from '../data/notOffered.json';
import { type Model, modelOf, models } from './devices';
import type { Device, Home } from './state';

const editionsWithout: Record<string, string[] | undefined> = notOffered;
const offers = (edition: string, { key = '' }: Model) => !editionsWithout[key]?.includes(edition);

/** The edition that sends this `companyId` header. */
export const editionOf = (companyId: unknown) =>
  Object.entries(buildSettings.editions).find(([, { COMPANY_ID }]) => COMPANY_ID === companyId)?.[0];

function offeredDevice(edition: string, device: Device): Device | undefined {
  const model = modelOf(device.modelId);
  const isDemoDevice = device.id.startsWith(`${device.rootLocationId}-`);
  if (!isDemoDevice || !model || offers(edition, model)) return device;
  const other = models.find((one) => one.kind && one.type === model.type && offers(edition, one));
  if (!other) return undefined;
  const name = device.name === model.name ? other.name : device.name;
  return { ...device, modelId: other.id, modelVendor: other.vendor, name };
}

const filtered = <T>(records: Record<string, T>, keep: (record: T) => T | false | undefined) =>
  Object.fromEntries(
    Object.entries(records).flatMap(([id, record]) => {
      const kept = keep(record);
      return kept ? [[id, kept] as const] : [];
    }),
  );

/**
 * A read-only view of a home for an edition. A demo device whose model the edition lacks becomes another model of its
 * type. If there is none, it is left out, with its rules and with groups and scenes that have no other device.
 */
export function offeredIn(edition: string | undefined, home: Home): Home {
  if (!edition) return home;
  const devices = filtered(home.devices, (device) => offeredDevice(edition, device));
  const missing = Object.keys(home.devices).filter((id) => !devices[id]);
  if (missing.length === 0) return { ...home, devices };
  const groups = filtered(home.groups, (group) => {
    const members = group.devices.filter((id) => !missing.includes(id));
    return members.length > 0 && { ...group, devices: members };
  });
  const scenes = filtered(home.scenes, (scene) => {
    const state = scene.state.filter(({ id }) => !missing.includes(id));
    return scene.groupId in groups && { ...scene, state };
  });
  const rules = filtered(home.rules, (rule) => !missing.some((id) => JSON.stringify(rule).includes(`"${id}"`)) && rule);
  return { ...home, devices, groups, scenes, rules };
}
