import type { Tour } from '#/testing/tour';
import type { AutomationScreens, AutomationTab } from './routes';

const edit = (existingRuleId: string) => ({ params: { existingRuleId, ruleName: 'Evening' } });

export const tour: Tour<typeof AutomationScreens & { Automation: typeof AutomationTab }> = {
  Automation: { screens: { Rules: {}, Groups: {}, Scenes: {} } },
  GroupConfiguration: {},
  GroupSettings: { params: { id: 'villa-group-1' } },
  PredefinedRulesList: {},
  RulesCalendar: {},
  RulesDoorLockStack: {
    screens: {
      RulesDoorLockEdit: edit('villa-rule-4'),
      RulesDoorLockSelect: {},
      RulesDoorLockSetup: { params: { deviceId: 'villa-idlock-1' } },
      RulesDoorLockAutolock: { params: { values: {} } },
    },
  },
  RulesDeviceStack: {
    screens: {
      RulesDeviceEdit: edit('villa-rule-3'),
      RulesDeviceSelect: {},
      RulesDeviceSetup: { params: { actions: [], locationId: 'villa' } },
    },
  },
  RulesAlarmOn: edit('villa-rule-1'),
  RulesAlarmOff: edit('villa-rule-2'),
  RulesIOModuleStack: {
    screens: {
      RulesIOModuleEdit: edit('villa-rule-5'),
      RulesIOModuleSelect: {},
      RulesIOModuleSetup: {
        params: ({ homes }) => ({
          device: homes.locations.villa!.devices.find(({ id }) => id === 'villa-iomodule-1')!,
        }),
      },
      RulesIOModuleAutolock: { params: { values: {} } },
    },
  },
  RulesTemperatureStack: {
    screens: {
      RulesTemperatureEdit: edit('villa-rule-6'),
      RulesTemperatureSelectSensor: {},
      RulesTemperatureSelectController: { params: { sensorDeviceId: 'villa-humidity-1' } },
      RulesTemperatureSetup: {
        params: { sensorDeviceId: 'villa-humidity-1', controllerDeviceId: 'villa-smartplug-1' },
      },
    },
  },
  SceneConfigurationStack: {
    screens: { SceneGroupSelection: {}, SceneDevicesSelection: { params: { id: 'villa-scene-1' } } },
  },
};
