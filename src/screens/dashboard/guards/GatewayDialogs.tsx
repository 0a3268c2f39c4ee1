import { GatewayFirmwareUpdate } from '#/components/GatewayFirmwareUpdate';
import { GatewayOfflineMessage } from '#/components/GatewayOfflineMessage';
import { useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { selectGatewayStatus } from './gatewayStatus';

export function GatewayDialogs() {
  const gateway = useShallowEqualSelector(selectGatewayStatus);
  return (
    <>
      <GatewayOfflineMessage visible={gateway.offlineShown} updating={gateway.updating} timestamp={gateway.lastSeen} />
      <GatewayFirmwareUpdate
        visible={gateway.updateShown}
        status={gateway.updateStatus}
        progressPercentage={gateway.updateProgress}
      />
    </>
  );
}
