import { FrontLayer } from '#/components/FrontLayer';
import { ErrorCodes } from '#/core/errors';
import { useAppSelector } from '#/core/store/rootState';
import { type ErrorSource, useSnackbar } from '#/core/utils/hooks/useSnackbar';
import {
  alarmErrors,
  arcStatusErrors,
  aubrelErrors,
  automationErrors,
  deviceErrors,
  homeErrors,
} from '#/homes/errorSources';
import { selectInitialHomeLoading, selectRootId } from '#/homes/selectors';
import { doorLockErrors } from '#/screens/deviceDetails/doorLock';
import { installationErrors } from '#/screens/installation/state';
import { arcErrors } from '#/screens/services/arc/state';
import { ArmingProvider } from './alarm/ArmingProvider';
import { GatewayDialogs } from './guards/GatewayDialogs';
import { selectPagesShown } from './guards/gatewayStatus';
import { WelcomeTile } from './guards/WelcomeTile';
import { DashboardHeader } from './header/DashboardHeader';
import { Background } from './pages/Background';
import { Pages } from './pages/Pages';
import { useLocationPages } from './pages/usePages';
import { useFreshHome } from './useFreshHome';

const errorSources: ErrorSource[] = [
  homeErrors,
  automationErrors,
  aubrelErrors,
  deviceErrors,
  { ...doorLockErrors, blacklist: [ErrorCodes.CANT_DELETE_MASTER_CODE] },
  // An installation or a sign-up that fails ends on the dashboard, which reports it.
  { ...arcErrors, includeStored: true },
  arcStatusErrors,
  { ...installationErrors, includeStored: true },
  // Last, because the last of simultaneous errors is the one that shows.
  alarmErrors,
];

function HomePages() {
  const pages = useLocationPages();
  return <Pages pages={pages} header={<DashboardHeader />} widgetLibraryScreen="WidgetsLibrary" />;
}

/** The dashboard of the selected home. */
export function Dashboard() {
  const homeId = useAppSelector(selectRootId);
  const loading = useAppSelector(selectInitialHomeLoading);
  const pagesShown = useAppSelector(selectPagesShown);
  const snackbar = useSnackbar(errorSources);
  useFreshHome();

  return (
    <FrontLayer {...snackbar} loading={loading}>
      <Background>
        {homeId && pagesShown ? (
          // The key returns to the first page and abandons an arming when the user switches homes.
          <ArmingProvider key={homeId} locationId={homeId}>
            <HomePages />
          </ArmingProvider>
        ) : (
          <DashboardHeader />
        )}
      </Background>
      <GatewayDialogs />
      <WelcomeTile />
    </FrontLayer>
  );
}
