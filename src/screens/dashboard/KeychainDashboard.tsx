import { useDispatch } from 'react-redux';
import { FrontLayer } from '#/components/FrontLayer';
import { KeychainIcon } from '#/components/KeychainIcon';
import { Metrics } from '#/components/theme';
import { primaryMark } from '#/components/theme/marks';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { useAppStateChange } from '#/core/utils/hooks/effects';
import { useInternetRestored } from '#/core/utils/hooks/useInternetReachable';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { isErrorHandled } from '#/core/utils/snackbar';
import { selectNoHomeError } from '#/homes/selectors';
import { wsConnect } from '#/homes/socket';
import {
  commonDoorErrors,
  fetchKeychain,
  keychainErrors,
  privateDoorErrors,
  selectKeychainWidgets,
} from '#/screens/keychain/state';
import { DashboardHeader } from './header/DashboardHeader';
import { Background } from './pages/Background';
import { Pages } from './pages/Pages';
import { useKeychainPages } from './pages/usePages';
import { useDashboardSnackbar } from './useDashboardSnackbar';

/** While the keychain is empty, a failed read of it or of the homes must show. */
const selectReadError = (root: RootState) =>
  selectKeychainWidgets(root).some((list) => list.length > 0)
    ? undefined
    : (root.keychain.fetchError ?? selectNoHomeError(root));

/** The dashboard of a user who has no home selected: private and common doors. */
export function KeychainDashboard() {
  const dispatch = useDispatch();
  const pages = useKeychainPages();
  const loading = useAppSelector(({ keychain }) => keychain.initialKeychainLoading);
  const readError = useAppSelector(selectReadError);
  const snackbar = useDashboardSnackbar([commonDoorErrors, keychainErrors, privateDoorErrors], readError);
  // A load that the phone has cut off in the background is not reported: the return to the app repeats it.
  useLoadOnFocus(fetchKeychain(), { onError: isErrorHandled });
  function reconnect() {
    wsConnect(null);
    // A connection can take long, and a lock that has locked itself meanwhile could not be unlocked until then.
    dispatch(fetchKeychain());
  }
  // Without waiting out the socket's backoff.
  useInternetRestored(reconnect);
  useAppStateChange((status) => {
    if (status === 'active') reconnect();
  });

  const icon = <KeychainIcon size={Metrics.icons.large} color={primaryMark} />;
  return (
    <FrontLayer {...snackbar} loading={loading}>
      <Background>
        <Pages
          pages={pages}
          header={<DashboardHeader rightIconComponent={icon} readError={readError} />}
          widgetLibraryScreen="KeychainWidgetsLibrary"
        />
      </Background>
    </FrontLayer>
  );
}
