// The error of each area of the `homes` slice, for `useSnackbar`.

import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';
import { clearAmsError } from './access/accessPoints';
import { clearOrganizationError } from './access/organization';
import { clearAlarmError } from './alarm/state';
import { clearAutomationError } from './automation/area';
import { clearAubrelError } from './care/area';
import { clearDeviceState } from './devices/area';
import { clearGatewayActivityError, clearGatewayEventsError } from './gateway/logs';
import { clearNetworkError } from './gateway/network';
import { clearGuestUsersError } from './guests/area';
import { clearError } from './locations/dashboard';
import { clearArcError } from './services';
import { clearCommandError } from './sharedActions';
import type { HomesState } from './state';

const source = (select: (homes: HomesState) => number | null, clear: ErrorSource['clear']): ErrorSource => ({
  select: ({ homes }) => select(homes),
  clear,
});

export const homeErrors = source(({ error }) => error, clearError);
export const alarmErrors = source(({ alarm }) => alarm.error, clearAlarmError);
export const amsErrors = source(({ ams }) => ams.error, clearAmsError);
export const arcStatusErrors = source(({ arc }) => arc.error, clearArcError);
export const aubrelErrors = source(({ aubrel }) => aubrel.error, clearAubrelError);
export const automationErrors = source(({ automation }) => automation.error, clearAutomationError);
export const deviceErrors = source(({ device }) => device.error, clearDeviceState);
export const gatewayActivityErrors = source(({ gateway }) => gateway.activity.error, clearGatewayActivityError);
export const gatewayEventsErrors = source(({ gateway }) => gateway.events.error, clearGatewayEventsError);
export const gatewayNetworkErrors = source(({ gateway }) => gateway.networkError, clearNetworkError);
export const guestUsersErrors = source(({ guestUsers }) => guestUsers.error, clearGuestUsersError);
export const organizationErrors = source(({ organization }) => organization.error, clearOrganizationError);

/** In the `doorLock` slice, which also stores the timeout of every command that the gateway did not confirm. */
export const commandErrors: ErrorSource = { select: ({ doorLock }) => doorLock.error, clear: clearCommandError };
