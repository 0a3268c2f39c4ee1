import { EditionConfig } from '#/core/config';
import { UserLocationRole } from '#/core/enums';
import { formatMessage } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { currentState, dispatchToStore, type RootState } from '#/core/store/rootState';
import { confirm } from '#/core/utils/dialogs';
import { clearInstallationData as clearArcInstallationData } from '#/screens/services/arc/state';
import { clearInstallationData } from './state';

type Edition = Pick<EditionConfig, 'installationPartnerCountryListEnabled' | 'quilletEnabled'>;

export function firstInstallationStep({ installation, user }: RootState, edition: Edition = EditionConfig) {
  if (installation.installationConfig.hasMultiplePartners)
    return edition.installationPartnerCountryListEnabled ? 'InstallationCountry' : 'PartnerCode';
  if (edition.quilletEnabled) return 'SelectLocationType';
  return user.data.roles.includes(UserLocationRole.Technician) ? 'LocationHolderData' : 'LocationMap';
}

function clearGatheredData() {
  dispatchToStore(clearInstallationData());
  dispatchToStore(clearArcInstallationData());
}

/** Opens the first step of a fresh installation, within the current stack. */
export function startNewInstallation() {
  const state = currentState();
  if (!state) return;
  clearGatheredData();
  NavigationService.navigate(firstInstallationStep(state));
}

/** Asks whether to cancel the installation; on "yes" drops its data and leaves the flow. */
export async function handleExitInstallation() {
  const user = currentState()?.user.data;
  const hasDashboard = user?.keychainEnabled || user?.hasLocations || !EditionConfig.keychainFeatureEnabled;
  if (!(await confirm(formatMessage('exitInstallationAlert.title'), formatMessage('exitInstallationAlert.message'))))
    return;
  clearGatheredData();
  NavigationService.navigate(hasDashboard ? 'Dashboard' : 'DashboardTypeChoice');
}
