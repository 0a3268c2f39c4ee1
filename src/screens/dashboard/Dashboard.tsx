import { FrontLayer } from '#/components/FrontLayer';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { alarmErrors, arcStatusErrors, aubrelErrors, automationErrors } from '#/homes/errorSources';
import { selectHome, selectInitialHomeLoading, selectNoHomeError, selectRootId } from '#/homes/selectors';
import { ArmingProvider } from './alarm/ArmingProvider';
import { GatewayDialogs } from './guards/GatewayDialogs';
import { selectPagesShown } from './guards/gatewayStatus';
import { WelcomeTile } from './guards/WelcomeTile';
import { DashboardHeader } from './header/DashboardHeader';
import { Background } from './pages/Background';
import { Pages } from './pages/Pages';
import { useLocationPages } from './pages/usePages';
import { useDashboardSnackbar } from './useDashboardSnackbar';
import { useFreshHome } from './useFreshHome';

/** Also while a home is fetched whose first load, or whose list, had failed. */
const selectLoading = (root: RootState) =>
  selectInitialHomeLoading(root) || (root.homes.loading && selectRootId(root) !== null && !selectHome(root));

function HomePages() {
  const pages = useLocationPages();
  return <Pages pages={pages} header={<DashboardHeader />} widgetLibraryScreen="WidgetsLibrary" />;
}

/** The dashboard of the selected home. */
export function Dashboard() {
  const homeId = useAppSelector(selectRootId);
  const loading = useAppSelector(selectLoading);
  const pagesShown = useAppSelector(selectPagesShown);
  const readError = useAppSelector(selectNoHomeError);
  const snackbar = useDashboardSnackbar([automationErrors, aubrelErrors, arcStatusErrors, alarmErrors], readError);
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
          <DashboardHeader readError={readError} />
        )}
      </Background>
      <WelcomeTile />
      <GatewayDialogs />
    </FrontLayer>
  );
}
