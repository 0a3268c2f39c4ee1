import { expect, test, vi } from 'vitest';
import { EditionConfig } from '#/core/config';
import { NavigationService } from '#/core/navigation';
import { provideStore, type RootState } from '#/core/store/rootState';
import { confirm } from '#/core/utils/dialogs';
import { firstInstallationStep, handleExitInstallation } from './flow';

vi.mock('#/core/utils/dialogs', () => ({ confirm: vi.fn() }));

test.each([
  { partners: true, countries: true, quillet: true, roles: ['TECHNICIAN'], step: 'InstallationCountry' },
  { partners: true, countries: false, quillet: true, roles: [], step: 'PartnerCode' },
  { partners: false, countries: true, quillet: true, roles: ['TECHNICIAN'], step: 'SelectLocationType' },
  { partners: false, countries: true, quillet: false, roles: ['TECHNICIAN'], step: 'LocationHolderData' },
  { partners: false, countries: false, quillet: false, roles: [], step: 'LocationMap' },
])('an installation starts at $step', ({ partners, countries, quillet, roles, step }) => {
  const state = { installation: { installationConfig: { hasMultiplePartners: partners } }, user: { data: { roles } } };
  const edition = { installationPartnerCountryListEnabled: countries, quilletEnabled: quillet };
  expect(firstInstallationStep(state as RootState, edition)).toBe(step);
});

test.each([
  { yes: true, feature: true, data: {}, route: 'DashboardTypeChoice' },
  { yes: true, feature: true, data: { hasLocations: true }, route: 'Dashboard' },
  { yes: true, feature: true, data: { keychainEnabled: true }, route: 'Dashboard' },
  { yes: true, feature: false, data: {}, route: 'Dashboard' },
  { yes: false, feature: true, data: {}, route: undefined },
])(
  'cancelling ($yes) with $data, keychain feature $feature, leads to $route',
  async ({ yes, feature, data, route }) => {
    Object.assign(EditionConfig, { keychainFeatureEnabled: feature });
    const dispatch = vi.fn();
    provideStore({ getState: () => ({ user: { data } }) as unknown as RootState, dispatch });
    vi.mocked(confirm).mockResolvedValue(yes);
    const navigate = vi
      .spyOn(NavigationService, 'navigate')
      .mockImplementation(() => {})
      .mockClear();
    await handleExitInstallation();
    expect(navigate.mock.lastCall?.[0]).toBe(route);
    // Both the installation's and the alarm centre's data.
    expect(dispatch).toHaveBeenCalledTimes(yes ? 2 : 0);
  },
);
