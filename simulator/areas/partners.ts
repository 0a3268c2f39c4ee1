// Partners, organisations and backend info.

import { read, text } from '../read';
import { type Call, publicRoutes, reject, routes } from '../router';
import { entry } from '../state/state';
import { organizationByNumber } from './lookup';

/** Valid lengths of an organisation number, by country. */
const lengths: Record<string, number[]> = { NO: [9], SE: [10, 12], DK: [8] };
/**
 * The country is checked first because it decides the allowed lengths. Ten digits pass for SE but
 * give 2601 for NO, and a country outside the table gives 2603.
 */
function checkNumber(country: string, organizationNumber: string) {
  const allowed = entry(lengths, country) ?? reject(2603, 'unknown country');
  // Digits only: a number written with spaces or a hyphen is rejected even if its digit count
  // fits.
  if (!/^\d+$/.test(organizationNumber) || !allowed.includes(organizationNumber.length))
    reject(2601, 'no such organisation number');
}
/**
 * Serves as the GET handler itself and supplies the record that PATCH merges into. PATCH puts the
 * id from the path last, so a body can't change it.
 */
const organizationOf = ({ state, params }: Call<'id'>) =>
  entry(state.organizations, params.id) ?? reject(2600, 'no such organisation', undefined, 404);

export const partners = routes({
  'GET /neutral-clone-partner/:company/arc-status': ({ query, state }) => {
    const partnerCode = query.get('partnerCode') ?? '';
    // Codes ending in 0000 stand for unknown partners: `120000` is rejected and `1234` is not. A
    // missing code passes.
    if (/0000$/.test(partnerCode)) reject(2037, 'no such partner');
    return { arcServiceStatus: state.partner.arcServiceStatus };
  },
  'POST /organizations': (call) => {
    const { country, organizationNumber, name } = read(call.body, {
      country: text,
      organizationNumber: text,
      name: text,
    });
    checkNumber(country, organizationNumber);
    // The id below is built from the number alone, so this check also keeps a new organisation
    // from replacing an existing one.
    if (organizationByNumber(call, organizationNumber)) reject(2602, 'the organisation exists');
    const id = `organization-${organizationNumber}`;
    // Extra fields of the body are kept, but the id and the checked fields come later and win.
    call.state.organizations[id] = { ...call.body, id, country, organizationNumber, name };
    return call.state.organizations[id];
  },
  'POST /organizations/check': (call) => {
    const { countryCode, organizationNumber } = read(call.body, { countryCode: text, organizationNumber: text });
    checkNumber(countryCode, organizationNumber);
    // A well-formed number that nobody has registered is no error here: `payload` is then
    // undefined.
    return { payload: organizationByNumber(call, organizationNumber) };
  },
  'GET /organizations/:id': organizationOf,
  'PATCH /organizations/:id': (call) => Object.assign(organizationOf(call), call.body, { id: call.params.id }),
});

/**
 * These handlers use no `user`: they answer from the shared partner settings or with constants.
 */
export const publicInfo = publicRoutes({
  'GET /neutral-clone-partner/:company/installation-config': ({ state: { partner } }) => ({
    canPerformInstallation: partner.canPerformInstallation,
    hasMultiplePartners: partner.hasMultiplePartners,
  }),
  'GET /info/backend-version': () => ({
    branch: 'main',
    tag: 'v1.0.0',
    buildDate: '2026-01-05T08:00:00.000Z',
    lastCommitSHA: '0123456789abcdef0123456789abcdef01234567',
    lastCommitDescription: 'Simulated backend',
  }),
});
