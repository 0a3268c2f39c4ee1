import type { ActionButtonParams } from '#/components/ActionButton/params';
import { createTabNavigator } from '#/components/Tabs/createTabNavigator';
import type { DeviceRecord, RuleAction } from '#/core/api/records';
import { type RouteMap, stack } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import type { DoorLockValues, IOModuleValues } from './rules/kinds';

type EditRuleParams = { existingRuleId: string; ruleName: string; dirty?: boolean };
type LockRuleOrigin = { previousScreen?: 'DoorLockSettings' };
/** With `ruleName`, the choice returns to the edit screen. `deviceId` is the current choice. */
type TemperatureChoiceParams = { deviceId?: string; ruleName?: string; sensorDeviceId?: string };
type TemperatureDevices = { sensorDeviceId: string; controllerDeviceId: string };

declare module '#/core/navigation/routes' {
  interface Routes {
    Automation: undefined;
    Rules: undefined;
    Groups: ActionButtonParams | undefined;
    Scenes: ActionButtonParams | undefined;

    /** Edits the group `id`, or creates one. */
    GroupConfiguration: { id?: string; editMode?: boolean } | undefined;
    GroupSettings: { id: string };

    PredefinedRulesList: undefined;
    RulesCalendar: undefined;
    RulesAlarmOn: EditRuleParams | undefined;
    RulesAlarmOff: EditRuleParams | undefined;

    RulesDoorLockStack: undefined;
    RulesDoorLockEdit: EditRuleParams;
    RulesDoorLockSelect: undefined;
    RulesDoorLockSetup: { deviceId: string } & LockRuleOrigin;
    RulesDoorLockAutolock: { values: DoorLockValues } & LockRuleOrigin;

    RulesDeviceStack: undefined;
    RulesDeviceEdit: EditRuleParams;
    RulesDeviceSelect: undefined;
    RulesDeviceSetup: { actions: RuleAction[] };

    RulesIOModuleStack: undefined;
    RulesIOModuleEdit: EditRuleParams;
    RulesIOModuleSelect: undefined;
    RulesIOModuleSetup: { device: Pick<DeviceRecord, 'id'> };
    RulesIOModuleAutolock: { values: IOModuleValues };

    RulesTemperatureStack: undefined;
    /** All optional, since the select screens return to it with their choice only. */
    RulesTemperatureEdit: Partial<EditRuleParams & TemperatureDevices> | undefined;
    RulesTemperatureSelectSensor: TemperatureChoiceParams | undefined;
    RulesTemperatureSelectController: TemperatureChoiceParams | undefined;
    RulesTemperatureSetup: TemperatureDevices;

    SceneConfigurationStack: undefined;
    SceneGroupSelection: undefined;
    /** Edits the scene `id`, or creates one from `sceneName` and `groupId`. */
    SceneDevicesSelection: { id?: string; sceneName?: string; groupId?: string };
  }
}

export const AutomationTab = createTabNavigator(
  {
    Rules: {
      screen: onDemand(() => import('./rules/Rules'), 'Rules'),
      navigationOptions: { title: 'screens.automation.rulesTabLabel' },
    },
    Groups: {
      screen: onDemand(() => import('./groups/Groups'), 'Groups'),
      navigationOptions: { title: 'screens.automation.groupsTabLabel' },
    },
    Scenes: {
      screen: onDemand(() => import('./scenes/Scenes'), 'Scenes'),
      navigationOptions: { title: 'screens.automation.scenesTabLabel' },
    },
  },
  { navigationOptions: { displayMode: 'frontLayer' } },
);

const GroupsScreens = {
  GroupConfiguration: onDemand(() => import('./groups/GroupConfiguration'), 'GroupConfiguration'),
  GroupSettings: onDemand(() => import('./groups/GroupSettings'), 'GroupSettings'),
} satisfies RouteMap;

// The stacks are `alone`: their first route is the edit screen, which must not lie beneath a new rule's steps.
const RuleScreens = {
  PredefinedRulesList: onDemand(() => import('./rules/PredefinedRulesList'), 'PredefinedRulesList'),
  RulesCalendar: onDemand(() => import('./rules/RulesCalendar'), 'RulesCalendar'),
  RulesDoorLockStack: stack(
    {
      RulesDoorLockEdit: onDemand(() => import('./rules/doorLock/RulesDoorLockEdit'), 'RulesDoorLockEdit'),
      RulesDoorLockSelect: onDemand(() => import('./rules/doorLock/wizard'), 'RulesDoorLockSelect'),
      RulesDoorLockSetup: onDemand(() => import('./rules/doorLock/wizard'), 'RulesDoorLockSetup'),
      RulesDoorLockAutolock: onDemand(() => import('./rules/doorLock/wizard'), 'RulesDoorLockAutolock'),
    },
    { alone: true },
  ),
  RulesDeviceStack: stack(
    {
      RulesDeviceEdit: onDemand(() => import('./rules/devices/screens'), 'RulesDeviceEdit'),
      RulesDeviceSelect: onDemand(() => import('./rules/devices/screens'), 'RulesDeviceSelect'),
      RulesDeviceSetup: onDemand(() => import('./rules/devices/screens'), 'RulesDeviceSetup'),
    },
    { alone: true },
  ),
  RulesAlarmOn: onDemand(() => import('./rules/alarm/AlarmRule'), 'RulesAlarmOn'),
  RulesAlarmOff: onDemand(() => import('./rules/alarm/AlarmRule'), 'RulesAlarmOff'),
  RulesIOModuleStack: stack(
    {
      RulesIOModuleEdit: onDemand(() => import('./rules/ioModule/RulesIOModuleEdit'), 'RulesIOModuleEdit'),
      RulesIOModuleSelect: onDemand(() => import('./rules/ioModule/wizard'), 'RulesIOModuleSelect'),
      RulesIOModuleSetup: onDemand(() => import('./rules/ioModule/wizard'), 'RulesIOModuleSetup'),
      RulesIOModuleAutolock: onDemand(() => import('./rules/ioModule/wizard'), 'RulesIOModuleAutolock'),
    },
    { alone: true },
  ),
  RulesTemperatureStack: stack(
    {
      RulesTemperatureEdit: onDemand(() => import('./rules/temperature/RulesTemperatureEdit'), 'RulesTemperatureEdit'),
      RulesTemperatureSelectSensor: onDemand(
        () => import('./rules/temperature/wizard'),
        'RulesTemperatureSelectSensor',
      ),
      RulesTemperatureSelectController: onDemand(
        () => import('./rules/temperature/wizard'),
        'RulesTemperatureSelectController',
      ),
      RulesTemperatureSetup: onDemand(() => import('./rules/temperature/wizard'), 'RulesTemperatureSetup'),
    },
    { alone: true },
  ),
} satisfies RouteMap;

export const AutomationScreens = {
  ...GroupsScreens,
  ...RuleScreens,
  // `alone`: going back from an edited scene must not lead into the first step of a new one.
  SceneConfigurationStack: stack(
    {
      SceneGroupSelection: onDemand(() => import('./scenes/SceneGroupSelection'), 'SceneGroupSelection'),
      SceneDevicesSelection: onDemand(() => import('./scenes/SceneConfiguration'), 'SceneConfiguration'),
    },
    { alone: true },
  ),
} satisfies RouteMap;
