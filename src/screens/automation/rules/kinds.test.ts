import { describe, expect, test } from 'vitest';
import { DeviceModel } from '#/Devices/catalog';
import type { AutomationRule, RuleAction, SubRule } from '#/homes/records';
import { summarize } from '../shared/selectors';
import {
  alarmOffRule,
  alarmOnRule,
  createBody,
  deviceRule,
  doorLockRule,
  editBody,
  ioModuleRule,
  type RuleKind,
  type RuleValues,
  temperatureRule,
} from './kinds';

const devices = [
  { id: 'cord', modelId: DeviceModel.NAMRON_EXTENSION_CORD },
  { id: 'plug', modelId: DeviceModel.SPLZB131_SMART_PLUG_MINI_SCHUKO_DEVELCO },
  { id: 'lock', modelId: DeviceModel.ID_LOCK },
].map(summarize);
const context = { devices, defaultName: 'Default', locationId: 'home' };

const midnight = { days: [4, 0, 2], time: { hour: 0, minutes: 0 } };
const atMidnight = (...actions: RuleAction[]) => [
  { conditions: [{ days: [4, 0, 2] }], triggers: [{ hour: 0, minutes: 0 }], actions },
];
const onoff = (deviceId: string, feature: string, value?: boolean) => ({ deviceId, feature, state: 'onoff', value });
const lock = { deviceId: 'lock', feature: 'lock', state: 'state' };
const reading = { deviceId: 'sensor', feature: 'temperature', state: 'temperature', value: 0 };
const stored = (rules: SubRule[]): AutomationRule => ({ id: '1', ruleType: '', name: '', enabled: false, rules });

type Expected = { ruleType: string; rules: SubRule[]; create?: object; edit: object };
const row = <Values extends RuleValues>(
  name: string,
  kind: RuleKind<Values>,
  entered: Partial<Values>,
  expected: Expected,
) => [name, kind as unknown as RuleKind<RuleValues>, entered as object, expected] as const;
const asTyped = { name: '', stopOnError: false, enabled: true };

describe.each([
  row(
    'alarm on',
    alarmOnRule,
    { ...midnight, alarmMode: 'ARMED_NIGHT' },
    {
      ruleType: 'ALARM_ON',
      rules: atMidnight(),
      create: { alarmMode: 'ARMED_NIGHT' },
      edit: { name: 'Default', alarmMode: 'ARMED_NIGHT' },
    },
  ),
  row('alarm off', alarmOffRule, midnight, {
    ruleType: 'ALARM_OFF',
    rules: atMidnight(),
    create: { alarmMode: 'DISARMED' },
    edit: { name: 'Default' },
  }),
  row(
    'lock, auto-lock unchanged',
    doorLockRule,
    { ...midnight, deviceId: 'lock' },
    {
      ruleType: 'DOORLOCK_LOCK_UNLOCK',
      rules: atMidnight({ ...lock, value: true, doorlockSettings: {} }),
      edit: asTyped,
    },
  ),
  row(
    'unlock',
    doorLockRule,
    { ...midnight, deviceId: 'lock', mode: 'unlock', autolock: 'off' },
    {
      ruleType: 'DOORLOCK_LOCK_UNLOCK',
      rules: atMidnight({ ...lock, value: false, doorlockSettings: { autolock: false } }),
      edit: asTyped,
    },
  ),
  row(
    'IO module',
    ioModuleRule,
    { ...midnight, deviceId: 'io' },
    {
      ruleType: 'IO_MODULE_OPEN_CLOSE',
      rules: atMidnight({
        ...onoff('io', 'output1', false),
        ioModuleSettings: { autolockOnTimeEnabled: false, autolockOnTimeValue: 7 },
      }),
      edit: asTyped,
    },
  ),
  row(
    'devices',
    deviceRule,
    { ...midnight, actions: [onoff('cord', 'outlet2', true), onoff('cord', 'outlet5', false)] },
    {
      ruleType: 'DEVICE_ON_OFF',
      rules: atMidnight(onoff('cord', 'outlet2', true), onoff('cord', 'outlet5', false)),
      edit: asTyped,
    },
  ),
  row(
    'temperature',
    temperatureRule,
    { sensorDeviceId: 'sensor', controllerDeviceId: 'plug', temperature: 0, saveEnergyTemperature: 0 },
    {
      ruleType: 'TEMPERATURE',
      rules: [
        {
          conditions: [{ ...reading, comparison: '>', alternativeValue: 0 }],
          triggers: [reading],
          actions: [onoff('plug', 'smartplug', false)],
        },
        {
          conditions: [{ ...reading, comparison: '<', alternativeValue: 0 }],
          triggers: [reading],
          actions: [onoff('plug', 'smartplug', true)],
        },
      ],
      edit: { name: 'Default', enabled: true, temperatureMode: 'STANDARD' },
    },
  ),
])('%s', (_, kind, entered, { ruleType, rules, create, edit }) => {
  const values = { ...kind.toForm(undefined, devices), ...entered };
  const created = createBody(kind, values, context);

  test('is created with exactly these fields', () => {
    const common = { locationId: 'home', ruleType, name: 'Default', stopOnError: false, enabled: true };
    expect(created).toStrictEqual({ ...common, ...create, rules });
  });

  test('opens as it was saved, and is edited with exactly these fields', () => {
    const rule = { ...created, id: '1' };
    const opened = kind.toForm(rule, devices);
    expect(opened).toEqual({ ...values, ruleName: 'Default', enabled: true });
    expect(editBody(kind, { ...opened, ruleName: ' ' }, context)).toStrictEqual({ ...edit, rules });
  });
});

test.each([
  ['no schedule', alarmOnRule, [{}], { days: [], time: { hour: 18, minutes: 0 }, alarmMode: 'ARMED_AWAY' }],
  ['no door-lock settings', doorLockRule, atMidnight({ ...lock, value: true }), { deviceId: '', mode: 'unlock' }],
  [
    'a pulse of 0',
    ioModuleRule,
    atMidnight({ ...onoff('io', 'output1'), ioModuleSettings: { autolockOnTimeValue: 0 } }),
    { mode: 'close', autolockOnTimeValue: 7 },
  ],
  [
    'a removed device, an action without a value and another order',
    deviceRule,
    atMidnight(
      onoff('plug', 'smartplug', false),
      onoff('gone', 'bulb', true),
      onoff('cord', 'outlet1'),
      onoff('cord', 'outlet3', true),
    ),
    { actions: [onoff('cord', 'outlet3', true), onoff('plug', 'smartplug', false)] },
  ],
  [
    'no save-energy temperature',
    temperatureRule,
    [{ conditions: [{ ...reading, comparison: '>' as const }] }],
    { temperature: 0, saveEnergyTemperature: 20 },
  ],
])('a stored rule with %s opens', (_, kind, rules, values) => {
  expect(kind.toForm(stored(rules), devices)).toMatchObject(values);
});

test('an edit keeps the action on a device of a newer model', () => {
  const withNewer = [...devices, summarize({ id: 'newer', modelId: 'hologram' })];
  const actions = [onoff('plug', 'smartplug', true), onoff('newer', 'hologram', true)];
  const opened = deviceRule.toForm(stored(atMidnight(...actions)), withNewer);
  const { rules } = editBody(deviceRule, { ...opened, days: [1] }, { ...context, devices: withNewer });
  expect(rules?.[0]).toMatchObject({ conditions: [{ days: [1] }], actions });
});
