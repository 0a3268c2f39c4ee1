// What each rule type reads from a stored rule and sends to the backend.
import type { NewRule, RuleChanges } from '#/core/api/requests';
import { AlarmMode, AutomationRuleHeatingModes } from '#/core/enums';
import {
  DEFAULT_AUTOLOCK_ON_TIME_VALUE,
  DEFAULT_RULE_TEMPERATURE,
  DEFAULT_TIME_TRIGGER_HOUR,
  DEFAULT_TIME_TRIGGER_MINUTES,
  PredefinedRuleType,
} from '#/homes/automation/ruleTypes';
import type { AutomationRule, RuleAction, SubRule, TimeTrigger } from '#/homes/records';
import type { DeviceSummary } from '../shared/selectors';
import { findRuleEngineAction, isUnknown } from './capabilities';
import { getDeviceSelection, toActions } from './devices/selection';
import { type AutoLockStatus, getAutoLockState, getAutoLockStatus } from './doorLock/autoLock';
import {
  actionsOf,
  findRuleDayOfWeekCondition,
  findRuleDeviceCondition,
  findRuleDoorLockAction,
  findRuleIOModuleAction,
  findRuleTimeTrigger,
} from './readers';

type Devices = readonly DeviceSummary[];
export type RuleValues = { ruleName: string; enabled: boolean };
export type Schedule = { days: number[]; time: TimeTrigger };

export type RuleKind<Values extends RuleValues> = {
  ruleType: PredefinedRuleType;
  texts: `screens.automation.rules.${'alarmOn' | 'alarmOff' | 'doorLock' | 'deviceTimeProgram' | 'IOModule' | 'temperature'}`;
  /** Without a rule: the values on which a new rule's form builds. */
  toForm: (rule: AutomationRule | undefined, devices: Devices) => Values;
  toSubRules: (values: Values, devices: Devices) => SubRule[];
  /** Sent on create, besides the fields that all types send. */
  createFields?: (values: Values) => RuleChanges;
  /** Sent on edit, besides `name` and `rules`. */
  editFields: (values: Values) => RuleChanges;
  /** An edit sends an emptied name as the default name, not as ''. */
  defaultNameOnEdit?: true;
  /** The rule is fetched again after an edit. */
  refetch?: true;
};

const common = (rule?: AutomationRule): RuleValues => ({ ruleName: rule?.name ?? '', enabled: Boolean(rule?.enabled) });

function scheduled(rule?: AutomationRule): RuleValues & Schedule {
  const { hour = DEFAULT_TIME_TRIGGER_HOUR, minutes = DEFAULT_TIME_TRIGGER_MINUTES } = findRuleTimeTrigger(rule) ?? {};
  return { ...common(rule), days: findRuleDayOfWeekCondition(rule)?.days ?? [], time: { hour, minutes } };
}

const onSchedule = ({ days, time }: Schedule, actions: RuleAction[] = []): SubRule[] => [
  { conditions: [{ days }], triggers: [time], actions },
];

/** What a rule sets on a device, by its catalog entry. */
function targetOf(devices: Devices, deviceId: string, kind: 'lock' | 'output1', defaultState: string) {
  const entry = findRuleEngineAction(
    devices.find(({ id }) => id === deviceId),
    kind,
  );
  return { deviceId, feature: entry?.feature ?? kind, state: entry?.action ?? defaultState };
}

export type AlarmValues = RuleValues & Schedule & { alarmMode: AlarmMode };
export const alarmOnRule: RuleKind<AlarmValues> = {
  ruleType: PredefinedRuleType.AlarmOn,
  texts: 'screens.automation.rules.alarmOn',
  toForm: (rule) => ({ ...scheduled(rule), alarmMode: rule?.alarmMode ?? AlarmMode.ArmedAway }),
  toSubRules: (values) => onSchedule(values),
  createFields: ({ alarmMode }) => ({ alarmMode }),
  editFields: ({ alarmMode }) => ({ alarmMode }),
  defaultNameOnEdit: true,
};

export const alarmOffRule: RuleKind<AlarmValues> = {
  ...alarmOnRule,
  ruleType: PredefinedRuleType.AlarmOff,
  texts: 'screens.automation.rules.alarmOff',
  toForm: (rule) => ({ ...scheduled(rule), alarmMode: AlarmMode.Disarmed }),
  editFields: () => ({}),
};

export type DoorLockValues = RuleValues &
  Schedule & { deviceId: string; mode: 'lock' | 'unlock'; autolock: AutoLockStatus };
export const doorLockRule: RuleKind<DoorLockValues> = {
  ruleType: PredefinedRuleType.DoorlockLockUnlock,
  texts: 'screens.automation.rules.doorLock',
  toForm(rule) {
    const action = findRuleDoorLockAction(rule);
    return {
      ...scheduled(rule),
      deviceId: action?.deviceId ?? '',
      mode: !rule || action?.value ? 'lock' : 'unlock',
      autolock: getAutoLockStatus(action?.doorlockSettings?.autolock),
    };
  },
  toSubRules(values, devices) {
    const autolock = getAutoLockState(values.autolock);
    return onSchedule(values, [
      {
        ...targetOf(devices, values.deviceId, 'lock', 'state'),
        value: values.mode === 'lock',
        doorlockSettings: autolock === undefined ? {} : { autolock },
      },
    ]);
  },
  editFields: ({ enabled }) => ({ stopOnError: false, enabled }),
  refetch: true,
};

