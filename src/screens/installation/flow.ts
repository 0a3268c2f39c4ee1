import { EditionConfig } from '#/core/config';
import type { LocationType } from '#/core/enums';
import { isCommunityType } from '#/core/enums';
import { formatMessage } from '#/core/i18n';
import { NavigationService, type Routes } from '#/core/navigation';
import { currentState, dispatchToStore } from '#/core/store/rootState';
import { selectIsTechnician } from '#/core/store/user';
import { confirm } from '#/core/utils/dialogs';
import { clearInstallationData as clearArcInstallationData } from '#/screens/services/arc/state/areas';
import type { PartnerParams } from './routes';
import { clearInstallationData } from './state/areas';

/** The last step that was done, with what was chosen so far. */
type Progress = { done: 'nothing' | 'partner' | 'type'; partner?: PartnerParams; type?: LocationType };
export type Situation = Pick<EditionConfig, 'installationPartnerCountryListEnabled' | 'quilletEnabled'> & {
  hasMultiplePartners: boolean;
  isTechnician: boolean;
};
type StepName =
  | 'InstallationCountry'
  | 'PartnerCode'
  | 'SelectLocationType'
  | 'OwnerOrganizationData'
  | 'LocationHolderData'
  | 'LocationMap';
export type Step = [name: StepName, params?: Routes[StepName]];

/** The steps before the map depend on edition, partner and role. From the map on, the order is fixed. */
export function nextStep({ done, partner, type }: Progress, situation: Situation): Step {
  if (done === 'nothing' && situation.hasMultiplePartners)
    return [situation.installationPartnerCountryListEnabled ? 'InstallationCountry' : 'PartnerCode'];
  if (done !== 'type' && situation.quilletEnabled) return ['SelectLocationType', partner];
  if (!situation.isTechnician) return ['LocationMap'];
  if (done !== 'type') return ['LocationHolderData'];
  if (isCommunityType(type)) return ['OwnerOrganizationData', partner];
  return ['LocationHolderData', { initialValues: { phoneCountryCode: partner?.installationCountry } }];
}

export function openNextStep(progress: Progress) {
  const state = currentState();
  if (!state) return;
  const { hasMultiplePartners } = state.installation.installationConfig;
  const situation = { ...EditionConfig, hasMultiplePartners, isTechnician: selectIsTechnician(state) };
  NavigationService.navigate(...nextStep(progress, situation));
}

function clearGatheredData() {
  dispatchToStore(clearInstallationData());
  dispatchToStore(clearArcInstallationData());
}

/** Opens the first step of a fresh installation, within the current stack. */
export function startNewInstallation() {
  clearGatheredData();
  openNextStep({ done: 'nothing' });
}

/** Opens the alarm centre's sign-up for the selected home, without what an abandoned installation has gathered. */
export function resumeWithArc() {
  dispatchToStore(clearInstallationData());
  NavigationService.navigate('ARC', { isInstallationFlow: true, isInstallationResumed: true });
}

let exitQuestion: Promise<boolean | undefined> | undefined;
/** Waits for the answer to an open cancel question. Resolves with whether the installation was cancelled. */
export const isExitConfirmed = async () => (await exitQuestion) === true;

/** Asks whether to cancel the installation; on "yes" drops its data and leaves the flow. */
export async function handleExitInstallation() {
  if (exitQuestion) return;
  // Not about the screen: a step whose request ends meanwhile opens the next one.
  exitQuestion = confirm(
    formatMessage('exitInstallationAlert.title'),
    formatMessage('exitInstallationAlert.message'),
    'session',
  );
  const exits = await exitQuestion;
  exitQuestion = undefined;
  if (!exits) return;
  const state = currentState();
  const user = state?.user.data;
  // `hasLocations` dates from the sign-in, so it misses a home that was created since.
  const hasLocations = user?.hasLocations || state?.homes.selectedRootId;
  const hasDashboard = hasLocations || user?.keychainEnabled || !EditionConfig.keychainFeatureEnabled;
  clearGatheredData();
  NavigationService.navigate(hasDashboard ? 'Dashboard' : 'DashboardTypeChoice');
}

/** Header props of a step whose icon cancels the installation. */
export const exitIcon = { navigationIconName: 'close', onNavigationIconPress: handleExitInstallation } as const;
