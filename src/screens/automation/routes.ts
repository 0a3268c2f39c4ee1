import type { ActionButtonParams } from '#/components/ActionButton/params';
import { createTabNavigator } from '#/components/Tabs/createTabNavigator';
import type { DeviceRecord } from '#/core/api/records';
import { type RouteMap, stack } from '#/core/navigation/navigators';
import { placeholder, tabPlaceholder } from '#/screens/placeholder';

export type EditRuleParams = { existingRuleId: string; ruleName: string; dirty?: boolean };
/** The setup form's values, handed to the auto-lock step. */
type SetupValues = { values: Record<string, unknown> };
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
    RulesDoorLockSetup: { deviceId: string; previousScreen?: 'DoorLockSettings' };
    RulesDoorLockAutolock: SetupValues;

    RulesDeviceStack: undefined;
    RulesDeviceEdit: EditRuleParams;
    RulesDeviceSelect: undefined;
    RulesDeviceSetup: { actions: Record<string, unknown>[]; locationId: string };

    RulesIOModuleStack: undefined;
    RulesIOModuleEdit: EditRuleParams;
    RulesIOModuleSelect: undefined;
    RulesIOModuleSetup: { device: DeviceRecord };
    RulesIOModuleAutolock: SetupValues;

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
    Rules: { screen: tabPlaceholder('Rules'), navigationOptions: { title: 'screens.automation.rulesTabLabel' } },
    Groups: { screen: tabPlaceholder('Groups'), navigationOptions: { title: 'screens.automation.groupsTabLabel' } },
    Scenes: { screen: tabPlaceholder('Scenes'), navigationOptions: { title: 'screens.automation.scenesTabLabel' } },
  },
  { navigationOptions: { displayMode: 'frontLayer' } },
);

const GroupsScreens = {
  GroupConfiguration: placeholder('GroupConfiguration'),
  GroupSettings: placeholder('GroupSettings'),
} satisfies RouteMap;

// The stacks are `alone`: their first route is the edit screen, which must not lie beneath a new rule's steps.
const RuleScreens = {
  PredefinedRulesList: placeholder('PredefinedRulesList'),
  RulesCalendar: placeholder('RulesCalendar'),
  RulesDoorLockStack: stack(
    {
      RulesDoorLockEdit: placeholder('RulesDoorLockEdit'),
      RulesDoorLockSelect: placeholder('RulesDoorLockSelect'),
      RulesDoorLockSetup: placeholder('RulesDoorLockSetup'),
      RulesDoorLockAutolock: placeholder('RulesDoorLockAutolock'),
    },
    { alone: true },
  ),
  RulesDeviceStack: stack(
    {
      RulesDeviceEdit: placeholder('RulesDeviceEdit'),
      RulesDeviceSelect: placeholder('RulesDeviceSelect'),
      RulesDeviceSetup: placeholder('RulesDeviceSetup'),
    },
    { alone: true },
  ),
  RulesAlarmOn: placeholder('RulesAlarmOn'),
  RulesAlarmOff: placeholder('RulesAlarmOff'),
  RulesIOModuleStack: stack(
    {
      RulesIOModuleEdit: placeholder('RulesIOModuleEdit'),
      RulesIOModuleSelect: placeholder('RulesIOModuleSelect'),
      RulesIOModuleSetup: placeholder('RulesIOModuleSetup'),
      RulesIOModuleAutolock: placeholder('RulesIOModuleAutolock'),
    },
    { alone: true },
  ),
  RulesTemperatureStack: stack(
    {
      RulesTemperatureEdit: placeholder('RulesTemperatureEdit'),
      RulesTemperatureSelectSensor: placeholder('RulesTemperatureSelectSensor'),
      RulesTemperatureSelectController: placeholder('RulesTemperatureSelectController'),
      RulesTemperatureSetup: placeholder('RulesTemperatureSetup'),
    },
    { alone: true },
  ),
} satisfies RouteMap;

export const AutomationScreens = {
  ...GroupsScreens,
  ...RuleScreens,
  SceneConfigurationStack: stack({
    SceneGroupSelection: placeholder('SceneGroupSelection'),
    SceneDevicesSelection: placeholder('SceneDevicesSelection'),
  }),
} satisfies RouteMap;
