import { expect, test, vi } from 'vitest';
import { EditionConfig } from '#/core/config';
import { NavigationService } from '#/core/navigation';
import { provideStore, type RootState } from '#/core/store/rootState';
import { confirm } from '#/core/utils/dialogs';
import { handleExitInstallation, nextStep, type Situation, type Step } from './flow';

vi.mock('#/core/utils/dialogs', () => ({ confirm: vi.fn() }));

const one = { hasMultiplePartners: false, installationPartnerCountryListEnabled: true, quilletEnabled: false };
const several = { ...one, hasMultiplePartners: true, quilletEnabled: true };
const partner = { installationCountry: 'SE', partnerNumberCode: 2 };

test.each<[Parameters<typeof nextStep>[0], Partial<Situation>, ...Step]>([
  [{ done: 'nothing' }, several, 'InstallationCountry'],
  [{ done: 'nothing' }, { ...several, installationPartnerCountryListEnabled: false }, 'PartnerCode'],
  [{ done: 'nothing' }, { quilletEnabled: true }, 'SelectLocationType'],
  [{ done: 'nothing' }, {}, 'LocationHolderData'],
  [{ done: 'nothing' }, { isTechnician: false }, 'LocationMap'],
  [{ done: 'partner', partner }, several, 'SelectLocationType', partner],
  [{ done: 'partner', partner }, { hasMultiplePartners: true }, 'LocationHolderData'],
  [{ done: 'partner' }, { hasMultiplePartners: true, isTechnician: false }, 'LocationMap'],
  [{ done: 'type', type: 'OFFICE_BUILDING', partner }, several, 'OwnerOrganizationData', partner],
  [
    { done: 'type', type: 'OTHER', partner },
    several,
    'LocationHolderData',
    { initialValues: { phoneCountryCode: 'SE' } },
  ],
  [{ done: 'type', type: 'DORM' }, { ...several, isTechnician: false }, 'LocationMap'],
])('after %j with %j comes %s', (progress, situation, ...step) => {
  expect(nextStep(progress, { ...one, isTechnician: true, ...situation }).filter(Boolean)).toEqual(step);
});

test.each([
  { yes: true, feature: true, data: {}, route: 'DashboardTypeChoice' },
  { yes: true, feature: true, data: { hasLocations: true }, route: 'Dashboard' },
  { yes: true, feature: true, data: { keychainEnabled: true }, route: 'Dashboard' },
  { yes: true, feature: true, data: {}, selectedRootId: 'created', route: 'Dashboard' },
  { yes: true, feature: false, data: {}, route: 'Dashboard' },
  { yes: false, feature: true, data: {}, route: undefined },
])(
  'cancelling ($yes) with $data, keychain feature $feature, leads to $route',
  async ({ yes, feature, data, selectedRootId, route }) => {
    Object.assign(EditionConfig, { keychainFeatureEnabled: feature });
    const dispatch = vi.fn();
    provideStore({ getState: () => ({ user: { data }, homes: { selectedRootId } }) as unknown as RootState, dispatch });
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
