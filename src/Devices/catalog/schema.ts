import type { Env } from '#/core/config';
import type { TextKey } from '#/core/i18n';
import type { DeviceModel } from './deviceModel';
import type { GuideKey } from './guides';
import type { DeviceVendor } from './vendors';
import type {
  DeviceCategory,
  DeviceIcon,
  supportedDeviceRuleEngineActions,
  supportedDeviceRuleEngineState,
} from './vocabulary';

/** The part of the text keys that names a device: "devices.<key>.displayName". */
type DeviceI18nKey = TextKey extends infer Key
  ? Key extends `devices.${infer Name}.displayName`
    ? Name
    : never
  : never;

/** Routes that show a device. */
type DeviceScreen =
  | 'AirQualitySensor'
  | 'ClimaxDoorContact'
  | 'ClimaxSmokeDetector'
  | 'Dimmer'
  | 'DoorLock'
  | 'ElkoThermostat'
  | 'ExtensionCord'
  | 'FloodSensor'
  | 'HAN'
  | 'HeatSmokeSensor'
  | 'HumiditySensor'
  | 'IOModule'
  | 'Keypad'
  | 'LightBulb'
  | 'MotionIRP'
  | 'MotionSensor'
  | 'NamronHeatingPanel'
  | 'PanicButton'
  | 'PassiveBatteryDevice'
  | 'Siren'
  | 'SmartPlug'
  | 'SmartPlugDovral'
  | 'WindowSensor';

/** Routes that show the settings of a device. */
type DeviceSettingsScreen =
  | 'AutomationSettings'
  | 'DoorLockSettings'
  | 'DovralSettings'
  | 'ElkoThermostatSettings'
  | 'PETMotionSensor'
  | 'SettingsWithReactions';

/** Kinds of dashboard widget that show a device. */
export type DeviceWidget =
  | 'AirQualitySensor'
  | 'DevelcoTemperatureSensor'
  | 'Dimmer'
  | 'DoorLock'
  | 'ElkoThermostat'
  | 'HAN'
  | 'HumiditySensor'
  | 'IOModule'
  | 'LightBulb'
  | 'MotionSensor'
  | 'NamronHeatingPanel'
  | 'PassiveAlarmDevice'
  | 'PassiveDevice'
  | 'PetImmuneSensor'
  | 'SmartPlug'
  | 'SmartPlugDovral'
  | 'WindowSensor';

/** An action for a group or scene member, and the path of its current value in the device record. */
export type GroupState = 'onoff' | 'level';
type DeviceCommand = { feature: string; action: string };

/** Something that device rules can switch. */
type RuleEngineAction = {
  state: (typeof supportedDeviceRuleEngineState)[number];
  feature: string;
  action: (typeof supportedDeviceRuleEngineActions)[number];
  /** The label of one of several outlets; translate it when rendering. */
  name?: { key: TextKey; outletNumber: number };
};

export type PresentedSchema = {
  i18nKey: DeviceI18nKey;
  image?: string;
  icon?: DeviceIcon;
  category?: DeviceCategory;
  screen?: DeviceScreen;
  settingsScreenRouteName?: DeviceSettingsScreen;
  widget?: DeviceWidget;
  pairingInstruction?: GuideKey;
  installationGuide?: GuideKey;
  /** Adding the device begins with a scan of its code. */
  hasQRCode?: true;
  /** Recognised, but not offered in the lists of models. */
  isDuplicate?: true;
  /** Sort priority in an edition's list of models. */
  order?: Readonly<Partial<Record<Env, number>>>;
  vendor?: DeviceVendor;
  envBlacklist?: readonly Env[];
  envWhitelist?: readonly Env[];
  isConfigurableForAlarmMode?: true;
  isConfigurableForAccessType?: true;
  isDoorLockDevice?: true;
  isPasswordRequiredForDoorCodeChange?: true;
  /** Whether unlocking asks for the door code: always, or where the lock's settings want it. */
  codeToUnlock?: 'required' | 'optional';
  supportedCodeLengths?: readonly number[];
  isAlarmTagSupportingKeypad?: true;
  isIOModule?: true;
  autolockInDoorLockRuleEnabled?: boolean;
  availableGroupStates?: readonly GroupState[];
  sceneStateAccessors?: Readonly<Partial<Record<GroupState, string>>>;
  sceneActions?: Readonly<Partial<Record<GroupState, DeviceCommand>>>;
  ruleEngineActions?: readonly RuleEngineAction[];
};

/** Another model that shares the schema. */
type DeviceVariant = {
  modelId: DeviceModel;
  i18nKey?: DeviceI18nKey;
  vendor?: DeviceVendor;
  isDuplicate?: true;
};
export type DeviceSchema = PresentedSchema & {
  /** The model record to merge under the schema when the key has none. */
  recordOf?: DeviceModel;
  variants?: readonly DeviceVariant[];
};
/** Keyed by model id, except for one lock that is offered again under another vendor's name. */
export type DeviceSchemas = Readonly<Partial<Record<DeviceModel | 'tessvold-code-grovant', DeviceSchema>>>;

const switching = <State extends GroupState>(feature: string, states: readonly State[]) => ({
  availableGroupStates: states,
  sceneStateAccessors: Object.fromEntries(states.map((state) => [state, `${feature}.states.${state}.value`])),
  sceneActions: Object.fromEntries(states.map((state) => [state, { feature, action: state }])),
  ruleEngineActions: [{ state: 'onoff', feature, action: 'onoff' }] as const,
});
export const switchable = (feature: string) => switching(feature, ['onoff']);
export const dimmable = (feature: string) => switching(feature, ['onoff', 'level']);
