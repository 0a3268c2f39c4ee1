import { afterEach, describe, expect, test, vi } from 'vitest';
import type { RequestAction } from '#/core/store/area';
import { simulatedBackend } from '#/testing/backend';

const load = async () => ({
  ...(await import('#/root/store')),
  ...(await import('#/core/navigation')),
  ...(await import('#/core/store/area/outcome')),
  ...(await import('#/screens/login/state/auth')),
  ...(await import('#/homes/socket')),
  ...(await import('./areas')),
  ...(await import('./requests')),
  ...(await import('./completion')),
  setDeviceToken: (await import('#/core/store/app')).setDeviceToken,
  switchRootLocation: (await import('#/homes/locations/selection')).switchRootLocation,
});
let app: Awaited<ReturnType<typeof load>>;
const backend = simulatedBackend(async () => {
  app = await load();
});
let signOut = () => {};
afterEach(() => {
  signOut();
  app.wsDisconnect();
  vi.restoreAllMocks();
});

const address = { street: 'Storgata', number: '1', zipCode: '0155', city: 'Oslo', countryCode: 'NO' };
const person = {
  firstName: 'Kari',
  lastName: 'N',
  email: 'kari@example.com',
  phoneCountryCode: 'NO',
  phone: '40000001',
};
const refusal = (code: number) => ({ status: 400, body: { code } });
const setUp = ['/locations', '/invitations', '/gateways'];
const posts = async () => (await backend.requests('POST')).filter(({ path }) => setUp.includes(path));
const paths = async () => (await posts()).map(({ path }) => path);

/** Signs in and gathers what a fresh installation needs, with the alarm centre optional. */
async function gather(as = 'tech') {
  const navigate = vi.spyOn(app.NavigationService, 'navigate').mockImplementation(() => {});
  const holderForm = vi.spyOn(app.NavigationService, 'requestLocationHolderData').mockResolvedValue(person);
  const { dispatch, getState } = app.createAppStore({});
  signOut = () => dispatch(app.logoutSuccess());
  const send = <Result>(request: RequestAction<unknown, Result>) => app.dispatchRequest(dispatch, request);
  dispatch(app.setDeviceToken('push'));
  await send(
    as === 'tech'
      ? app.technicianSignIn('tech@example.com', 'Tech-1234')
      : app.signIn(`${as}@example.com`, 'Demo-1234'),
  );
  await vi.waitFor(() => expect(getState().installation.arcServiceStatus).toBe('optional'));
  dispatch(app.setLocationHolderData({ ...person, email: 'stored@example.com', role: 'OWNER' }));
  await send(app.storeRootLocation({ name: 'Hut', address }));
  await send(app.storeGateway('7KQ2M9XT4LB0RV5H', 'AB12', false));
  navigate.mockClear();
  return { dispatch, getState, send, navigate, holderForm, slice: () => getState().installation };
}

