import type { ComponentType } from 'react';
import { stateValue } from '#/core/utils/devices';
import { DeviceModel, type DeviceWidget as WidgetName } from '#/Devices/catalog';
import { useCertifiedModeActive, useDevice } from '#/homes/hooks';
import type { DeviceProps, FrameProps } from '../../pages/descriptors';
import { LockTile, OutputTile, type Switched, SwitchTile } from './commandTiles';
import * as Content from './contents';
import { type DeviceTileProps, DeviceWidget } from './DeviceWidget';

type Kind = {
  Readings?: ComponentType<Content.ContentProps>;
  /** Adds an on/off switch below the readings. */
  switched?: Switched;
  /** The feature whose `tamper` state marks sabotage: for all models, or by model. */
  tamper?: string | Record<string, string | undefined>;
  /** Replaces the whole tile. */
  Tile?: ComponentType<DeviceTileProps>;
};

const deviceWidgetTable: Record<WidgetName, Kind> = {
  AirQualitySensor: { Readings: Content.AirQuality },
  DevelcoTemperatureSensor: { Readings: Content.Temperature },
  Dimmer: { Readings: Content.DimmerLevel, switched: { feature: 'dimmer' } },
  DoorLock: { Tile: LockTile },
  ElkoThermostat: { Readings: Content.Thermostat },
  HAN: { Readings: Content.Demand },
  HumiditySensor: { Readings: Content.Climate },
  IOModule: { Tile: OutputTile },
  LightBulb: { Readings: Content.BulbLevel, switched: { feature: 'bulb' } },
  MotionSensor: { Readings: Content.Motion, tamper: { [DeviceModel.MOSZB140_MOTION_SENSOR_MINI_DEVELCO]: 'alarm' } },
  NamronHeatingPanel: { Readings: Content.HeatingPanel },
  PassiveAlarmDevice: {
    tamper: {
      [DeviceModel.KEPZB110_KEYPAD_DEVELCO]: 'panel',
      [DeviceModel.KPACE00000312TC_KEYPAD_CLIMAX]: 'panel',
      [DeviceModel.SIRZB110_SMART_SIREN_DEVELCO]: 'siren',
      [DeviceModel.SRAC00000302TC_SIREN_CLIMAX]: 'siren',
    },
  },
  PassiveDevice: {},
  PetImmuneSensor: { Readings: Content.LastAlarm },
  SmartPlug: { Readings: Content.Power, switched: { feature: 'smartplug', needsState: true } },
  SmartPlugDovral: { Readings: Content.AlwaysOn },
  WindowSensor: { Readings: Content.Contact, tamper: 'alarm' },
};

/** The tile of any device. Re-renders only when its own device changes. */
export function DeviceTile({ widget, ...props }: FrameProps & DeviceProps & { widget: WidgetName }) {
  const device = useDevice(props.deviceId);
  const certified = useCertifiedModeActive();
  const { Readings, switched, tamper, Tile } = deviceWidgetTable[widget];
  const tile = { ...props, device };
  if (Tile) return <Tile {...tile} />;

  const readings = device && Readings && <Readings device={device} />;
  if (switched)
    return (
      <SwitchTile {...tile} {...switched}>
        {readings}
      </SwitchTile>
    );
  const tamperFeature = typeof tamper === 'object' ? tamper[device?.modelId ?? ''] : tamper;
  const tampered = tamperFeature !== undefined && stateValue(device, tamperFeature, 'tamper') === true;
  return (
    <DeviceWidget {...tile} sabotage={certified && tampered}>
      {readings}
    </DeviceWidget>
  );
}
