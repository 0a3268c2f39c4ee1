import { FrontLayer } from '#/components/FrontLayer';
import { KeychainIcon } from '#/components/KeychainIcon';
import { Colors, Metrics } from '#/components/theme';
import { ErrorCodes } from '#/core/errors';
import { useAppSelector } from '#/core/store/rootState';
import { useAppStateChange } from '#/core/utils/hooks/effects';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { type ErrorSource, useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { deviceErrors, homeErrors } from '#/homes/errorSources';
import { wsConnect } from '#/homes/socket';
import { doorLockErrors } from '#/screens/deviceDetails/doorLock';
import { commonDoorErrors, fetchKeychain, keychainErrors, privateDoorErrors } from '#/screens/keychain/state';
import { DashboardHeader } from './header/DashboardHeader';
import { Background } from './pages/Background';
import { Pages } from './pages/Pages';
import { useKeychainPages } from './pages/usePages';

const errorSources: ErrorSource[] = [
  homeErrors,
  commonDoorErrors,
  keychainErrors,
  // A private door's failure is stored in both slices.
  deviceErrors,
  privateDoorErrors,
  { ...doorLockErrors, blacklist: [ErrorCodes.CANT_DELETE_MASTER_CODE] },
];

/** The dashboard of a user who has no home selected: private and common doors. */
export function KeychainDashboard() {
  const pages = useKeychainPages();
  const loading = useAppSelector(({ keychain }) => keychain.initialKeychainLoading);
  const snackbar = useSnackbar(errorSources);
  useLoadOnFocus(fetchKeychain());
  useAppStateChange((status) => {
    if (status === 'active') wsConnect(null);
  });

  const icon = <KeychainIcon size={Metrics.icons.large} color={Colors.primary} />;
  return (
    <FrontLayer {...snackbar} loading={loading}>
      <Background>
        <Pages
          pages={pages}
          header={<DashboardHeader rightIconComponent={icon} />}
          widgetLibraryScreen="KeychainWidgetsLibrary"
        />
      </Background>
    </FrontLayer>
  );
}