describe('a fresh completion', () => {
  test.each([
    { as: 'tech', refused: undefined, calls: setUp },
    { as: 'new', refused: undefined, calls: ['/locations', '/gateways'] },
    { as: 'tech', refused: '/locations', calls: ['/locations'] },
    { as: 'tech', refused: '/invitations', calls: ['/locations', '/invitations'] },
    { as: 'tech', refused: '/gateways', calls: setUp },
  ])('by $as with $refused refused', async ({ as, refused, calls }) => {
    const { send, getState, slice, navigate } = await gather(as);
    if (refused) await backend.stub('POST', refused, refusal(2043));
    await send(app.completeInstallation(false, true));

    expect(await paths()).toEqual(calls);
    expect((await posts())[0].body).toEqual({ name: 'Hut', address, arcEnabled: true, partnerId: expect.any(String) });
    expect(slice()).toMatchObject({ loading: false, error: refused ? 2043 : null });
    expect([slice().location, slice().gateway, slice().locationHolder]).toEqual([{}, undefined, undefined]);
    expect(getState().homes.selectedRootId).toEqual(refused === '/locations' ? null : expect.stringMatching(/^home/));
    expect(navigate.mock.calls.map(([name]) => name)).toEqual(['Dashboard']);
  });

  test('hands over to the alarm centre with its data kept', async () => {
    const { send, slice, navigate } = await gather();
    const before = slice();
    expect(await send(app.completeInstallation())).toMatchObject({ done: true });
    expect(navigate.mock.calls).toEqual([['ARC', { isInstallationFlow: true, isInstallationResumed: false }]]);
    expect(slice()).toEqual(before);
    expect(await paths()).toEqual([]);
  });

  test.each(['/locations', '/gateways'])(
    'runs once; cancelled during POST %s, it stops there and spares the next installation',
    async (path) => {
      const { send, dispatch } = await gather();
      const release = await backend.hold('POST', path);
      const cancelled = [1, 2].map(() => send(app.completeInstallation(false, true)));
      await vi.waitFor(async () => expect(await paths()).toContain(path));
      dispatch(app.clearInstallationData());
      const before = await paths();

      dispatch(app.setLocationHolderData({ ...person, role: 'OWNER' }));
      await send(app.storeRootLocation({ name: 'Next', address }));
      await send(app.storeGateway('8KQ2M9XT4LB0RV5H', 'AB12', false));
      // The next installation is completed while the first creation hangs, or after the first gateway's response.
      const complete = () => send(app.completeInstallation(false, true));
      if (path === '/locations') await complete();
      await release();
      await Promise.all(cancelled);
      if (path === '/gateways') await complete();
      expect(await paths()).toEqual([...before, ...setUp]);
      expect(Object.values((await backend.state()).homes)).toContainEqual(
        expect.objectContaining({
          location: expect.objectContaining({ name: 'Next' }),
          gateway: expect.objectContaining({ serialNumber: '8KQ2M9XT4LB0RV5H' }),
        }),
      );
    },
  );

  test.each([
    { path: '/locations', outage: false },
    { path: '/locations', outage: true },
    { path: '/invitations', outage: false },
    { path: '/invitations', outage: true },
  ])('creates one home with one invitation though a response is lost, %o', async ({ path, outage }) => {
    const { send, getState, holderForm } = await gather();
    const { fetch } = globalThis;
    let lost = false;
    const network = vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
      if (lost && outage) throw new TypeError('Network request failed');
      const response = await fetch(url, init);
      if (lost || init?.method !== 'POST' || !String(url).endsWith(path)) return response;
      lost = true;
      throw new TypeError('Network request failed');
    });
    const first = await send(app.completeInstallation(false, true));
    expect(first.done).toBe(!outage);
    network.mockRestore();
    if (outage) {
      // The dashboard offers to resume only a home that the phone knows.
      const resumed = path !== '/locations';
      holderForm.mockResolvedValue({ ...person, email: 'Stored@example.com' });
      await send(app.storeRootLocation({ name: 'Hut', address }));
      await send(app.storeGateway('7KQ2M9XT4LB0RV5H', 'AB12', resumed));
      await send(app.completeInstallation(resumed, true));
    }
    const { homes, invitations } = await backend.state();
    const { selectedRootId } = getState().homes;
    const made = Object.entries(homes).filter(([, { location }]) => location.name === 'Hut');
    expect(made).toMatchObject([[selectedRootId, { gateway: { serialNumber: '7KQ2M9XT4LB0RV5H' } }]]);
    expect(Object.values(invitations).filter(({ locationId }) => locationId === selectedRootId)).toHaveLength(1);
  });

  test('creates another home if the user has changed the type after a refusal', async () => {
    const { send, dispatch, getState } = await gather();
    for (const type of ['DORM', 'OFFICE_BUILDING'] as const) {
      if (type === 'DORM') await backend.stub('POST', '/invitations', refusal(2043));
      dispatch(app.setLocationType(type));
      await send(app.storeRootLocation({ name: 'Hut', address }));
      await send(app.completeInstallation(false, true));
    }
    const { homes } = await backend.state();
    expect(homes[getState().homes.selectedRootId ?? '']?.location.locationType).toBe('OFFICE_BUILDING');
  });

  test.each([{ refused: true }, { refused: false }])(
    'leaves the next installation alone if it was cancelled, %o',
    async ({ refused }) => {
      const { send, dispatch, navigate, slice } = await gather();
      for (const path of refused ? ['/organizations', '/locations'] : [])
        await backend.stub('POST', path, refusal(2043));
      const organization = app.createOrganization({ name: 'Quay', country: 'NO', organizationNumber: '1' } as never);
      const outcomes = [send(organization), send(app.completeInstallation(false, true))];
      dispatch(app.clearInstallationData());
      dispatch(app.setLocationHolderData({ email: 'next@example.com' }));
      expect(await Promise.all(outcomes)).toMatchObject([{ error: null }, { error: null }]);
      expect([slice().error, slice().locationHolder]).toEqual([null, { email: 'next@example.com' }]);
      expect(navigate).not.toHaveBeenCalled();
    },
  );

  test.each([
    { type: 'OFFICE_BUILDING', organizationId: 'organization-demo', role: 'ADMIN' },
    { type: 'DORM', organizationId: undefined, role: 'OWNER' },
  ] as const)('of a $type links $organizationId and asks for an $role', async ({ type, organizationId, role }) => {
    const { send, dispatch } = await gather();
    await send(app.validateOrganizationNumber('NO', '999888777'));
    dispatch(app.setLocationType(type, 'left over'));
    dispatch(app.clearLocationHolderData());
    await send(app.completeInstallation(false, true));
    const [location, invitation] = (await posts()).map(({ body }) => body);
    expect([location?.organizationId, location?.locationTypeCustom]).toEqual([organizationId, undefined]);
    expect(invitation).toMatchObject({ ...person, role });
  });
});

