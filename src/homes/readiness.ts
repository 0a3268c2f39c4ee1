// Whether the selected home is ready for features that need a working gateway. All checks are selectors.
import { EditionConfig } from '#/core/config';
import { ArcMembershipStatus, ArcStatus } from '#/core/enums';
import { selectCurrentLocationGateway, selectHome } from './selectors';
import type { WithHomes } from './state';

export const validateGatewayExists = (state: WithHomes) => Boolean(selectCurrentLocationGateway(state));
export const validateGatewayOnline = (state: WithHomes) => selectCurrentLocationGateway(state)?.online === true;

/**
 * True unless the edition and the home require a membership of the alarm receiving centre that is not active. A status
 * that has not been read keeps nobody from the alarm.
 */
export function validateArcActive(state: WithHomes) {
  if (!EditionConfig.arcEnabled) return true;
  const home = selectHome(state);
  if (!home || !state.homes.rootLocations.length) return false;
  if (home.arcServiceStatus !== ArcStatus.Enabled || !home.arcStatusRead) return true;
  return home.arcMembershipStatus === ArcMembershipStatus.ACTIVE;
}

export const selectHasAlarmPin = ({ homes }: WithHomes) =>
  homes.rootLocations.find(({ locationId }) => locationId === homes.selectedRootId)?.hasAlarmPin ?? false;

/** True if the user has an alarm PIN at this home, or the edition does not require one. */
export const validateGatewayPinSet = (state: WithHomes) =>
  !(EditionConfig.alarmEnabled && EditionConfig.alarmPinRequired) || selectHasAlarmPin(state);

/** Opens the Devices and Automation tabs. */
export const selectLocationReady = (state: WithHomes) =>
  validateGatewayOnline(state) && validateArcActive(state) && validateGatewayPinSet(state);
