import { EditionConfig } from '#/core/config';
import { type RootState, useAppSelector } from '#/core/store/rootState';

export const DashboardType = { LOCATION: 'location', KEYCHAIN: 'keychain' } as const;
export type DashboardType = (typeof DashboardType)[keyof typeof DashboardType];

/** In editions with the keychain, "no home selected" means that the keychain is shown. */
export const selectIsKeychainDashboard = ({ homes }: RootState) =>
  EditionConfig.keychainFeatureEnabled && !homes.selectedRootId;

export function useDashboardType() {
  const isKeychainDashboard = useAppSelector(selectIsKeychainDashboard);
  const dashboardType: DashboardType = isKeychainDashboard ? DashboardType.KEYCHAIN : DashboardType.LOCATION;
  return { dashboardType, isKeychainDashboard };
}