describe('a resumed completion', () => {
  async function resume(arcServiceStatus: 'optional' | 'disabled', membership: string) {
    const members = { tech: { role: 'TECHNICIAN' } } as const;
    await backend.patchState({ homes: { villa: { gateway: null, arcServiceStatus, members } } });
    await backend.stub('GET', '/arc/membership/villa/status', { body: membership, times: 99 });
    const session = await gather();
    session.dispatch(app.switchRootLocation('villa'));
    await vi.waitFor(async () => {
      expect(await backend.requestsTo('/arc/membership/villa/status')).not.toEqual([]);
      expect(session.getState().homes.arc.loading).toBe(false);
      expect(session.getState().homes.locations.villa?.arcMembershipStatus).toBe(membership);
    });
    return session;
  }

  test.each([
    { status: 'optional', membership: 'NOT_REGISTERED', route: 'ARC', calls: [] },
    { status: 'optional', membership: 'ACTIVE', route: 'Dashboard', calls: ['/invitations', '/gateways'] },
    { status: 'disabled', membership: 'NOT_REGISTERED', route: 'Dashboard', calls: ['/invitations', '/gateways'] },
  ] as const)(
    'with status $status and membership $membership opens $route',
    async ({ status, membership, route, calls }) => {
      const { send, navigate, holderForm, slice } = await resume(status, membership);
      // The owner has joined already, and the stored holder belongs to another installation.
      holderForm.mockResolvedValue({ ...person, email: 'owner@example.com' });
      await send(app.completeInstallation(true));
      expect(await paths()).toEqual(calls);
      expect(JSON.stringify(await posts())).not.toContain('stored@example.com');
      expect([navigate.mock.lastCall?.[0], slice().error]).toEqual([route, null]);
    },
  );
});

describe('a step', () => {
  test.each([
    { status: 'disabled', zipCode: 'x', countryCode: 'NO', error: null, asks: undefined },
    { status: 'enabled', zipCode: '0155', countryCode: 'NO', error: null, asks: undefined },
    { status: 'enabled', zipCode: '9990', countryCode: 'NO', error: 9003, asks: undefined },
    { status: 'enabled', zipCode: 'x', countryCode: 'NO', error: 2500, asks: undefined },
    { status: 'optional', zipCode: '9990', countryCode: 'NO', error: null, asks: 'arcOptional' },
    { status: 'optional', zipCode: 'x', countryCode: 'NO', error: null, asks: 'arcInvalidPostalCode' },
    { status: 'optional', zipCode: '0155', countryCode: 'BR', error: null, asks: 'arcUnhandledCountry' },
  ] as const)('stores $countryCode $zipCode under status $status', async ({ status, error, asks, ...place }) => {
    const { send, dispatch, slice } = await gather('new');
    dispatch(app.setArcServiceStatus(status));
    const outcome = await send(app.storeRootLocation({ name: 'Other', address: { ...address, ...place } }));
    expect([outcome.error, outcome.result?.question?.title]).toEqual([error, asks && expect.stringContaining(asks)]);
    expect(slice()).toMatchObject({ error: null, location: { name: error ? 'Hut' : 'Other' } });
  });

  test('goes on with the organisation that an attempt without a response has created', async () => {
    const { send, slice } = await gather();
    const quay = { country: 'NO', organizationNumber: '111222333', name: 'Quay', email: 'quay@example.com' } as const;
    await send(app.createOrganization(quay));
    const created = slice().organization;
    expect(await send(app.createOrganization(quay))).toMatchObject({ done: true, result: created });
  });

  test('stores nothing once the installation was cancelled or the number edited', async () => {
    const { send, dispatch, slice } = await gather();
    const check = send(app.validateOrganizationNumber('NO', '999888777'));
    dispatch(app.clearOrganizationData());
    expect((await check).result).toMatchObject({ id: 'organization-demo' });
    expect(slice().organization).toBeUndefined();

    const steps = [
      send(app.setInstallationPartnerCode('ABC1234')),
      send(app.storeRootLocation({ name: 'Late', address })),
      send(app.storeGateway('7KQ2M9XT4LB0RV5H', 'AB12', false)),
    ];
    dispatch(app.clearInstallationData());
    await Promise.all(steps);
    expect([slice().location, slice().gateway, slice().loading]).toEqual([{}, undefined, false]);
  });
});
