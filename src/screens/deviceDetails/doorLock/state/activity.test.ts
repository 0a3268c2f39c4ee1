import { expect, test, vi } from 'vitest';
import { Colors } from '#/components/theme/colors';
import type { DeviceEvent } from '#/core/api/requests';
import { EditionConfig } from '#/core/config';
import { formatMessage, type TextKey } from '#/core/i18n';
import { mapEvents } from './activity';

const map = (event: Partial<DeviceEvent>) =>
  mapEvents({ featureState: 'reportevent', lastUpdated: '2026-01-01T10:00:00Z', ...event }, 0);
const { deviceDetailsLockSwitchLocked: locked, deviceDetailsLockSwitchOpen: open, hintText: neutral } = Colors;
const text = (name: string) => formatMessage(`doorLockMessages.${name}` as TextKey);

test.each([
  ['reportautolock', false, text('autolocked'), locked],
  ['reportlocked', true, text('locked'), locked],
  ['lockstate', false, text('unlocked'), open],
  ['lockstate', undefined, text('unlocked'), neutral],
  ['reportsecuresensor', true, text('secureLockActive'), neutral],
  ['reportevent', 'DOORLOCK_MANUAL_LOCK', text('manualLock'), locked],
  ['reportevent', 'DOORLOCK_UNLOCKED_BY_TAG', text('unlockedByTag'), open],
  ['reportevent', 'DOORLOCK_FAILED_TO_LOCK', text('failedToLock'), neutral],
  ['reportevent', 'DOORLOCK_NEW_CODE', 'DOORLOCK_NEW_CODE', neutral],
  ['batterylow', true, '', neutral],
])('%s %s reads "%s"', (featureState, value, message, color) => {
  expect(map({ featureState, value } as DeviceEvent)).toMatchObject({ message, color });
});

test.each([
  ['Olga', 'DOORLOCK_UNLOCKED_BY_FINGER', true, 'Olga'],
  ['Olga', 'DOORLOCK_UNLOCKED_BY_FINGER', false, undefined],
  ['Olga', 'DOORLOCK_UNLOCKED_BY_PIN', false, 'Olga'],
  [
    'APARTMENT_OWNER',
    'DOORLOCK_LOCKED_BY_FINGER',
    false,
    formatMessage('screens.deviceDetails.doorLock.accessActivity.apartmentBuildingMemberDisplayName'),
  ],
])('%s, %s, fingerprint users shown: %s', (userName, value, shown, details) => {
  vi.spyOn(EditionConfig, 'showUserForFingerprintEvents', 'get').mockReturnValue(shown);
  expect(map({ userName, value }).details).toBe(details);
});
