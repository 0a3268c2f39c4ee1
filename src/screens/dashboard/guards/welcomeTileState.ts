import { EditionConfig } from '#/core/config';
import { NavigationService } from '#/core/navigation';
import type { RootState } from '#/core/store/rootState';
import { selectIsTechnician } from '#/core/store/user';
import { isApartmentRole, WidgetType } from '#/homes/locations/widgets';
import { validateGatewayExists } from '#/homes/readiness';
import { selectHome } from '#/homes/selectors';
import { resumeWithArc, startNewInstallation } from '#/screens/installation/flow';
import { selectCanPerformInstallation } from '#/screens/installation/state/areas';

export function selectWelcomeFacts(root: RootState) {
  const home = selectHome(root);
  return {
    loading: root.homes.initialHomeLoading,
    listFailed: root.homes.rootLocationsError !== undefined,
    homeSelected: root.homes.selectedRootId !== null,
    homeRead: home !== undefined,
    apartmentRole: home !== undefined && isApartmentRole(home.userRoleAtLocation),
    technician: selectIsTechnician(root),
    canPerformInstallation: selectCanPerformInstallation(root),
    hasGateway: validateGatewayExists(root),
    alarmWidgetVisible: home?.widgets.some(({ type, visible }) => type === WidgetType.ALARM && visible) ?? false,
  };
}
export type WelcomeFacts = ReturnType<typeof selectWelcomeFacts> & {
  gatewayDown: boolean;
  arcActive: boolean;
  hasAlarmPin: boolean;
  reachable?: boolean;
};
type Edition = Pick<EditionConfig, 'technicianOnlyInstallation' | 'alarmEnabled' | 'alarmPinRequired'>;

const step = (missing: 'Location' | 'Internet' | 'Gateway' | 'Arc' | 'Pin', onContinue?: () => void) => ({
  message: `screens.dashboard.widgets.welcomeTile.no${missing}Description` as const,
  onContinue,
});
const resume = (route: 'GatewayInstructions' | 'ChangePin') => () =>
  NavigationService.navigate(route, { isInstallationFlow: true, isInstallationResumed: true });

/** The first thing that the dashboard lacks, and the way to supply it. A failed read is no proof that anything lacks. */
export function getWelcomeTileState(facts: WelcomeFacts, edition: Edition = EditionConfig) {
  if (facts.loading || facts.apartmentRole) return undefined;
  if (!facts.homeSelected && !facts.listFailed) {
    const mayInstall = facts.technician ? facts.canPerformInstallation !== false : !edition.technicianOnlyInstallation;
    return mayInstall ? step('Location', startNewInstallation) : undefined;
  }
  if (facts.reachable === false) return step('Internet');
  if (!facts.homeRead) return undefined;
  if (!facts.hasGateway) return step('Gateway', resume('GatewayInstructions'));
  // A dialog of its own says so. Meanwhile the gateway could take no PIN.
  if (facts.gatewayDown) return undefined;
  if (!facts.arcActive) return step('Arc', resumeWithArc);
  const needsPin = edition.alarmEnabled && (edition.alarmPinRequired || facts.alarmWidgetVisible);
  return needsPin && !facts.hasAlarmPin ? step('Pin', resume('ChangePin')) : undefined;
}
