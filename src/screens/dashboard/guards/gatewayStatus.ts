import { firmwareUpdateSteps } from '#/components/GatewayFirmwareUpdate';
import type { RootState } from '#/core/store/rootState';
import { FirmwareUpdateStatus } from '#/Devices/catalog';
import { validateArcActive } from '#/homes/readiness';
import { selectCurrentLocationGateway } from '#/homes/selectors';

type FirmwareUpdate = { status?: FirmwareUpdateStatus; progressPercentage?: number };

/** What, if anything, keeps the selected home's gateway from serving the dashboard. */
export function selectGatewayStatus(root: RootState) {
  const gateway = selectCurrentLocationGateway(root);
  const states = gateway?.features?.status?.states;
  const update: FirmwareUpdate = states?.firmwareUpdate?.value ?? {};
  const updateStatus = update.status ?? FirmwareUpdateStatus.UNKNOWN;
  const updateShown = firmwareUpdateSteps.includes(updateStatus);
  // A new gateway that is still loading its first software.
  const updating = !states?.firmwareVersion?.value && updateStatus === FirmwareUpdateStatus.UNKNOWN;
  const ready = gateway?.online === true && !updating && !updateShown;
  const offlineShown = Boolean(gateway) && !ready && !updateShown;
  return {
    ready,
    updating,
    offlineShown,
    lastSeen: offlineShown ? gateway?.lastUpdated : undefined,
    updateShown,
    updateStatus,
    updateProgress: update.progressPercentage,
  };
}

export const selectPagesShown = (root: RootState) => selectGatewayStatus(root).ready && validateArcActive(root);

/** Whether a dialog about the gateway covers the dashboard. */
export function selectGatewayDown(root: RootState) {
  const { offlineShown, updateShown } = selectGatewayStatus(root);
  return offlineShown || updateShown;
}
