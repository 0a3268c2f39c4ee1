// Nothing reads these definitions: a group offers the states that `schemas/` names for its members.
import { type FeatureSchema, takes } from './features';

/** The kinds of device group. */
export const DeviceGroupType = {
  OnOff: 'ONOFF',
  Light: 'LIGHT',
  Generic: 'GENERIC',
  AlarmSensorAlert: 'ALARMSENSORALERT',
  EnvironmentalSensorAlert: 'ENVIRONMENTALSENSORALERT',
} as const;
export type DeviceGroupType = (typeof DeviceGroupType)[keyof typeof DeviceGroupType];

export const deviceGroupTypes: Readonly<Record<DeviceGroupType, { features: FeatureSchema }>> = {
  [DeviceGroupType.OnOff]: { features: { onoff: { actions: { onoff: takes.boolean }, states: ['onoff'] } } },
  [DeviceGroupType.AlarmSensorAlert]: {
    features: {
      onoff: { actions: { onoff: takes.boolean }, states: ['onoff'] },
      alarm: {
        actions: { alert: takes.boolean, enabled: takes.boolean, inactiveinterval: takes.number },
        states: ['alert', 'enabled', 'inactiveinterval'],
      },
    },
  },
  [DeviceGroupType.EnvironmentalSensorAlert]: {
    features: {
      onoff: { actions: { onoff: takes.boolean }, states: ['onoff'] },
      maxtemperature: {
        actions: { alert: takes.boolean, enabled: takes.boolean, limit: takes.number },
        states: ['alert', 'enabled', 'limit'],
      },
      mintemperature: {
        actions: { alert: takes.boolean, enabled: takes.boolean, limit: takes.number },
        states: ['alert', 'enabled', 'limit'],
      },
      alarm: { actions: { alert: takes.boolean, enabled: takes.boolean }, states: ['alert', 'enabled'] },
    },
  },
  [DeviceGroupType.Light]: {
    features: { light: { actions: { onoff: takes.boolean, level: takes.from(0, 100) }, states: ['onoff', 'level'] } },
  },
  [DeviceGroupType.Generic]: {
    features: { generic: { actions: { onoff: takes.boolean, level: takes.from(0, 100) }, states: ['onoff', 'level'] } },
  },
};
