// The demo homes hold models and services of all editions. An app lists a model that its edition lacks as an unknown
// device, and shows every enabled service.
import buildSettings from '../../build-settings.json';
import { isEdition } from '../../src/core/config/looks';
import { overrides } from '../../src/core/config/overrides';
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

/** Without the care service, if the edition lacks it. */
function offeredServices(edition: string, home: Home): Home {
  if (isEdition(edition) && overrides[edition].aubrelEnabled) return home;
  const { AUBREL, ...services } = home.services;
  return { ...home, services, aubrelRules: {}, aubrelAlarms: {} };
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
export function offeredIn(edition: string | undefined, whole: Home): Home {
  if (!edition) return whole;
  const home = offeredServices(edition, whole);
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