export type IOModuleValues = RuleValues &
  Schedule & { deviceId: string; mode: 'open' | 'close'; autolockOnTimeEnabled?: boolean; autolockOnTimeValue: number };
export const ioModuleRule: RuleKind<IOModuleValues> = {
  ruleType: PredefinedRuleType.IOModuleOpenClose,
  texts: 'screens.automation.rules.IOModule',
  toForm(rule) {
    const action = findRuleIOModuleAction(rule);
    return {
      ...scheduled(rule),
      deviceId: action?.deviceId ?? '',
      mode: action?.value ? 'open' : 'close',
      autolockOnTimeEnabled: rule ? action?.ioModuleSettings?.autolockOnTimeEnabled : false,
      autolockOnTimeValue: action?.ioModuleSettings?.autolockOnTimeValue || DEFAULT_AUTOLOCK_ON_TIME_VALUE,
    };
  },
  toSubRules: ({ deviceId, mode, autolockOnTimeEnabled, autolockOnTimeValue, ...schedule }, devices) =>
    onSchedule(schedule, [
      {
        ...targetOf(devices, deviceId, 'output1', 'onoff'),
        value: mode === 'open',
        ioModuleSettings: { autolockOnTimeEnabled, autolockOnTimeValue },
      },
    ]),
  editFields: ({ enabled }) => ({ stopOnError: false, enabled }),
  refetch: true,
};

/** Drops the actions on features that the home no longer offers. */
const offered = (actions: readonly RuleAction[], devices: Devices) => toActions(getDeviceSelection(devices, actions));

/** `kept` are the actions on devices that this version does not know, and so cannot show. */
export type DeviceValues = RuleValues & Schedule & { actions: RuleAction[]; kept?: RuleAction[] };
export const deviceRule: RuleKind<DeviceValues> = {
  ruleType: PredefinedRuleType.DeviceOnOff,
  texts: 'screens.automation.rules.deviceTimeProgram',
  toForm: (rule, devices) => ({
    ...scheduled(rule),
    actions: offered(actionsOf(rule), devices),
    kept: actionsOf(rule).filter(({ deviceId }) =>
      devices.some((device) => device.id === deviceId && isUnknown(device)),
    ),
  }),
  toSubRules: ({ actions, kept = [], ...schedule }, devices) =>
    onSchedule(schedule, [...offered(actions, devices), ...kept]),
  editFields: ({ enabled }) => ({ stopOnError: false, enabled }),
  refetch: true,
};

export type TemperatureValues = RuleValues & {
  sensorDeviceId: string;
  controllerDeviceId: string;
  temperature: number;
  saveEnergyTemperature: number;
  temperatureMode: AutomationRuleHeatingModes;
};
export const temperatureRule: RuleKind<TemperatureValues> = {
  ruleType: PredefinedRuleType.Temperature,
  texts: 'screens.automation.rules.temperature',
  toForm(rule) {
    const condition = findRuleDeviceCondition(rule);
    return {
      ...common(rule),
      sensorDeviceId: condition?.deviceId ?? '',
      controllerDeviceId: rule?.rules?.[0]?.actions?.[0]?.deviceId ?? '',
      temperature: condition?.value ?? DEFAULT_RULE_TEMPERATURE,
      saveEnergyTemperature: condition?.alternativeValue ?? DEFAULT_RULE_TEMPERATURE,
      temperatureMode: rule?.temperatureMode ?? AutomationRuleHeatingModes.STANDARD,
    };
  },
  // Too warm: plug off. Too cold: plug on.
  toSubRules({ sensorDeviceId, controllerDeviceId, temperature, saveEnergyTemperature }) {
    const reading = { deviceId: sensorDeviceId, feature: 'temperature', value: temperature, state: 'temperature' };
    return (['>', '<'] as const).map((comparison) => ({
      conditions: [{ ...reading, comparison, alternativeValue: saveEnergyTemperature }],
      triggers: [reading],
      actions: [{ deviceId: controllerDeviceId, feature: 'smartplug', state: 'onoff', value: comparison === '<' }],
    }));
  },
  editFields: ({ enabled, temperatureMode }) => ({ enabled, temperatureMode }),
  defaultNameOnEdit: true,
};

type Context = { devices: Devices; defaultName: string };

export const createBody = <Values extends RuleValues>(
  kind: RuleKind<Values>,
  values: Values,
  { devices, defaultName, locationId }: Context & { locationId: string },
): NewRule => ({
  locationId,
  ruleType: kind.ruleType,
  name: values.ruleName.trim() || defaultName,
  stopOnError: false,
  enabled: true,
  ...kind.createFields?.(values),
  rules: kind.toSubRules(values, devices),
});

export const editBody = <Values extends RuleValues>(
  kind: RuleKind<Values>,
  values: Values,
  { devices, defaultName }: Context,
): RuleChanges => ({
  name: values.ruleName.trim() || (kind.defaultNameOnEdit ? defaultName : ''),
  ...kind.editFields(values),
  rules: kind.toSubRules(values, devices),
});
