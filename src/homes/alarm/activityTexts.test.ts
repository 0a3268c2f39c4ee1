import { expect, test } from 'vitest';
import { DeviceModel } from '#/Devices/catalog';
import { mapActivities } from './activityTexts';

// Without loaded tables a text is its key.
const entry = { id: 'a', createdAt: '2024-03-01T12:00:00Z' };
const by = (modelId: string) => ({ panicAlarm: 'ALARM', deviceInfo: { modelId } });

test.each<[entry: object, message: string | undefined]>([
  [{ fireAlarm: false, floodAlarm: true }, 'widgets.alarm.flood'],
  [{ deviceAlarm: 'BREACHED' }, 'alarmActivityStatuses.breached'],
  [{ deviceAlarm: 'RESTORE_FIRE' }, 'widgets.alarm.restoreFire'],
  [{ deviceAlarm: 'FIRETRIGGERED' }, 'widgets.alarm.fire'],
  [{ deviceAlarm: 'LOCAL_ALARM' }, 'gatewayAlarmMessages.localAlarm'],
  [{ burglaryAlarm: 'ARMED' }, 'alarmActivityStatuses.armed'],
  [{ gatewayAlarm: 'GATEWAY_SABOTAGE_ARMED' }, 'gatewayAlarmMessages.gatewaySabotageArmed'],
  [{ gatewayAlarm: 'GATEWAY_ON_FIRE' }, 'gateway on fire'],
  [{ deviceAlarm: 'SOMETHING_NEW' }, 'something new'],
  [by(DeviceModel.KEPZB112_ALARM_KEYPAD_FRIENT), 'alarmActivityStatuses.panicAlarm'],
  [by(DeviceModel.PBTZB110_PANIC_BUTTON_FRIENT), 'alarmActivityStatuses.assistanceAlarm'],
  [{ ...by(DeviceModel.PBTZB110_PANIC_BUTTON_FRIENT), deviceAlarm: 'FIRE' }, 'widgets.alarm.fire'],
  [{ ...by(DeviceModel.PBTZB110_PANIC_BUTTON_DEVELCO), deviceAlarm: 'FIRE' }, 'alarmActivityStatuses.assistanceAlarm'],
  [{}, undefined],
])('%j reads %s', (fields, message) => {
  expect(mapActivities({ ...entry, ...fields }).message?.replace('screens.dashboard.', '')).toBe(message);
});

test('user, device and room are listed on separate lines', () => {
  const deviceInfo = { name: 'Mine', modelId: DeviceModel.ID_LOCK, floorName: 0, locationName: 'Attic' };
  const details = (fields: object) => mapActivities({ ...entry, ...fields }).details?.split('\n');
  expect(details({ userName: 'Kari', deviceInfo })).toEqual([
    'Kari',
    'devices.idLock.displayName',
    'floorLevelNumber | Attic',
  ]);
  expect(details({ deviceInfo: { name: 'Mine', manualName: true, modelId: DeviceModel.ID_LOCK } })).toEqual(['Mine']);
  expect(mapActivities(entry)).toEqual({ id: 'a', timestamp: entry.createdAt, message: undefined });
});
