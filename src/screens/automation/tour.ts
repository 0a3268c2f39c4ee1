import type { Tour } from '#/testing/tour';
import type { AutomationScreens, AutomationTab } from './routes';

const edit = (number: number, ruleName: string) => ({ params: { existingRuleId: `villa-rule-${number}`, ruleName } });
const readOnly = { variant: 'read-only', as: 'user' } as const;
/** A session of its own: the system alert would otherwise stay open over the following screens. */
const withWarning = { as: 'anna' } as const;
const schedule = { ruleName: '', enabled: true, days: [0], time: { hour: 18, minutes: 0 } };

export const tour: Tour<typeof AutomationScreens & { Automation: typeof AutomationTab }> = {
  Automation: { screens: { Rules: [{}, readOnly], Groups: [{}, readOnly], Scenes: {} } },
  GroupConfiguration: [{}, { variant: 'edit', params: { id: 'villa-group-2' } }],
  GroupSettings: { params: { id: 'villa-group-1' } },
  PredefinedRulesList: {},
  RulesCalendar: {},
  RulesDoorLockStack: {
    alone: true,
    screens: {
      RulesDoorLockEdit: edit(4, 'Lock up'),
      RulesDoorLockSelect: withWarning,
      RulesDoorLockSetup: { params: { deviceId: 'villa-idlock-1' } },
      RulesDoorLockAutolock: {
        params: { values: { ...schedule, deviceId: 'villa-yaledoorman-1', mode: 'lock', autolock: 'noChanges' } },
      },
    },
  },
  RulesDeviceStack: {
    alone: true,
    screens: {
      RulesDeviceEdit: [edit(3, 'Coffee'), { ...edit(3, 'Coffee'), ...readOnly }],
      RulesDeviceSelect: {},
      RulesDeviceSetup: {
        params: { actions: [{ deviceId: 'villa-smartplug-1', feature: 'smartplug', state: 'onoff', value: true }] },
      },
    },
  },
  RulesAlarmOn: [edit(1, 'Good night'), { variant: 'new' }],
  RulesAlarmOff: edit(2, 'Good morning'),
  RulesIOModuleStack: {
    alone: true,
    screens: {
      RulesIOModuleEdit: edit(5, 'Open the garage'),
      RulesIOModuleSelect: withWarning,
      RulesIOModuleSetup: { params: { device: { id: 'villa-iomodule-1' } } },
      RulesIOModuleAutolock: {
        params: { values: { ...schedule, deviceId: 'villa-iomodule-1', mode: 'close', autolockOnTimeValue: 7 } },
      },
    },
  },
  RulesTemperatureStack: {
    alone: true,
    screens: {
      RulesTemperatureEdit: edit(6, 'Warm library'),
      RulesTemperatureSelectSensor: {},
      RulesTemperatureSelectController: { params: { sensorDeviceId: 'villa-humidity-1' } },
      RulesTemperatureSetup: {
        params: { sensorDeviceId: 'villa-humidity-1', controllerDeviceId: 'villa-smartplug-1' },
      },
    },
  },
  SceneConfigurationStack: {
    alone: true,
    screens: {
      SceneGroupSelection: {},
      SceneDevicesSelection: [
        { params: { id: 'villa-scene-1' } },
        { variant: 'new', params: { sceneName: 'Dinner', groupId: 'villa-group-1' } },
      ],
    },
  },
};
