import { FrontLayer } from '#/components/FrontLayer';
import { Menu } from '#/components/Menu';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { useLocalizedDeviceName } from '#/homes/hooks';
import { clearDevicesError, fetchKeychain } from '#/screens/keychain/state';

/** A placeholder for the keychain dashboard: loads the keychain and names its doors. */
export function KeychainDashboard() {
  const nameOf = useLocalizedDeviceName();
  const { privateDoors, commonDoors } = useAppSelector(({ keychain }) => keychain.devices);
  const loading = useAppSelector(({ keychain }) => keychain.initialKeychainLoading);
  const snackbar = useSnackbar([{ select: ({ keychain }) => keychain.devices.error, clear: clearDevicesError }]);
  useLoadOnFocus(fetchKeychain(), { once: true });

  return (
    <FrontLayer {...snackbar} loading={loading}>
      <FrontLayer.Body noPadding>
        {privateDoors.map(({ id, name, modelId, manualName }) => (
          <Menu.Item key={id} label={nameOf(name, modelId, manualName)} />
        ))}
        {commonDoors.map(({ id, name }) => (
          <Menu.Item key={id} label={name} />
        ))}
      </FrontLayer.Body>
    </FrontLayer>
  );
}
