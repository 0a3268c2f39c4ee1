import { expect, test } from 'vitest';
import type { RootState } from '#/core/store/rootState';
import { firstInstallationStep } from './flow';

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
