import { expect, test } from 'vitest';
import { getWelcomeTileState, type WelcomeFacts } from './welcomeTileState';

const ready: WelcomeFacts = {
  loading: false,
  listFailed: false,
  homeSelected: true,
  homeRead: true,
  apartmentRole: false,
  technician: false,
  canPerformInstallation: true,
  hasGateway: true,
  gatewayDown: false,
  arcActive: true,
  hasAlarmPin: true,
  alarmWidgetVisible: true,
};
const edition = { technicianOnlyInstallation: false, alarmEnabled: true, alarmPinRequired: false };
const unread = { homeRead: false, hasGateway: false, arcActive: false, hasAlarmPin: false };
const noHome = { ...unread, homeSelected: false };

test.each<[string | undefined, Partial<WelcomeFacts>, Partial<typeof edition>?]>([
  [undefined, {}],
  [undefined, { ...noHome, loading: true }],
  ['Location', { ...noHome, reachable: false }],
  [undefined, { ...noHome, listFailed: true }],
  ['Internet', { ...noHome, listFailed: true, reachable: false }],
  [undefined, noHome, { technicianOnlyInstallation: true }],
  ['Location', { ...noHome, technician: true }, { technicianOnlyInstallation: true }],
  [undefined, { ...noHome, technician: true, canPerformInstallation: false }],
  ['Internet', { reachable: false, hasGateway: false }],
  [undefined, unread],
  ['Gateway', { ...unread, homeRead: true }],
  [undefined, { hasGateway: false, apartmentRole: true }],
  ['Arc', { arcActive: false, hasAlarmPin: false }],
  ['Pin', { hasAlarmPin: false }],
  [undefined, { hasAlarmPin: false, gatewayDown: true }],
  [undefined, { hasAlarmPin: false, alarmWidgetVisible: false }],
  ['Pin', { hasAlarmPin: false, alarmWidgetVisible: false }, { alarmPinRequired: true }],
  [undefined, { hasAlarmPin: false }, { alarmEnabled: false }],
])('%s is missing for %j', (missing, facts, settings) => {
  const state = getWelcomeTileState({ ...ready, ...facts }, { ...edition, ...settings });
  expect(state?.message.match(/no(\w+)Description/)?.[1]).toBe(missing);
  expect(state?.onContinue !== undefined).toBe(missing !== undefined && missing !== 'Internet');
});
