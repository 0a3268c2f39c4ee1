import { GatewayFirmwareUpdate } from '#/components/GatewayFirmwareUpdate';
import { GatewayOfflineMessage } from '#/components/GatewayOfflineMessage';
import { useActivationCount, useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { selectGatewayStatus } from './gatewayStatus';

export function GatewayDialogs() {
  const gateway = useShallowEqualSelector(selectGatewayStatus);
  return (
    <>
      <GatewayOfflineMessage visible={gateway.offlineShown} updating={gateway.updating} timestamp={gateway.lastSeen} />
      <GatewayFirmwareUpdate
        // Each update starts without the progress of the last one.
        key={useActivationCount(gateway.updateShown)}
        visible={gateway.updateShown}
        status={gateway.updateStatus}
        progressPercentage={gateway.updateProgress}
      />
    </>
  );
}
